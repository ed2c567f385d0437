/*
 * Joins the local turn draft, the server requests and the table view into one controller. Draft
 * changes stay local until a finished plan arrives at `commit`, which sends it; the server's
 * answer then decides whether a notice is shown. Without a match there is no view, and without a
 * seat that the viewer controls drawing does nothing.
 */
import { tableSubtitle } from '@/model/points/tableStake'
import { playerMoves } from '@/online/actions/playerMoves'
import type { ReadyTable } from '@/online/onlineTable'
import { useTransientMessage } from '@/table/notices/useTransientMessage'
import { haptic } from '@/ui/feedback/haptic'
import { useRamiTurnDraft } from '../draft/useRamiTurnDraft'
import { isRamiTurn, type RamiMatch } from '../match'
import type { RamiDrawSource, RamiTurnPlan } from '../matchSchema'
import { ramiMatchWinnerSeat } from '../scoring'
import { ramiReplacedDiscardNotice, ramiRefusal } from '../table/refusals'
import type { RamiTableController } from '../table/tableActions'
import { buildRamiTableView } from '../table/tableView'
import { useRamiFeedback } from '../table/useRamiFeedback'
import { ramiCommitReplacedDiscard, ramiOnlineRequests } from './requests'

/** Rami at an online table: the turn is laid out on this phone, and the server judges it as a whole. */
export function useRamiOnlineController(table: ReadyTable<RamiMatch>): RamiTableController {
  const { actions, control, room, seat, snapshot: match, viewer } = table
  /** Null while a bot holds the viewer's seat. */
  const playedSeat = seat && control.inControl ? seat.seatIndex : null
  const [notice, showNotice] = useTransientMessage()
  const { send } = playerMoves(table)
  const dismissError = () => actions.showError(null)

  function draw(source: RamiDrawSource) {
    // Checked before sending, so a tap out of turn or after the draw costs no request and shows no
    // error.
    if (match && playedSeat !== null && isRamiTurn(match, playedSeat, 'draw')) {
      send(seen => ramiOnlineRequests.draw(seen, source))
    }
  }

  function commit(plan: RamiTurnPlan) {
    send(seen => ramiOnlineRequests.commit(seen, plan), {
      onDone: outcome => {
        const answer = outcome?.kind === 'applied' && outcome.snapshot
        // A commit can be applied and still leave the turn here, when the picked discard was
        // replaced. Only then does the player need the warning; a failed request or one without a
        // snapshot ends here.
        if (!answer || !ramiCommitReplacedDiscard(answer, playedSeat)) return
        haptic('warning')
        showNotice(ramiReplacedDiscardNotice)
      },
    })
  }

  function nextRound() {
    if (match?.status === 'round_complete') send(ramiOnlineRequests.nextRound)
  }

  // The draft's actions are split off for the controller; the rest of its state goes into the
  // view.
  const { actions: drafting, ...turn } = useRamiTurnDraft({
    match,
    seatIndex: playedSeat,
    onAccepted: dismissError,
    onNotice: showNotice,
    onPlan: commit,
    onRefusal: message => {
      haptic('error')
      actions.showError(ramiRefusal(message))
    },
  })
  const view =
    match &&
    buildRamiTableView({
      ...turn,
      localUserId: viewer.id,
      match,
      notice,
      pending: actions.pending,
      room,
      subtitle: tableSubtitle(room, viewer.id),
      winnerSeat: ramiMatchWinnerSeat(match, room),
    })
  // Called on every render, even without a match, because hooks must keep their order.
  useRamiFeedback(match, view)

  return {
    view,
    pending: table.snapshotPending || actions.pending,
    error: actions.error,
    actions: { ...drafting, draw, nextRound, dismissError },
  }
}
