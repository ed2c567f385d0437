/*
 * Derives everything the table shows from the match, the room and the player's current choice,
 * without keeping state of its own. The viewer's seat is found first, since it settles the
 * seating, the order of the sides, whose hand is shown and whether it is their turn. The seats are
 * built before the piles, the empty-table text and the result, which take names and positions from
 * them. Locks, glow and instructions all follow from turn, pending request and opening decision.
 */
import { t } from '@/messages'
import { isInControl } from '@/model/playedSeats'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import type { Team } from '@/model/teams'
import { cardLabel } from '@/table/cards/cardDeck'
import type { FanCard } from '@/table/cards/HandFan'
import { seatOccupant, type SeatView } from '@/table/seats/seatView'
import { dealKeyOf } from '../../dealKey'
import { displayTurnExpiry } from '../../turnExpiry'
import type { CaptureAnalysis } from '../captures'
import type { ChkobbaCard } from '../cards'
import { type ChkobbaMatch, isAwaitingOpeningDecision } from '../match'
import { getChkobbaCardScatter } from './cardScatter'
import type { ChkobbaCheerBanner } from './cheers'
import { type ChkobbaFlightMove, chkobbaMoveView } from './moveView'
import { buildChkobbaResult, type ChkobbaResultView } from './resultView'
import { sideName, sidesSeenBy } from './sides'
import { chkobbaTurnHeading, openingText } from './turnHeading'

export type ChkobbaSeatPosition = 'bottom' | 'left' | 'top' | 'right'

export type ChkobbaSeatView = SeatView & {
  cardCount: number
  isLocal: boolean
  position: ChkobbaSeatPosition
  team: Team
}

export type FaceUpCard = Pick<ChkobbaCard, 'id' | 'rank' | 'suit'>

export type ChkobbaTableCardView = FaceUpCard & {
  label: string
  selected: boolean
  selectable: boolean
  /**
   * Can be added to the choice now. A chosen card no longer glows, but stays selectable.
   */
  glow: boolean
  dimmed: boolean
  /** The place in the table's grid. */
  slot: number
  /**
   * Offsets and rotation depend on the card's id alone, so a card keeps its tilt between renders,
   * and a flying card can land in exactly this pose.
   */
  offsetX: number
  offsetY: number
  rotation: number
}

/**
 * Piles belong to seats, although captured cards are counted by team.
 */
export type ChkobbaPileView = {
  seatIndex: number
  position: ChkobbaSeatPosition
  count: number
  label: string
  /** The cards that made the seat's sweeps. */
  markers: FaceUpCard[]
}

type ChkobbaScoreView = Record<'own' | 'other', { label: string; score: number }>

type ChkobbaTurnTimer = { seatIndex: number; durationSeconds: number; expiresAt: string }

/** All that the chkobba table shows. */
export type ChkobbaTableView = {
  status: ChkobbaMatch['status']
  playerCount: number
  subtitle: string
  roundLabel: string
  deckLabel: string
  score: ChkobbaScoreView
  heading: string
  seats: ChkobbaSeatView[]
  piles: ChkobbaPileView[]
  /**
   * Null when nobody's time is running: between rounds, without a turn, or in a match without a
   * time limit.
   */
  timer: ChkobbaTurnTimer | null
  tableCards: ChkobbaTableCardView[]
  slotCapacity: number
  tableEmptyMessage: string | null
  dealKey: string
  hand: FanCard[]
  /**
   * Also true on the player's own turn, while a move is being sent or the first card is undecided.
   */
  handLocked: boolean
  isMyTurn: boolean
  /** The player is asked to keep or throw the first card. */
  decisionPending: boolean
  instruction: string | null
  move: ChkobbaFlightMove | null
  /** Set while the last move brought out the last cards; another value is another deal. */
  lastDealKey: string | null
  cheer: ChkobbaCheerBanner | null
  notice: string | null
  result: ChkobbaResultView | null
}

/** A server hides the others' cards and the deck, and tells how many there are. */
type SeenMatch = ChkobbaMatch & { deckCount?: number; handCounts?: Record<string, number> }

type TableState = {
  match: SeenMatch
  room: RoomSummary
  localUserId: string
  /** Of the chosen hand card; null while none is chosen. */
  analysis: CaptureAnalysis | null
  /**
   * Marks the card in the hand; what the table offers for it comes from the analysis, so the two
   * have to be passed together.
   */
  selectedCardId: string | null
  selectedTableIds: readonly string[]
  /** The request for a move is in flight. */
  pending: boolean
  notice: string | null
  cheer: ChkobbaCheerBanner | null
  /** The round's points are still being cheered, so its result has to wait. */
  celebrating: boolean
  subtitle: string
  totalsOnly?: boolean
}

export function buildChkobbaTableView(state: TableState): ChkobbaTableView {
  const { celebrating, cheer, localUserId, match, notice, pending, room, subtitle } = state
  // Undefined for someone without a seat. They see the table as from seat 0, on the side of nous,
  // and get an empty hand.
  const localSeat = room.seats.find(seat => seat.userId === localUserId)
  const localIndex = localSeat?.seatIndex ?? 0
  const viewerTeam = localSeat?.team ?? 'nous'
  const playing = match.status === 'playing'
  // Sitting in the seat is not enough: while a bot holds it, the turn is not the player's.
  const isMyTurn = playing && isInControl(localSeat) && match.turnSeat === localIndex
  const opening = isAwaitingOpeningDecision(match)
  const seats = room.seats.map(seat => buildSeat(seat, localSeat, match, room.targetPlayers))
  // The viewer's side comes first in the pair, which is what makes it "own".
  const [own, other] = sidesSeenBy(viewerTeam).map(team => ({
    label: sideName(team, room, viewerTeam),
    score: match.scores[team],
  }))

  return {
    status: match.status,
    playerCount: room.targetPlayers,
    subtitle,
    roundLabel: t('chkobba.round', { round: match.roundNumber }),
    deckLabel: t('chkobba.deck', { count: match.deckCount ?? match.deck.length }),
    score: { own, other },
    heading: chkobbaTurnHeading(match, room, localUserId),
    seats,
    piles: buildPiles(match, seats),
    timer: buildTimer(match, room),
    tableCards: buildTableCards(state),
    slotCapacity: match.stats.presentation.slotCapacity,
    tableEmptyMessage: emptyTableText(match, seats),
    dealKey: dealKeyOf(match),
    hand: localSeat ? buildHand(state, localIndex, isMyTurn && !pending) : [],
    handLocked: !isMyTurn || pending || opening,
    isMyTurn,
    decisionPending: isMyTurn && opening,
    instruction: isMyTurn && !opening && !pending ? instructionFor(state) : null,
    move: chkobbaMoveView(match),
    lastDealKey: match.lastMove?.events.includes('last_deal') ? match.lastMove.timestamp : null,
    cheer,
    notice,
    result:
      playing || celebrating
        ? null
        : buildChkobbaResult({ match, room, seats, viewerTeam, totalsOnly: state.totalsOnly ?? false }),
  }
}

function buildSeat(
  seat: RoomSeat,
  localSeat: RoomSeat | undefined,
  match: SeenMatch,
  playerCount: number,
): ChkobbaSeatView {
  // The number sent by the server goes first, because a hidden hand would be counted wrongly.
  // Without it the hand itself is counted, and a missing hand is 0.
  const { seatIndex } = seat
  return {
    ...seatOccupant(seat),
    isActive: match.status === 'playing' && match.turnSeat === seatIndex,
    cardCount: match.handCounts?.[seatIndex] ?? match.hands[seatIndex]?.length ?? 0,
    isLocal: seat === localSeat,
    position: getChkobbaSeatPosition(seatIndex, localSeat?.seatIndex ?? 0, playerCount),
    team: seat.team,
  }
}

/** The viewer sits at the bottom, and the turn goes round to the left. */
export function getChkobbaSeatPosition(
  seat: number,
  local: number,
  playerCount: number,
): ChkobbaSeatPosition {
  if (seat === local) return 'bottom'
  // With two players the other seat is one step on, which would be the left; it belongs opposite.
  if (playerCount === 2) return 'top'
  // Adding 4 keeps the remainder from going negative. For seat 0 seen from seat 3 it is (0 - 3 +
  // 4) % 4 = 1, the left.
  return (['bottom', 'left', 'top', 'right'] as const)[(seat - local + 4) % 4]
}

/**
 * The glow is one for the whole hand: it tells that it is the player's turn, not which cards are
 * good.
 */
function buildHand({ match, selectedCardId }: TableState, localIndex: number, glow: boolean): FanCard[] {
  return (match.hands[localIndex] ?? []).map(({ id, rank, suit }) => ({
    id,
    rank,
    suit,
    label: cardLabel(rank, suit),
    selected: id === selectedCardId,
    glow,
    dimmed: false,
  }))
}

function buildTableCards({ analysis, match, selectedTableIds }: TableState): ChkobbaTableCardView[] {
  return match.tableCards.map(({ id, rank, suit }, index) => {
    const selected = selectedTableIds.includes(id)
    // A chosen card stays selectable whatever the analysis says, so that it can be taken back.
    const selectable = selected || analysis?.selectableIds.has(id) === true
    return {
      id,
      rank,
      suit,
      label: cardLabel(rank, suit),
      selected,
      selectable,
      glow: selectable && !selected,
      dimmed: analysis !== null && !selectable,
      slot: match.stats.presentation.tableSlots[id] ?? index,
      ...getChkobbaCardScatter(id),
    }
  })
}

function buildPiles(match: ChkobbaMatch, seats: ChkobbaSeatView[]): ChkobbaPileView[] {
  const { captureCardIdsBySeat, chkobbaMarkerCardIdsBySeat } = match.stats.presentation
  // The markers are kept as ids only, so their rank and suit are looked up among the captured
  // cards of both sides. An id that isn't found there is left out.
  const taken = [...match.captured.nous, ...match.captured.houma]
  return seats.flatMap(({ name, position, seatIndex }) => {
    const count = captureCardIdsBySeat[seatIndex]?.length ?? 0
    const markers = (chkobbaMarkerCardIdsBySeat[seatIndex] ?? []).flatMap(
      id => taken.find(card => card.id === id) ?? [],
    )
    // A seat that has taken nothing gets no pile, so the list can be shorter than the seats; go by
    // seatIndex, not by position in the list.
    if (count === 0 && markers.length === 0) return []
    const label = t('chkobba.capturePileLabel', { player: name, count })
    return { seatIndex, position, count, label, markers }
  })
}

function buildTimer(match: ChkobbaMatch, room: RoomSummary): ChkobbaTurnTimer | null {
  const { status, turnDurationSeconds: durationSeconds, turnSeat: seatIndex, updatedAt } = match
  // The turn is compared with null because seat 0 is a valid turn. A duration of 0 counts as no
  // limit.
  if (status !== 'playing' || seatIndex === null || !durationSeconds) return null
  // The expiry shown can differ from the real one, as for a bot that fills a seat, so it must not
  // decide when a turn ends.
  const expiresAt = displayTurnExpiry({
    seat: room.seats.find(seat => seat.seatIndex === seatIndex),
    durationSeconds,
    expiresAt: match.turnExpiresAt,
    updatedAt,
  })
  return expiresAt === null ? null : { seatIndex, durationSeconds, expiresAt }
}

/**
 * An empty table means one of two things: the first card is still being decided on, or a capture
 * has cleared it. The first is asked about before the second is assumed.
 */
function emptyTableText(match: ChkobbaMatch, seats: ChkobbaSeatView[]): string | null {
  if (match.tableCards.length > 0) return null
  if (!isAwaitingOpeningDecision(match)) return t('chkobba.tableCleared')
  const active = seats.find(seat => seat.isActive)
  return openingText(active?.isLocal ?? false, active?.name ?? '')
}

/**
 * Leads through a move: first choose a hand card, then the table cards if it can capture. It falls
 * silent when the choice is complete or the card captures nothing. The caller asks only on the
 * player's own free turn.
 */
function instructionFor({ analysis }: TableState): string | null {
  if (!analysis) return t('chkobba.chooseHand')
  return analysis.hasCapture && !analysis.complete ? t('chkobba.chooseTable') : null
}
