/** The four regulars of the practice tables, cut round by the application. The origin lies between the eyes. */
import {
  blush,
  brows,
  eyes,
  fair,
  head,
  kohl,
  lid,
  lips,
  moustache,
  neck,
  nose,
  skull,
  tanned,
} from './cards/faces'
import { chechia } from './cards/headwear'
import { colours } from './colours'
import { box, disc, flat, inked, inside, line, moved, pair, star } from './draw'

/**
 * The order matters, since each part is painted over the one before: ground, star, figure. Figures
 * are drawn about the point between their eyes, which this puts at 200, 216 on the square of 400
 * and shrinks to 0.88. A shoulder at x -214 lands near 200 - 188 = 12, and a hem at y 300 lands at
 * 216 + 264 = 480, well below the square, so its straight edge stays out of the picture.
 */
const portrait = (ground: string, motif: string, figure: string) =>
  flat(box(0, 0, 400, 400), ground) + flat(star(200, 196, 190), motif) + moved(figure, 200, 216, 0.88)

/**
 * The collar is a notch, open from x -52 to 52 at y 168 and closing at 0, 214. A neck drawn before
 * the torso reaches down to y 280 but shows only above the cloth and inside that notch. In fadhila
 * the neck comes after the torso, so there it lies on top of the cloth.
 */
const torso = (cloth: string) =>
  inked('M-52 168C-120 190 -190 196 -214 300L214 300C190 196 120 190 52 168L0 214Z', cloth)

/** Eyelids that have seen every trick: they cover the upper third of the eye. */
const sleepy = (skin: string) =>
  pair(
    inside(
      'M-82 -30L-10 -30L-10 30L-82 30Z',
      flat('M-84 6Q-50 -34 -15 4Q-16 -6 -48 -4Q-70 -4 -84 6Z', skin),
    ) + line('M-82 0Q-50 -12 -16 0'),
  )

/** The veteran of the neighbourhood: red cap, round glasses, a white moustache. */
const didoz = () =>
  portrait(
    colours.brass,
    '#e7b95f',
    neck(tanned) +
      torso('#6b4a33') +
      pair(inked('M-52 166L-92 186L-30 300L0 300L0 212Z', colours.cream)) +
      pair(inked(disc(-100, 20, 20), colours.tan)) +
      skull(tanned) +
      pair(flat('M-98 -80L-98 40L-80 10L-80 -80Z', colours.silver)) +
      line('M-40 -62Q0 -70 40 -62', colours.tanShade, 6) +
      eyes(lid) +
      brows('M-84 -44Q-56 -60 -22 -40', colours.silver, 17) +
      pair(line(disc(-49, 4, 40), colours.ink, 8)) +
      line('M-10 -2Q0 -8 10 -2') +
      nose +
      line('M-28 122Q0 130 28 122') +
      moustache(colours.silver) +
      chechia(colours.night),
  )

/** Counts the whole deck in her head, over glasses with wings. */
const fadhila = () =>
  portrait(
    colours.olive,
    '#93a15c',
    torso(colours.plum) +
      inked(
        'M0 -176C-120 -186 -166 -90 -150 10C-146 70 -158 130 -146 160C-120 196 -60 190 -40 150L40 150C60 190 120 196 146 160C158 130 146 70 150 10C166 -90 120 -186 0 -176Z',
        '#6d3326',
      ) +
      neck(fair) +
      pair([-44, -26, -6].map((x, row) => inked(disc(x, 186 + row * 17, 13), colours.cream, 6)).join('')) +
      skull(fair) +
      blush +
      eyes(lid) +
      line('M-84 -46Q-54 -62 -20 -50M20 -58Q54 -84 84 -58', colours.ink, 10) +
      pair(line('M-10 0Q-12 -24 -48 -26Q-84 -26 -100 -42Q-98 34 -50 36Q-12 36 -10 0Z', colours.chechia, 9)) +
      line('M-10 -2Q0 -10 10 -2', colours.chechia) +
      nose +
      lips +
      inked(
        'M-104 -30C-108 -90 -60 -100 30 -112C70 -116 98 -80 104 -30C130 -120 80 -176 0 -176C-84 -176 -130 -120 -104 -30Z',
        '#6d3326',
      ) +
      line('M-70 -112Q-20 -134 40 -134', '#94503a', 7) +
      pair(inked(disc(-106, 72, 14), colours.brass, 7)),
  )

/** Young and quick, in his team's shirt, always about to laugh. */
const sami = () => {
  // Centre and radius of each curl, in the order they are painted, so a later curl overlaps an
  // earlier one. The list is walked twice below, once for the discs and once for their highlights,
  // so moving a curl here moves its shine as well.
  const curls: [number, number, number][] = [
    [-92, -92, 34],
    [92, -92, 34],
    [-64, -134, 40],
    [64, -134, 40],
    [0, -152, 44],
    [-30, -104, 34],
    [32, -104, 34],
  ]
  // The tint on the lower face also covers the inner half of the outline that skull drew, so the
  // head is outlined again straight after it. The hair goes on in three layers: inked discs, then
  // a flat patch that hides their outlines along the forehead, then the highlights, which the
  // patch would otherwise cover. For the curl of radius 44 the highlight is an arc of radius 17.6
  // that starts 17.6 left of the centre.
  return portrait(
    colours.sea,
    '#5590b8',
    neck(tanned) +
      torso(colours.chechia) +
      pair(line('M-52 170L0 216', colours.cream, 12)) +
      pair(inked(disc(-100, 20, 20), colours.tan)) +
      skull(tanned) +
      inside(head, flat('M-110 20Q-70 66 0 62Q70 66 110 20L110 160L-110 160Z', '#7b4d31', 0.4)) +
      line(head) +
      eyes(lid) +
      brows('M-84 -44Q-52 -70 -20 -46', colours.ink, 15) +
      nose +
      inked('M-50 80Q0 96 50 76Q42 122 0 124Q-42 122 -50 80Z', colours.cream, 8) +
      curls.map(([x, y, radius]) => inked(disc(x, y, radius), '#33241c')).join('') +
      flat('M-98 -70L-92 -110L92 -110L98 -70Q50 -96 0 -94Q-50 -96 -98 -70Z', '#33241c') +
      curls
        .map(([x, y, radius]) =>
          line(
            `M${x - radius * 0.4} ${y}a${radius * 0.4} ${radius * 0.4} 0 0 1 ${radius * 0.6} ${-radius * 0.3}`,
            '#6b4a38',
            6,
          ),
        )
        .join(''),
  )
}

/** Quiet and patient: a rose scarf, lowered lids, and a smile that knows your next card. */
const duriv = () =>
  portrait(
    colours.brick,
    '#a5452f',
    inked(
      'M0 -164C-110 -164 -146 -84 -140 10C-136 100 -170 180 -214 300L214 300C170 180 136 100 140 10C146 -84 110 -164 0 -164Z',
      colours.rose,
    ) +
      skull(fair) +
      blush +
      eyes(kohl) +
      sleepy(colours.skinShade) +
      brows('M-82 -34Q-54 -52 -20 -38', colours.ink, 10) +
      nose +
      lips +
      line('M30 92Q38 88 42 80', colours.brick, 6) +
      inked(
        'M0 -164C-110 -164 -146 -84 -140 10C-136 90 -100 170 0 216C100 170 136 90 140 10C146 -84 110 -164 0 -164ZM0 -112C62 -112 92 -70 92 0C92 90 48 140 0 142C-48 140 -92 90 -92 0C-92 -70 -62 -112 0 -112Z',
        colours.rose,
      ) +
      line('M-96 120Q-20 190 90 210M-112 60Q-110 130 -60 176M84 -120Q120 -70 118 0', colours.brick, 7),
  )

/**
 * The entries are functions without arguments, so a portrait is put together only when it is
 * called.
 */
export const bots = { didoz, fadhila, sami, duriv }
