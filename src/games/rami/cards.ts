export const ramiRanks = ['A', '2', '3', '4', '5', '6', '7', '8', '9', '10', 'J', 'Q', 'K'] as const
export type RamiRank = (typeof ramiRanks)[number]

/** Also the order in which a set is laid out, and in which its Joker takes a free suit. */
export const ramiSuits = ['d', 'h', 's', 'c'] as const
export type RamiSuit = (typeof ramiSuits)[number]

export type RamiCard = {
  deck: number
  /** The back that the table draws, which tells the two decks apart. */
  deckVariant: 'red' | 'blue'
  /** The deck, the suit and the rank, "1-h-9"; a Joker has its copy number for a rank, "0-j-1". */
  id: string
  rank: RamiRank | 'JOKER'
  suit: RamiSuit | 'j'
}
export type RamiNaturalCard = RamiCard & { rank: RamiRank; suit: RamiSuit }

export const isNaturalCard = (card: RamiCard): card is RamiNaturalCard =>
  card.rank !== 'JOKER' && card.suit !== 'j'

/** One or two decks in order, each with its two Jokers last. */
export const createRamiDeck = (decks: number): RamiCard[] =>
  (['red', 'blue'] as const).slice(0, decks).flatMap((deckVariant, deck) => [
    ...ramiSuits.flatMap(suit =>
      ramiRanks.map(rank => ({ deck, deckVariant, id: `${deck}-${suit}-${rank}`, rank, suit })),
    ),
    ...[0, 1].map(copy => ({
      deck,
      deckVariant,
      id: `${deck}-j-${copy}`,
      rank: 'JOKER' as const,
      suit: 'j' as const,
    })),
  ])

const ACE_HIGH = 14

const rankOrders = Object.fromEntries(ramiRanks.map((rank, place) => [rank, place + 1])) as Record<
  RamiRank,
  number
>

/** A rank's place in a run: the ace stands before the two or, high, after the king. */
export const ramiRankOrder = (rank: RamiRank, aceHigh = false): number =>
  aceHigh && rank === 'A' ? ACE_HIGH : rankOrders[rank]

export const ramiRankFromOrder = (order: number): RamiRank | null =>
  order === ACE_HIGH ? 'A' : (ramiRanks[order - 1] ?? null)

/** What a card counts towards an opening, whatever the table charges for it in a hand. */
export const openingCardValue = (rank: RamiRank): number =>
  rank === 'A' ? 10 : Math.min(rankOrders[rank], 10)
