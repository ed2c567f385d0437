/**
 * Heads, seen from the front, half in the light and half in the shade. The origin lies between the eyes;
 * the forehead is cut flat at y -110, where every cap, crown and veil sits down on it.
 */
import { colours } from '../colours'
import { disc, flat, group, inked, inside, line, pair } from '../draw'

export type Skin = { light: string; shade: string }

export const fair: Skin = { light: colours.skin, shade: colours.skinShade }
export const tanned: Skin = { light: colours.tan, shade: colours.tanShade }

export const head = 'M-98 -110L98 -110L98 30C98 105 48 148 0 148C-48 148 -98 105 -98 30Z'
const almond = 'M-32 2Q-4 -28 32 0Q4 24 -32 2Z'

export const neck = (skin: Skin) => inked('M-48 90L-52 280L52 280L48 90Z', skin.shade)

export const skull = ({ light, shade }: Skin) =>
  flat(head, light) +
  inside(head, flat('M0 -120L110 -120L110 160L0 160L0 62L24 54L6 -20Z', shade)) +
  line(head)

export const nose = line('M13 8L25 50Q14 62 -8 58', colours.ink, 8)

/** The eyes look a little aside, to the corner where the card is read. */
const eye = (side: -1 | 1, lid: string) =>
  group(
    flat(almond, colours.cream) + inside(almond, flat(disc(side * 4, 0, 14.5), colours.ink)) + line(lid),
    `translate(${side * 49} 0) scale(${-side} 1)`,
  )

export const eyes = (lid: string) => eye(-1, lid) + eye(1, lid)

export const lid = 'M-33 3Q-4 -30 32 1'

/** Drawn out to the temple, with no gap under the wing. */
export const kohl = 'M-24 -8L-43 -8L-33 3Q-4 -30 32 1'

export const brows = (d: string, colour: string, width: number) => pair(line(d, colour, width))

export const blush = pair(flat(disc(-66, 50, 19), colours.rose, 0.75))

export const lips =
  flat('M-30 92Q-12 78 0 86Q12 78 30 92Q0 122 -30 92Z', colours.chechia) +
  line('M-26 93Q0 99 26 93', colours.brick, 5)

export const moustache = (hair: string) =>
  pair(
    inked(
      'M0 72C-20 56 -50 62 -62 78C-72 90 -88 90 -96 78C-92 108 -60 118 -36 106C-18 98 -4 90 0 86Z',
      hair,
      7,
    ),
  )

/** A square beard and a moustache that reaches the ears: what tells a king from afar. */
const beard = (hair: string) =>
  inked(
    'M-98 8C-92 40 -74 62 -46 66L46 66C74 62 92 40 98 8L98 90C98 170 50 214 0 226C-50 214 -98 170 -98 90Z',
    hair,
  ) +
  pair(line('M-64 122Q-60 152 -42 180M-28 134Q-27 168 -17 198', colours.ink, 6)) +
  flat('M-26 98Q0 90 26 98Q0 122 -26 98Z', colours.brick) +
  moustache(hair)

export const kingFace = (skin: Skin, hair: string) =>
  skull(skin) + eyes(lid) + brows('M-84 -42Q-56 -66 -20 -46', hair, 18) + beard(hair) + nose

export const queenFace = (skin: Skin) =>
  skull(skin) + blush + eyes(kohl) + brows('M-82 -42Q-54 -66 -20 -46', colours.ink, 10) + nose + lips

export const jackFace = (skin: Skin, hair: string = colours.ink) =>
  skull(skin) +
  pair(flat('M-98 -110L-98 6L-88 -24L-86 -110Z', hair)) +
  eyes(lid) +
  brows('M-82 -40Q-54 -62 -20 -46', hair, 14) +
  nose +
  line('M-30 90Q-4 108 32 86') +
  line('M-10 115Q2 120 14 114', colours.ink, 6)

/** One eye shut, one eyebrow up, and a grin: whatever he holds, he isn't telling. */
export const jokerFace = (skin: Skin) =>
  skull(skin) +
  blush +
  eye(-1, lid) +
  line('M18 4Q50 26 82 0') +
  line('M-84 -52Q-56 -84 -20 -58M20 -34Q52 -46 82 -26', colours.ink, 14) +
  nose +
  inked('M-58 76Q0 104 58 72Q44 126 0 126Q-42 126 -58 76Z', colours.cream, 8) +
  line('M-20 92L-18 122M20 91L18 122', colours.ink, 5)
