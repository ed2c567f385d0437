import type { CardDeck } from './cardDeck'
import type { SuitPlace } from './suitArt'

type Pip = Omit<SuitPlace, 'size'>

const upright = (...centres: [number, number][]): Pip[] => centres.map(([x, y]) => ({ x, y }))
const turned = (...centres: [number, number][]): Pip[] => centres.map(([x, y]) => ({ x, y, turned: true }))

const pipLayouts: Readonly<Record<string, readonly Pip[]>> = {
  A: upright([45, 63]),
  2: [...upright([45, 28]), ...turned([45, 98])],
  3: [...upright([45, 27], [45, 63]), ...turned([45, 99])],
  4: [...upright([28, 29], [62, 29]), ...turned([28, 97], [62, 97])],
  5: [...upright([28, 29], [62, 29], [45, 63]), ...turned([28, 97], [62, 97])],
  6: [...upright([28, 28], [62, 28], [28, 63], [62, 63]), ...turned([28, 98], [62, 98])],
  7: [...upright([27, 27], [63, 27], [45, 45], [27, 63], [63, 63]), ...turned([27, 99], [63, 99])],
  8: [
    ...upright([27, 25], [63, 25], [45, 43], [27, 63], [63, 63]),
    ...turned([45, 83], [27, 101], [63, 101]),
  ],
  9: [
    ...upright([27, 23], [63, 23], [27, 49], [63, 49], [45, 63]),
    ...turned([27, 77], [63, 77], [27, 103], [63, 103]),
  ],
  10: [
    ...upright([27, 20], [63, 20], [45, 35], [27, 48], [63, 48]),
    ...turned([27, 78], [63, 78], [45, 91], [27, 106], [63, 106]),
  ],
}

/** The pips of a card on a face of 90 by 126 units. Court cards and jokers have none. */
export function cardPips(deck: CardDeck, rank: string): SuitPlace[] {
  const size = pipSizeFromFontSize(pipFontSize(deck, rank))
  const pips = pipLayouts[rank] ?? []
  return pips.map(pip => ({ ...(deck === 'rami' ? ramiPipPosition(pip) : pip), size }))
}

/** Pips are as large as a suit's letter of this size would be. */
export function pipFontSize(deck: CardDeck, rank: string): number {
  switch (deck) {
    case 'chkobba':
      return 36
    case 'belote':
      return rank === 'A' ? 48 : rank === '7' ? 31 : 25
    case 'rami':
      if (rank === 'A') return 50
      return '23'.includes(rank) ? 34 : '45'.includes(rank) ? 23 : 21
  }
}

export const pipSizeFromFontSize = (fontSize: number) => 0.72 * fontSize

/** Rami cards overlap in long hands: their columns stand closer, away from the wide corners. */
export const ramiPipPosition = (pip: Pip): Pip => ({ ...pip, x: pip.x < 45 ? 34 : pip.x > 45 ? 56 : 45 })
