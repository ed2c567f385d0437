/** The sign of the house: a café table, laid for one card, cut out of a tile star. It also reads as a T. */
import { colours } from './colours'
import { box, disc, flat, line, moved, polygon, star, tag } from './draw'

const table =
  box(-25, -11, 50, 12, 6) +
  'M-6 1L6 1L6 20C6 25 11 27 16 28L16 33L-16 33L-16 28C-11 27 -6 25 -6 20Z' +
  polygon([0, -38], [12, -26], [0, -14], [-12, -26])

/** Fills a square of 100 about the origin with one colour; the table is a hole in it. */
export const sign = (colour: string) =>
  tag('path', { d: star(0, 0, 50) + table, fill: colour, 'fill-rule': 'evenodd' })

export const logo = () => moved(sign(colours.terracotta), 50, 50)

const stroke = (d: string) => line(d, colours.terracotta, 22)

/** The name in round strokes; the o is the tile star. */
export const wordmark = () => {
  return (
    stroke('M24 40L120 40M72 40L72 168') +
    stroke(disc(176, 126, 42)) +
    stroke('M218 84L218 168') +
    stroke('M262 84L262 168M262 122Q264 84 304 84') +
    stroke('M330 84L366 168L402 84') +
    stroke('M430 126L510 126Q508 84 470 84A42 42 0 1 0 500 156') +
    stroke('M554 30L554 168') +
    moved(sign(colours.terracotta), 654, 118, 1.2)
  )
}

/** A field of stars and crosses, as on the walls of old houses. */
export const starsAndCrosses = (
  width: number,
  height: number,
  cell: number,
  starColour: string,
  ground: string,
) => {
  const columns = Math.ceil(width / cell)
  const rows = Math.ceil(height / cell)
  const stars = Array.from({ length: columns * rows }, (_, index) =>
    star(((index % columns) + 0.5) * cell, (Math.floor(index / columns) + 0.5) * cell, cell * 0.47),
  )
  return flat(box(0, 0, width, height), ground) + flat(stars.join(''), starColour)
}

export const icon = () =>
  starsAndCrosses(1024, 1024, 256, '#9c3a28', colours.brick) + moved(sign(colours.cream), 512, 512, 7.2)

/** Android cuts its own outline, and keeps only the middle two thirds for sure. */
export const adaptiveIcon = () => moved(sign(colours.cream), 512, 512, 5.4)
export const splash = () => moved(sign(colours.terracotta), 256, 256, 4.6)
export const favicon = () =>
  flat(box(0, 0, 100, 100, 22), colours.brick) + moved(sign(colours.cream), 50, 50, 0.86)
