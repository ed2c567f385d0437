import { EllipseGradient } from './EllipseGradient'
import type { EllipseShape } from './sceneGeometry'

type Props = EllipseShape & { color: string; opacity: number; blur: number }

/** The shadow of an ellipse: its band of fading is four times the blur wide, centred on the outline. */
export function SoftShadow({ cx, cy, rx, ry, color, opacity, blur }: Props) {
  const spread = 2 * blur
  const smaller = Math.min(rx, ry)
  const core = Math.max(0, (smaller - spread) / (smaller + spread))
  return (
    <EllipseGradient
      ellipse={{ cx, cy, rx: rx + spread, ry: ry + spread }}
      stops={[
        { offset: 0, color, opacity },
        { offset: core, color, opacity },
        { offset: 1, color, opacity: 0 },
      ]}
    />
  )
}
