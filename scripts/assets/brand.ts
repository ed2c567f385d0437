/** The logo: a cup of coffee with a card's diamond for its steam, cut out of a tile star. */
import { colours } from './colours'
import { box, disc, flat, line, moved, polygon, star, tag } from './draw'

const cup = 'M-22 -7L22 -7L22 -4.5C38 -7 38 15 17.5 13.5Q12 21 0 21C-15 21 -22 10 -22 -7Z'
const eyeOfHandle = 'M22 0.5C31 -1 31 9 20.2 8.6Q21.6 5 22 0.5Z'
const saucer = 'M-23 24.5L23 24.5Q21 31 13 31L-13 31Q-21 31 -23 24.5Z'
const diamond = polygon([0, -38], [10, -24.5], [0, -11], [-10, -24.5])

/** Fills a square of 100 about the origin with one colour; the cup is a hole in it. */
export const sign = (colour: string) =>
  tag('path', {
    d: star(0, 0, 50) + cup + eyeOfHandle + saucer + diamond,
    fill: colour,
    'fill-rule': 'evenodd',
  })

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
/** Android keeps only the outline of a notification's icon, and colours it itself. */
export const notificationIcon = () => moved(sign('#ffffff'), 50, 50, 0.92)
export const favicon = () =>
  flat(box(0, 0, 100, 100, 22), colours.brick) + moved(sign(colours.cream), 50, 50, 0.86)
