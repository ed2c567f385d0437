/*
 * Connects the presence store to the phone's location functions and the server's check for one
 * table. It runs a check whenever the application is or becomes active, and offers refresh for the
 * guest's own tap.
 */
import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { isMissingRpc } from '@/core/errors'
import { useAppActive } from '@/core/foreground'
import { callProcedure } from '@/core/procedures'
import {
  askToLocate,
  exactSighting,
  isLocationOn,
  lastSighting,
  locationPermission,
  switchLocationOn,
} from '@/platform/location'
import { fixArguments, readPresenceAnswer } from './presence'
import { createPresenceCheck, type PresenceOperations } from './presenceCheck'
import { takeFix } from './takeFix'

const operationsAt = (qrToken: string): PresenceOperations => ({
  permission: locationPermission,
  request: askToLocate,
  servicesOn: isLocationOn,
  enableServices: switchLocationOn,
  fix: mayAsk => takeFix({ lastSighting, exactSighting }, mayAsk),
  // Never rejects for a failed call: both outcomes become values that runPresence can weigh, and
  // 'missing' opens ordering while 'failed' does not.
  check: fix =>
    callProcedure('check_cafe_presence', { p_qr_token: qrToken, ...fixArguments(fix) }).then(
      readPresenceAnswer,
      error => (isMissingRpc(error) ? 'missing' : 'failed'),
    ),
})

/** Whether the guest is at the café: asked when the table opens, and whenever the application comes back. */
export function useOrderPresence(qrToken: string) {
  // One store per mount, bound to the qrToken of the first render.
  const [check] = useState(() => createPresenceCheck(operationsAt(qrToken)))
  const { presence, located, run, apply, fresh } = useStore(check)
  const active = useAppActive()

  useEffect(() => {
    // Not interactive, so returning to the application brings up no dialog.
    if (active) void run(false)
  }, [active, run])

  // Until a check has told, null counts as located, so an order sent that early still takes a
  // location.
  return { presence, located: located !== false, refresh: () => void run(true), apply, fresh }
}
