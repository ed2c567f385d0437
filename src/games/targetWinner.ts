import type { Team } from '@/model/teams'

/**
 * The team that has won a match to a target, 0 for a match of one round. A tie never ends a match, not even
 * past the target: another round decides.
 */
export function getTargetWinner({ houma, nous }: Record<Team, number>, target: number): Team | null {
  if (Math.max(houma, nous) < target || nous === houma) return null
  return nous > houma ? 'nous' : 'houma'
}
