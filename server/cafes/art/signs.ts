/** The signs over the doors: one mark on the house's colour, 200 by 200. */
import { colours } from '../../../scripts/assets/colours'
import { box, disc, flat, line, moved, polygon, star, turned } from '../../../scripts/assets/draw'

/**
 * The background follows this size, but the marks do not: they are drawn to fixed measures and
 * centred by a literal 100.
 */
export const SIGN = { width: 200, height: 200 }

const { cream, brass } = colours
/**
 * Repeats one petal around (0, 0) at equal angles: five petals stand 72 degrees apart, ten rays
 * 36. The petal has to be drawn pointing away from that centre, or the ring will not close around
 * it.
 */
const petals = (count: number, petal: string) =>
  Array.from({ length: count }, (_, index) => turned(flat(petal, cream), (index * 360) / count)).join('')

/**
 * Each mark is drawn around (0, 0) and reaches at most about 66 from it along either axis, which
 * leaves a margin on the sign. Parts in brass or ink come after the cream they lie on.
 */
const marks = {
  cup:
    flat('M-46 -18H34Q34 40 -6 40Q-46 40 -46 -18Z', cream) +
    line('M34 -8Q62 -8 56 12Q50 26 28 22M-24 -34q-8 -14 2 -24M0 -34q-8 -14 2 -24', cream, 9),
  jasmine: petals(5, 'M0 -8C-26 -30 -18 -62 0 -66C18 -62 26 -30 0 -8Z') + flat(disc(0, 0, 11), brass),
  fish:
    flat('M-58 0Q-20 -42 28 -8L58 -32V32L28 8Q-20 42 -58 0Z', cream) + flat(disc(-30, -6, 6), colours.ink),
  palm: line(
    'M0 58Q-8 10 4 -24M4 -24Q-30 -46 -54 -14M4 -24Q-18 -66 -48 -56M4 -24Q24 -66 50 -52M4 -24Q36 -42 56 -10',
    cream,
    12,
  ),
  card:
    turned(flat(box(-44, -46, 62, 88, 9), cream, 0.6), -14) +
    turned(
      flat(box(-18, -46, 62, 88, 9), cream) + flat(polygon([13, -26], [30, -2], [13, 22], [-4, -2]), brass),
      10,
    ),
  lantern:
    flat(polygon([-14, -50], [14, -50], [40, -16], [26, 46], [-26, 46], [-40, -16]), cream) +
    flat(star(0, 2, 21), brass) +
    line('M0 -50V-66', cream, 8),
  star: flat(star(0, 0, 62), cream) + flat(star(0, 0, 28), brass),
  sun: flat(disc(0, 0, 30), brass) + petals(10, 'M-8 -42L0 -66L8 -42Z'),
  laptop:
    flat(box(-42, -40, 84, 56, 8), cream) +
    flat(box(-60, 24, 120, 14, 7), cream) +
    flat(disc(0, -12, 11), brass),
  book:
    flat('M-4 -30Q-30 -46 -58 -34V34Q-30 22 -4 38ZM4 -30Q30 -46 58 -34V34Q30 22 4 38Z', cream) +
    line('M-44 -12Q-30 -18 -18 -12M18 -12Q30 -18 44 -12', brass, 6),
}
export type Mark = keyof typeof marks

/**
 * The ground is painted first. The mark is moved to the middle as a whole, after its petals or
 * cards have been turned about the origin.
 */
export const drawSign = (mark: Mark, colour: string) =>
  flat(box(0, 0, SIGN.width, SIGN.height), colour) + moved(marks[mark], 100, 100)
