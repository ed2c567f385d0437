/** The window through which each game shows its court, on a card of 630 by 880. */
import { colours } from '../colours'
import { box, disc, flat, inside, line, moved, polygon, star, turned } from '../draw'

export const CARD = { width: 630, height: 880 }

const window = (outline: string, ground: string, figure: string, rim: string) =>
  flat(outline, ground) + inside(outline, figure) + line(outline, colours.ink, 30) + line(outline, rim, 13)

/** The part, and the same turned about the middle of the card: the two corners that carry no sign. */
const twice = (part: string) => part + turned(part, 180, CARD.width / 2, CARD.height / 2)

/** Chkobba: a brass mirror in a green room, a star of tiles behind the head. */
export const mirror = (figure: string) =>
  window(
    box(96, 66, 438, 748, 219),
    colours.pine,
    flat(star(315, 330, 204), colours.pineLight) +
      line(star(315, 330, 170), colours.pine, 8) +
      moved(figure, 315, 350, 0.96),
    colours.brass,
  ) + twice(flat(star(556, 74, 30), colours.terracotta) + flat(disc(556, 74, 9), colours.paper))

/** A column of square tiles beside the window, as long as the sign in its corner leaves room. */
const column = (ground: string, glaze: string, tile: string, size: number, count: number) => {
  const left = CARD.width - 34 - size
  const top = 42
  const outline = box(left, top, size, size * count)
  const tiles = Array.from({ length: count }, (_, row) =>
    moved(flat(tile, glaze), left + size / 2, top + size * (row + 0.5), size / 100),
  )
  return twice(flat(outline, ground) + tiles.join('') + line(outline))
}

/** Belote: a blue door of Sidi Bou Said, glazed tiles to its sides. */
export const door = (figure: string) => {
  const arch = 'M134 786L134 300C134 180 194 88 315 38C436 88 496 180 496 300L496 786L446 842L184 842Z'
  const glazed = 'M0 -50Q6 -6 50 0Q6 6 0 50Q-6 6 -50 0Q-6 -6 0 -50Z'
  return (
    column(colours.cream, colours.sea, glazed, 66, 9) +
    window(
      arch,
      colours.sea,
      line(arch, colours.seaDark, 100) + line(arch, colours.sky, 64, '9 43') + moved(figure, 315, 356, 0.92),
      colours.cream,
    )
  )
}

/** Rami: a woven mat hung behind the figure, its ends cut in steps. */
export const mat = (figure: string, knots = 8) => {
  const half: [number, number][] = [
    [144, 698],
    [144, 182],
    [178, 182],
    [178, 114],
    [212, 114],
    [212, 46],
    [418, 46],
    [418, 114],
    [452, 114],
    [452, 182],
  ]
  const steps = polygon(...half, ...half.map(([x, y]): [number, number] => [CARD.width - x, CARD.height - y]))
  const weave = Array.from({ length: 10 }, (_, row) =>
    line(
      `M130 ${80 + row * 84}L500 ${80 + row * 84}`,
      colours.plumLight,
      row % 2 ? 12 : 34,
      row % 2 ? '12 12' : undefined,
    ),
  )
  const knot = polygon([-50, -50], [50, -50], [-50, 50], [50, 50])
  return (
    column(colours.sand, colours.terracotta, knot, 72, knots) +
    window(steps, colours.plum, weave.join('') + moved(figure, 315, 356, 0.92), colours.sand)
  )
}
