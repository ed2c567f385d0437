/*
 * Builds one plain object with what a rami table screen draws, from the match, the room and the
 * turn the viewer is still laying out. The viewer's seat and the match status lead to two gates,
 * one for drawing and one for arranging, and a move in flight closes both. The draft is read once,
 * and that reading feeds the melds, the hand, the opening meter and the tierce check, so they
 * agree. Seats are built before meld groups, and both before the selection is judged, because the
 * later steps take the earlier results. The code here keeps no state between calls.
 */
import { isInControl } from '@/model/playedSeats'
import type { RoomSummary } from '@/model/roomSummary'
import { dealKeyOf } from '../../dealKey'
import { displayTurnExpiry } from '../../turnExpiry'
import type { RamiDraft } from '../draft/draft'
import type { RamiTafdhilQuestion } from '../draft/jokerGifts'
import { type RamiDraftReading, readRamiDraft } from '../draft/reading'
import { canDrawRamiStock } from '../draw'
import { orderRamiHand, type RamiSortMode, sortRamiHand } from '../handOrder'
import { isRamiOpeningDiscardTurn, type RamiMatch } from '../match'
import type { RamiJokerChoice } from '../melds'
import { ramiOpeningFloor, ramiOpeningProgress } from '../opening'
import { judgeSelection } from './arrangedTurn'
import { ramiAssignmentLabel, type RamiCardView, ramiCardView } from './cardView'
import { buildControls, type RamiControlView } from './controls'
import { arrangeInstruction, DRAW_INSTRUCTION } from './instruction'
import { buildMeldGroups, type RamiMeldGroupView } from './meldView'
import { ramiMoveSentence } from './moveSentence'
import { buildRamiResultView, type RamiResultView } from './resultView'
import { buildRamiSeats, ramiSeatName, type RamiSeatView } from './seatView'
import { buildRamiTafdhilChoiceView, type RamiTafdhilChoiceView } from './tafdhilView'
import { presetLabels, ramiTableCopy } from './texts'

/**
 * The three marks are true only while the viewer is arranging, so a hand shown during another
 * player's turn carries none.
 */
export type RamiHandCardView = RamiCardView & {
  /** Drawn this turn. */
  fresh: boolean
  /** A meld on the table takes it. */
  placeable: boolean
  selected: boolean
}

export type RamiPileView = {
  label: string
  accessibilityLabel: string
  /** The viewer may draw from it now. */
  enabled: boolean
}

/** How far the viewer's melds reach towards their opening. */
export type RamiOpeningView = {
  label: string
  floor: number
  total: number
  /** From 0 to 1. */
  progress: number
  reached: boolean
}

/** A round that can't go on. Only practice tables see one. */
export type RamiStuckView = { title: string; description: string; canKeepPlaying: boolean }

type RamiTimerView = { seatIndex: number; durationSeconds: number; expiresAt: string }

export type RamiTableView = {
  status: RamiMatch['status']
  /**
   * Stays true while a move is in flight, unlike `arranging`.
   */
  isMyTurn: boolean
  /** The viewer may lay out cards right now. */
  arranging: boolean
  subtitle: string
  roundLabel: string
  presetLabel: string
  targetLabel: string
  heading: string
  /** What the viewer may do next. */
  instruction: string | null
  /** What another player has just done. */
  recentMove: string | null
  notice: string | null
  seats: RamiSeatView[]
  /**
   * Null when no round is being played, when no seat is in turn or no expiry is known, and when
   * turns have no time limit.
   */
  timer: RamiTimerView | null
  stock: RamiPileView
  discard: RamiPileView & { top: RamiCardView | null }
  meldGroups: RamiMeldGroupView[]
  /** What a first meld must be worth, while there is none. */
  openAtLabel: string | null
  dealKey: string
  hand: RamiHandCardView[]
  handLabel: string
  /**
   * Not tied to the turn: a player in control may also reorder the hand while others play.
   */
  handDraggable: boolean
  /** The round has just begun. */
  dealing: boolean
  sortMode: RamiSortMode
  controls: RamiControlView[]
  /**
   * Null outside arranging, on the opening discard turn, and once the viewer's seat has opened.
   */
  opening: RamiOpeningView | null
  /** The run without a Joker that closing asks for. */
  tierceMet: boolean | null
  jokerChoices: { key: string; label: string; choice: RamiJokerChoice }[] | null
  tafdhilChoice: RamiTafdhilChoiceView | null
  result: RamiResultView | null
  stuck: RamiStuckView | null
}

type Table = {
  match: RamiMatch
  room: RoomSummary
  localUserId: string
  draft: RamiDraft
  /** Empty for a hand sorted by suit. */
  handOrder: readonly string[]
  sortMode: RamiSortMode
  tafdhil: RamiTafdhilQuestion | null
  /** The request for a move is in flight. */
  pending: boolean
  notice: string | null
  subtitle: string
  /** Of the match. Online, whoever stays alone at a table wins it; among bots the points decide. */
  winnerSeat: number | null
  stuck?: RamiStuckView | null
}

/** Everything that the rami table shows, from the match and the turn that the viewer is laying out. */
export function buildRamiTableView(table: Table): RamiTableView {
  const { draft, match, pending, room, sortMode, stuck = null, tafdhil, winnerSeat } = table
  const { rules, status } = match
  const playing = status === 'playing'
  const viewer = room.seats.find(({ userId }) => userId === table.localUserId)
  // Null for someone without a seat. `match.turnSeat` can be null as well, so equality alone does
  // not make it the viewer's turn; the checks on control and status have to stay beside it.
  const seatIndex = viewer?.seatIndex ?? null
  const inControl = isInControl(viewer)
  const context = { match, seatIndex }
  const reading = readRamiDraft(context, draft)
  const isMyTurn = inControl && playing && match.turnSeat === seatIndex
  // Controls, selection marks, Joker choices and the opening meter all hang on this flag, so they
  // vanish together while a move is in flight. The `seatIndex!` assertions further down sit behind
  // it too.
  const arranging = isMyTurn && reading.arranging && !pending
  const mayDraw = isMyTurn && match.turnStep === 'draw' && !pending

  const seats = buildRamiSeats({ match, room, seatIndex })
  const { canTouchTable, openingDiscardOnly, selectedCards } = reading
  // A meld can be a target only when cards are selected to put there and the reading lets the
  // draft touch the table, and never on the opening discard turn.
  const targetable = arranging && canTouchTable && !openingDiscardOnly && selectedCards.length > 0
  const meldGroups = buildMeldGroups({ match, reading, seats, targetable })
  // Without a judged turn the list of controls is empty, and the instruction falls back to the one
  // for drawing, or to null while the viewer waits.
  const turn = arranging ? judgeSelection(context, draft, reading, seats, meldGroups) : null
  const seen = { localSeatIndex: seatIndex, match, seats }

  return {
    status,
    isMyTurn,
    arranging,
    subtitle: table.subtitle,
    roundLabel: ramiTableCopy.round(match.roundNumber),
    presetLabel: presetLabels[rules.preset],
    targetLabel:
      rules.target === 'round' ? ramiTableCopy.oneRound : `${ramiTableCopy.target} ${rules.target}`,
    heading: tableHeading(match, isMyTurn, ramiSeatName(seats, match.turnSeat)),
    instruction: turn ? arrangeInstruction(turn) : mayDraw ? DRAW_INSTRUCTION : null,
    recentMove: playing ? ramiMoveSentence(seen) : null,
    notice: table.notice,
    seats,
    timer: turnTimer(match, room),
    stock: stockPile(match, mayDraw),
    discard: discardPile(match, mayDraw),
    meldGroups,
    openAtLabel: playing && reading.melds.length === 0 ? ramiTableCopy.openAt(ramiOpeningFloor(match)) : null,
    dealKey: dealKeyOf(match),
    hand: buildHand(table, reading, arranging),
    handLabel: ramiTableCopy.hand(reading.remaining.length),
    handDraggable: inControl && playing && !pending,
    dealing: match.lastMove?.kind === 'round_start',
    sortMode,
    controls: turn ? buildControls(turn) : [],
    opening:
      arranging && !openingDiscardOnly && !match.openedSeats.includes(seatIndex!)
        ? openingMeter(match, draft, reading)
        : null,
    tierceMet:
      arranging && !openingDiscardOnly && rules.tierce ? hasTierce(match, reading, seatIndex!) : null,
    jokerChoices:
      (arranging &&
        draft.jokerChoice?.choices.map(choice => {
          // One Joker can stand for several cards, so its id alone would repeat; rank and suit
          // make the key unique, as in `0-j-0-6-h`. The `|| null` after the list turns a false or
          // missing value into null, but an empty list would stay a list.
          const { assignment, jokerCardId } = choice
          return {
            key: [jokerCardId, assignment.rank, assignment.suit].join('-'),
            label: `Joker as ${ramiAssignmentLabel(assignment)}`,
            choice,
          }
        })) ||
      null,
    tafdhilChoice:
      arranging && tafdhil
        ? buildRamiTafdhilChoiceView({ match, question: tafdhil, seatIndex: seatIndex!, seats })
        : null,
    result: buildRamiResultView({ ...seen, winnerSeat }),
    stuck,
  }
}

/**
 * The status goes first, since a round that is over has no turn to announce. The opening discard
 * is tested before `turnStep`, so the opener is told to throw a card whatever that step says.
 */
function tableHeading(match: RamiMatch, isMyTurn: boolean, turnName: string): string {
  if (match.status !== 'playing')
    return match.status === 'finished' ? ramiTableCopy.matchComplete : ramiTableCopy.roundComplete
  const opening = isRamiOpeningDiscardTurn(match)
  if (!isMyTurn) return opening ? ramiTableCopy.openingTurn(turnName) : ramiTableCopy.turn(turnName)
  if (opening) return ramiTableCopy.discardFirst
  return match.turnStep === 'draw' ? ramiTableCopy.draw : ramiTableCopy.arrange
}

function turnTimer(match: RamiMatch, room: RoomSummary): RamiTimerView | null {
  const { rules, status, turnSeat, updatedAt } = match
  const expiresAt = displayTurnExpiry({
    seat: room.seats.find(({ seatIndex }) => seatIndex === turnSeat),
    durationSeconds: rules.turnSeconds,
    expiresAt: match.turnExpiresAt,
    updatedAt,
  })
  // A limit of 0 seconds gives no timer, even if an expiry came back.
  return status === 'playing' && turnSeat !== null && expiresAt && rules.turnSeconds > 0
    ? { seatIndex: turnSeat, durationSeconds: rules.turnSeconds, expiresAt }
    : null
}

function stockPile(match: RamiMatch, mayDraw: boolean): RamiPileView {
  // A count present on the match wins over the length of the pile, and `??` lets a count of 0
  // stand.
  const count = match.drawCount ?? match.drawPile.length
  const enabled = mayDraw && canDrawRamiStock(match)
  return {
    label: ramiTableCopy.stock(count),
    accessibilityLabel: `${enabled ? 'Draw from the stock' : 'Stock'}, ${ramiTableCopy.cards(count)}`,
    enabled,
  }
}

function discardPile({ discardPile: pile }: RamiMatch, mayDraw: boolean): RamiTableView['discard'] {
  // The top card is the last of the array. An empty pile gives undefined, which keeps the pile
  // disabled even in the draw step.
  const card = pile.at(-1)
  const pileView = { label: ramiTableCopy.discard, enabled: mayDraw && card !== undefined }
  if (!card) return { ...pileView, accessibilityLabel: 'Discard pile, empty', top: null }
  const top = ramiCardView(card)
  const accessibilityLabel = mayDraw
    ? `Take the ${top.label} from the discard pile`
    : `Discard pile, ${top.label} on top`
  return { ...pileView, accessibilityLabel, top }
}

function buildHand(
  { draft, handOrder, match }: Table,
  { hand, placeableCardIds, remaining }: RamiDraftReading,
  arranging: boolean,
): RamiHandCardView[] {
  // The fallback order is taken from the whole hand, not from `remaining`, so it does not depend
  // on which cards the draft has already laid out.
  const order = handOrder.length > 0 ? handOrder : sortRamiHand(hand, 'suit').map(({ id }) => id)
  return orderRamiHand(remaining, 'manual', order).map(card => ({
    ...ramiCardView(card),
    fresh: arranging && card.id === match.turnDraw?.cardId,
    placeable: arranging && placeableCardIds.has(card.id),
    selected: arranging && draft.selectedCardIds.includes(card.id),
  }))
}

function openingMeter(
  match: RamiMatch,
  { newMelds }: RamiDraft,
  { hand, selectedCards }: RamiDraftReading,
): RamiOpeningView {
  // With a floor of 51, three sevens laid out count 21 and fill 21/51, about 0.41. Selecting Jc Qc
  // Kc adds 30, so the total is 51, progress is 1 and the floor is reached. More points stay
  // capped at 1, and a floor of 0 is answered before the division, which would give NaN for 0/0.
  const floor = ramiOpeningFloor(match)
  const { total } = ramiOpeningProgress({ hand, newMelds, selectedCards })
  return {
    label: ramiTableCopy.openingProgress(total, floor),
    floor,
    total,
    progress: floor === 0 ? 1 : Math.min(1, total / floor),
    reached: total >= floor,
  }
}

/**
 * True if the seat already has its run from the match, or would have it once the draft is played.
 * A preview that is missing or refused adds nothing.
 */
const hasTierce = (match: RamiMatch, { preview }: RamiDraftReading, seatIndex: number) =>
  match.cleanTierceSeats.includes(seatIndex) ||
  Boolean(preview?.ok && preview.cleanTierceSeats.includes(seatIndex))
