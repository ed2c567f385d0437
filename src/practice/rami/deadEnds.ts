import { isNaturalCard } from '@/games/rami/cards'
import { isRamiTurn, ramiSeats, type RamiMatch, type RamiStepResult } from '@/games/rami/match'
import { createNextRamiRound } from '@/games/rami/rounds'
import { refused } from '@/games/stepResult'
import type { GameRoom } from '@/model/gameRoom'
import type { BotDifficulty } from '../difficulty'

/** Whether a seat has too few cards left to ever open or lay the clean run that it owes. */
export function ramiSeatIsFrozen(match: RamiMatch, seatIndex: number): boolean {
  const drawnId = isRamiTurn(match, seatIndex, 'arrange') ? match.turnDraw?.cardId : undefined
  const cards = match.hands[seatIndex].filter(({ id }) => id !== drawnId)
  const naturals = cards.filter(isNaturalCard).length
  if (cards.length === 0 || naturals > 1) return false
  const owesTierce = match.rules.tierce && !match.cleanTierceSeats.includes(seatIndex)
  return owesTierce || (naturals === 0 && !match.openedSeats.includes(seatIndex))
}

/** "no_way_out": nobody can close the round any more. "player_frozen": only others can. */
export type RamiDeadEnd = 'no_way_out' | 'player_frozen'

type PracticeTable = { difficulty: BotDifficulty; match: RamiMatch; playerSeat: number }

export function ramiRoundDeadEnd({ difficulty, match, playerSeat }: PracticeTable): RamiDeadEnd | null {
  if (match.status !== 'playing' || !ramiSeatIsFrozen(match, playerSeat)) return null
  // Easy bots never close.
  const othersFrozen = ramiSeats(match).every(seat => seat === playerSeat || ramiSeatIsFrozen(match, seat))
  return othersFrozen || difficulty === 'easy' ? 'no_way_out' : 'player_frozen'
}

/** Deals the same round again, with the scores as they were. */
export const redealRamiRound = (
  match: RamiMatch,
  room: GameRoom,
  random: () => number,
  now: string,
): RamiStepResult =>
  match.status === 'playing'
    ? createNextRamiRound(
        { ...match, status: 'round_complete', roundNumber: match.roundNumber - 1 },
        room,
        random,
        now,
      )
    : refused('There is no active Rami turn.')
