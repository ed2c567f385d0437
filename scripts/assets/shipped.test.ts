/*
 * Measures the files that lie in the assets folder rather than rendering anew, so a changed
 * drawing or sound counts here only once it has been rendered again. Sounds go through the same
 * loudness meter that finishes them, and that meter is itself checked against a known tone.
 */
import { globSync, readFileSync, statSync } from 'node:fs'
import { join } from 'node:path'
import sharp from 'sharp'
import { describe, expect, test } from 'vitest'
import { loudness, TARGET } from './sounds/loudness'
import { RATE, wave } from './sounds/wave'
import { readWav } from './sounds/wavFile'

const folder = join(import.meta.dirname, '../../assets')
const shipped = (pattern: string) => globSync(pattern, { cwd: folder }).map(file => join(folder, file))
const weight = (file: string) => statSync(file).size

test('pictures and sounds stay light', () => {
  // Matches names that end in a hyphen and one suit letter, which leaves out the joker and the
  // backs.
  const courts = shipped('cards/*/*-[dhsc].webp')
  expect(courts).toHaveLength(36)
  // Comparing a filtered list with an empty one makes a failure name the heavy files.
  expect(courts.filter(file => weight(file) > 25_000)).toEqual([])
  const all = shipped('**/*.{webp,png,wav,mp3}').reduce((sum, file) => sum + weight(file), 0)
  expect(all).toBeLessThan(2_500_000)
})

// A full sine has a mean square of 0.5, or -3.01 dB; near 1 kHz the ear filter adds about 0.69 dB,
// which the -0.691 in `loudness` takes back.
test('a full tone on one channel measures -3.01 LUFS, as the standard defines it', () => {
  expect(loudness(wave(1, time => Math.sin(2 * Math.PI * 997 * time)))).toBeCloseTo(-3.01, 1)
})

test.each(shipped('sounds/*.wav'))(
  '%s is short, as loud as the others, and starts and ends without a click',
  file => {
    const { sound } = readWav(readFileSync(file))
    expect(sound.length / RATE).toBeLessThan(0.6)
    expect(Math.abs(loudness(sound) - TARGET)).toBeLessThan(0.5)
    expect(Math.max(...[...sound.slice(0, 8), ...sound.slice(-8)].map(Math.abs))).toBeLessThan(0.002)
  },
)

/**
 * The step that nine tenths of the others don't exceed: of 1007 steps, the one at index 906.
 */
const usual = (steps: number[]) => steps.toSorted((a, b) => a - b)[Math.floor(steps.length * 0.9)]

describe('textures tile without a seam', () => {
  test.each(shipped('textures/*.webp'))('%s', async file => {
    const { data, info } = await sharp(file)
      .ensureAlpha()
      .extractChannel('alpha')
      .raw()
      .toBuffer({ resolveWithObject: true })
    const { width, height } = info
    // Mean difference between two lines of pixels: a stride of `width` walks down a column, a
    // stride of 1 along a row.
    const step = (from: number, to: number, stride: number, count: number) => {
      let sum = 0
      for (let index = 0; index < count; index += 1)
        sum += Math.abs(data[from + index * stride] - data[to + index * stride])
      return sum / count
    }
    const columns = Array.from({ length: width - 1 }, (_, x) => step(x, x + 1, width, height))
    const rows = Array.from({ length: height - 1 }, (_, y) => step(y * width, (y + 1) * width, 1, width))
    // Last column against first, the neighbours they become when the tile repeats.
    expect(step(width - 1, 0, width, height)).toBeLessThan(usual(columns) * 1.5)
    expect(step((height - 1) * width, 0, 1, width)).toBeLessThan(usual(rows) * 1.5)
  })
})
