import { openBelotePlay } from '@/games/belote/auction'
import { clockwiseSeats, type BeloteSuit } from '@/games/belote/cards'
import type { BeloteMatch } from '@/games/belote/match'
import type { BeloteNumericCall } from '@/games/belote/matchSchema'
import { BELOTE_PAIR_POINTS, BELOTE_TRICKS } from '@/games/belote/scoring'
import { applyBeloteCardPlay } from '@/games/belote/tricks'
import { teamForSeat } from '@/model/teams'
import { rankBeloteBotCardIds } from './cardRanking'

/** A round can be simulated only before its first card is played. */
export const canSimulateBeloteRound = ({ hands }: BeloteMatch): boolean =>
  clockwiseSeats.every(seat => hands[seat]?.length === BELOTE_TRICKS)

/**
 * The highest call that the seat's team makes with this trump when hard bots play the round with open hands;
 * null below `least`, which ends hopeless rounds early.
 */
export function maxMakeableBeloteCall(
  match: BeloteMatch,
  seat: number,
  suit: BeloteSuit,
  least: BeloteNumericCall,
): number | null {
  if (!canSimulateBeloteRound(match)) return null
  const team = teamForSeat(seat)
  let round = openBelotePlay(
    // A simulation needs no turn timer.
    { ...match, turnDurationSeconds: 0 },
    { seatIndex: seat, suit, team, value: least, multiplier: 1 },
  )
  while (round.phase === 'playing' && round.turnSeat !== null) {
    const [cardId] = rankBeloteBotCardIds(round, round.turnSeat, 'hard')
    const step = applyBeloteCardPlay({
      match: round,
      seatIndex: round.turnSeat,
      cardId,
      now: match.updatedAt,
    })
    if (!step.ok) return null
    round = step.match
  }
  const { belote, roundResult } = round
  if (!roundResult?.contractMade) return null
  return roundResult.roundedPoints[team] + (belote.ownerSeat === seat ? BELOTE_PAIR_POINTS : 0)
}
