import type { GameActionRequest } from '@/online/actions/gameAction'
import { isRamiTurn, type RamiMatch } from '../match'
import type { RamiDrawSource, RamiTurnPlan } from '../matchSchema'

type Seen = Pick<RamiMatch, 'version'>

/** The requests for a player's moves, with the version of the match on screen. The room code is added on sending. */
export const ramiOnlineRequests = {
  draw: ({ version: matchVersion }: Seen, source: RamiDrawSource): GameActionRequest => ({
    action: 'draw',
    body: { matchVersion, source },
  }),
  commit: ({ version: matchVersion }: Seen, plan: RamiTurnPlan): GameActionRequest => ({
    action: 'commit',
    body: { matchVersion, plan },
  }),
  nextRound: ({ version: matchVersion }: Seen): GameActionRequest => ({
    action: 'next-round',
    body: { matchVersion },
  }),
}

/**
 * Asked of the answer to a commit. The server does not say that it took the picked discard back and drew from the
 * stock instead: it shows only in a turn that has not passed.
 */
export const ramiCommitReplacedDiscard = (answer: RamiMatch, seatIndex: number | null): boolean =>
  seatIndex !== null && isRamiTurn(answer, seatIndex, 'arrange')
