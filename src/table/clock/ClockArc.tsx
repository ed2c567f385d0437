/*
 * Draws the remaining share of a turn as an arc, gold at first and red once the clock is urgent.
 */
import { Circle } from 'react-native-svg'
import { feltAccents } from '../scene/feltAccents'
import type { TurnClock } from './turnClock'

type Props = { clock: TurnClock; center: number; radius: number; width: number }

/** What is left of a turn, clockwise from twelve o'clock. */
export function ClockArc({ clock, center, radius, width }: Props) {
  // A single dash as long as the whole circle is shifted by the share already used: at a progress
  // of 0.25, three quarters of it move out of sight.
  const circumference = 2 * Math.PI * radius
  return (
    <Circle
      cx={center}
      cy={center}
      r={radius}
      fill="none"
      stroke={clock.urgent ? feltAccents.red : feltAccents.gold}
      strokeWidth={width}
      strokeLinecap="round"
      strokeDasharray={[circumference, circumference]}
      strokeDashoffset={circumference * (1 - clock.progress)}
      transform={`rotate(-90 ${center} ${center})`}
    />
  )
}
