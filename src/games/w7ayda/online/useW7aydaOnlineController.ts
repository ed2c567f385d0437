/*
 * Joins an online table to the W7ayda screen: the latest snapshot becomes a view, and the player's
 * taps become requests. Plays go through the intents hook, which also supplies the armed card and
 * the choice for the view. The other moves are first checked here against the snapshot, so a tap
 * that doesn't fit the current step sends nothing.
 */
import { tableSubtitle } from '@/model/points/tableStake'
import { playerMoves } from '@/online/actions/playerMoves'
import type { ReadyTable } from '@/online/onlineTable'
import type { W7aydaTableController } from '../table/tableActions'
import { buildW7aydaTableView } from '../table/tableView'
import { useW7aydaFeedback } from '../table/useW7aydaFeedback'
import { useW7aydaIntents } from '../table/useW7aydaIntents'
import { useW7aydaResultHold } from '../table/useW7aydaResultHold'
import type { UnoTurnStep } from '../turnSteps'
import type { UnoOnlineMatch } from './liveMatch'
import { w7aydaOnlineRequests } from './requests'
import { useW7aydaBotCatch } from './useW7aydaBotCatch'

/** W7ayda at an online table: the server judges, this shows its matches and sends the player's moves. */
export function useW7aydaOnlineController(table: ReadyTable<UnoOnlineMatch>): W7aydaTableController {
  const { actions, control, room, snapshot, viewer } = table
  // Null for a viewer without a seat; no turnSeat equals it, so inTurn is then false for every
  // step.
  const seat = table.seat?.seatIndex ?? null
  const busy = actions.pending || !control.inControl
  const { refuse, send } = playerMoves(table)

  const inTurn = (step: UnoTurnStep) =>
    snapshot?.status === 'playing' && snapshot.turnSeat === seat && snapshot.turnStep === step

  const intents = useW7aydaIntents({
    busy,
    // The request is built from the match that send passes in, so its body carries that match's
    // version.
    onPlay: play => send(match => w7aydaOnlineRequests.play(match, play)),
    onRefuse: refuse,
    seat,
    snapshot,
  })
  const celebrating = useW7aydaResultHold(snapshot)
  useW7aydaFeedback({ room, seat, snapshot })
  useW7aydaBotCatch(table)

  return {
    view:
      snapshot &&
      buildW7aydaTableView({
        armed: intents.armed,
        busy,
        celebrating,
        choice: intents.choice,
        localUserId: viewer.id,
        notice: null,
        room,
        snapshot,
        subtitle: tableSubtitle(room, viewer.id),
      }),
    pending: table.snapshotPending || actions.pending,
    error: actions.error,
    actions: {
      ...intents.actions,
      draw: () => inTurn('act') && send(w7aydaOnlineRequests.draw),
      // A drawn card that must be played has the step play_drawn_required, so passing sends
      // nothing then.
      pass: () => inTurn('play_drawn_optional') && send(w7aydaOnlineRequests.pass),
      respondDrawFour(challenge) {
        if (!inTurn('draw4_response') || snapshot?.pendingDrawFour?.challengerSeat !== seat) return
        send(match => w7aydaOnlineRequests.respondDrawFour(match, challenge))
      },
      catchCall() {
        // While the window is open, turnSeat names the seat that acts after it, so the turn
        // doesn't decide who may catch; the exposed seat is held back instead.
        const window = snapshot?.turnStep === 'w7ayda_window' ? snapshot.unoWindow : null
        if (window && window.playerSeat !== seat) send(w7aydaOnlineRequests.catchCall)
      },
      nextRound: () => snapshot?.status === 'round_complete' && send(w7aydaOnlineRequests.nextRound),
      dismissError: () => actions.showError(null),
    },
  }
}
