import type { GameActionRequest } from '@/online/actions/gameAction'
import type { ChkobbaMatch } from '../match'
import type { ChkobbaPlay } from '../moves'
import type { ChkobbaOpeningDecision } from '../opening'

/** The requests for a player's moves. The room code is added on sending. */
export const chkobbaOnlineRequests = {
  move: ({ captureIds, cardId }: ChkobbaPlay): GameActionRequest => ({
    action: 'move',
    body: { captureIds, cardId },
  }),
  opening: (decision: ChkobbaOpeningDecision): GameActionRequest => ({
    action: 'opening',
    body: { decision },
  }),
  nextRound: ({ roundNumber }: ChkobbaMatch): GameActionRequest => ({
    action: 'next-round',
    body: { roundNumber },
  }),
}
