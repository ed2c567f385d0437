/*
 * Fixture states for the shelf in the store preview. Each one is the same signed-in owner with a
 * few fields changed, joined with the outcome of the last unlock.
 */
import type { Shopper, UnlockOutcome } from '@/store/characters/reactionCards'

const owner: Shopper = {
  signedIn: true,
  balance: 12_000,
  owned: ['malla', 'aaychek'],
  pending: null,
  sound: true,
  unavailable: false,
}

type ShelfState = { id: string; label: string; shopper: Shopper; outcome: UnlockOutcome }

/**
 * The changes are spread last and so win: 'short' keeps the two owned characters and only lowers
 * the balance to 3,200. An explicit undefined wins too, which is how 'guest' and 'failed' lose
 * their collection.
 */
const state = (
  id: string,
  label: string,
  changes: Partial<Shopper> = {},
  outcome: UnlockOutcome = { kind: 'none' },
): ShelfState => ({ id, label, shopper: { ...owner, ...changes }, outcome })

/**
 * Exported by itself so that the preview has a fallback that can't be undefined, whatever its
 * place in the list.
 */
export const FIRST_STATE = state('owner', 'Two owned, 12,000 points')

export const SHELF_STATES = [
  state('guest', 'Signed out', { signedIn: false, balance: null, owned: undefined }),
  FIRST_STATE,
  state('muted', 'Sound off', { sound: false }),
  state('short', 'Short of points', { balance: 3200 }),
  state('unlocking', 'Unlocking', { pending: 'latif' }),
  state('added', 'Just unlocked', { owned: ['latif', 'malla', 'aaychek'], balance: 7000 }, { kind: 'added' }),
  state('lost', 'Unlock not confirmed', {}, { kind: 'refused', reason: 'unavailable' }),
  state('failed', 'Collection failed', { owned: undefined, unavailable: true }),
]
