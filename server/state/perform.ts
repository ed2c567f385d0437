/*
 * Gives the work one `Call` and commits its changes before the collected broadcasts go out, so
 * work that throws leaves no change behind and sends nothing.
 */
import type { Player } from '../accounts/sessions'
import type { Realtime } from '../realtime/realtime'
import { Call } from './call'
import type { Database } from './database'

type Services = { db: Database; realtime: Realtime; player: Player | null; origin: string }

/** Runs the work in one transaction, then sends its broadcasts. */
export function perform<Result>(
  { db, realtime, player, origin }: Services,
  work: (call: Call) => Result,
): Result {
  const call = new Call(db, player, origin)
  const result = db.transaction(() => work(call))
  realtime.send(call.broadcasts)
  return result
}
