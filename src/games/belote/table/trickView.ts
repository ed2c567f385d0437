/*
 * Builds what the table shows of tricks: the cards on the mat, the trick before them and the count
 * of tricks in the round. Cards are placed relative to the viewer's seat, and each carries the
 * name of its player, so the spoken text can be made from the same list. A held trick takes the
 * place of the current one on the mat, and the last trick then steps back by one so that the same
 * cards don't show twice.
 */
import { t } from '@/messages'
import { cardLabel } from '@/table/cards/cardDeck'
import type { BeloteCard } from '../cards'
import type { BeloteTrick } from '../matchSchema'
import { BELOTE_TRICKS } from '../scoring'
import { type BeloteSeatPosition, beloteSeatPosition, type SeenTable } from './seenTable'
import { copy, seatName } from './texts'

export type BeloteTableCard = BeloteCard & {
  label: string
  seatIndex: number
  seatName: string
  /** Of the seat that played it. */
  position: BeloteSeatPosition
  /** It took the trick. */
  winning: boolean
}

/** What lies on the mat. */
export type BeloteTrickView = {
  /** In the order in which they were played. */
  cards: BeloteTableCard[]
  /** Stands on the empty mat. */
  message: string | null
  /** Set while a trick is held for all to see who took it. */
  winnerPosition: BeloteSeatPosition | null
  accessibilityLabel: string
}

export type BeloteLastTrickView = {
  title: string
  cards: BeloteTableCard[]
  winner: string | null
  accessibilityLabel: string
}

export function buildTrick(table: SeenTable, heldTrick: BeloteTrick | null): BeloteTrickView | null {
  const { isMyTurn, match, seatIndex } = table
  // There is no mat during the auction, not even for a held trick.
  if (match.phase === 'bidding' || match.phase === 'contre_response') return null
  // The match has already emptied its current trick when a complete one is held, so the held one
  // has to come first.
  const cards = buildCards(table, heldTrick ?? match.currentTrick)
  // Only an empty mat during play gets a message. After the round the mat may be empty too, but
  // nobody is to lead.
  const empty = cards.length === 0 && match.phase === 'playing'
  const message = empty ? (isMyTurn ? copy.yourTurn : copy.waiting) : null
  // Taken from the held trick alone, so it is null while a trick is still being played.
  const winnerSeat = heldTrick?.winnerSeat ?? null
  return {
    cards,
    message,
    winnerPosition: winnerSeat === null ? null : beloteSeatPosition(winnerSeat, seatIndex),
    accessibilityLabel: message ?? readOut(cards),
  }
}

/** The newest trick that is no longer on the mat. */
export function buildLastTrick(table: SeenTable, heldTrick: BeloteTrick | null): BeloteLastTrickView | null {
  // The held trick is itself the newest completed one, so the one before it is wanted. With tricks
  // 1 to 3 complete this gives trick 3, or trick 2 while 3 is held. If only one is complete and
  // held, there is none and the result is null.
  const trick = table.match.completedTricks.at(heldTrick ? -2 : -1)
  if (!trick) return null
  const cards = buildCards(table, trick)
  return {
    title: copy.lastTrick,
    cards,
    winner:
      trick.winnerSeat === null ? null : `${t('belote.winning')}: ${seatName(table.room, trick.winnerSeat)}`,
    accessibilityLabel: `${copy.lastTrick}: ${readOut(cards)}`,
  }
}

export type BeloteTrickProgress = { label: string; accessibilityLabel: string }

export function buildTrickProgress({ match }: SeenTable): BeloteTrickProgress | null {
  if (match.phase !== 'playing') return null
  // Counts the trick being played, not those done: three complete ones make it the 4th. The cap
  // keeps the count from passing the total.
  const current = Math.min(match.completedTricks.length + 1, BELOTE_TRICKS)
  return {
    label: `${current}/${BELOTE_TRICKS}`,
    accessibilityLabel: t('belote.trick', { current, total: BELOTE_TRICKS }),
  }
}

const buildCards = ({ room, seatIndex: viewerSeat }: SeenTable, trick: BeloteTrick): BeloteTableCard[] =>
  trick.plays.map(({ card, seatIndex }) => ({
    ...card,
    label: cardLabel(card.rank, card.suit),
    seatIndex,
    seatName: seatName(room, seatIndex),
    position: beloteSeatPosition(seatIndex, viewerSeat),
    winning: seatIndex === trick.winnerSeat,
  }))

const readOut = (cards: BeloteTableCard[]) =>
  cards.map(({ label, seatName: name }) => `${name}, ${label}`).join('; ')
