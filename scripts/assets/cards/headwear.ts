/** Crowns, caps and veils, in the coordinates of `faces.ts`: the forehead runs from x -98 to 98 at y -110. */
import { colours } from '../colours'
import { disc, flat, group, inked, inside, line, moved, pair, polygon, turned } from '../draw'

const lozenge = (x: number, y: number, width: number, height: number) =>
  polygon([x, y - height], [x + width, y], [x, y + height], [x - width, y])

const browBand = 'M-108 -120Q0 -136 108 -120L108 -74Q0 -90 -108 -74Z'
const pearls =
  pair(flat(disc(-76, -99, 9), colours.cream) + flat(disc(-38, -104, 9), colours.cream)) +
  flat(disc(0, -105, 9), colours.cream)

/** Five points of brass around a red felt cap. */
export const beyCrown = (jewel: string) =>
  inked('M-92 -110C-96 -196 -60 -226 0 -226C60 -226 96 -196 92 -110Z', colours.chechia) +
  inked('M-108 -110L-124 -226L-62 -170L0 -258L62 -170L124 -226L108 -110Q0 -128 -108 -110Z', colours.brass) +
  pair(inked(disc(-122, -232, 12), colours.cream, 7)) +
  inked(disc(0, -264, 14), colours.cream, 7) +
  inked(lozenge(0, -170, 21, 34), jewel, 7) +
  inked(browBand, colours.brassDark) +
  pearls

/** A closed crown: two brass arches over a velvet dome, a star of tiles on top. */
export const domedCrown = (velvet: string, jewel: string) =>
  inked('M-100 -112C-128 -176 -96 -226 0 -226C96 -226 128 -176 100 -112Z', velvet) +
  pair(inked('M-108 -112C-142 -190 -96 -240 -8 -240L-8 -214C-70 -214 -104 -180 -76 -112Z', colours.brass)) +
  inked('M-16 -112L-16 -232L16 -232L16 -112Z', colours.brass) +
  inked(lozenge(0, -262, 24, 30), jewel, 8) +
  inked(browBand, colours.brass) +
  pair(inked(lozenge(-62, -101, 15, 13), colours.chechia, 6)) +
  inked(lozenge(0, -106, 15, 13), jewel, 6)

/** A white turban wound around a spiked brass crown. */
export const turbanCrown = (cloth: string, jewel: string) =>
  inked('M-66 -170L-84 -258L-38 -222L0 -278L38 -222L84 -258L66 -170Z', colours.brass) +
  inked(
    'M-104 -72C-146 -84 -148 -150 -112 -172C-70 -204 70 -204 112 -172C148 -150 146 -84 104 -72Q0 -96 -104 -72Z',
    cloth,
  ) +
  line(
    'M-118 -96C-60 -100 40 -140 84 -182M-122 -136C-80 -136 -30 -158 0 -190M-50 -84C20 -92 96 -124 126 -142',
    colours.ink,
    7,
  ) +
  inked(disc(0, -132, 27), colours.brass) +
  inked(disc(0, -132, 12), jewel, 6)

/** The soft red felt cap of Tunis, its tassel over one side. */
export const chechia = (tassel: string) => {
  const cap =
    'M-108 -72C-112 -120 -112 -160 -92 -184C-70 -206 60 -214 88 -190C110 -170 112 -120 108 -72Q0 -92 -108 -72Z'
  return (
    flat(cap, colours.chechia) +
    inside(cap, flat('M30 -220L130 -220L130 -60L30 -60Q44 -140 30 -220Z', colours.brick, 0.55)) +
    line(cap) +
    line('M-8 -203Q64 -236 108 -196L122 -140') +
    inked('M110 -146L134 -146L146 -64L104 -64Z', tassel, 8) +
    line('M118 -96L117 -68M130 -96L132 -68', colours.cream, 4)
  )
}

/** A page's flat cap with a feather, over hair cut at the jaw. */
export const featherCap = (cloth: string, feather: string) =>
  pair(inked('M-100 -90C-128 -40 -128 40 -112 84L-88 84C-96 30 -92 -20 -86 -90Z', colours.ink)) +
  inked('M84 -180C112 -216 100 -276 40 -300C14 -262 24 -204 56 -172Z', feather) +
  line('M70 -180Q74 -236 48 -276', colours.ink, 6) +
  inked('M-112 -116C-150 -160 -110 -212 -20 -214C70 -216 146 -196 112 -116Z', cloth) +
  inked(browBand, colours.cream) +
  pair(inked(lozenge(-54, -103, 16, 12), cloth, 6)) +
  inked(lozenge(0, -106, 16, 12), cloth, 6)

/** The wide straw hat of the fields, woven in rings. */
export const strawHat = (ribbon: string) => {
  const brim =
    'M-176 -78C-150 -118 -80 -132 0 -132C80 -132 150 -118 176 -78C110 -96 60 -100 0 -100C-60 -100 -110 -96 -176 -78Z'
  const crown = 'M-86 -122C-82 -190 -46 -244 0 -256C46 -244 82 -190 86 -122Q0 -138 -86 -122Z'
  return (
    inked(crown, colours.sand) +
    line('M-58 -196Q0 -210 58 -196M-34 -230Q0 -238 34 -230', colours.brassDark, 6) +
    inked('M-88 -116L-80 -166Q0 -182 80 -166L88 -116Q0 -132 -88 -116Z', ribbon) +
    inked(brim, colours.sand) +
    line('M-136 -96Q-70 -116 0 -116Q70 -116 136 -96', colours.brassDark, 6, '14 10')
  )
}

/** Jasmine behind the ear: he is in a good mood. */
export const jasmine = (x: number, y: number, scale = 1) =>
  moved(
    line('M0 0Q8 24 18 40', colours.ink, 16) +
      line('M0 0Q8 24 18 40', colours.olive, 5) +
      [-58, 0, 58]
        .map(angle => turned(inked('M0 6C-20 -14 -14 -40 0 -50C14 -40 20 -14 0 6Z', colours.cream, 6), angle))
        .join(''),
    x,
    y,
    scale,
  )

/** Drawn before the face: a long veil that falls over the shoulders. */
export const veil = (cloth: string, fold: string) =>
  inked(
    'M0 -214C-110 -214 -152 -130 -150 -20C-148 90 -176 180 -214 262L214 262C176 180 148 90 150 -20C152 -130 110 -214 0 -214Z',
    cloth,
  ) + pair(line('M-126 40Q-130 130 -160 220', fold, 8))

/** Drawn before the face: two braids, tied with wool. */
export const braids = (tie: string) => {
  const strand = 'M-24 14C-30 -14 -2 -30 22 -20C30 6 4 28 -24 14Z'
  const knots = [0, 1, 2, 3, 4].map(knot =>
    group(inked(strand, '#5a3626', 7), `translate(-118 ${20 + knot * 34}) scale(${knot % 2 ? -1 : 1} 1)`),
  )
  return pair(knots.join('') + inked('M-134 174L-102 174L-98 206L-138 206Z', tie, 7))
}

export const earrings = (metal: string) =>
  pair(line(disc(-110, 62, 21), colours.ink, 20) + line(disc(-110, 62, 21), metal, 8))

const coins = (metal: string) =>
  pair(
    [
      [-80, -82],
      [-41, -88],
    ]
      .map(([x, y]) => inked(disc(x, y, 14), metal, 7))
      .join(''),
  ) + inked(disc(0, -90, 14), metal, 7)

/** A brass diadem with coins on the forehead. */
export const diadem = (jewel: string) =>
  inked(
    'M-104 -94C-96 -150 -50 -162 -34 -162L0 -228L34 -162C50 -162 96 -150 104 -94Q0 -116 -104 -94Z',
    colours.brass,
  ) +
  inked(lozenge(0, -158, 18, 30), jewel, 7) +
  coins(colours.brass)

/** A tiara of five arches, like the windows of the white and blue village. */
export const archTiara = (band: string, jewel: string) =>
  [-84, 84, -44, 44, 0]
    .map(x => {
      const top = -206 + Math.abs(x) * 0.62
      return (
        inked(
          `M${x - 30} -104L${x - 30} ${top + 20}Q${x - 28} ${top - 12} ${x} ${top - 30}Q${x + 28} ${top - 12} ${x + 30} ${top + 20}L${x + 30} -104Z`,
          colours.brass,
          8,
        ) + inked(disc(x, top + 18, 11), x ? colours.cream : jewel, 6)
      )
    })
    .join('') +
  inked(browBand, band) +
  pearls

/** Two horns of felt with bells on their ends. */
export const foolsCap = (left: string, right: string) => {
  const horn = 'M0 -232C-60 -266 -138 -246 -150 -122C-126 -146 -112 -130 -104 -92L0 -92Z'
  return (
    inked(horn, left) +
    group(inked(horn, right), 'scale(-1 1)') +
    pair(inked(disc(-148, -106, 19), colours.brass) + line('M-156 -102L-140 -102', colours.ink, 5)) +
    inked(browBand, colours.brass) +
    [-72, -24, 24, 72]
      .map((x, index) => inked(lozenge(x, -104 + Math.abs(x) / 16, 14, 12), index % 2 ? left : right, 5))
      .join('')
  )
}

/** A woven headscarf under a chain of silver. */
export const wovenScarf = (cloth: string, stripe: string) => {
  const scarf =
    'M-118 -30C-134 -150 -90 -222 0 -222C90 -222 134 -150 118 -30L98 -56Q84 -112 0 -116Q-84 -112 -98 -56Z'
  return (
    flat(scarf, cloth) +
    inside(
      scarf,
      line('M-130 -120Q0 -220 130 -120', stripe, 26) +
        line('M-130 -120Q0 -220 130 -120', colours.ink, 26, '12 14'),
    ) +
    line(scarf) +
    pair(inked(disc(-66, -104, 13), colours.silver, 7) + inked(disc(-34, -112, 13), colours.silver, 7)) +
    inked(lozenge(0, -112, 19, 24), colours.silver, 7)
  )
}
