import { z } from 'zod'
import { createStore } from 'zustand/vanilla'
import {
  GIFT_COOLDOWN_MS,
  GIFT_SHOW_MS,
  type GiftKey,
  SCENE_GIFT,
  SCENE_SHOW_MS,
  TABLE_GIFT_KEYS,
} from './catalogue'
import { giftRefusal } from './refusals'
import { createShownOnce } from './shownOnce'
import type { GiftOutcome, GiftsInAir, TableGiftEvent } from './tableReactions'

const SEEN_IDS = 60
const MAX_GIFTS_IN_FLIGHT = 6

const seatIndex = z.int().min(0).max(9)

const tableGiftEventSchema = z.object({
  fromSeat: seatIndex,
  gift: z.enum(TABLE_GIFT_KEYS),
  id: z.string().min(1).max(60),
  toSeat: seatIndex,
})

const parseTableGiftEvent = (payload: unknown) => tableGiftEventSchema.safeParse(payload).data

const giftAnswerSchema = z.discriminatedUnion('kind', [
  z.object({
    kind: z.literal('sent'),
    balance: z.number(),
    fromSeat: z.number(),
    relayed: z.boolean().catch(true),
  }),
  z.object({ kind: z.literal('refused'), reason: z.string().transform(giftRefusal) }),
])

const retryKey = (gift: GiftKey, toSeat: number) => `${gift}:${toSeat}`

type Rights = { enabled: boolean; canSend: boolean }

type Sources = Rights & {
  newId: () => string
  /** Sends the gift request, and gives the server's answer. */
  post: (gift: GiftKey, toSeat: number, id: string) => Promise<unknown>
  /** After such a failure nobody here knows whether the server took the gift. */
  isUnknownOutcome: (error: unknown) => boolean
}

export type TableGiftsStore = ReturnType<typeof createTableGiftsStore>

/** The gifts on their way across one table. The viewer's go out one at a time. */
export function createTableGiftsStore({ newId, post, isUnknownOutcome, ...rights }: Sources) {
  const { getState, setState, subscribe } = createStore<GiftsInAir>(() => ({
    coolingDown: false,
    sending: false,
    shown: [],
  }))
  const isNew = createShownOnce(SEEN_IDS)
  const timers = new Set<ReturnType<typeof setTimeout>>()
  let { enabled, canSend } = rights
  /** The ids of gifts that may have been paid, by gift and seat. The server charges one id only once. */
  const unansweredIds = new Map<string, string>()
  /** Who sent the gifts that the table has been told of, by their ids. */
  const senders = new Map<string, number>()

  function after(delay: number, act: () => void) {
    const timer = setTimeout(() => {
      timers.delete(timer)
      act()
    }, delay)
    timers.add(timer)
  }

  function show(gift: TableGiftEvent) {
    if (!enabled || !isNew(gift.id)) return
    setState(({ shown }) => ({ shown: [...shown, gift].slice(-MAX_GIFTS_IN_FLIGHT) }))
    after(gift.gift === SCENE_GIFT ? SCENE_SHOW_MS : GIFT_SHOW_MS, () =>
      setState(({ shown }) => ({ shown: shown.filter(({ id }) => id !== gift.id) })),
    )
  }

  async function ask(gift: GiftKey, toSeat: number, id: string): Promise<GiftOutcome> {
    try {
      const answer = giftAnswerSchema.safeParse(await post(gift, toSeat, id))
      return answer.data ?? { kind: 'failed', unknown: true }
    } catch (error) {
      // A retry that is turned away says nothing about the request before it.
      return { kind: 'failed', unknown: isUnknownOutcome(error) || unansweredIds.has(retryKey(gift, toSeat)) }
    }
  }

  return {
    getState,
    subscribe,

    receive(payload: unknown) {
      const gift = parseTableGiftEvent(payload)
      if (!gift) return
      senders.set(gift.id, gift.fromSeat)
      show(gift)
    },

    async send(gift: GiftKey, toSeat: number): Promise<GiftOutcome> {
      const { sending, coolingDown } = getState()
      if (!enabled || !canSend || sending || coolingDown) return { kind: 'skipped' }

      const key = retryKey(gift, toSeat)
      const id = unansweredIds.get(key) ?? newId()
      setState({ sending: true })
      let outcome = await ask(gift, toSeat, id)
      const fromSeat = senders.get(id)
      // Only the answer was lost: the table has the gift.
      if (outcome.kind === 'failed' && fromSeat !== undefined) outcome = { kind: 'sent', fromSeat }
      if (outcome.kind === 'failed' && outcome.unknown) unansweredIds.set(key, id)
      else unansweredIds.delete(key)
      setState({ sending: false })
      if (outcome.kind === 'sent') {
        show({ fromSeat: outcome.fromSeat, gift, id, toSeat })
        setState({ coolingDown: true })
        after(GIFT_COOLDOWN_MS, () => setState({ coolingDown: false }))
      }
      return outcome
    },

    configure(next: Rights) {
      if (enabled && !next.enabled) setState({ shown: [] })
      ;({ enabled, canSend } = next)
    },

    dispose() {
      for (const timer of timers) clearTimeout(timer)
      timers.clear()
    },
  }
}
