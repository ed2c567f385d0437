import { shuffle } from '../shuffle'

/** The deck has no eight, nine or ten. The queen comes before the jack. */
export const chkobbaRanks = ['A', '2', '3', '4', '5', '6', '7', 'Q', 'J', 'K'] as const
export type ChkobbaRank = (typeof chkobbaRanks)[number]

export const chkobbaSuits = ['d', 'h', 's', 'c'] as const

/** Diamonds are the suit that the dinari point counts. */
export type ChkobbaSuit = (typeof chkobbaSuits)[number]

/** `id` is the rank and the suit, "7d". */
export type ChkobbaCard = { id: string; rank: ChkobbaRank; suit: ChkobbaSuit; value: number }

/** What a card counts when table cards are added up. */
export const chkobbaRankValues: Record<ChkobbaRank, number> = {
  A: 1,
  2: 2,
  3: 3,
  4: 4,
  5: 5,
  6: 6,
  7: 7,
  Q: 8,
  J: 9,
  K: 10,
}

/** The seven of diamonds, which scores a point of its own. */
export const EL7AYA_CARD_ID = '7d'

export const chkobbaDeck: readonly ChkobbaCard[] = chkobbaSuits.flatMap(suit =>
  chkobbaRanks.map(rank => ({ id: rank + suit, rank, suit, value: chkobbaRankValues[rank] })),
)

export const createShuffledDeck = (random: () => number): ChkobbaCard[] => shuffle(chkobbaDeck, random)
