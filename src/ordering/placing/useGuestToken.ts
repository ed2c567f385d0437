import { useEffect } from 'react'
import { useStore } from 'zustand'
import { useAuth } from '@/core/auth'
import { callProcedure } from '@/core/procedures'
import { storage } from '@/platform/storage'
import { createDinerTokens, dinerTokenServes } from './dinerToken'

const dinerTokens = createDinerTokens({
  storage,
  newToken: () => crypto.randomUUID(),
  link: token => callProcedure('link_guest_token_to_account', { p_guest_token: token }),
})

export const { ensureGuestLinked } = dinerTokens

/** The diner token for whoever holds the phone; empty until one is ready. */
export function useGuestToken(userId: string | null, enabled: boolean): string {
  const token = useStore(dinerTokens.store, record => (dinerTokenServes(record, userId) ? record.token : ''))

  useEffect(() => {
    if (enabled && !token) void dinerTokens.tokenFor(userId)
  }, [enabled, token, userId])

  return enabled ? token : ''
}

/** Whether a token used earlier is still this phone's, and may be sent for the present viewer. Replaces no token. */
export function useTokenServesViewer(token: string | undefined): boolean {
  const { status, user } = useAuth()
  const record = useStore(dinerTokens.store)
  useEffect(() => void dinerTokens.load(), [])
  return status !== 'loading' && record.token === token && dinerTokenServes(record, user?.id ?? null)
}

/** Links a player's token while they read the menu, so that their order need not wait for it. */
export function useGuestLink(playerId: string | null) {
  useEffect(() => {
    if (playerId) void ensureGuestLinked(playerId)
  }, [playerId])
}
