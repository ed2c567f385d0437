import { createContext, use, useSyncExternalStore } from 'react'
import { t } from '@/messages'
import { drawsBubble } from './bubblePlacement'
import { reactionLabelKey } from './catalogue'
import { disabledTableReactions, type ReactionBubbles, type ReadableStore } from './tableReactions'

const TableReactionsContext = createContext(disabledTableReactions)

export const TableReactionsProvider = TableReactionsContext.Provider

/** The table's reactions and gifts; outside an online table they do nothing. */
export const useTableReactions = () => use(TableReactionsContext)

/** Re-renders its caller only when the bubble of that one seat changes. */
export const useSeatReaction = (seatIndex: number | null) =>
  usePart(useTableReactions().bubbles, state => seatReaction(state, seatIndex))

export const useShownReactions = () => usePart(useTableReactions().bubbles, state => state.shown)

export const useReactionCooldown = () => usePart(useTableReactions().bubbles, state => state.coolingDown)

export const useDrawnSeats = () => usePart(useTableReactions().drawnSeats, seats => seats)

export const useTableGifts = () => usePart(useTableReactions().inAir, state => state)

/** What a seat shows, for its screen reader label. The viewer's reaction is announced at the dock. */
export function useSeatReactionLabel(seatIndex: number): string | null {
  const { viewerSeat } = useTableReactions()
  const reaction = useSeatReaction(drawsBubble({ seatIndex, viewerSeat }) ? seatIndex : null)
  return reaction && t(reactionLabelKey(reaction.emoji))
}

export const seatReaction = ({ shown }: ReactionBubbles, seatIndex: number | null) =>
  (seatIndex !== null && shown[seatIndex]) || null

function usePart<State, Part>(store: ReadableStore<State>, select: (state: State) => Part): Part {
  const read = () => select(store.getState())
  return useSyncExternalStore(store.subscribe, read, read)
}
