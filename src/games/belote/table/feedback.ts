/*
 * Puts the last action of a match into words and picks a haptic for it. beloteActionFeedback
 * starts with the sentence from beloteAnnouncement and adds Belote, the trick's winner and the
 * contract's outcome where the action's events call for them. The words are the same for everyone,
 * while the haptic depends on the local seat and its team.
 */
import type { RoomSummary } from '@/model/roomSummary'
import { otherTeam, type Team } from '@/model/teams'
import { cardLabel } from '@/table/cards/cardDeck'
import type { HapticKind } from '@/ui/feedback/haptic'
import type { BeloteMatch } from '../match'
import type { BeloteRoundResult } from '../matchSchema'
import { beloteClosedTrick } from './closedTrick'
import { auctionLabel, auctionSuit, beloteSuitName, copy, seatName } from './texts'

type Told = { match: BeloteMatch; room: RoomSummary }
export type BeloteFeedback = { announcement: string | null; haptic: HapticKind | null }

/** The screen reader announcement and the haptic for the last action. */
export function beloteActionFeedback({
  localSeatIndex,
  match,
  room,
}: Told & { localSeatIndex: number | null }): BeloteFeedback {
  const { lastAction: action } = match
  if (!action) return { announcement: null, haptic: null }
  const { events, kind } = action
  if (kind === 'round_start') return { announcement: `${copy.round} ${match.roundNumber}`, haptic: null }

  // Null unless the last play closed a trick, so an older trick is not announced again.
  const winnerSeat = beloteClosedTrick(match)?.trick.winnerSeat ?? null
  const result = events.includes('round_end') ? match.roundResult : null
  const ownTeam = room.seats.find(seat => seat.seatIndex === localSeatIndex)?.team
  // Rebelote is tested first so that at most one of the two is spoken. Parts that do not apply are
  // falsy and drop out before the join.
  const said = [
    beloteAnnouncement({ match, room }),
    events.includes('rebelote') ? copy.rebelote : events.includes('belote') && copy.belote,
    winnerSeat !== null && `${seatName(room, winnerSeat)} ${copy.trickWonBy}`,
    result && `${copy.contract}: ${result.contractMade ? copy.made : copy.down}`,
  ]
  return { announcement: said.filter(Boolean).join('. '), haptic: feel() }

  function feel(): HapticKind | null {
    // The order sets the priority: a round's outcome outranks the trick that ended it. Somebody
    // without a seat has no team and feels nothing.
    if (result && ownTeam) return cameOutAhead(match, result, ownTeam) ? 'success' : 'warning'
    if (winnerSeat !== null && winnerSeat === localSeatIndex) return 'medium'
    // Contré warns only the side whose contract it doubles.
    return events.includes('contre') && ownTeam && match.contract?.team === ownTeam ? 'warning' : null
  }
}

/**
 * A finished match goes by its winner, whatever the last round brought. Otherwise the larger gain
 * decides, and equal gains count as not ahead for both teams.
 */
const cameOutAhead = ({ phase, winnerTeam }: BeloteMatch, { ledgerDelta }: BeloteRoundResult, team: Team) =>
  phase === 'finished' ? winnerTeam === team : ledgerDelta[team] > ledgerDelta[otherTeam(team)]

/** Who played or said what, or else whom the table waits for. */
export function beloteAnnouncement({ match, room }: Told): string {
  const { auction, completedTricks, currentTrick, lastAction: action, turnSeat } = match
  if (action?.kind === 'play') {
    // The completed tricks are searched too, because the card that closes a trick is found there.
    const card = [currentTrick, ...completedTricks]
      .flatMap(trick => trick.plays)
      .find(play => play.card.id === action.cardId)?.card
    if (card) return `${seatName(room, action.seatIndex)} ${copy.played} ${cardLabel(card.rank, card.suit)}`
  }
  // The last auction entry is taken to be the one that the last action made. An entry without a
  // suit, such as a pass, is spoken by its label alone.
  const entry = auction.actions.at(-1)
  if (action?.kind === 'auction' && entry) {
    const suit = auctionSuit(entry)
    const said = suit ? `${auctionLabel(entry)} ${beloteSuitName(suit)}` : auctionLabel(entry)
    return `${seatName(room, action.seatIndex)}: ${said}`
  }
  return turnSeat === null ? copy.waiting : `${copy.waitingFor} ${seatName(room, turnSeat)}`
}
