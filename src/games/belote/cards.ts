import type { Team } from '@/model/teams'

/** Ace, king, queen and jack by their French letters, then the numbers. */
export const beloteRanks = ['A', 'R', 'D', 'V', '10', '9', '8', '7'] as const
export type BeloteRank = (typeof beloteRanks)[number]

export const beloteSuits = ['d', 'h', 's', 'c'] as const
export type BeloteSuit = (typeof beloteSuits)[number]

/** `id` is the suit and the rank, "d-10". */
export type BeloteCard = { id: string; rank: BeloteRank; suit: BeloteSuit }

export const beloteDeck: readonly BeloteCard[] = beloteSuits.flatMap(suit =>
  beloteRanks.map(rank => ({ id: `${suit}-${rank}`, rank, suit })),
)

type RankTable = Readonly<Record<BeloteRank, number>>

export const trumpStrength: RankTable = { V: 8, 9: 7, A: 6, 10: 5, R: 4, D: 3, 8: 2, 7: 1 }
export const plainStrength: RankTable = { A: 8, 10: 7, R: 6, D: 5, V: 4, 9: 3, 8: 2, 7: 1 }

const trumpPoints: RankTable = { V: 20, 9: 14, A: 11, 10: 10, R: 4, D: 3, 8: 0, 7: 0 }
export const plainPoints: RankTable = { A: 11, 10: 10, R: 4, D: 3, V: 2, 9: 0, 8: 0, 7: 0 }

/** What the card is worth to whoever takes it. */
export const getBeloteCardPoints = ({ rank, suit }: BeloteCard, trump: BeloteSuit | null): number =>
  (suit === trump ? trumpPoints : plainPoints)[rank]

/** One card laid in a trick. */
export type BelotePlay = { card: BeloteCard; seatIndex: number; team: Team }

/** The play that takes the trick as it lies: the highest trump, else the highest card of the led suit. */
export function getWinningBelotePlay(plays: readonly BelotePlay[], trump: BeloteSuit): BelotePlay {
  if (plays.length === 0) throw new Error('A trick needs at least one play.')
  return plays.reduce((winner, play) => (beatsBeloteCard(play.card, winner.card, trump) ? play : winner))
}

export function beatsBeloteCard(card: BeloteCard, winning: BeloteCard, trump: BeloteSuit): boolean {
  if (card.suit !== winning.suit) return card.suit === trump
  const strength = card.suit === trump ? trumpStrength : plainStrength
  return strength[card.rank] > strength[winning.rank]
}

/** The queen and king of one suit in one hand: with that suit as trump they are the belote. */
export const hasBelotePair = (hand: readonly BeloteCard[], suit: BeloteSuit): boolean =>
  hand.filter(card => card.suit === suit && (card.rank === 'D' || card.rank === 'R')).length === 2

/** To the nearest ten; a five goes up. */
export const roundBelotePoints = (points: number): number => Math.floor((points + 5) / 10) * 10

/** The four seats in the order in which turns pass. */
export const clockwiseSeats = [0, 1, 2, 3] as const

export const nextBeloteSeat = (seat: number): number => (seat + 1) % clockwiseSeats.length
