/*
 * Turns an online table into the view and actions that the chkobba table draws. The snapshot is
 * the only source of the match: a play goes out as a request, and nothing here changes the match
 * in advance. Whose seat is shown, whether it is their turn and whether an opening card is
 * undecided are worked out first, and selection, feedback and view all build on these. Watchers go
 * through the same steps from their friend's seat, and their view is adapted at the end.
 */
import { useAppActive } from '@/core/foreground'
import { useTimeOfChange } from '@/core/hooks/useTimeOfChange'
import { useSettings } from '@/core/settings'
import { tableSubtitle } from '@/model/points/tableStake'
import { playerMoves } from '@/online/actions/playerMoves'
import type { ReadyTable } from '@/online/onlineTable'
import { watchingSubtitle } from '@/online/tableTexts'
import { useTransientMessage } from '@/table/notices/useTransientMessage'
import { useOnline } from '@/ui/feedback/requireOnline'
import { isAwaitingOpeningDecision } from '../match'
import type { ChkobbaPlay } from '../moves'
import { chkobbaCheer } from '../table/cheers'
import { spectatorTableView } from '../table/spectatorView'
import type { ChkobbaTableController } from '../table/tableActions'
import { buildChkobbaTableView } from '../table/tableView'
import { useChkobbaCheers } from '../table/useChkobbaCheers'
import { useChkobbaFeedback } from '../table/useChkobbaFeedback'
import { useChkobbaSelection } from '../table/useChkobbaSelection'
import type { ChkobbaOnlineMatch } from './liveMatch'
import { chkobbaOnlineRequests } from './requests'
import { useTimeoutNotice } from './useTimeoutNotice'

/** Chkobba at an online table: the server judges, this shows its matches and sends the player's moves. */
export function useChkobbaOnlineController(table: ReadyTable<ChkobbaOnlineMatch>): ChkobbaTableController {
  const { actions, control, room, snapshot: match, spectating, viewer, watch } = table
  const emotes = useSettings(settings => settings.emotes)
  const [notice, showNotice] = useTransientMessage()
  const { send } = playerMoves(table)

  // A watcher sees the table from their friend's chair.
  const localUserId = watch?.target.id ?? viewer.id
  const localSeat = room.seats.find(seat => seat.userId === localUserId)
  const seatIndex = localSeat?.seatIndex ?? null
  // The status is checked as well as the seat because a recovered match has a null turnSeat, which
  // would equal the null seatIndex of someone without a seat.
  const isMyTurn = control.inControl && match?.status === 'playing' && match.turnSeat === seatIndex
  const opening = match !== null && isAwaitingOpeningDecision(match)

  /** The selection is cleared when the move does not go through. */
  function sendPlay(play: ChkobbaPlay) {
    // There are two ways to fail: a request that never starts is handled below by the return
    // value, and one that starts but is not applied is handled in onDone. A missing outcome counts
    // as not applied.
    const started = send(() => chkobbaOnlineRequests.move(play), {
      onDone: outcome => {
        if (outcome?.kind !== 'applied') selection.clear()
      },
    })
    if (!started) selection.clear()
  }

  // sendPlay reads this constant, so onPlay may run only after the hook has returned. Cards can't
  // be played while an opening decision or another action is pending, and the match version serves
  // as the reset key, with 0 standing in until there is a match.
  const selection = useChkobbaSelection({
    canPlay: isMyTurn && !opening && !actions.pending,
    match,
    seatIndex,
    resetKey: match?.version ?? 0,
    onPlay: sendPlay,
  })
  // A phone that slept, or had no connection, hears only afterwards of what was made meanwhile.
  const since = useTimeOfChange(`${useAppActive()} ${useOnline()} ${table.realtime === 'live'}`)
  // The same since value covers three changes: the app coming to the front, the network returning
  // and the realtime link going live or dropping.
  const cheers = useChkobbaCheers({
    emotes,
    matchId: match && match.id,
    pointEvents: match?.pointEvents ?? [],
    since,
  })
  useChkobbaFeedback({ isMyTurn, localSeatIndex: seatIndex, match, room })
  // A watcher passes null instead of the friend's seat, so a timeout of that friend is not
  // announced as the watcher's own.
  useTimeoutNotice({ match, seatIndex: spectating ? null : seatIndex, showNotice })

  function buildView(match: ChkobbaOnlineMatch) {
    // The selection is spread first, so the fields named after it win if a name occurs twice.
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
    // The view was built from the friend's seat, so a watcher's version is derived from it here,
    // with the watcher's own id.
    return spectating ? spectatorTableView(view, { match, room, viewerId: viewer.id }) : view
  }

  return {
    view: match && buildView(match),
    pending: table.snapshotPending || actions.pending,
    error: actions.error,
    actions: {
      selectHandCard: selection.selectHandCard,
      toggleTableCard: selection.toggleTableCard,
      decideOpening: decision => {
        // This is the counterpart of canPlay above: with an opening card undecided only this
        // request can go out, and afterwards only plays can.
        if (isMyTurn && opening) send(() => chkobbaOnlineRequests.opening(decision))
      },
      nextRound: () => {
        // The request builder is passed unwrapped because it takes its round number from a match.
        // The other two are wrapped because they need the play or the decision.
        if (match?.status === 'round_complete') send(chkobbaOnlineRequests.nextRound)
      },
      dismissError: () => actions.showError(null),
    },
  }
}
