import type { Rect } from '@/ui/rect'

/** Less than this is the jitter of measuring, not a move. */
const LEAST_MOVE = 0.5

const sides = ['x', 'y', 'width', 'height'] as const

const sameBox = (held: Rect | null, next: Rect | null) =>
  held && next ? sides.every(side => Math.abs(held[side] - next[side]) < LEAST_MOVE) : held === next

/** Takes a new measurement only when the box has really moved. Otherwise the old object stays, and nothing renders. */
export const settleBox =
  (next: Rect | null) =>
  (held: Rect | null): Rect | null =>
    sameBox(held, next) ? held : next

export type AvoidBoxes = ReadonlyMap<string, Rect>

/** The same rule for one box among those that the express button avoids. */
export const settleAvoidBox =
  (id: string, next: Rect | null) =>
  (held: AvoidBoxes): AvoidBoxes => {
    if (sameBox(held.get(id) ?? null, next)) return held
    const boxes = new Map(held)
    if (next) boxes.set(id, next)
    else boxes.delete(id)
    return boxes
  }
