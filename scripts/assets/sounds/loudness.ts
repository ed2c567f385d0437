/** How loud a sound is to an ear, after ITU-R BS.1770, and the finish that gives all sounds one loudness. */
import { fade, filter, gain, highPass, RATE, samples, type Wave } from './wave'

/** A head in the way of the sound lifts the treble by 4 dB; the ear cares little for the deepest tones. */
function heard(sound: Wave): Wave {
  const k = Math.tan((Math.PI * 1681.97) / RATE)
  const [q, high] = [0.70718, 10 ** (4 / 20)]
  const band = high ** 0.4996667741545416
  const a0 = 1 + k / q + k * k
  const shelf = filter(sound, {
    b: [
      (high + (band * k) / q + k * k) / a0,
      (2 * (k * k - high)) / a0,
      (high - (band * k) / q + k * k) / a0,
    ],
    a: [(2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0],
  })
  return highPass(shelf, 38.1355, 0.5003)
}

/** In LUFS, over the loudest 400 ms; a shorter sound counts as followed by silence. */
export function loudness(sound: Wave): number {
  const power = heard(sound).map(value => value * value)
  const window = samples(0.4)
  let sum = 0
  let top = 0
  power.forEach((value, index) => {
    sum += value - (power[index - window] ?? 0)
    top = Math.max(top, sum)
  })
  return -0.691 + 10 * Math.log10(top / window)
}

export const peak = (sound: Wave) =>
  20 * Math.log10(sound.reduce((top, value) => Math.max(top, Math.abs(value)), 0))

export const TARGET = -21

/** Rounds off peaks above half the range, as a loudspeaker's cone would. */
const soften = (sound: Wave) =>
  sound.map(value => {
    const size = Math.abs(value)
    return size < 0.5 ? value : Math.sign(value) * (0.5 + 0.3 * Math.tanh((size - 0.5) / 0.3))
  })

export function finish(sound: Wave): Wave {
  const clean = fade(highPass(sound, 60), 0.003, 0.04)
  let level = clean
  // Softening peaks takes a little loudness away, so the second and third rounds give it back.
  for (let round = 0; round < 3; round += 1)
    level = soften(gain(level, 10 ** ((TARGET - loudness(level)) / 20)))
  return level
}
