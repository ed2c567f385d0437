/*
 * Fills an ellipse with a radial gradient that starts at its centre and ends at its rim. Stops
 * keep the order in which the caller gives them.
 */
import { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import { splitRgba } from '@/ui/theme/colors'
import type { EllipseShape } from './sceneGeometry'

/** The offset runs from the ellipse's centre to its rim; the opacity multiplies the colour's own. */
export type GradientStop = { offset: number; color: string; opacity?: number }

type Props = { ellipse: EllipseShape; stops: readonly GradientStop[] }

export function EllipseGradient({ ellipse, stops }: Props) {
  // The hook stands before the early return, so that an ellipse that shrinks to nothing doesn't
  // change the order of hooks.
  const id = useSvgId('eg')
  if (ellipse.rx <= 0 || ellipse.ry <= 0) return null
  return (
    <>
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" fx="50%" fy="50%" r="50%">
          {stops.map(({ offset, color, opacity = 1 }, index) => {
            // A stop takes colour and opacity apart, so the two alphas are multiplied: a colour at
            // 0.5 with an opacity of 0.4 is drawn at 0.2.
            const own = splitRgba(color)
            return (
              <Stop key={index} offset={offset} stopColor={own.color} stopOpacity={own.opacity * opacity} />
            )
          })}
        </RadialGradient>
      </Defs>
      <Ellipse {...ellipse} fill={`url(#${id})`} />
    </>
  )
}
