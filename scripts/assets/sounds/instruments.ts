/** What stands in a café: an oud, a darbuka, coins, a tea glass, a deck of cards and the table itself. */
import { createRandom } from '../random'
import { bandPass, fade, gain, highPass, lowPass, mix, RATE, samples, wave, type Wave } from './wave'

/** After this time a plucked string is a thousand times weaker. */
const RING_SECONDS = 0.75

/** One gut string: a burst of noise runs round a loop as long as the string and is dulled at each turn. */
function pluckedString(frequency: number, seconds: number, softness: number, seed: number): Wave {
  const random = createRandom(seed)
  const period = RATE / frequency - 0.5
  const loop = Math.floor(period)
  const rest = period - loop
  const burst = lowPass(
    Float64Array.from({ length: loop + 1 }, () => random() * 2 - 1),
    900 + 5200 * (1 - softness),
  )
  // The risha strikes an eighth from the bridge, which takes every eighth overtone away.
  const strike = Math.round(loop / 8)
  const string = new Float64Array(samples(seconds))
  const loss = 10 ** (-3 / (frequency * RING_SECONDS))
  for (let index = 0; index < string.length; index += 1) {
    if (index <= loop) {
      string[index] = burst[index] - (index >= strike ? burst[index - strike] * 0.9 : 0)
      continue
    }
    const back = index - loop
    const here = string[back] * (1 - rest) + (string[back - 1] ?? 0) * rest
    const before = (string[back - 1] ?? 0) * (1 - rest) + (string[back - 2] ?? 0) * rest
    string[index] = loss * (0.5 * here + 0.5 * before)
  }
  return string
}

/** Oud strings come in pairs, never quite in tune, over a bowl that hums along. */
export function oud(frequency: number, seconds: number, softness = 0.55): Wave {
  const course = mix([
    { sound: pluckedString(frequency, seconds, softness, 11) },
    { sound: pluckedString(frequency * 1.0018, seconds, softness, 29), at: 0.004, gain: 0.8 },
  ])
  const bowl = mix([
    { sound: course, gain: 0.7 },
    { sound: bandPass(course, 190, 2.2), gain: 0.9 },
    { sound: bandPass(course, 410, 3), gain: 0.6 },
  ])
  return loud(fade(highPass(bowl, 90), 0.002, 0.12))
}

type Mode = { frequency: number; seconds: number; gain: number }

/** A struck body rings in a few tones of its own, each dying at its own pace. */
const struck = (seconds: number, modes: Mode[], pitchDrop = 0): Wave => {
  const ringing = wave(seconds, time => {
    const glide = time + (pitchDrop * (1 - Math.exp(-time * 45))) / 45
    return modes.reduce(
      (sum, mode) =>
        sum +
        mode.gain * Math.sin(2 * Math.PI * mode.frequency * glide) * Math.exp((-5 * time) / mode.seconds),
      0,
    )
  })
  return fade(ringing, 0.0015, seconds / 4)
}

const hiss = (seconds: number, seed: number): Wave => {
  const random = createRandom(seed)
  return wave(seconds, () => random() * 2 - 1)
}

/** Loudest sample at 1. */
export const loud = (sound: Wave): Wave =>
  gain(sound, 1 / sound.reduce((top, value) => Math.max(top, Math.abs(value)), 1e-9))

const skin = [1, 1.594, 2.136, 2.296, 2.653, 2.918]

/** The full stroke in the middle of the darbuka. */
export const doum = (frequency = 98): Wave =>
  loud(
    mix([
      {
        sound: struck(
          0.34,
          skin.map((ratio, mode) => ({
            frequency: frequency * ratio,
            seconds: 0.3 / (mode + 1),
            gain: 1 / (mode * 2.4 + 1),
          })),
          0.35,
        ),
      },
      { sound: fade(lowPass(hiss(0.03, 3), 1800), 0.001, 0.025), gain: 0.35 },
    ]),
  )

/** The dry stroke on its rim. */
export const tek = (frequency = 430): Wave =>
  loud(
    mix([
      {
        sound: struck(
          0.12,
          skin.map((ratio, mode) => ({
            frequency: frequency * ratio,
            seconds: 0.09 / (mode * 0.5 + 1),
            gain: 1 / (mode + 1),
          })),
        ),
      },
      { sound: fade(bandPass(hiss(0.04, 5), 2600, 0.8), 0.001, 0.035), gain: 0.9 },
    ]),
  )

/** What rings is never quite round, so each tone has a twin that beats against it. */
const ringing = (frequency: number, seconds: number, tones: [ratio: number, gain: number][]) =>
  tones.flatMap(([ratio, gain], tone): Mode[] => [
    { frequency: frequency * ratio, seconds: seconds / (tone * 0.8 + 1), gain },
    { frequency: frequency * ratio * 1.011, seconds: seconds / (tone + 1.2), gain: gain * 0.7 },
  ])

const tick = (frequency: number) => fade(bandPass(hiss(0.012, 7), frequency, 1), 0.001, 0.01)

/** A small brass coin on a stack of others. */
export const coin = (frequency: number): Wave =>
  loud(
    mix([
      {
        sound: struck(
          0.2,
          ringing(frequency, 0.15, [
            [1, 1],
            [1.47, 0.7],
            [2.09, 0.4],
            [2.56, 0.25],
          ]),
        ),
      },
      { sound: tick(5200), gain: 1.2 },
    ]),
  )

/** A tea glass, touched by another. */
export const glass = (frequency: number): Wave =>
  loud(
    mix([
      {
        sound: struck(
          0.4,
          ringing(frequency, 0.3, [
            [1, 1],
            [2.32, 0.4],
            [4.25, 0.14],
          ]),
        ),
      },
      { sound: tick(3800), gain: 0.8 },
    ]),
  )

/** Knuckles, or a card put down with feeling, on an old table. */
export const wood = (frequency = 210): Wave =>
  loud(
    mix([
      {
        sound: struck(0.14, [
          { frequency, seconds: 0.11, gain: 1 },
          { frequency: frequency * 2.1, seconds: 0.07, gain: 0.6 },
          { frequency: frequency * 3.7, seconds: 0.035, gain: 0.35 },
        ]),
      },
      { sound: fade(lowPass(hiss(0.02, 17), 2400), 0.001, 0.017), gain: 0.5 },
    ]),
  )

/** A card that slides over felt, or flicks past a thumb when it is short. */
export const swish = (seconds: number, frequency: number, seed = 41): Wave =>
  loud(fade(bandPass(highPass(hiss(seconds, seed), 500), frequency, 0.9), seconds * 0.35, seconds * 0.6))

/** One card of a deck that runs under the thumb. */
export const flick = (frequency: number, seed: number): Wave =>
  loud(fade(bandPass(hiss(0.03, seed), frequency, 1.4), 0.0015, 0.028))
