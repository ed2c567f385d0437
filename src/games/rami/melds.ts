/*
 * Judges whether some cards form a meld and, if so, returns them in table order with the Joker's
 * rank and suit filled in and the value that counts towards an opening. Naturals of one rank go to
 * the set reader, naturals of one suit to the run reader, which asks a helper for each place where
 * the run could lie. A failure comes back as a refusal, not an exception, so `ok` has to be tested
 * before the reading is used. The cards and assignments passed in are left unchanged.
 */
import { refused, type Refusal } from '../stepResult'
import {
  isNaturalCard,
  openingCardValue,
  ramiRankFromOrder,
  ramiRankOrder,
  ramiRanks,
  ramiSuits,
  type RamiCard,
  type RamiNaturalCard,
  type RamiRank,
} from './cards'
import type { RamiJokerAssignment, RamiJokerAssignments } from './matchSchema'

export type RamiMeldReading = {
  ok: true
  kind: 'set' | 'sequence'
  /** As they lie on the table: a set by suit, a run by rank. */
  orderedCards: RamiCard[]
  jokerAssignments: RamiJokerAssignments
  openingValue: number
  /** A run without a Joker, however long. */
  cleanTierce: boolean
}

export type RamiJokerChoice = { assignment: RamiJokerAssignment; jokerCardId: string }

export type RamiMeldAnalysis =
  | RamiMeldReading
  /** With `assignmentChoices` only the Joker's place in a run is missing. */
  | (Refusal & { assignmentChoices?: RamiJokerChoice[] })

/** Decides whether cards are a set or a run, and what their Joker stands for. */
export function analyzeRamiMeld(
  cards: readonly RamiCard[],
  jokerAssignments: RamiJokerAssignments = {},
): RamiMeldAnalysis {
  if (cards.length < 3) return refused('A meld needs at least three cards.')
  const naturals = cards.filter(isNaturalCard)
  if (naturals.length < 2 || cards.length - naturals.length > 1) {
    return refused('A meld needs two natural cards and at most one Joker.')
  }
  const group: Group = {
    naturals,
    joker: cards.find(card => !isNaturalCard(card)) ?? null,
    jokerAssignments,
  }
  const { rank, suit } = naturals[0]
  // Rank is tested before suit, so two copies of one card with a Joker, such as 7c 7c *, are
  // refused for repeating a suit and never tried as a run.
  if (naturals.every(card => card.rank === rank)) return readSet(group, rank)
  if (naturals.every(card => card.suit === suit)) return readRun(group)
  return noMeld
}

type Group = { naturals: RamiNaturalCard[]; joker: RamiCard | null; jokerAssignments: RamiJokerAssignments }

const noMeld = refused('Those cards do not make a valid meld.')
const repeatedSuit = refused('A set cannot repeat a suit.')

function readSet({ naturals, joker, jokerAssignments }: Group, rank: RamiRank): RamiMeldAnalysis {
  const bySuit = ramiSuits.map(suit => naturals.find(card => card.suit === suit) ?? null)
  if (bySuit.filter(Boolean).length < naturals.length) return repeatedSuit
  const reading = { ok: true, kind: 'set', cleanTierce: false } as const
  if (!joker) {
    const openingValue = naturals.length * openingCardValue(rank)
    return { ...reading, orderedCards: bySuit.filter(card => card !== null), jokerAssignments, openingValue }
  }

  const chosen = jokerAssignments[joker.id]
  if (chosen && chosen.rank !== rank) return refused('Choose a valid Joker value for this set.')
  const wished = chosen ? ramiSuits.indexOf(chosen.suit) : -1
  // A wished suit that a natural already holds is not refused: the Joker takes the first free suit
  // in the order of `ramiSuits`. When every suit is taken no null is left, `place` is -1 and the
  // set is refused.
  const place = wished >= 0 && !bySuit[wished] ? wished : bySuit.indexOf(null)
  if (place < 0) return repeatedSuit
  return {
    ...reading,
    orderedCards: bySuit.flatMap((card, suit) => (suit === place ? joker : (card ?? []))),
    jokerAssignments: { ...jokerAssignments, [joker.id]: { rank, suit: ramiSuits[place] } },
    openingValue: (naturals.length + 1) * openingCardValue(rank),
  }
}

function readRun({ naturals, joker, jokerAssignments }: Group): RamiMeldAnalysis {
  const { suit } = naturals[0]
  const chosen = joker && jokerAssignments[joker.id]
  if (chosen && chosen.suit !== suit) return noMeld

  const length = naturals.length + (joker ? 1 : 0)
  // Both readings of the ace often find the same run, so only the first window for each Joker rank
  // is kept; otherwise 7 8 * would offer its choices twice. A chosen rank that fits no window
  // empties the list.
  const windows = [...runWindows(naturals, length, false), ...runWindows(naturals, length, true)].filter(
    ({ jokerRank }, place, all) =>
      (!chosen || jokerRank === chosen.rank) &&
      all.findIndex(other => other.jokerRank === jokerRank) === place,
  )
  if (windows.length === 0) return noMeld
  // 7 * 9 has a single window and needs no question, but 7 8 * can lie as 6-7-8 or as 7-8-9.
  if (joker && !chosen && windows.length > 1) {
    return {
      ...refused("Choose the Joker's position in this run."),
      assignmentChoices: windows.flatMap(({ jokerRank }) =>
        jokerRank ? { assignment: { rank: jokerRank, suit }, jokerCardId: joker.id } : [],
      ),
    }
  }

  const [{ start, aceHigh, jokerRank }] = windows
  const orderedCards: RamiCard[] = Array.from({ length })
  for (const card of naturals) orderedCards[ramiRankOrder(card.rank, aceHigh) - start] = card
  let openingValue = naturals.reduce((sum, card) => sum + openingCardValue(card.rank), 0)
  if (!joker || !jokerRank) {
    return { ok: true, kind: 'sequence', orderedCards, jokerAssignments, openingValue, cleanTierce: true }
  }
  orderedCards[ramiRankOrder(jokerRank, aceHigh) - start] = joker
  openingValue += openingCardValue(jokerRank)
  return {
    ok: true,
    kind: 'sequence',
    orderedCards,
    jokerAssignments: { ...jokerAssignments, [joker.id]: { rank: jokerRank, suit } },
    openingValue,
    cleanTierce: false,
  }
}

type RunWindow = { start: number; aceHigh: boolean; jokerRank: RamiRank | null }

/** The stretches of this length that the cards leave no gap in, but for the one that a Joker fills. */
function runWindows(naturals: readonly RamiNaturalCard[], length: number, aceHigh: boolean): RunWindow[] {
  const orders = naturals.map(card => ramiRankOrder(card.rank, aceHigh))
  // Two cards of one rank can't share a run, and the sum below finds the Joker's rank only when
  // the orders differ.
  if (new Set(orders).size < orders.length) return []
  const first = aceHigh ? 2 : 1
  // The window must reach the highest card and start no later than the lowest. For 7 8 * the
  // length is 3, so `start` goes from 8 - 3 + 1 = 6 to 7. For 5 8 * it would go from 6 to 5, so
  // there is no window.
  const earliest = Math.max(first, Math.max(...orders) - length + 1)
  const latest = Math.min(Math.min(...orders), first + ramiRanks.length - length)
  const sum = orders.reduce((total, order) => total + order, 0)
  const windows: RunWindow[] = []
  for (let start = earliest; start <= latest; start++) {
    // The orders of a full window less those of the naturals leave the Joker's. For 7 8 * starting
    // at 6 that is 18 + 3 - 15 = 6, and starting at 7 it is 21 + 3 - 15 = 9. Without a Joker it
    // comes to 0, which is no rank.
    const missing = length * start + (length * (length - 1)) / 2 - sum
    windows.push({ start, aceHigh, jokerRank: ramiRankFromOrder(missing) })
  }
  return windows
}
