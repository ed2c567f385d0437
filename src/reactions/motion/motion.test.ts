/*
 * Checks how recipes become style keyframes and transform origins, with real entries of MOTIONS as
 * input.
 */
import { expect, test } from 'vitest'
import { motionKeyframes, transformOrigin } from './motion'
import { MOTIONS } from './motions'

test('a movement becomes keyframes: steps in order, lengths as shares of the canvas', () => {
  // With a bleed of 8 the canvas is 64 + 2 * 8 = 80 units wide, so a shift of 1 unit is 1 / 80 =
  // 1.25%.
  expect(motionKeyframes(MOTIONS.nod, 8)).toEqual({
    '0%': { transform: [{ rotate: '0deg' }, { translateY: '0%' }] },
    '50%': { transform: [{ rotate: '-5deg' }, { translateY: '1.25%' }] },
    '100%': { transform: [{ rotate: '0deg' }, { translateY: '0%' }] },
  })
})

test('opacity has keyframes of its own', () => {
  // Without bleed the shares are of 64: 4 / 64 = 6.25%. The movement has no point at 40%, so that
  // frame holds opacity alone.
  expect(motionKeyframes(MOTIONS.steam)).toEqual({
    '0%': { transform: [{ translateY: '6.25%' }], opacity: 0 },
    '40%': { opacity: 0.9 },
    '100%': { transform: [{ translateY: '-12.5%' }], opacity: 0 },
  })
  expect(motionKeyframes(MOTIONS.dot)['50%']).toEqual({ opacity: 1 })
})

test('the steps of a movement share their keyframes', () => {
  // motionKeyframes takes the points from the first step and reads the others by index, so steps
  // with different points would be misplaced.
  const uneven = Object.entries(MOTIONS).filter(
    ([, { transform }]) => new Set(transform.map(({ track }) => track.at.join())).size > 1,
  )
  expect(uneven).toEqual([])
})

test.each([
  { box: [9, 2, 46, 48], origin: [0.5, 0.5], bleed: 8, point: '50% 42.5%' },
  { box: [8, 2, 48, 61], origin: [0.5, 1], bleed: 8, point: '50% 88.75%' },
  { box: [1, 4, 10, 10], point: '9.38% 14.06%' },
] as const)('$box turns about $point', ({ box, origin, bleed, point }) => {
  // First row: (9 + 46 * 0.5 + 8) / 80 = 50% across and (2 + 48 * 0.5 + 8) / 80 = 42.5% down.
  expect(transformOrigin(box, origin, bleed)).toBe(point)
})
