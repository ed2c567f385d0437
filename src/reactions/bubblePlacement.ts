import { EXPRESS_BUTTON, EXPRESS_OWN_GAP } from './expressGeometry'

const OWN_FACE = 48
const OWN_PREMIUM = 80

/** Over, on or under a portrait. */
export type BubblePlacement = 'over' | 'on' | 'under'

/** The viewer's own reaction stands at the dock; everybody else's at their seat. */
export const drawsBubble = ({ seatIndex, viewerSeat }: { seatIndex: number; viewerSeat: number | null }) =>
  seatIndex !== viewerSeat

/** Where a seat's bubble lies, from the top left of a portrait of `size`. */
export function seatBubbleSpot(size: number, premium: boolean, placement: BubblePlacement) {
  const base = Math.min(46, Math.max(34, Math.round(size * 1.05)))
  const disc = premium ? Math.round((base * 5) / 3) : base
  const tops = { over: -Math.round(base * 0.55), on: (size - base) / 2, under: size + 4 }
  return { disc, left: (size - disc) / 2, top: tops[placement] }
}

/** The viewer's own bubble, just above the dock's button. */
export const ownBubbleSpot = ({ dockBottom, premium }: { dockBottom: number; premium: boolean }) => ({
  bottom: dockBottom + EXPRESS_BUTTON + EXPRESS_OWN_GAP,
  size: premium ? OWN_PREMIUM : OWN_FACE,
})
