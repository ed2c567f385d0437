/*
 * Joins the table's latest snapshot to the view and the actions of a Belote table. The held trick
 * is worked out first, because the recap must know whether one is still showing, and both then go
 * into the view. Moves travel the other way, through send, and the match on screen is not changed
 * here.
 */
import { tableSubtitle } from '@/model/points/tableStake'
import { playerMoves } from '@/online/actions/playerMoves'
import type { ReadyTable } from '@/online/onlineTable'
import type { BeloteAuctionAction } from '../auction'
import type { BeloteTableController } from '../table/tableActions'
import { buildBeloteTableView } from '../table/tableView'
import { useBeloteAuctionSelection } from '../table/useBeloteAuctionSelection'
import { useBeloteFeedback } from '../table/useBeloteFeedback'
import { useBeloteRoundRecap } from '../table/useBeloteRoundRecap'
import { useBeloteTrickHold } from '../table/useBeloteTrickHold'
import type { BeloteOnlineMatch } from './liveMatch'
import { beloteOnlineRequests } from './requests'

/** Belote at an online table: the server judges, this shows its matches and sends the player's moves. */
export function useBeloteOnlineController(table: ReadyTable<BeloteOnlineMatch>): BeloteTableController {
  const { actions, room, seat, snapshot: match, viewer } = table
  // Null for a viewer without a seat.
  const seatIndex = seat?.seatIndex ?? null
  const { send } = playerMoves(table)

  const heldTrick = useBeloteTrickHold(match)
  const recap = useBeloteRoundRecap({ holding: heldTrick !== null, match })
  useBeloteFeedback({ localSeatIndex: seatIndex, match, room })

  // The inner match is the one send hands over, and it hides the outer one, so the version in the
  // request comes from there.
  const say = (action: BeloteAuctionAction) => send(match => beloteOnlineRequests.auction(match, action))
  const auction = useBeloteAuctionSelection({ match, seatIndex, say })

  function nextRound() {
    // The recap closes only if the request was accepted for sending; otherwise it stays open and
    // the player can try again.
    if (match?.phase === 'round_complete' && send(beloteOnlineRequests.nextRound)) recap.close()
  }

  return {
    view:
      match &&
      buildBeloteTableView({
        auction: auction.selection,
        heldTrick,
        localUserId: viewer.id,
        match,
        notice: null,
        pending: actions.pending,
        recapRound: recap.round,
        room,
        subtitle: tableSubtitle(room, viewer.id),
      }),
    pending: table.snapshotPending || actions.pending,
    error: actions.error,
    actions: {
      ...auction.actions,
      playCard: cardId => send(match => beloteOnlineRequests.play(match, cardId)),
      nextRound,
      closeRecap: recap.close,
      dismissError: () => actions.showError(null),
    },
  }
}
