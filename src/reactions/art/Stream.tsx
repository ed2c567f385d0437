/*
 * Draws falling dashes, either as one still path or as a moving layer clipped to the span between
 * two heights. Positions are shares of ART_GRID, so the canvas is expected to use that grid
 * without a bleed.
 */
import { View } from 'react-native'
import { Path } from 'react-native-svg'
import { ART_GRID } from '../motion/motion'
import { useCanvas } from './ArtCanvas'
import { Layer } from './Layer'

type Props = {
  /** Where the strokes run, from left to right. */
  lanes: readonly number[]
  top: number
  bottom: number
  color: string
}

/**
 * Two full periods of the 4 + 6 dash pattern. The moving strokes begin this far above the window,
 * so that dashes are ready to enter from above.
 */
const RUN = 20

/** Dashes that run down between two heights: they move behind a window that stands still. */
export function Stream({ lanes, top, bottom, color }: Props) {
  const { moving } = useCanvas()
  const strokes = (from: number) => (
    <Path
      d={lanes.map(x => `M${x} ${from}V${bottom}`).join('')}
      fill="none"
      stroke={color}
      strokeWidth={5}
      strokeLinecap="round"
      strokeDasharray="4 6"
    />
  )
  if (!moving) return strokes(top)

  // The inner view undoes the window's offset and size. On a grid of 100, heights 40 to 60 give a
  // window at 40%, 20% high, and inside it a view at -200%, 500% high: the full canvas again. The
  // height must not be zero, as it is a divisor.
  const height = bottom - top
  return (
    <View
      style={{
        position: 'absolute',
        width: '100%',
        overflow: 'hidden',
        top: share(top, ART_GRID),
        height: share(height, ART_GRID),
      }}
    >
      <View
        style={{
          position: 'absolute',
          width: '100%',
          top: share(-top, height),
          height: share(ART_GRID, height),
        }}
      >
        <Layer motion="stream">{strokes(top - RUN)}</Layer>
      </View>
    </View>
  )
}

const share = (length: number, whole: number) => `${(length / whole) * 100}%` as const
