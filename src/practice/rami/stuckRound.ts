import type { RamiMatch } from '@/games/rami/match'
import type { RamiStuckView } from '@/games/rami/table/tableView'
import type { BotDifficulty } from '../difficulty'
import { PRACTICE_PLAYER_SEAT } from '../practiceRoom'
import { type RamiDeadEnd, ramiRoundDeadEnd } from './deadEnds'

/** A seat for which no legal turn was found, and after how many moves. */
export type RamiTurnFailure = { moveCount: number; seat: number }

const dealAgain = 'Deal it again to keep playing; the scores so far stay.'

const reasons: Record<RamiDeadEnd | 'no_move', Pick<RamiStuckView, 'title' | 'description'>> = {
  no_move: {
    title: 'This round is stuck',
    description: `No move the rules allow was found for the player on turn, so the round cannot go on. ${dealAgain}`,
  },
  no_way_out: {
    title: 'This round cannot end',
    description: `Nobody at the table can close from here, so the round would never end. ${dealAgain}`,
  },
  player_frozen: {
    title: 'You cannot close this round',
    description:
      'You still have to open or lay your Tierce Sans Joker, which takes three natural cards of your own, and you hold one or none besides your Jokers. You cannot close this round. Deal it again (the scores so far stay), or keep playing until someone else closes.',
  },
}

/** Changes with everything that could free a frozen player. */
export const ramiTableKey = ({ melds, openedSeats, roundNumber }: RamiMatch): string =>
  [
    roundNumber,
    openedSeats.join(),
    ...melds.map(({ cards, id }) => `${id}=${cards.map(card => card.id).join('.')}`),
  ].join('|')

type PracticeTable = {
  difficulty: BotDifficulty
  match: RamiMatch
  moveCount: number
  failure: RamiTurnFailure | null
  /** The table at which the player chose to play on without a way to close. */
  acceptedTable: string | null
}

/** Why the round can't go on, as the player is told; null while it can. */
export function stuckRamiRound(table: PracticeTable): RamiStuckView | null {
  const { acceptedTable, difficulty, failure, match, moveCount } = table
  const playerSeat = PRACTICE_PLAYER_SEAT
  if (failure?.moveCount === moveCount) {
    return { ...reasons.no_move, canKeepPlaying: failure.seat === playerSeat }
  }
  const deadEnd = ramiRoundDeadEnd({ difficulty, match, playerSeat })
  if (deadEnd === 'no_way_out') return { ...reasons.no_way_out, canKeepPlaying: false }
  const warned = match.turnSeat !== playerSeat || acceptedTable === ramiTableKey(match)
  return deadEnd && !warned ? { ...reasons.player_frozen, canKeepPlaying: true } : null
}
