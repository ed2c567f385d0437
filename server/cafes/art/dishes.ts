/** What the menus offer, each on a tray of 400 by 400. */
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
  turned,
} from '../../../scripts/assets/draw'
import { coffee, tea } from '../../../scripts/assets/drinks'

/**
 * The drawings below use literal coordinates on a 400 by 400 field, and `tray` fills that size
 * itself, so a change here alone would not rescale them.
 */
export const DISH = { width: 400, height: 400 }

/** A tray with the tile star under what stands on it. */
const tray = (colour: string, served: string) =>
  flat(box(0, 0, 400, 400), colour) + flat(star(200, 200, 178), colours.cream, 0.28) + served

/**
 * Stacks from the back: a shadow 16 lower than the plate, the plate around (200, 206), an inner
 * ring of radius 112, then the food. `served` comes last because later shapes cover earlier ones.
 */
const plate = (served: string) =>
  flat(disc(200, 222, 150), colours.ink, 0.18) +
  inked(disc(200, 206, 150), colours.cream, 8) +
  line(disc(200, 206, 112), colours.sand, 6) +
  served

/** A tall glass, filled almost to the rim. */
const glass = (drink: string, top: string) => {
  // One outline serves three times: as the filled glass, as the bounds for the drink, and as the
  // final ink line. The drink is a plain box from 100 to 300, wider than the glass at 132 to 268,
  // so it relies on `inside` for its shape. The outline is drawn again because the drink covers
  // the inner half of the first one.
  const body = 'M132 96H268L250 330Q200 350 150 330Z'
  return (
    flat('M118 336a82 14 0 1 0 164 0a82 14 0 1 0 -164 0Z', colours.ink, 0.18) +
    inked(body, '#f3ead6', 8) +
    inside(body, flat(box(100, 146, 200, 220), drink) + flat(box(146, 96, 18, 240), colours.cream, 0.35)) +
    line(body, colours.ink, 8) +
    top
  )
}

/**
 * The three lines cross at the centre and make six segments. The diagonals run 26 across and 15
 * down, about 30 long, so they reach as far as the upright and stay within the flesh of radius 31.
 */
const slice = (x: number, y: number, rind: string, flesh: string) =>
  inked(disc(x, y, 42), rind, 7) +
  flat(disc(x, y, 31), flesh) +
  line(
    `M${x} ${y - 30}V${y + 30}M${x - 26} ${y - 15}L${x + 26} ${y + 15}M${x - 26} ${y + 15}L${x + 26} ${y - 15}`,
    colours.cream,
    5,
  )

/**
 * Both leaves grow upwards from (x, y), so that point is the foot of the sprig and not its middle.
 */
const mint = (x: number, y: number) =>
  inked(
    `M${x} ${y}C${x - 46} ${y - 10} ${x - 50} ${y - 56} ${x - 24} ${y - 74}C${x + 6} ${y - 54} ${x + 12} ${y - 24} ${x} ${y}Z`,
    colours.olive,
    6,
  ) +
  inked(
    `M${x} ${y}C${x + 46} ${y - 4} ${x + 62} ${y - 40} ${x + 46} ${y - 66}C${x + 12} ${y - 56} ${x - 4} ${y - 30} ${x} ${y}Z`,
    colours.pineLight,
    6,
  )

/**
 * The same line drawn twice, 20 wide in ink and then 9 in colour, leaves an ink edge of 5.5 on
 * each side. It ends at y 150, just under the surface of the drink at 146, and must be passed in
 * `top` to lie over the glass.
 */
const straw = line('M222 150L266 44', colours.ink, 20) + line('M222 150L266 44', colours.terracotta, 9)

const express = () => tray('#d9b98c', moved(coffee(0, 0), 196, 204, 1.45))

/**
 * The smaller brown heart lies on the cream one and leaves a cream heart-shaped band. The handle
 * is painted before the coffee, so the coffee's rim stays whole.
 */
const cappuccino = () =>
  tray(
    '#c99a6b',
    flat(disc(200, 226, 146), colours.ink, 0.18) +
      inked(disc(200, 210, 146), colours.cream, 8) +
      inked('M286 150q74 -26 62 44q-14 50 -74 36', colours.cream, 8) +
      inked(disc(200, 206, 102), '#8a5230', 8) +
      flat('M200 262C120 210 138 136 200 168C262 136 280 210 200 262Z', colours.cream) +
      flat('M200 236C158 206 166 168 200 186C234 168 242 206 200 236Z', '#b57a4c'),
  )

const mintTea = () => tray('#9db07a', moved(tea(0, 0), 204, 222, 1.5))

const lemonade = () =>
  tray('#e6d27c', glass('#f1e294', straw + slice(148, 112, '#d8b92c', '#f4e27a') + mint(196, 140)))
const orangeJuice = () => tray('#f0c28a', glass('#ec9a3c', straw + slice(262, 120, '#d9742a', '#f2a94c')))
const strawberryJuice = () =>
  tray(
    '#eab5ac',
    glass(
      '#cf4a4a',
      straw + inked('M120 100Q150 66 180 100Q178 146 150 158Q122 146 120 100Z', '#c0301f', 7) + mint(152, 98),
    ),
  )

/**
 * A diamond 124 wide and 80 high around (x, y), with the dark filling as a thick line through its
 * middle.
 */
const makroudh = (x: number, y: number) =>
  inked(polygon([x - 62, y], [x, y - 40], [x + 62, y], [x, y + 40]), '#cf8f45', 7) +
  line(`M${x - 34} ${y}H${x + 34}`, '#6b3a1c', 13)

/**
 * The upper two stand 112 apart but are 124 wide, so the second laps over the first, and the third
 * lies in front of both.
 */
const pastries = () => {
  return tray('#b9825a', plate(makroudh(146, 176) + makroudh(258, 180) + makroudh(200, 248)))
}

const bambalouni = () =>
  tray(
    '#a9cbdc',
    plate(
      flat(disc(204, 216, 100), colours.ink, 0.14) +
        inked(disc(200, 204, 100) + disc(200, 204, 34), '#dba158', 8) +
        Array.from({ length: 20 }, (_, index) => {
          // Scatters the sugar without chance, so each drawing comes out the same. The angle steps
          // by 2.4 radians and the reach stays from 50 to 87, which keeps dots of radius 5 between
          // the hole at 34 and the edge at 100. For index 3 the reach is 50 + 51 % 38 = 63 and the
          // dot lands at (238, 254).
          const [angle, reach] = [index * 2.4, 50 + ((index * 17) % 38)]
          return flat(
            disc(Math.round(200 + reach * Math.cos(angle)), Math.round(204 + reach * Math.sin(angle)), 5),
            colours.cream,
          )
        }).join(''),
    ),
  )

const croissant = () =>
  tray(
    '#e3c891',
    plate(
      inked(
        'M92 250C70 160 140 108 200 108C260 108 330 160 308 250C290 268 268 252 262 226C246 196 154 196 138 226C132 252 110 268 92 250Z',
        '#d9924a',
        8,
      ) + line('M146 122L160 198M200 108V194M254 122L240 198M104 176L138 220M296 176L262 220', '#a8642a', 8),
    ),
  )

const brik = () =>
  tray(
    '#c7d0a0',
    plate(
      inked('M82 232Q130 100 318 150Q318 250 214 284Q120 300 82 232Z', '#dfa651', 8) +
        line('M112 236Q160 140 300 166', '#b87a2e', 7) +
        flat(disc(250, 214, 26), colours.brass) +
        slice(284, 274, '#d8b92c', '#f4e27a') +
        moved(mint(0, 0), 120, 300, 0.7),
    ),
  )

/**
 * Bread and fillings are laid out level and then turned together by -14 degrees about (200, 210),
 * so a new filling should be placed as if the sandwich were flat.
 */
const sandwich = () =>
  tray(
    '#e2a98a',
    plate(
      turned(
        inked(box(70, 168, 260, 96, 46), '#cf8f45', 8) +
          flat(box(88, 204, 224, 22, 10), colours.olive) +
          flat(box(96, 222, 208, 14, 7), colours.chechia) +
          line('M118 184l24 14M178 180l24 14M238 180l24 14', '#8f5a26', 7),
        -14,
        200,
        210,
      ),
    ),
  )

const crepe = () =>
  tray(
    '#d8b4a0',
    plate(
      inked('M96 150L304 150L200 300Z', '#e7bd73', 8) +
        line('M150 150L200 286M250 150L200 286', '#b98542', 7) +
        line('M118 168Q150 210 176 176T236 184T286 168', '#5a2c10', 11),
    ),
  )

/**
 * The cup is painted last and starts at y 190, so it hides the lower parts of the side scoops,
 * which reach down to 224.
 */
const iceCream = () =>
  tray(
    '#b9d3cf',
    flat('M120 352a80 14 0 1 0 160 0a80 14 0 1 0 -160 0Z', colours.ink, 0.18) +
      inked(disc(154, 168, 56), '#f0dca8', 8) +
      inked(disc(246, 168, 56), '#a9c08a', 8) +
      inked(disc(200, 120, 56), '#e08a72', 8) +
      inked('M92 190H308Q300 286 216 296V336H250V352H150V336H184V296Q100 286 92 190Z', '#eef3ee', 8),
  )

/**
 * The hose comes first so that the vase covers the end where it joins.
 */
const chicha = () =>
  tray(
    '#8fa9b5',
    line('M236 232C330 220 352 300 300 338C250 366 330 380 360 352', colours.brick, 14) +
      inked('M200 210C130 240 130 340 156 356H244C270 340 270 240 200 210Z', colours.sea, 8) +
      inked(box(186, 96, 28, 130, 8), colours.brass, 7) +
      inked(disc(200, 170, 22), colours.brass, 7) +
      inked('M164 60H236L222 100H178Z', colours.terracotta, 7) +
      group([178, 200, 222].map(x => inked(disc(x, 54, 12), '#e2602c', 5)).join('')),
  )

/**
 * The values are functions, so a dish is drawn when it is called and not on import. The keys are
 * the picture names that a menu may use, and renaming one breaks the entries that name it.
 */
export const dishes = {
  express,
  cappuccino,
  mintTea,
  lemonade,
  orangeJuice,
  strawberryJuice,
  pastries,
  bambalouni,
  croissant,
  brik,
  sandwich,
  crepe,
  iceCream,
  chicha,
}
export type DishName = keyof typeof dishes
