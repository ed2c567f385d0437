import { CARD_ASPECT } from '@/ui/images/cardSizes'

/** Around the cards of a meld, its border included. */
export const MELD_PADDING = 5
export const MELD_GAP = 6
/** A player's name over their melds, and the space up to the next player's. */
const GROUP_TITLE = 34

/** Few sizes, so that the melds don't shift with every card that is laid. */
const ROOMY_CARDS = [44, 38, 34]

/** How much of a small card shows under the next one. */
export const smallCardStep = (cardWidth: number): number => Math.round(0.52 * cardWidth)

type Melds = {
  /** For each player, how many cards each of their melds has. */
  groups: readonly (readonly number[])[]
  frame: { width: number; height: number }
  smallest: number
}

/** The largest cards with which all melds are in view. Rather than get smaller than `smallest` they scroll. */
export function meldCardWidth({ frame, groups, smallest }: Melds): number {
  const fits = (cardWidth: number) => {
    const rows = groups.reduce((sum, melds) => sum + countRows(melds, cardWidth, frame.width), 0)
    const rowHeight = cardWidth * CARD_ASPECT + 2 * MELD_PADDING + MELD_GAP
    return rows * rowHeight + groups.length * (GROUP_TITLE - MELD_GAP) <= frame.height
  }
  return Math.max(smallest, ROOMY_CARDS.find(fits) ?? 0)
}

function countRows(melds: readonly number[], cardWidth: number, rowWidth: number): number {
  let rows = 0
  let free = 0
  for (const cards of melds) {
    const width = cardWidth + (cards - 1) * smallCardStep(cardWidth) + 2 * MELD_PADDING
    if (width > free) {
      rows += 1
      free = rowWidth
    }
    free -= width + MELD_GAP
  }
  return rows
}
