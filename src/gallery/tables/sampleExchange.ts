/*
 * Assembles a reactions controller from the real bubble, gift and seat stores, with local
 * functions in place of the server calls. Sending goes through a store to its `post`, which
 * answers at once, while the receive functions feed the same stores directly. The viewer's rights
 * are shared by both stores and the controller, so they agree on who is sending.
 */
import { PREMIUM_REACTION_KEYS } from '@/reactions/catalogue'
import { createTableGiftsStore } from '@/reactions/giftStore'
import { createTableReactionsStore } from '@/reactions/reactionStore'
import { createSeatRegistry } from '@/reactions/seatRegistry'
import type { TableReactionsController } from '@/reactions/tableReactions'

const people = [
  ['Amira Ben Salah', 'bg-red'],
  ['Youssef', 'bg-blue'],
  ['Nour El Houda Chebbi-Trabelsi', 'bg-gold'],
  ['3am Didoz', 'bg-olive'],
] as const

const rights = { enabled: true, canSend: true, viewerSeat: 0 }
const bubbles = createTableReactionsStore({ ...rights, post: async () => ({ kind: 'sent' }) })
const inAir = createTableGiftsStore({
  ...rights,
  // Wrapped in a function because `randomUUID` must be called on `crypto` itself; passed bare, it
  // would lose its receiver and throw.
  newId: () => crypto.randomUUID(),
  post: async gift =>
    gift === 'slipper'
      ? { kind: 'refused', reason: 'insufficient' }
      : { kind: 'sent', balance: 4000, fromSeat: 0 },
  isUnknownOutcome: () => true,
})
/**
 * One registry serves both sides: seats register their nodes here, and `seatNode` looks them up
 * here. With two registries the lookups would miss the registered seats.
 */
const registry = createSeatRegistry()

/** A table with everything that players can show each other, but without a server. Slippers are refused. */
export const sampleExchange: TableReactionsController = {
  ...rights,
  bubbles,
  collection: { failed: false, owned: PREMIUM_REACTION_KEYS, refresh: () => {} },
  drawnSeats: registry.drawnSeats,
  game: 'belote',
  inAir,
  receive: bubbles.receive,
  receiveGift: inAir.receive,
  registerDock: registry.registerDock,
  registerSeat: registry.registerSeat,
  seatNode: seatIndex => registry.seatNode(seatIndex, rights.viewerSeat),
  seats: people.map(([displayName, avatarColor], seatIndex) => ({
    seatIndex,
    displayName,
    avatarColor,
    avatarUrl: null,
  })),
  send: bubbles.send,
  sendGift: inAir.send,
}
