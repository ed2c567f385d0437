/** Views of a café, 1200 by 900. A card shows only the middle strip of 1200 by 675, so what matters lies there. */
import { starsAndCrosses } from '../../../scripts/assets/brand'
import { colours } from '../../../scripts/assets/colours'
import {
  box,
  disc,
  flat,
  group,
  inked,
  inside,
  line,
  moved,
  polygon,
  star,
} from '../../../scripts/assets/draw'
import { coffee, tea } from '../../../scripts/assets/drinks'

/**
 * Several shapes below write 1200 and 900 out, so those have to change together with this.
 */
export const SCENE = { width: 1200, height: 900 }

/** A café's colours. */
export type Paint = {
  /**
   * On the terrace this also colours the rails and, darkened, the floor.
   */
  wall: string
  /** Tiles, doors and window frames. */
  accent: string
  /** Awnings and cushions. */
  cloth: string
  /**
   * Fills the air behind the street and the terrace, and the window openings in the hall.
   */
  sky: string
  /**
   * Chooses the view drawn by `land`. The hall and the counter do not use it.
   */
  land: 'sea' | 'dunes' | 'hills'
}

const all = box(0, 0, SCENE.width, SCENE.height)

/** A round-headed opening that stands on `y`. */
const arch = (x: number, y: number, width: number, height: number) => {
  // The head is a half circle, so its radius is half the width, and `height` includes it. For
  // `arch(330, 730, 210, 420)` the half is 105: the sides rise from 730 to 415 and the curve tops
  // out at 310. A height below `half` would turn the sides downwards.
  const half = width / 2
  return `M${x - half} ${y}V${y - height + half}a${half} ${half} 0 0 1 ${width} 0V${y}Z`
}

/**
 * `width` is the reach to either side of `x`, so the ellipse is twice as wide. Two half arcs are
 * needed because one SVG arc cannot return to its own starting point.
 */
const shadow = (x: number, y: number, width: number) =>
  flat(
    `M${x - width} ${y}a${width} ${width / 7} 0 1 0 ${width * 2} 0a${width} ${width / 7} 0 1 0 ${-width * 2} 0Z`,
    colours.ink,
    0.2,
  )

/**
 * Paints one step and leaves the next bare, so half as many boxes as steps are needed, rounded up.
 * With nine steps that gives five stripes, and both outer edges are coloured.
 */
const stripes = (x: number, y: number, width: number, height: number, colour: string, step: number) =>
  flat(
    Array.from({ length: Math.ceil(width / step / 2) }, (_, index) =>
      box(x + index * step * 2, y, step, height),
    ).join(''),
    colour,
  )

/** A cloth roof over a terrace, its hem cut in scallops. */
function awning(x: number, y: number, width: number, colour: string) {
  // Rounds to a whole number of scallops and then stretches the step to fit, so the hem ends
  // exactly at the corner. A width of 560 gives 9 scallops of about 62.2 each. A width under 30
  // would give none and a division by zero.
  const count = Math.round(width / 60)
  const step = width / count
  // The hem runs from right to left, hence the negative step, because the path has just come down
  // the right side. Each arc hangs 26 below y + 96, which the stripes, 130 high, still cover.
  const hem = Array.from({ length: count }, () => `a${step / 2} 26 0 0 1 ${-step} 0`).join('')
  const cloth = `M${x + 30} ${y}H${x + width - 30}L${x + width} ${y + 96}${hem}Z`
  // The stripes go over the filled cloth and cover the inner half of its outline, so the outline
  // is drawn once more at the end.
  return (
    flat(box(x + 12, y + 110, width - 24, 30), colours.ink, 0.14) +
    inked(cloth, colours.cream, 7) +
    inside(cloth, stripes(x, y, width, 130, colour, step)) +
    line(cloth, colours.ink, 7)
  )
}

/** Marble on an iron foot. */
const table = (x: number, y: number, width: number) =>
  shadow(x, y + 250, width * 0.7) +
  line(`M${x} ${y}V${y + 216}M${x - 74} ${y + 248}Q${x} ${y + 196} ${x + 74} ${y + 248}`, colours.ink, 22) +
  inked(
    `M${x - width} ${y}a${width} ${width / 6} 0 1 0 ${width * 2} 0a${width} ${width / 6} 0 1 0 ${-width * 2} 0Z`,
    colours.cream,
    8,
  )

/**
 * `y` is the height of the seat; the feet stand about 150 lower. The seat is painted last to cover
 * the tops of the legs.
 */
const stool = (x: number, y: number, colour: string) =>
  shadow(x, y + 150, 80) +
  line(
    `M${x - 46} ${y}L${x - 62} ${y + 148}M${x + 46} ${y}L${x + 62} ${y + 148}M${x - 56} ${y + 86}H${x + 56}`,
    colours.ink,
    16,
  ) +
  inked(box(x - 70, y - 22, 140, 38, 16), colour, 7)

/**
 * `drop` is where the lantern's top hangs, with its cord running up to the edge of the picture.
 * The two glows overlap, so the light is stronger near the middle: 0.16 and 0.2 together cover
 * about 0.33.
 */
const lantern = (x: number, drop: number) =>
  line(`M${x} 0V${drop}`, colours.ink, 6) +
  flat(disc(x, drop + 74, 150), colours.brass, 0.16) +
  flat(disc(x, drop + 74, 96), colours.brass, 0.2) +
  inked(
    polygon(
      [x - 20, drop],
      [x + 20, drop],
      [x + 54, drop + 56],
      [x + 34, drop + 136],
      [x - 34, drop + 136],
      [x - 54, drop + 56],
    ),
    colours.brass,
    7,
  ) +
  flat(star(x, drop + 70, 30), colours.cream)

/** A pot of basil, as it stands on every window sill against the flies. */
const basil = (x: number, y: number, pot: string) =>
  [
    [-34, -78, 34],
    [34, -78, 34],
    [0, -112, 40],
    [0, -70, 40],
  ]
    .map(([dx, dy, radius]) =>
      flat(disc(x + dx, y + dy, radius), dy === -112 ? colours.olive : colours.oliveDark),
    )
    .join('') + inked(polygon([x - 46, y - 50], [x + 46, y - 50], [x + 32, y], [x - 32, y]), pot, 6)

/**
 * Leaves and blossoms are painted in pairs from the top down, so a later leaf can partly cover an
 * earlier blossom. That gives the plant its depth.
 */
const flowers = (x: number, y: number) =>
  Array.from({ length: 26 }, (_, index) => {
    // Divided by 25, not 26, so the last of the 26 pairs reaches exactly 1. Over that run the
    // plant drifts 130 to the right and 330 down, while its leaves shrink from radius 40 to 28.
    const along = index / 25
    // Swings up to 46 to either side in a fixed pattern that looks irregular but repeats on each
    // drawing. The first pair has a sway of 0, the last about -14, so its leaf lies 116 right of
    // `x`.
    const sway = Math.sin(index * 2.4) * 46
    return (
      flat(
        disc(x + sway + along * 130, y + along * 330, 40 - along * 12),
        index % 3 ? colours.pine : colours.oliveDark,
      ) +
      flat(
        disc(x + sway * 1.1 + along * 130 + 12, y + along * 330 - 8, 19),
        index % 2 ? '#c9456b' : '#e0718f',
      )
    )
  }).join('')

/**
 * Drawn with its foot at (0, 0), so `x` and `y` give the spot where it stands and a change of
 * `size` does not lift it off the ground.
 */
const palm = (x: number, y: number, size: number) =>
  moved(
    line('M0 0Q-12 -90 8 -190', colours.brassDark, 16) +
      line(
        'M8 -190Q-70 -230 -110 -160M8 -190Q-40 -270 -110 -250M8 -190Q40 -280 108 -246M8 -190Q80 -226 116 -152',
        colours.pine,
        18,
      ),
    x,
    y,
    size,
  )

/**
 * Paints the whole background, so a scene has to call it before anything else. `horizon` is the y
 * where sky and land meet; the sun hangs 120 above it, and the shapes are placed relative to it so
 * that each scene can set its own height.
 */
function land({ land, sky }: Paint, horizon: number) {
  const below = SCENE.height - horizon
  const air = flat(all, sky) + flat(disc(860, horizon - 120, 74), colours.cream, 0.85)
  if (land === 'sea') {
    return (
      air +
      flat(box(0, horizon, 1200, below), colours.sea) +
      line(
        `M60 ${horizon + 40}h150M420 ${horizon + 66}h220M820 ${horizon + 34}h120M980 ${horizon + 84}h140`,
        colours.sky,
        8,
      ) +
      inked(`M300 ${horizon + 4}h120l-26 30h-72Z`, colours.terracotta, 5) +
      inked(`M356 ${horizon - 4}V${horizon - 104}L418 ${horizon - 10}Z`, colours.cream, 5)
    )
  }
  // The palms go between the two dunes, so the nearer dune, painted after them, can bury a trunk
  // that stands low. `T` mirrors the last control point, which carries each crest on without a
  // kink.
  if (land === 'dunes') {
    return (
      air +
      flat(`M0 ${horizon}Q260 ${horizon - 110} 560 ${horizon}T1200 ${horizon - 40}V900H0Z`, colours.sand) +
      palm(180, horizon + 20, 1.1) +
      palm(300, horizon + 50, 0.8) +
      palm(1060, horizon + 20, 1.2) +
      flat(`M0 ${horizon + 70}Q360 ${horizon} 700 ${horizon + 70}T1200 ${horizon + 40}V900H0Z`, '#d3ae72')
    )
  }
  // What is left is 'hills': pale, angular mountains behind and a rounded olive slope in front.
  return (
    air +
    flat(
      `M0 ${horizon}L210 ${horizon - 150}L400 ${horizon - 40}L640 ${horizon - 190}L900 ${horizon - 30}L1200 ${horizon - 130}V900H0Z`,
      colours.pineLight,
      0.75,
    ) +
    flat(
      `M0 ${horizon + 20}Q300 ${horizon - 70} 620 ${horizon + 10}T1200 ${horizon - 10}V900H0Z`,
      colours.olive,
    )
  )
}

/** The house from the street, with a table in front of its door. */
function street(paint: Paint) {
  // Works from the back to the front: view, house, door and window, awning, pavement, then the
  // furniture. The awning must follow the window to hang over its top, and the pavement must
  // follow the house to cover its lower edge at 740.
  const { wall, accent, cloth } = paint
  // The door and the shutter are kept as paths because each is needed twice, once to be painted
  // and once to bound the studs or slats inside it.
  const door = arch(330, 730, 210, 420)
  const shutter = arch(800, 560, 250, 290)
  return (
    land(paint, 520) +
    inked(box(90, 130, 1060, 610), wall, 8) +
    flat(box(90, 640, 1060, 100), accent, 0.16) +
    inked(box(70, 112, 1100, 42, 8), colours.cream, 7) +
    inked(arch(330, 732, 274, 466), colours.cream, 7) +
    inked(door, accent, 7) +
    inside(
      door,
      Array.from({ length: 8 }, (_, row) =>
        [-72, -36, 36, 72].map(dx => flat(disc(330 + dx, 360 + row * 46, 7), colours.ink, 0.75)).join(''),
      ).join(''),
    ) +
    line('M330 316V730', colours.ink, 6) +
    flat(disc(354, 556, 15), colours.brass) +
    inked(shutter, colours.cream, 7) +
    inside(
      shutter,
      line(
        Array.from(
          { length: 7 },
          (_, index) => `M${690 + index * 37} 250V580M660 ${290 + index * 44}H940`,
        ).join(''),
        accent,
        10,
      ),
    ) +
    inked(box(650, 552, 300, 26, 6), colours.cream, 6) +
    basil(700, 552, colours.terracotta) +
    basil(906, 552, colours.terracotta) +
    awning(560, 200, 560, cloth) +
    flat(box(0, 740, 1200, 160), '#d9c19a') +
    line('M0 742H1200', colours.ink, 7) +
    flowers(84, 150) +
    stool(576, 700, cloth) +
    stool(1040, 700, cloth) +
    table(806, 636, 190) +
    moved(coffee(0, 0) + tea(190, -28), 730, 574, 0.68)
  )
}

/**
 * The transforms apply from right to left. The card first turns about (0, 70), a point 10 below
 * its lower edge, so that cards with different turns fan out as from one hand. Then it is
 * flattened to 0.72 of its height to lie on the table, and last it is put in place. Flattening
 * before turning would tilt each card differently.
 */
const card = (turn: number, suit: string) =>
  group(
    inked(box(-42, -60, 84, 120, 10), colours.cream, 5) +
      flat(polygon([0, -30], [22, 0], [0, 30], [-22, 0]), suit),
    `translate(596 700) scale(1.15 .72) rotate(${turn} 0 70)`,
  )

/** Inside: lanterns, tiles to the height of a sitting guest, and cards on the table. */
function hall(paint: Paint) {
  const { wall, accent, cloth, sky } = paint
  // Each window stands on y 480 in a frame 20 wider on either side. The bars are as long as the
  // widest part of the opening or longer, and `inside` trims them to the round head.
  const windows = [230, 600, 970].map(x => {
    const opening = arch(x, 480, 190, 290)
    return (
      inked(arch(x, 492, 230, 322), colours.cream, 7) +
      inked(opening, sky, 6) +
      inside(
        opening,
        flat(disc(810, 300, 56), colours.cream, 0.8) +
          line(`M${x} 180V480M${x - 95} 360H${x + 95}`, accent, 10),
      )
    )
  })
  // The order is the depth of the room: wall, windows, tiles, floor, benches, lanterns, table. The
  // table's legs come before its top, which hides their upper ends, and the cards and drinks come
  // last to lie on it. The lanterns at 415 and 785 hang midway between the windows.
  return (
    flat(all, wall) +
    windows.join('') +
    moved(starsAndCrosses(1200, 180, 60, colours.cream, accent), 0, 500) +
    line('M0 500H1200M0 680H1200', colours.ink, 7) +
    flat(box(0, 684, 1200, 216), colours.brassDark, 0.5) +
    [60, 870]
      .map(
        x =>
          inked(box(x, 520, 270, 120, 24), cloth, 7) +
          line(`M${x + 90} 526V634M${x + 180} 526V634`, colours.cream, 8) +
          inked(box(x - 20, 618, 310, 96, 22), colours.brick, 7),
      )
      .join('') +
    lantern(415, 60) +
    lantern(785, 60) +
    shadow(600, 872, 250) +
    inked('M470 790L440 870M730 790L760 870M600 800V884', 'none', 26) +
    inked('M240 730a360 88 0 1 0 720 0a360 88 0 1 0 -720 0Z', '#8a5a34', 8) +
    line('M300 720Q600 660 900 720M330 764Q600 812 870 764', '#6f4526', 6) +
    card(-26, colours.terracotta) +
    card(0, colours.ink) +
    card(26, colours.terracotta) +
    moved(coffee(0, 0), 392, 668, 0.82) +
    moved(tea(0, 0), 800, 656, 0.86)
  )
}

/**
 * The height is fixed because the cakes share one glass cover; just `x` varies.
 */
const cake = (x: number, colour: string) =>
  inked(polygon([x - 40, 566], [x, 530], [x + 40, 566], [x, 602]), colour, 5) +
  flat(disc(x, 564, 9), colours.cream)

/** The counter: what is brewed, and what is under the glass today. */
function counter({ wall, accent, cloth }: Paint) {
  // Each jar ends at 196 + 104 = 300, the top of the upper shelf. Taking the index modulo 3
  // repeats the same three fillings on both sides.
  const jars = [150, 260, 370, 830, 940, 1050].map((x, index) => {
    const fill = [colours.brassDark, colours.olive, colours.terracotta][index % 3]
    return (
      inked(box(x - 38, 196, 76, 104, 16), colours.cream, 6) +
      flat(box(x - 32, 236, 64, 58, 10), fill) +
      inked(box(x - 30, 176, 60, 24, 8), accent, 6)
    )
  })
  // The cups end at y 444, the top of the lower shelf, so moving a shelf means moving what stands
  // on it.
  const cups = [140, 220, 300, 380, 820, 900, 980, 1060].map(x =>
    inked(`M${x - 30} 396H${x + 30}Q${x + 26} 444 ${x} 444Q${x - 26} 444 ${x - 30} 396Z`, colours.cream, 6),
  )
  // The cover is painted before the cakes, since its fill would otherwise hide them. The counter's
  // front reaches to 914, below the picture, so its lower outline does not show. The cups on the
  // counter and the cover are drawn before the counter top, which overlaps their bases.
  return (
    flat(all, wall) +
    flat(arch(600, 620, 330, 470), colours.ink, 0.14) +
    inked(box(80, 300, 350, 22, 6), '#8a5a34', 6) +
    inked(box(770, 300, 350, 22, 6), '#8a5a34', 6) +
    inked(box(80, 444, 350, 22, 6), '#8a5a34', 6) +
    inked(box(770, 444, 350, 22, 6), '#8a5a34', 6) +
    jars.join('') +
    cups.join('') +
    lantern(600, 20) +
    inked('M500 420Q600 300 700 420V600H500Z', colours.brass, 8) +
    inked(box(478, 410, 244, 38, 14), colours.brassDark, 7) +
    flat(star(600, 506, 42), colours.cream) +
    line('M700 520H748V560', colours.ink, 18) +
    line('M500 520H452V560', colours.ink, 18) +
    inked('M150 620V560Q150 500 270 500Q390 500 390 560V620Z', '#e9f0ea', 6) +
    cake(212, colours.brass) +
    cake(270, '#c9885a') +
    cake(328, colours.brass) +
    moved(coffee(0, 0) + tea(210, -24), 850, 560, 0.72) +
    inked(box(40, 614, 1120, 40, 10), '#a06a3e', 8) +
    inked(box(66, 654, 1068, 260), accent, 8) +
    flat(
      Array.from({ length: 9 }, (_, index) => star(126 + index * 118, 764, 50)).join(''),
      colours.cream,
      0.85,
    ) +
    flat(Array.from({ length: 9 }, (_, index) => star(126 + index * 118, 764, 22)).join(''), cloth)
  )
}

/**
 * The outline is mirrored about `x`. Its ends at 560 and 700 lie under the two rails, which
 * therefore have to be painted after the posts.
 */
const post = (x: number) =>
  inked(
    `M${x - 18} 560Q${x - 34} 610 ${x - 14} 640Q${x - 34} 680 ${x - 18} 700H${x + 18}Q${x + 34} 680 ${x + 14} 640Q${x + 34} 610 ${x + 18} 560Z`,
    colours.cream,
    6,
  )

/** The terrace, and what one sees from it. */
function terrace(paint: Paint) {
  // The rails run from -20 to 1220 so that their end outlines fall outside the picture. The floor
  // is the wall colour with a thin brown layer over it, so it follows the house's paint.
  const { wall, accent, cloth } = paint
  // The top is one curve and the hem six shallow scallops of 100, from 900 back to 300. The
  // coloured panels reach down to 290, past the hem at 270, and `inside` cuts them along it. The
  // pole is painted earlier so that the cloth hides its upper end.
  const parasol =
    'M300 270Q600 60 900 270Q850 244 800 270Q750 244 700 270Q650 244 600 270Q550 244 500 270Q450 244 400 270Q350 244 300 270Z'
  return (
    land(paint, 430) +
    Array.from({ length: 13 }, (_, index) => post(index * 100)).join('') +
    inked(box(-20, 532, 1240, 36, 8), wall, 7) +
    inked(box(-20, 696, 1240, 30, 8), wall, 7) +
    flat(box(0, 726, 1200, 174), wall) +
    flat(box(0, 726, 1200, 174), colours.brassDark, 0.22) +
    line('M600 150V640', colours.ink, 16) +
    inked(parasol, colours.cream, 8) +
    inside(
      parasol,
      flat('M600 100L400 290H500ZM600 100L600 290H700ZM600 100L800 290H900ZM600 100L200 290H300Z', cloth),
    ) +
    line(parasol, colours.ink, 8) +
    stool(330, 700, accent) +
    stool(870, 700, accent) +
    table(600, 640, 220) +
    moved(tea(0, 0) + coffee(190, 26), 510, 558, 0.74)
  )
}

/**
 * All four take a `Paint` and return the drawing as a string, so a caller can choose one by name
 * without knowing which it is.
 */
export const scenes = { street, hall, counter, terrace }
export type SceneName = keyof typeof scenes
