import type { Rect } from '@/ui/rect'
import { getChkobbaCardScatter } from './cardScatter'
import type { ChkobbaFlightMove } from './moveView'

export const CHKOBBA_FLIGHT_MS = {
  /** A capture is first laid out in the middle of the screen. */
  show: 420,
  hold: 750,
  chkobbaHold: 1300,
  /** Into the pile. */
  capture: 550,
  /** Onto the table. */
  drop: 450,
  /** Until the flying cards are taken away. */
  tail: 40,
}

/** Where everything lies that cards fly from and to. */
export type TableBoxes = {
  screen: Rect
  cards: ReadonlyMap<string, Rect>
  seats: ReadonlyMap<number, Rect>
  piles: ReadonlyMap<number, Rect>
}

/** How a flying card is drawn, as against the place it set out from. */
type Pose = { x: number; y: number; scale: number; rotation: number; opacity: number }

export type ChkobbaFlight = {
  card: ChkobbaFlightMove['cards'][number]
  from: Rect
  showcase: Pose | null
  to: Pose
}

export type ChkobbaFlightPlan = {
  id: string
  kind: 'capture' | 'drop'
  flights: ChkobbaFlight[]
  showDuration: number
  holdDuration: number
  gatherDuration: number
  totalDuration: number
}

/** Works out who flies where from how the table lay before and after the move. */
export function planChkobbaMoveFlights(
  move: ChkobbaFlightMove,
  before: TableBoxes,
  after: TableBoxes,
): ChkobbaFlightPlan | null {
  const { capture, cardId, cards, seatIndex } = move
  if (!capture && !move.drop) return null
  const target = capture ? after.piles.get(seatIndex) : after.cards.get(cardId)
  if (!target) return null

  // All table cards are of one size. A capture takes at least one, and a dropped card has become one.
  const tableCard = capture ? before.cards.get(move.captureIds[0]) : target
  const setOut = cards.flatMap(card => {
    if (!capture && card.id !== cardId) return []
    const from =
      before.cards.get(card.id) ?? (card.id === cardId && cardAtSeat(before.seats.get(seatIndex), tableCard))
    return from ? [{ card, from }] : []
  })
  if (setOut.length === 0) return null

  const flights = setOut.map(({ card, from }, index): ChkobbaFlight => {
    if (!capture) return { card, from, showcase: null, to: landing(cardId, from, target) }
    const place = { index, count: setOut.length, cardSize: setOut[0].from, screen: after.screen }
    return { card, from, showcase: showcasePose(from, place), to: gathered(index, from, target) }
  })
  return { id: move.id, kind: capture ? 'capture' : 'drop', flights, ...durations(move) }
}

function durations({ capture, chkobba }: ChkobbaFlightMove) {
  const ms = CHKOBBA_FLIGHT_MS
  const showDuration = capture ? ms.show : 0
  const holdDuration = capture ? (chkobba ? ms.chkobbaHold : ms.hold) : 0
  const gatherDuration = capture ? ms.capture : ms.drop
  const totalDuration = showDuration + holdDuration + gatherDuration + ms.tail
  return { showDuration, holdDuration, gatherDuration, totalDuration }
}

/** A card of a hand that is not shown comes from its player's plate. */
function cardAtSeat(seat: Rect | undefined, size: Rect | undefined): Rect | undefined {
  if (!seat || !size) return undefined
  const { width, height } = size
  const { x, y } = middle(seat)
  return { x: x - width / 2, y: y - height / 2, width, height }
}

type ShowcasePlace = { index: number; count: number; cardSize: Rect; screen: Rect }

/** Between two cards of the row, in widths of a card. */
const SHOWCASE_GAP = 0.16

/** In a row across the middle of the screen, a little fanned. */
function showcasePose(from: Rect, { index, count, cardSize, screen }: ShowcasePlace): Pose {
  const widthsInRow = count + (count - 1) * SHOWCASE_GAP
  const width = Math.min(cardSize.width * 1.35, (screen.width * 0.9) / widthsInRow)
  const fromMiddle = index - (count - 1) / 2
  const center = middle(screen)
  return {
    ...shift(from, { x: center.x + fromMiddle * width * (1 + SHOWCASE_GAP), y: center.y }),
    scale: width / from.width,
    rotation: fromMiddle * 3,
    opacity: 1,
  }
}

const gathered = (index: number, from: Rect, pile: Rect): Pose => ({
  ...shift(from, middle(pile)),
  scale: Math.min(0.72, Math.max(0.38, pile.width / from.width)),
  rotation: index * 3 - 3,
  opacity: 0.15,
})

/** Exactly as the card will lie on the table, so that it doesn't jump when it has landed. */
function landing(cardId: string, from: Rect, slot: Rect): Pose {
  const { offsetX, offsetY, rotation } = getChkobbaCardScatter(cardId)
  const { x, y } = shift(from, middle(slot))
  return { x: x + offsetX, y: y + offsetY, scale: slot.width / from.width, rotation, opacity: 1 }
}

const middle = ({ x, y, width, height }: Rect) => ({ x: x + width / 2, y: y + height / 2 })

function shift(from: Rect, to: { x: number; y: number }) {
  const { x, y } = middle(from)
  return { x: to.x - x, y: to.y - y }
}
