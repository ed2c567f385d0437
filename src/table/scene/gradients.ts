import { splitRgba, withAlpha } from '@/ui/theme/colors'
import { roundTo } from './sceneGeometry'

/** What a view paints behind itself: a colour under gradients, the first gradient on top. */
export type LayerBackground = {
  color?: string
  image?: string
  position?: string
  repeat?: string
  size?: string
}

type BackgroundStop = {
  at: number
  color: string
  /** Multiplies the colour's own alpha. */
  opacity?: number
}

type RadialGradient = {
  at: readonly [number, number]
  /** The two radii; without them the gradient reaches the farthest corner. */
  size?: readonly [number, number]
  stops: readonly BackgroundStop[]
  /** Shares of the painted box, or layout units. */
  units?: 'share' | 'px'
}

export function rgba(color: string, opacity = 1): string {
  if (!color.includes('rgb')) return withAlpha(color, roundTo(3, opacity))
  const own = splitRgba(color)
  return own.color.replace('rgb(', 'rgba(').replace(')', `, ${roundTo(3, own.opacity * opacity)})`)
}

export function radialGradient({ at, size, stops, units = 'share' }: RadialGradient): string {
  const length = (value: number) => (units === 'px' ? `${roundTo(3, value)}px` : percent(value))
  const shape = size ? size.map(length).join(' ') : 'farthest-corner'
  return `radial-gradient(ellipse ${shape} at ${at.map(length).join(' ')}, ${stopList(stops)})`
}

export const linearGradient = (angle: number, stops: readonly BackgroundStop[]) =>
  `linear-gradient(${angle}deg, ${stopList(stops)})`

const stopList = (stops: readonly BackgroundStop[]) =>
  stops.map(({ at, color, opacity }) => `${rgba(color, opacity)} ${percent(at)}`).join(', ')

const percent = (share: number) => `${roundTo(3, share * 100)}%`
