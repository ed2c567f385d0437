/*
 * Carries out the choice that starts a round: the opening card goes into the hand or onto the
 * table, and then table and hands are filled from the deck. It first checks the room, the state of
 * the match and the turn, and returns a refusal if one of them fails. Cards leave the deck in a
 * fixed order: table first, then the deciding seat, then the others. The result is a new match
 * object, ready for the first play.
 */
import type { GameRoom } from '@/model/gameRoom'
import { teamForSeat } from '@/model/teams'
import { accepted, refused } from '../stepResult'
import { nextTurnExpiry } from '../turnExpiry'
import { dealHands, drawOpeningTable } from './deal'
import { isAwaitingOpeningDecision, type ChkobbaMatch, type ChkobbaStepResult } from './match'
import type { ChkobbaMove } from './matchSchema'
import { getPlayableSeatIndices } from './seats'
import { createChkobbaPresentation } from './tableSlots'

export type ChkobbaOpeningDecision = 'keep' | 'throw'

type OpeningStep = {
  match: ChkobbaMatch
  room: GameRoom
  seatIndex: number
  decision: ChkobbaOpeningDecision
  /** Shuffles the deck again when it would open the table with three jacks, queens or kings. */
  random: () => number
  now: string
  /**
   * Set when the choice was made because time ran out. It only adds a timeout event to the last
   * move, and the deal is the same.
   */
  timedOut?: boolean
}

/** Keeps the opening card or throws it on the table, then deals. The same seat plays the first card. */
export function applyChkobbaOpeningDecision(step: OpeningStep): ChkobbaStepResult {
  const { decision, match, now, random, room, seatIndex, timedOut = false } = step
  const table = getPlayableSeatIndices(room)
  if (!table.ok) return table
  if (!isAwaitingOpeningDecision(match)) return refused('There is no opening card to decide on.')
  if (match.turnSeat !== seatIndex) return refused('Wait for your turn.')
  // A seat without a hand and a seat with an empty hand both end in the refusal below.
  const openingCard = match.hands[seatIndex]?.[0]
  if (!openingCard) return refused('There is no opening card to decide on.')

  const kept = decision === 'keep'
  // A thrown card is handed over as already lying on the table, so it counts towards the table's
  // cards and in the check for three of a kind.
  const opening = drawOpeningTable(match.deck, kept ? [] : [openingCard], random)
  // Each way the seat ends with three cards: the kept one and two more, or three new ones.
  const ownCards = kept ? 2 : 3
  const others = table.seats.filter(seat => seat !== seatIndex)
  // The deciding seat's cards are the first ownCards of the remaining deck, so the others are
  // dealt from behind them. Both slices must use the same number, or a card would be dealt twice
  // or lost.
  const { deck, hands } = dealHands(opening.deck.slice(ownCards), others, match.hands)
  hands[seatIndex] = [...(kept ? [openingCard] : []), ...opening.deck.slice(0, ownCards)]

  const events: ChkobbaMove['events'] = kept ? ['opening_keep', 'deal'] : ['opening_throw', 'drop', 'deal']
  // A kept card is not named in the last move, where cardId is empty; a thrown one is. The turn
  // seat is not set here, so it carries over from the match.
  return accepted({
    ...match,
    deck,
    hands,
    tableCards: opening.tableCards,
    stats: { ...match.stats, presentation: createChkobbaPresentation(opening.tableCards) },
    lastMove: {
      kind: kept ? 'opening_keep' : 'opening_throw',
      events: timedOut ? [...events, 'timeout'] : events,
      cardId: kept ? '' : openingCard.id,
      captureIds: [],
      seatIndex,
      team: teamForSeat(seatIndex),
      timestamp: now,
    },
    turnExpiresAt: nextTurnExpiry(now, match.turnDurationSeconds),
    updatedAt: now,
  })
}
