/*
 * Builds the two card backs as strings of vector shapes. A tile is repeated by grid over the whole
 * card, back clips that pattern to a rounded cloth and frames it, and medal covers the middle.
 * Tiles and medal signs are both drawn about 0, 0 and moved into place afterwards.
 */
import { colours } from '../colours'
import { box, disc, flat, inside, line, moved, polygon, star } from '../draw'
import { CARD } from './frames'

/**
 * Set in by 26 on each side. The ink border is 26 wide and centred on this edge, so 13 of cream
 * remain outside it.
 */
const cloth = box(26, 26, CARD.width - 52, CARD.height - 52, 50)

const grid = (size: number, part: (column: number, row: number) => string) => {
  // Counts of tiles on each side of the middle one, rounded up so that the card is covered. Size
  // 105 gives 3 and 5, hence 7 columns by 11 rows; what sticks out is clipped in back.
  const [columns, rows] = [Math.ceil(CARD.width / size / 2), Math.ceil(CARD.height / size / 2)]
  let parts = ''
  for (let row = -rows; row <= rows; row += 1)
    for (let column = -columns; column <= columns; column += 1)
      parts += moved(part(column, row), CARD.width / 2 + column * size, CARD.height / 2 + row * size)
  return parts
}

const back = (ground: string, rim: string, pattern: string, middle: string) =>
  flat(box(0, 0, CARD.width, CARD.height), colours.cream) +
  flat(cloth, ground) +
  inside(cloth, pattern) +
  middle +
  line(cloth, colours.ink, 26) +
  line(cloth, rim, 10)

const medal = (ground: string, rim: string, sign: string) => {
  const [x, y] = [CARD.width / 2, CARD.height / 2]
  return (
    flat(disc(x, y, 138), ground) +
    line(disc(x, y, 138), colours.ink, 26) +
    line(disc(x, y, 138), rim, 10) +
    moved(sign, x, y)
  )
}

/** Stars and crosses in brick and brass. */
export const chkobbaBack = () =>
  back(
    colours.brick,
    colours.brass,
    grid(
      105,
      () =>
        flat(star(0, 0, 51), colours.terracotta) +
        line(star(0, 0, 51), colours.sand, 6) +
        flat(star(0, 0, 20), colours.brass),
    ),
    medal(
      colours.pine,
      colours.brass,
      flat(star(0, 0, 112), colours.brass) +
        flat(star(0, 0, 84), colours.brick) +
        flat(star(0, 0, 52), colours.cream) +
        flat(star(0, 0, 24), colours.pine),
    ),
  )

/** Glazed petals in blue and white. */
export const beloteBack = () => {
  // The petals reach 60 from the centre, half the grid size of 120, so neighbouring tiles meet at
  // their corners.
  const petals =
    'M-60 -60Q0 -48 0 0Q-48 0 -60 -60ZM60 -60Q48 0 0 0Q0 -48 60 -60ZM60 60Q0 48 0 0Q48 0 60 60ZM-60 60Q-48 0 0 0Q0 48 -60 60Z'
  return back(
    colours.seaDark,
    colours.sky,
    grid(
      120,
      () =>
        flat(petals, colours.sea) +
        flat(
          polygon([0, -60], [12, -48], [0, -36], [-12, -48]) +
            polygon([-60, 0], [-48, 12], [-36, 0], [-48, -12]),
          colours.sky,
        ),
    ),
    medal(
      colours.cream,
      colours.sky,
      flat(petals, colours.sea) +
        flat(star(0, 0, 112, 4, 0.3), colours.seaDark) +
        flat(disc(0, 0, 24), colours.brass),
    ),
  )
}
