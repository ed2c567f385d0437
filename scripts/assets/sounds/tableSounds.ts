/** The eight sounds of the tables. All notes come from one scale (hijaz on D), so any two go together. */
import { coin, doum, flick, glass, oud, swish, tek, wood } from './instruments'
import { mix, type Wave } from './wave'

const note = { d3: 146.83, a3: 220, d4: 293.66, eb4: 311.13, fs4: 369.99, g4: 392, a4: 440, d5: 587.33 }

export const tableSounds: Record<string, () => Wave> = {
  /** The table is swept: a hand of cards drawn in, and the drum. */
  'chkobba-chkobba': () =>
    mix([
      { sound: swish(0.16, 2100), gain: 0.3 },
      { sound: doum(), at: 0.1, gain: 0.9 },
      { sound: tek(), at: 0.23, gain: 0.35 },
      { sound: oud(note.a3, 0.36), at: 0.1, gain: 0.5 },
      { sound: oud(note.d4, 0.33), at: 0.23, gain: 0.6 },
    ]),
  /** Most cards: a deck flicked under the thumb. */
  'chkobba-karta': () =>
    mix([
      ...[0, 0.036, 0.07, 0.102, 0.132, 0.16].map((at, card) => ({
        sound: flick(1500 + card * 160, 41 + card),
        at,
        gain: 0.26 + card * 0.03,
      })),
      { sound: wood(190), at: 0.2, gain: 0.7 },
      { sound: oud(note.a3, 0.3), at: 0.2, gain: 0.4 },
    ]),
  /** Most diamonds, the suit of coins. */
  'chkobba-dinari': () =>
    mix([
      { sound: coin(2093), gain: 0.34 },
      { sound: coin(2637), at: 0.075, gain: 0.3 },
      { sound: coin(2349), at: 0.17, gain: 0.3 },
      { sound: oud(note.d4, 0.36), at: 0.17, gain: 0.55 },
    ]),
  /** The sevens: two glasses meet. */
  'chkobba-bermila': () =>
    mix([
      { sound: glass(1174.66), gain: 0.4 },
      { sound: glass(1479.98), at: 0.09, gain: 0.32 },
      { sound: oud(note.fs4, 0.4), at: 0.09, gain: 0.5 },
    ]),
  /** The seven of diamonds, the card of cards: the oud runs up to the octave. */
  'chkobba-el7aya': () =>
    mix([
      { sound: oud(note.d4, 0.3, 0.45), gain: 0.6 },
      { sound: oud(note.fs4, 0.3, 0.45), at: 0.075, gain: 0.6 },
      { sound: oud(note.a4, 0.3, 0.45), at: 0.15, gain: 0.6 },
      { sound: oud(note.d5, 0.35, 0.45), at: 0.225, gain: 0.7 },
      { sound: doum(), at: 0.225, gain: 0.5 },
    ]),
  /** A card laid on the pile. */
  'w7ayda-play': () =>
    mix([
      { sound: swish(0.06, 2400), gain: 0.25 },
      { sound: wood(230), at: 0.045, gain: 0.8 },
    ]),
  /** A card slides off the stock. */
  'w7ayda-draw': () =>
    mix([
      { sound: swish(0.17, 1700), gain: 0.6 },
      { sound: tek(330), at: 0.15, gain: 0.2 },
    ]),
  /** The last card is gone: three strokes and an open fifth. */
  'w7ayda-round-won': () =>
    mix([
      { sound: doum(), gain: 0.7 },
      { sound: tek(), at: 0.11, gain: 0.35 },
      { sound: doum(), at: 0.2, gain: 0.8 },
      { sound: oud(note.d3, 0.38), at: 0.2, gain: 0.5 },
      { sound: oud(note.a3, 0.37), at: 0.21, gain: 0.5 },
      { sound: oud(note.d4, 0.36), at: 0.22, gain: 0.55 },
    ]),
}
