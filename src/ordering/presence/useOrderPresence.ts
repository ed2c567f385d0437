import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { backendClient } from '@/core/backendClient'
import {
  askToLocate,
  exactSighting,
  isLocationOn,
  lastSighting,
  locationPermission,
  switchLocationOn,
} from '@/platform/location'
import { useAppActive } from '@/ui/feedback/useAppActive'
import { isMissingFunction } from '../refusals'
import { fixArguments, readPresenceAnswer } from './presence'
import { createPresenceCheck, type PresenceOperations } from './presenceCheck'
import { takeFix } from './takeFix'

const operationsAt = (qrToken: string): PresenceOperations => ({
  permission: locationPermission,
  request: askToLocate,
  servicesOn: isLocationOn,
  enableServices: switchLocationOn,
  fix: mayAsk => takeFix({ lastSighting, exactSighting }, mayAsk),
  async check(fix) {
    const args = { p_qr_token: qrToken, ...fixArguments(fix) }
    const { data, error } = await backendClient.rpc('check_cafe_presence', args)
    if (error) return isMissingFunction(error) ? 'missing' : 'failed'
    return readPresenceAnswer(data)
  },
})

/** Whether the guest is at the café: asked when the table opens, and whenever the application comes back. */
export function useOrderPresence(qrToken: string) {
  const [check] = useState(() => createPresenceCheck(operationsAt(qrToken)))
  const { presence, located, run, apply, fresh } = useStore(check)
  const active = useAppActive()

  useEffect(() => {
    if (active) void run(false)
  }, [active, run])

  return { presence, located: located !== false, refresh: () => void run(true), apply, fresh }
}
