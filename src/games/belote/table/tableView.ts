/*
 * Turns a match, its room and the player's own panel state into one flat object that the belote
 * table can show as it stands. The state first goes through seeTable, and the builders here and in
 * the sibling view modules read that seen table, so they agree on whose turn it is and which team
 * is the viewer's own. A held trick is passed beside the match because the match has by then moved
 * on: it changes the heading, the mat and the last trick, and holds back the result. Parts that
 * don't apply to the current phase come out as null.
 */
import { t } from '@/messages'
import type { RoomSummary } from '@/model/roomSummary'
import { otherTeam, teamLabel } from '@/model/teams'
import { cardLabel } from '@/table/cards/cardDeck'
import type { FanCard } from '@/table/cards/HandFan'
import { dealKeyOf } from '../../dealKey'
import { displayTurnExpiry } from '../../turnExpiry'
import type { BeloteBidSelection } from '../callChoice'
import { sortBeloteHand } from '../hand'
import { getLegalBeloteCardIds } from '../legalCards'
import { type BeloteMatch, isBeloteTurnPhase } from '../match'
import type { BeloteTrick } from '../matchSchema'
import {
  type BeloteAuctionView,
  type BeloteCallsView,
  buildAuction,
  buildCalls,
  isAnswerOpen,
  isContreOpen,
} from './auctionView'
import { type BeloteResultView, buildBeloteRecap, buildBeloteResult } from './resultView'
import { type BeloteSeatView, buildSeats } from './seatView'
import { type SeenMatch, type SeenTable, seeTable } from './seenTable'
import { bidName, copy, seatName } from './texts'
import {
  type BeloteLastTrickView,
  type BeloteTrickProgress,
  type BeloteTrickView,
  buildLastTrick,
  buildTrick,
  buildTrickProgress,
} from './trickView'

/** The contract, or before there is one the call that stands. */
export type BeloteContractView = {
  label: string
  suit: BeloteBidSelection['suit']
  /** Null for a call. */
  multiplier: 1 | 2 | 4 | null
  accessibilityLabel: string
}

/**
 * Points of the closed tricks in the running round, seen from the viewer's team; the match score
 * is kept apart in `score`.
 */
export type BeloteCardPoints = { own: number; other: number; accessibilityLabel: string }

/**
 * Present only when a seat is on turn in a turn phase, the turn has a duration above zero and an
 * expiry is known.
 */
export type BeloteTurnTimer = { seatIndex: number; durationSeconds: number; expiresAt: string }

/** A belote or rebelote. `key` differs for each. */
export type BeloteDeclarationView = { key: string; title: string; message: string }

type BeloteScoreView = Record<'own' | 'other', { label: string; score: number }>

/** All that the belote table shows. */
export type BeloteTableView = {
  phase: BeloteMatch['phase']
  dealKey: string
  subtitle: string
  /** Read as one: "Round 2" and "/ 1000". */
  round: { label: string; length: string }
  score: BeloteScoreView
  contract: BeloteContractView | null
  /**
   * Null in all phases but 'playing', as is `cardPoints`.
   */
  trickProgress: BeloteTrickProgress | null
  cardPoints: BeloteCardPoints | null
  heading: string
  seats: BeloteSeatView[]
  timer: BeloteTurnTimer | null
  auction: BeloteAuctionView | null
  calls: BeloteCallsView | null
  trick: BeloteTrickView | null
  lastTrick: BeloteLastTrickView | null
  declaration: BeloteDeclarationView | null
  instruction: string | null
  notice: string | null
  hand: FanCard[]
  /**
   * True unless the local player may lay a card now: own turn, phase 'playing' and no request in
   * flight.
   */
  handLocked: boolean
  /**
   * Stays null while a trick is held, so the round's last trick can be seen before its result.
   */
  result: BeloteResultView | null
  recap: BeloteResultView | null
}

type TableState = {
  match: SeenMatch
  room: RoomSummary
  localUserId: string
  /** What the player has set in the auction panel. */
  auction: BeloteBidSelection
  /** A complete trick that stays on the mat for a moment. */
  heldTrick: BeloteTrick | null
  /** The round whose result is shown once more. */
  recapRound?: number | null
  notice: string | null
  /** The request for a move is in flight. */
  pending: boolean
  subtitle: string
}

export function buildBeloteTableView(state: TableState): BeloteTableView {
  // A caller that leaves out `recapRound` gets null, which means no recap. The test against null
  // further down matters, since a plain truth test would also drop a round numbered 0.
  const { auction, heldTrick, match, notice, recapRound = null, subtitle } = state
  const table = seeTable(state)
  const { ownTeam } = table
  const seats = buildSeats(table)
  const scored = { match, ownTeam, seats }
  // One flag drives the instruction, the lock and the glow of the hand, so these can't contradict
  // each other. A pending request clears it, which keeps a second card from being offered before
  // the first is answered.
  const mayPlay = table.isMyTurn && match.phase === 'playing' && !table.pending
  const side = (team: typeof ownTeam) => ({ label: teamLabel(team, ownTeam), score: match.scores[team] })

  return {
    phase: match.phase,
    dealKey: dealKeyOf(match),
    subtitle: [subtitle, match.scoringMode === 'simple' ? copy.simple : copy.advanced]
      .filter(part => part !== '')
      .join(' · '),
    round: buildRound(match),
    score: { own: side(ownTeam), other: side(otherTeam(ownTeam)) },
    contract: buildContract(table),
    trickProgress: buildTrickProgress(table),
    cardPoints: buildCardPoints(table),
    heading: buildHeading(table, heldTrick),
    seats,
    timer: buildTimer(table),
    auction: buildAuction(table, auction),
    calls: buildCalls(table),
    trick: buildTrick(table, heldTrick),
    lastTrick: buildLastTrick(table, heldTrick),
    declaration: buildDeclaration(table),
    instruction: buildInstruction(table, mayPlay),
    notice,
    hand: buildHand(table, mayPlay),
    handLocked: !mayPlay,
    result: heldTrick ? null : buildBeloteResult(scored),
    recap: recapRound === null ? null : buildBeloteRecap(scored, recapRound),
  }
}

/**
 * A target score of 0 stands for a quick match, which shows its own text in place of "/ 0".
 */
const buildRound = ({ roundNumber, targetScore }: BeloteMatch) => ({
  label: `${copy.round} ${roundNumber}`,
  length: targetScore === 0 ? `· ${t('launch.length.quick')}` : `/ ${targetScore}`,
})

function buildContract({ match, room }: SeenTable): BeloteContractView | null {
  const { auction, contract } = match
  // The contract takes precedence over the highest bid. With neither, as before the first bid,
  // there is nothing to show.
  const bid = contract ?? auction.highestBid
  if (!bid) return null
  // Null tells a standing call from a contract that nobody doubled, which has 1.
  const multiplier = contract?.multiplier ?? null
  // Both null and 1 look up key 1 and give null, which the filter below drops from the spoken
  // label. A multiplier of 2 adds "Contré" at its end, 4 adds "Surcontré".
  const doubled = { 1: null, 2: copy.contre, 4: copy.surcontre }[multiplier ?? 1]
  return {
    label: bid.value === 'capot' ? copy.capot : String(bid.value),
    suit: bid.suit,
    multiplier,
    accessibilityLabel: [
      `${contract ? copy.contract : copy.lastBid}: ${bidName(bid)}`,
      seatName(room, bid.seatIndex),
      doubled,
    ]
      .filter(Boolean)
      .join(', '),
  }
}

function buildCardPoints({ match, ownTeam }: SeenTable): BeloteCardPoints | null {
  if (match.phase !== 'playing') return null
  const own = match.roundPoints[ownTeam]
  const other = match.roundPoints[otherTeam(ownTeam)]
  // The spoken text names both teams, because the bare numbers on screen don't tell a listener
  // whose they are.
  const spoken = `${teamLabel(ownTeam, ownTeam)} ${own}, ${teamLabel(otherTeam(ownTeam), ownTeam)} ${other}`
  return { own, other, accessibilityLabel: `${copy.cardPoints}: ${spoken}` }
}

function buildHeading({ isMyTurn, match, room }: SeenTable, heldTrick: BeloteTrick | null): string {
  // The held trick must be asked first. Once a trick is closed the match already has its winner on
  // turn, or the round is over, so the checks below would announce the next step while the old
  // cards still lie there.
  const winnerSeat = heldTrick?.winnerSeat ?? null
  if (winnerSeat !== null) return `${seatName(room, winnerSeat)} ${copy.trickWonBy}`
  if (match.phase === 'round_complete') return copy.points
  if (match.phase === 'finished') return copy.winner
  // Has to stand before the last line, which needs a seat number to name the player.
  if (match.turnSeat === null) return copy.waiting
  return isMyTurn ? copy.yourTurn : `${copy.waitingFor} ${seatName(room, match.turnSeat)}`
}

function buildInstruction(table: SeenTable, mayPlay: boolean): string | null {
  // The order decides which hint wins. A request in flight silences them all, then comes the
  // player's own card, then the answer to a Contré. The hint about calling out of turn is last and
  // is left out when it is the player's turn anyway.
  if (table.pending) return null
  if (mayPlay) return t('belote.error.chooseCard')
  if (isAnswerOpen(table)) return t('belote.error.contreAnswer')
  return isContreOpen(table) && !table.isMyTurn ? copy.contreOpen : null
}

function buildTimer({ match, room }: SeenTable): BeloteTurnTimer | null {
  const { phase, turnDurationSeconds: durationSeconds, turnSeat: seatIndex, updatedAt } = match
  // Any of these means that no clock runs: a phase without turns, no seat on turn, or a match
  // without a time limit (0 seconds).
  if (!isBeloteTurnPhase(phase) || seatIndex === null || durationSeconds <= 0) return null
  // The seat is looked up by its number and not by its place in the list, so the order of
  // `room.seats` doesn't matter.
  const expiresAt = displayTurnExpiry({
    seat: room.seats.find(seat => seat.seatIndex === seatIndex),
    durationSeconds,
    expiresAt: match.turnExpiresAt,
    updatedAt,
  })
  return expiresAt === null ? null : { seatIndex, durationSeconds, expiresAt }
}

function buildDeclaration({ match: { lastAction }, room }: SeenTable): BeloteDeclarationView | null {
  // A move can carry several events: a rebelote that also closes a trick has 'rebelote' before
  // 'trick_end'. The search finds it wherever it stands.
  const said = lastAction?.events.find(event => event === 'belote' || event === 'rebelote')
  if (!lastAction || !said) return null
  // The timestamp of the move serves as key, so a rebelote gets a new one even though the same
  // seat speaks again.
  return { key: lastAction.timestamp, title: copy[said], message: seatName(room, lastAction.seatIndex) }
}

/** The strongest cards and the suit that leads the order lie under the right thumb. */
function buildHand({ match, seatIndex }: SeenTable, mayPlay: boolean): FanCard[] {
  // A viewer without a seat has no hand.
  if (seatIndex === null) return []
  // Empty when the player may not play. Then no card glows, and since `dimmed` asks for mayPlay
  // too, none is dimmed either: the hand looks neutral while waiting.
  const legal = new Set(mayPlay ? getLegalBeloteCardIds(match, seatIndex) : [])
  // Before there is a contract the hand is sorted without a trump suit, so its order can change
  // when play opens.
  const sorted = sortBeloteHand(match.hands[seatIndex] ?? [], match.contract?.suit ?? null)
  return sorted.toReversed().map(({ id, rank, suit }) => ({
    id,
    rank,
    suit,
    label: cardLabel(rank, suit),
    selected: false,
    glow: legal.has(id),
    dimmed: mayPlay && !legal.has(id),
  }))
}
