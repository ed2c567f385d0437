import type { HostInstance } from 'react-native'
import type { GameKey } from '@/model/games'
import type { GiftKey, PremiumReactionKey, ReactionKey } from './catalogue'
import type { GiftRefusal } from './refusals'

/** What the dock needs to know of the people at the table. */
export type ReactionSeat = {
  seatIndex: number
  displayName: string
  avatarColor: string | null
  avatarUrl: string | null
}

export type ShownReaction = { emoji: ReactionKey; id: string }

export type ReactionBubbles = {
  /** For a moment after the viewer has reacted. */
  coolingDown: boolean
  /** By seat. A change leaves the entries of the other seats as they were. */
  shown: Readonly<Record<number, ShownReaction | undefined>>
}

export type TableGiftEvent = { fromSeat: number; gift: GiftKey; id: string; toSeat: number }

export type GiftsInAir = { coolingDown: boolean; sending: boolean; shown: readonly TableGiftEvent[] }

export type GiftOutcome =
  | { kind: 'sent'; fromSeat: number }
  | { kind: 'refused'; reason: GiftRefusal }
  /** `unknown`: the server may have taken the gift all the same. */
  | { kind: 'failed'; unknown: boolean }
  | { kind: 'skipped' }

export type ReadableStore<State> = {
  getState: () => State
  subscribe: (listener: () => void) => () => void
}

/** All that one table does with reactions and gifts. */
export type TableReactionsController = {
  bubbles: ReadableStore<ReactionBubbles>
  /** The viewer is seated and the player wants reactions. */
  canSend: boolean
  /** The characters that the viewer has unlocked. */
  collection: { failed: boolean; owned: readonly PremiumReactionKey[]; refresh: () => void }
  /** The seats that have a place on the screen. */
  drawnSeats: ReadableStore<ReadonlySet<number>>
  enabled: boolean
  game: GameKey | null
  inAir: ReadableStore<GiftsInAir>
  receive: (payload: unknown) => void
  receiveGift: (payload: unknown) => void
  registerDock: (view: HostInstance | null) => void
  registerSeat: (seatIndex: number, view: HostInstance | null) => void
  /** Where gifts to and from a seat fly. */
  seatNode: (seatIndex: number) => HostInstance | null
  seats: readonly ReactionSeat[]
  /** False when the reaction did not go out. */
  send: (reaction: ReactionKey) => boolean
  sendGift: (gift: GiftKey, toSeat: number) => Promise<GiftOutcome>
  viewerSeat: number | null
}

/** For tables where nobody else sits. */
export const disabledTableReactions: TableReactionsController = {
  bubbles: unchanging({ coolingDown: false, shown: {} }),
  canSend: false,
  collection: { failed: false, owned: [], refresh: () => {} },
  drawnSeats: unchanging(new Set()),
  enabled: false,
  game: null,
  inAir: unchanging({ coolingDown: false, sending: false, shown: [] }),
  receive: () => {},
  receiveGift: () => {},
  registerDock: () => {},
  registerSeat: () => {},
  seatNode: () => null,
  seats: [],
  send: () => false,
  sendGift: async () => ({ kind: 'skipped' }),
  viewerSeat: null,
}

function unchanging<State>(state: State): ReadableStore<State> {
  return { getState: () => state, subscribe: () => () => {} }
}
