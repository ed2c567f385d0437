/*
 * Keeps the bubbles over the seats of a table and the viewer's cooldown. `send` and `receive` both
 * lead to `show`, which drops ids it remembers, starts the seat's timer and then changes the
 * state. A bubble goes through `hide`, either when its time is up or when the post was refused or
 * failed. Timers and remembered ids live beside the zustand state, so the owner has to call
 * `dispose` at the end to stop what is still pending.
 */
import { z } from 'zod'
import { createStore } from 'zustand/vanilla'
import { ALL_REACTION_KEYS, REACTION_COOLDOWN_MS, REACTION_SHOW_MS, type ReactionKey } from './catalogue'
import { reactionRefusal } from './refusals'
import { createShownOnce } from './shownOnce'
import type { ReactionBubbles } from './tableReactions'

const SEEN_IDS = 32

const tableReactionEventSchema = z.object({
  emoji: z.enum(ALL_REACTION_KEYS),
  id: z.string().min(1).max(60),
  seatIndex: z.int().min(0).max(9),
})

export type TableReactionEvent = z.infer<typeof tableReactionEventSchema>

/**
 * Undefined for a payload that breaks the schema; `receive` then ignores it.
 */
const parseTableReactionEvent = (payload: unknown) => tableReactionEventSchema.safeParse(payload).data

type Rights = { enabled: boolean; canSend: boolean; viewerSeat: number | null }

type Sources = Rights & {
  /** Sends the reaction to the others and gives the server's answer. */
  post: (reaction: ReactionKey, id: string) => Promise<unknown>
  /**
   * Called after the state has changed, for the viewer's own reactions as well.
   */
  onShown?: (reaction: TableReactionEvent) => void
  newId?: () => string
}

export type TableReactionsStore = ReturnType<typeof createTableReactionsStore>

/** The reactions over the seats of one table, one at each seat. */
export function createTableReactionsStore({ post, onShown, newId = reactionId, ...rights }: Sources) {
  const { getState, setState, subscribe } = createStore<ReactionBubbles>(() => ({
    coolingDown: false,
    shown: {},
  }))
  const isNew = createShownOnce(SEEN_IDS)
  // The running timer of each seat that has a bubble, one at most.
  const hiding = new Map<number, ReturnType<typeof setTimeout>>()
  let cooldown: ReturnType<typeof setTimeout> | undefined
  // Held as variables so that `configure` can change them while the store, its bubbles and its
  // remembered ids live on.
  let { enabled, canSend, viewerSeat } = rights

  function show(reaction: TableReactionEvent) {
    const { emoji, id, seatIndex } = reaction
    // Asking also records the id, so this must happen just once for each reaction that comes in.
    if (!isNew(id)) return
    // The old timer is stopped before its entry is overwritten, since `clear` could not reach it
    // afterwards.
    clearTimeout(hiding.get(seatIndex))
    hiding.set(
      seatIndex,
      setTimeout(() => hide(seatIndex, id), REACTION_SHOW_MS),
    )
    // zustand merges this into the state, so `coolingDown` stays as it is.
    setState(({ shown }) => ({ shown: { ...shown, [seatIndex]: { emoji, id } } }))
    onShown?.(reaction)
  }

  /** A newer reaction at the seat stays. */
  function hide(seatIndex: number, id: string) {
    const { [seatIndex]: bubble, ...others } = getState().shown
    // Also ends here when the bubble has gone already, as after `clear` while a post was pending.
    if (bubble?.id !== id) return
    clearTimeout(hiding.get(seatIndex))
    hiding.delete(seatIndex)
    setState({ shown: others })
  }

  async function passOn(emoji: ReactionKey, id: string, seatIndex: number) {
    // A rejection becomes false here, so `send` need not wait for this promise or catch it. Any
    // answer that is not a refusal counts as passed on.
    const passed = await post(emoji, id).then(
      answer => !reactionRefusal(answer),
      () => false,
    )
    if (!passed) hide(seatIndex, id)
  }

  function clear() {
    for (const timer of hiding.values()) clearTimeout(timer)
    hiding.clear()
    // Leaves the cooldown running, so switching off and on again does not shorten it.
    setState({ shown: {} })
  }

  return {
    getState,
    subscribe,

    receive(payload: unknown) {
      const reaction = parseTableReactionEvent(payload)
      if (enabled && reaction) show(reaction)
    },

    /** False when the reaction did not go out. */
    send(emoji: ReactionKey): boolean {
      // Checked before anything changes: a reaction that is turned down here uses no id and starts
      // no cooldown.
      if (!enabled || !canSend || viewerSeat === null || getState().coolingDown) return false
      // The seat is fixed now, because `configure` may change `viewerSeat` before the answer
      // arrives and the bubble has to be taken back where it was shown.
      const [id, seatIndex] = [newId(), viewerSeat]
      setState({ coolingDown: true })
      cooldown = setTimeout(() => setState({ coolingDown: false }), REACTION_COOLDOWN_MS)
      // Shown optimistically. The server's echo carries the same id and is dropped.
      show({ emoji, id, seatIndex })
      void passOn(emoji, id, seatIndex)
      return true
    },

    configure(next: Rights) {
      // Has to come before the assignment, which overwrites the old value of `enabled`.
      if (enabled && !next.enabled) clear()
      ;({ enabled, canSend, viewerSeat } = next)
    },

    dispose() {
      // `clear` stops only the timers of the seats.
      clearTimeout(cooldown)
      clear()
    },
  }
}

/** Long enough that two phones never make the same one within the moment that it matters. */
export function reactionId(now: () => number = Date.now, random: () => number = Math.random): string {
  // `random` stays below 1, so the number has at most six digits in base 36; smaller ones are
  // padded to six.
  const tail = Math.floor(random() * 36 ** 6)
  return `${now().toString(36)}-${tail.toString(36).padStart(6, '0')}`
}
