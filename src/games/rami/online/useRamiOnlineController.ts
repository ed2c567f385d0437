import { t } from '@/messages'
import { tableSubtitle } from '@/model/points/tableStake'
import type { ReadyTable } from '@/online/onlineTable'
import { canManuallyControlSeat } from '@/online/seatControl'
import { useTransientMessage } from '@/online/useTransientMessage'
import { announce } from '@/ui/feedback/announce'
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
  const { actions, room, seat, snapshot: match, viewer } = table
  /** Null while a bot holds the viewer's seat. */
  const playedSeat = seat && canManuallyControlSeat(seat) ? seat.seatIndex : null
  const [notice, showNotice] = useTransientMessage()
  const dismissError = () => actions.showError(null)

  function draw(source: RamiDrawSource) {
    if (match && playedSeat !== null && isRamiTurn(match, playedSeat, 'draw')) {
      actions.run(ramiOnlineRequests.draw(match, source))
    }
  }

  function commit(plan: RamiTurnPlan) {
    if (!match) return
    actions.run(ramiOnlineRequests.commit(match, plan), {
      onDone: outcome => {
        if (outcome?.kind !== 'applied' || !ramiCommitReplacedDiscard(outcome.snapshot, playedSeat)) return
        haptic('warning')
        showNotice(ramiReplacedDiscardNotice)
      },
    })
  }

  function nextRound() {
    if (match?.status !== 'round_complete') return
    if (playedSeat !== null) {
      actions.run(ramiOnlineRequests.nextRound(match))
      return
    }
    const reason = t('table.botTakeControlFirst')
    showNotice(reason)
    announce(reason)
  }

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
  useRamiFeedback(match, view)

  return {
    view,
    pending: table.snapshotPending || actions.pending,
    error: actions.error,
    actions: { ...drafting, draw, nextRound, dismissError },
  }
}
