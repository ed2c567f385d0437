/*
 * Plays the server's part for the reactions and gifts of a preview table. The real stores do the
 * work, and only their `post` functions are local: one echoes a reaction and the other pays from a
 * balance kept in this closure. `stage` feeds the same stores as if another seat were sending. The
 * caller has to stop a stage and dispose of the exchange separately.
 */
import type { GameKey } from '@/model/games'
import {
  giftPrice,
  PREMIUM_REACTION_KEYS,
  type PremiumReactionKey,
  TABLE_GIFT_KEYS,
  TABLE_REACTION_KEYS,
} from '@/reactions/catalogue'
import { createTableGiftsStore } from '@/reactions/giftStore'
import { createTableReactionsStore, type TableReactionEvent } from '@/reactions/reactionStore'
import { createSeatRegistry } from '@/reactions/seatRegistry'
import type { TableReactionsController } from '@/reactions/tableReactions'

export const PREVIEW_OWNED: readonly PremiumReactionKey[] = ['sahha', 'malla', 'aaychek']

const START_BALANCE = 6_400
const ECHO_MS = 600
const REACTION_EVERY_MS = 3_500
const GIFT_EVERY_MS = 7_000

/**
 * Premium reactions come first, so a staged seat shows those before the ordinary ones.
 */
const stagedReactions = [...PREMIUM_REACTION_KEYS, ...TABLE_REACTION_KEYS]

type Options = { game: GameKey; viewerSeat: number | null; onShown?: (reaction: TableReactionEvent) => void }

/** Reactions and gifts without a server. Gifts are paid from a balance of its own. */
export function createPreviewExchange({ game, viewerSeat, onShown }: Options) {
  const rights = { enabled: true, canSend: viewerSeat !== null }
  // A watcher has no seat, and the 0 only satisfies the types: canSend is false then, so the
  // stores don't reach `post`.
  const ownSeat = viewerSeat ?? 0
  const registry = createSeatRegistry()
  // Belongs to this one exchange, so opening another starts again from 6,400.
  let balance = START_BALANCE
  let giftsSent = 0

  const bubbles = createTableReactionsStore({
    ...rights,
    viewerSeat,
    onShown,
    // The echo carries the id it was sent with, which lets the store recognise it and show the
    // reaction once. `bubbles` may be named inside its own options because `post` runs only after
    // the store exists.
    async post(emoji, id) {
      // A room's topic hands players their own reactions too.
      setTimeout(() => bubbles.receive({ emoji, id, seatIndex: ownSeat }), ECHO_MS)
      return { kind: 'sent' }
    },
  })

  const inAir = createTableGiftsStore({
    ...rights,
    // The prefix differs from the `other-` of staged gifts, so the two counters can't produce the
    // same id.
    newId: () => `preview-gift-${++giftsSent}`,
    async post(gift) {
      // Checked before anything is taken, so a refusal leaves the balance as it was. A gift that
      // costs exactly the balance is still paid.
      if (giftPrice(gift) > balance) return { kind: 'refused', reason: 'insufficient' }
      balance -= giftPrice(gift)
      return { kind: 'sent', balance, fromSeat: ownSeat, relayed: true }
    },
    // No request can get lost on the way here, so an outcome is never in doubt.
    isUnknownOutcome: () => false,
  })

  const controller: Omit<TableReactionsController, 'seats'> = {
    ...rights,
    ...registry,
    bubbles,
    collection: { failed: false, owned: PREVIEW_OWNED, refresh: () => {} },
    game,
    inAir,
    receive: bubbles.receive,
    receiveGift: inAir.receive,
    // Has to come after the registry's spread, which brings a seatNode of its own. This one fills
    // in the viewer's seat, so callers pass only the seat they mean.
    seatNode: seatIndex => registry.seatNode(seatIndex, viewerSeat),
    send: bubbles.send,
    sendGift: inAir.send,
    viewerSeat,
  }

  /** Has that seat go through all reactions, and bring the viewer all gifts. The returned function ends it. */
  function stage(otherSeat: number): () => void {
    // Counted separately for each call of `stage`, so every staged seat starts from the first
    // reaction and the first gift.
    let [reacted, given] = [0, 0]
    const react = () => {
      // The index uses the count before the increment and the id the one after: the first reaction
      // is entry 0 with id `preview-1`. The remainder starts the list over at its end.
      const emoji = stagedReactions[reacted++ % stagedReactions.length]
      bubbles.receive({ emoji, id: `preview-${reacted}`, seatIndex: otherSeat })
    }
    const give = () => {
      const gift = TABLE_GIFT_KEYS[given++ % TABLE_GIFT_KEYS.length]
      inAir.receive({ gift, id: `other-${given}`, fromSeat: otherSeat, toSeat: viewerSeat })
    }
    // setInterval waits a full period before its first call, so without this the seat would stay
    // silent for 3.5 seconds.
    react()
    const timers = [setInterval(react, REACTION_EVERY_MS)]
    // A gift needs a seat to land on, so a watcher's stage runs the reactions alone.
    if (viewerSeat !== null) timers.push(setInterval(give, GIFT_EVERY_MS))
    return () => timers.forEach(timer => clearInterval(timer))
  }

  // Covers the two stores only. The intervals of a stage end through the function that `stage`
  // returned.
  function dispose() {
    bubbles.dispose()
    inAir.dispose()
  }

  return { controller, stage, dispose }
}
