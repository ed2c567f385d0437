/*
 * Checks the decode size of card pictures against screens of different density, including ratios
 * that can't be used.
 */
import { expect, test } from 'vitest'
import { cardDecodeSize } from './cardSizes'

// The widest card is 106 points, so ratio 3 allows 318 pixels, and 318 × 838 / 600 rounds to 444.
test.each([
  { picture: [600, 838], ratio: 3, decoded: [318, 444], why: 'shrunk to the widest card' },
  { picture: [600, 838], ratio: 1, decoded: [106, 148], why: 'a plain screen needs less' },
  { picture: [200, 280], ratio: 3, decoded: [200, 280], why: 'never enlarged' },
  { picture: [600, 838], ratio: 0, decoded: [600, 838], why: 'an unknown screen gets it whole' },
  { picture: [600, 838], ratio: Number.NaN, decoded: [600, 838], why: 'an unknown screen gets it whole' },
])('$picture at ratio $ratio is decoded as $decoded: $why', ({ picture, ratio, decoded }) => {
  const [width, height] = picture
  expect(cardDecodeSize({ width, height }, ratio)).toEqual({ width: decoded[0], height: decoded[1] })
})
