import { useSettings } from '@/core/settings'
import { t } from '@/messages'
import { tableSubtitle } from '@/model/points/tableStake'
import type { GameActionRequest } from '@/online/actions/gameAction'
import type { ReadyTable } from '@/online/onlineTable'
import { canManuallyControlSeat } from '@/online/seatControl'
import { watchingSubtitle } from '@/online/tableTexts'
import { useTransientMessage } from '@/online/useTransientMessage'
import { announce } from '@/ui/feedback/announce'
import { isAwaitingOpeningDecision } from '../match'
import { chkobbaCheer } from '../table/cheers'
import type { ChkobbaTableController } from '../table/tableActions'
import { buildChkobbaTableView } from '../table/tableView'
import { useChkobbaCheers } from '../table/useChkobbaCheers'
import { useChkobbaFeedback } from '../table/useChkobbaFeedback'
import { useChkobbaSelection } from '../table/useChkobbaSelection'
import { chkobbaOnlineRequests } from './chkobbaOnlineAdapter'
import type { ChkobbaOnlineMatch } from './liveMatch'
import { spectatorTableView } from './spectatorView'
import { useTimeoutNotice } from './useTimeoutNotice'

/** Chkobba at an online table: the server judges, this shows its matches and sends the player's moves. */
export function useChkobbaOnlineController(table: ReadyTable<ChkobbaOnlineMatch>): ChkobbaTableController {
  const { actions, room, snapshot: match, spectating, viewer, watch } = table
  const emotes = useSettings(settings => settings.emotes)
  const [notice, showNotice] = useTransientMessage()

  // A watcher sees the table from their friend's chair.
  const localUserId = watch?.target.id ?? viewer.id
  const localSeat = room.seats.find(seat => seat.userId === localUserId)
  const seatIndex = localSeat?.seatIndex ?? null
  const inControl = table.seat !== null && canManuallyControlSeat(table.seat)
  const isMyTurn = inControl && match?.status === 'playing' && match.turnSeat === seatIndex
  const opening = match !== null && isAwaitingOpeningDecision(match)

  function send(request: GameActionRequest, onFailed = () => {}) {
    const started = actions.run(request, {
      onDone: outcome => {
        if (outcome?.kind !== 'applied') onFailed()
      },
    })
    if (!started) onFailed()
  }

  const selection = useChkobbaSelection({
    canPlay: isMyTurn && !opening && !actions.pending,
    match,
    seatIndex,
    resetKey: match?.version ?? 0,
    onPlay: play => send(chkobbaOnlineRequests.move(play), () => selection.clear()),
  })
  const cheers = useChkobbaCheers({
    emotes,
    matchId: match && match.id,
    pointEvents: match?.pointEvents ?? [],
  })
  useChkobbaFeedback({ isMyTurn, localSeatIndex: seatIndex, match, room })
  useTimeoutNotice({ match, seatIndex: spectating ? null : seatIndex, showNotice })

  function buildView(match: ChkobbaOnlineMatch) {
    const view = buildChkobbaTableView({
      ...selection,
      match,
      room,
      localUserId,
      notice,
      pending: actions.pending,
      cheer: cheers.active && chkobbaCheer(cheers.active, room, localSeat?.team ?? 'nous'),
      celebrating: cheers.celebrating,
      subtitle: spectating
        ? watchingSubtitle(localSeat?.displayName ?? watch?.target.displayName ?? '')
        : tableSubtitle(room, viewer.id),
      totalsOnly: table.recovered,
    })
    return spectating ? spectatorTableView(view, { match, room, viewerId: viewer.id }) : view
  }

  function nextRound() {
    if (match?.status !== 'round_complete') return
    if (inControl) {
      send(chkobbaOnlineRequests.nextRound(match))
      return
    }
    const reason = t(spectating ? 'chkobba.waitingForPlayer' : 'table.botTakeControlFirst')
    showNotice(reason)
    announce(reason)
  }

  return {
    view: match && buildView(match),
    pending: table.snapshotPending || actions.pending,
    error: actions.error,
    actions: {
      selectHandCard: selection.selectHandCard,
      toggleTableCard: selection.toggleTableCard,
      decideOpening: decision => {
        if (isMyTurn && opening) send(chkobbaOnlineRequests.opening(decision))
      },
      nextRound,
      dismissError: () => actions.showError(null),
    },
  }
}
