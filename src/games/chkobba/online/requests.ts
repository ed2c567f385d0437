import type { GameActionRequest } from '@/online/actions/gameAction'
import type { ChkobbaMatch } from '../match'
import type { ChkobbaPlay } from '../moves'
import type { ChkobbaOpeningDecision } from '../opening'

/** What a player asks for. The table core adds which table it is. */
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
