/**
 * One picture for each game, 1080 by 540. It is cropped to a square and to 3 by 1, so the cards lie in the
 * middle 360 by 360 and what stands beside them may be lost.
 */
import { cardStock } from '@/ui/theme/palettes'
import { starsAndCrosses } from './brand'
import { chkobbaBack } from './cards/backs'
import { belote, chkobba, joker, rami } from './cards/courts'
import { chechia } from './cards/headwear'
import { suitGlyph } from './cards/suits'
import { colours } from './colours'
import { box, flat, group, inked, inside, line, moved, polygon, star, turned } from './draw'
import { coffee, tea } from './drinks'

const banner = { width: 1080, height: 540 }
const all = box(0, 0, banner.width, banner.height)
/**
 * The card's centre is the origin, so turning and scaling keep it in place. Faces are drawn from 0
 * to 630 and 0 to 880, and card moves them by -315 and -440 to fit.
 */
const paper = box(-315, -440, 630, 880, 75)

/** A card about the origin, 630 by 880, that can be laid into a fan. */
const card = (face: string, stock: string = colours.paper) =>
  flat(box(-309, -418, 630, 880, 75), colours.ink, 0.3) +
  inked(paper, stock, 14) +
  inside(paper, group(face, 'translate(-315 -440)'))

/** The middle card lies on top, its neighbours show an ear on either side. */
const fan = (cards: string[], spread: number, scale: number) => {
  // Three cards have their middle at 1 and get the steps -1, 0 and 1, which a spread of 17 turns
  // into -17, 0 and 17 degrees. The sort puts the outer cards first, and what is painted later
  // covers what came before. The pivot lies 520 below the card's centre, under the picture's lower
  // edge, so the cards open like a hand.
  const middle = (cards.length - 1) / 2
  return cards
    .map((one, index) => ({ one, step: index - middle }))
    .toSorted((a, b) => Math.abs(b.step) - Math.abs(a.step))
    .map(({ one, step }) => group(one, `translate(540 268) rotate(${step * spread} 0 520) scale(${scale})`))
    .join('')
}

/** The seven of diamonds, which everyone at the table is after. */
const seven = [
  [189, 189],
  [441, 189],
  [315, 314],
  [189, 440],
  [441, 440],
  [189, 691],
  [441, 691],
]
  .map(([x, y]) => suitGlyph('d', x, y, 190))
  .join('')

/**
 * The strings are joined from back to front, so the fan has to come last. The cup at 212 and the
 * hat at 884 lie outside a centred square crop, which keeps 270 to 810.
 */
const chkobbaBanner = () =>
  starsAndCrosses(banner.width, banner.height, 135, '#67764a', '#59683d') +
  coffee(212, 290) +
  flat('M772 356a112 20 0 1 0 224 0a112 20 0 1 0 -224 0Z', colours.ink, 0.3) +
  moved(chechia(colours.night), 884, 432, 0.96) +
  fan([card(chkobba.q('c')), card(seven), card(chkobba.k('s'))], 17, 0.36)

const beloteBanner = () => {
  // Each arch is 132 wide and they stand 180 apart, which leaves 48 of wall between them. Their
  // feet at 560 fall below the picture, and the band from 470 down covers the lower part.
  const arches = [90, 270, 450, 630, 810, 990].map(x => {
    const arch = `M${x - 66} 560L${x - 66} 220C${x - 66} 130 ${x - 30} 90 ${x} 66C${x + 30} 90 ${x + 66} 130 ${x + 66} 220L${x + 66} 560Z`
    return (
      flat(arch, colours.sky) +
      inside(
        arch,
        flat(box(x - 66, 330, 132, 240), colours.sea) +
          line(`M${x - 66} 372h132M${x - 66} 430h132`, colours.sky, 6, '40 26'),
      )
    )
  })
  return (
    flat(all, colours.cream) +
    arches.join('') +
    flat(box(0, 470, 1080, 70), colours.seaDark) +
    tea(186, 392) +
    coffee(892, 402) +
    fan(
      [
        card(belote.v('c'), cardStock.face),
        card(belote.r('s'), cardStock.face),
        card(belote.d('h'), cardStock.face),
      ],
      15,
      0.36,
    )
  )
}

/** Bands of a woven mat. */
const band = (y: number, colour: string, height: number) => flat(box(0, y, 1080, height), colour)
/**
 * Fourteen lozenges of 80 make 1,120, a little more than the width of 1,080, so the row has no gap
 * at the right edge.
 */
const lozenges = (y: number, colour: string) =>
  flat(
    Array.from({ length: 14 }, (_, index) =>
      polygon([index * 80, y], [index * 80 + 40, y - 34], [index * 80 + 80, y], [index * 80 + 40, y + 34]),
    ).join(''),
    colour,
  )

/**
 * Each row of lozenges runs along the middle of its band: 64 plus half of 92 is 110, and 200 plus
 * half of 140 is 270. Change both numbers together.
 */
const ramiBanner = () =>
  flat(all, colours.terracotta) +
  band(64, colours.brick, 92) +
  lozenges(110, colours.sand) +
  band(200, colours.plum, 140) +
  lozenges(270, colours.terracotta) +
  band(384, colours.brick, 92) +
  lozenges(430, colours.sand) +
  fan(
    [card(chkobbaBack()), card(rami.q('d')), card(joker()), card(rami.k('d')), card(chkobbaBack())],
    15,
    0.35,
  )

/** The four colours of the w7ayda deck, as its cards are printed. */
const deck = { red: '#a9362f', blue: '#285a7f', green: '#6b7139', gold: '#b88127' }

/**
 * The sign is a path in the card's own 630 by 880 measure, stroked 62 wide. The oval is centred at
 * 315, 440, the point it is turned about.
 */
const colourCard = (fill: string, sign: string) =>
  card(
    flat(box(22, 22, 586, 836, 52), fill) +
      turned(line('M126 440a189 266 0 1 0 378 0a189 266 0 1 0 -378 0Z', '#f2dfbd', 14), 24, 315, 440) +
      line(sign, '#f2dfbd', 62),
    '#eadabd',
  )

const w7aydaBanner = () => {
  const wild = polygon([0, -230], [190, 0], [0, 230], [-190, 0])
  // The four rectangles are larger than the lozenge, 200 by 240 against 190 by 230, so clipping
  // leaves no bare edge.
  const quarters = inside(
    wild,
    flat(box(0, -240, 200, 240), deck.red) +
      flat(box(0, 0, 200, 240), deck.gold) +
      flat(box(-200, 0, 200, 240), deck.green) +
      flat(box(-200, -240, 200, 240), deck.blue),
  )
  // Sixteen steps of 22.5 degrees make the full circle. Even rays have the ground's colour, so
  // eight red ones show. They reach 740 from the centre, beyond the farthest corner at about 606.
  const rays = Array.from({ length: 16 }, (_, index) =>
    turned(flat('M540 276L-200 160L-200 392Z', index % 2 ? deck.red : '#8f2a27'), index * 22.5, 540, 276),
  )
  return (
    flat(all, '#8f2a27') +
    rays.join('') +
    fan(
      [
        colourCard(deck.blue, 'M220 300L410 300L290 590'),
        colourCard(deck.green, 'M250 350L330 290L330 590'),
        card(
          flat(box(22, 22, 586, 836, 52), '#101a1c') +
            moved(quarters + line(wild, '#ead7ad', 14) + flat(star(0, 0, 96, 4, 0.34), '#fff3dc'), 315, 440),
          '#eadabd',
        ),
        colourCard(deck.gold, 'M220 300L410 300L290 590'),
        colourCard(deck.red, 'M250 350L330 290L330 590'),
      ],
      15,
      0.35,
    )
  )
}

/**
 * The values are functions, so a banner is drawn only when its entry is called.
 */
export const banners = {
  chkobba: chkobbaBanner,
  belote: beloteBanner,
  rami: ramiBanner,
  w7ayda: w7aydaBanner,
}
