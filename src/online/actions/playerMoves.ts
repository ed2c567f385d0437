import { t } from '@/messages'
import { haptic } from '@/ui/feedback/haptic'
import type { MatchSnapshot } from '../adapter'
import type { OnlineTable } from '../onlineTable'
import type { ActionOptions } from './actionLanes'
import type { GameActionRequest } from './gameAction'

/** The moves that the viewer makes from their own seat. While a bot holds it, they are told to take control first. */
export function playerMoves<Snapshot extends MatchSnapshot>({
  actions,
  control,
  snapshot,
}: OnlineTable<Snapshot>) {
  const takeControlFirst = t('table.botTakeControlFirst')

  /** Shows why a tap was refused. */
  function refuse(reason: string) {
    haptic('warning')
    actions.showError(control.heldBy ? takeControlFirst : reason)
  }

  /** Sends a move in the match as it is on screen. False when nothing was sent. */
  function send(request: (match: Snapshot) => GameActionRequest, options?: ActionOptions<Snapshot>): boolean {
    if (control.heldBy) refuse(takeControlFirst)
    return control.inControl && snapshot !== null && actions.run(request(snapshot), options)
  }

  return { refuse, send }
}
