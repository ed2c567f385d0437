import { useEffect } from 'react'
import { useStore } from 'zustand'
import { backendClient } from '@/core/backendClient'
import { storage } from '@/platform/storage'
import { createDinerTokens, dinerTokenServes } from './dinerToken'

const dinerTokens = createDinerTokens({
  storage,
  newToken: () => crypto.randomUUID(),
  link: token => backendClient.rpc('link_guest_token_to_account', { p_guest_token: token }),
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

/** Links a player's token while they read the menu, so that their order need not wait for it. */
export function useGuestLink(playerId: string | null) {
  useEffect(() => {
    if (playerId) void ensureGuestLinked(playerId)
  }, [playerId])
}
