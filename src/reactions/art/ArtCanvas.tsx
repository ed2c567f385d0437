import { createContext, type ReactNode, use } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg from 'react-native-svg'
import { useTheme } from '@/ui/theme/theme'
import { ART_GRID } from '../motion/motion'

type Canvas = {
  /** Side of the square that the drawing is laid out on, in its own units. */
  grid: number
  /** How far the drawing may reach beyond the grid on each side. */
  bleed: number
  /** Each layer is a sheet of its own that can move; otherwise all are one still picture. */
  moving: boolean
  playing: boolean
}

const ArtCanvasContext = createContext<Canvas>({ grid: ART_GRID, bleed: 0, moving: false, playing: false })

export const useCanvas = () => use(ArtCanvasContext)

export type ArtProps = {
  /** Side of the grid's square on the screen. */
  size: number
  animate?: boolean
  /** False pauses the animation. */
  playing?: boolean
}

type Props = ArtProps & { grid?: number; bleed?: number; children: ReactNode }

/** Shows one drawing, which is made of layers. */
export function ArtCanvas({
  size,
  animate = false,
  playing = true,
  grid = ART_GRID,
  bleed = 0,
  children,
}: Props) {
  const { reduceMotion } = useTheme()
  const moving = animate && !reduceMotion
  const margin = (size * bleed) / grid
  const side = size + 2 * margin

  return (
    <View
      aria-hidden
      style={[styles.canvas, { width: side, height: side, margin: -margin }, !moving && styles.shadow]}
    >
      <ArtCanvasContext value={{ grid, bleed, moving, playing }}>
        {moving ? children : <ArtSheet>{children}</ArtSheet>}
      </ArtCanvasContext>
    </View>
  )
}

/** Shapes on the grid, as large as the canvas. */
export function ArtSheet({ children }: { children: ReactNode }) {
  const { grid, bleed } = useCanvas()
  const side = grid + 2 * bleed
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox={`${-bleed} ${-bleed} ${side} ${side}`}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </Svg>
  )
}

const styles = StyleSheet.create({
  canvas: { pointerEvents: 'none' },
  // Only for still pictures: under an animation the shadow would be repainted in every frame.
  shadow: { filter: 'drop-shadow(0px 3px 1px rgba(44, 23, 13, 0.12))' },
})
