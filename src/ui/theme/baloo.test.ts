/*
 * Checks how far Baloo text is lowered in a line lower than the font's own, and when it is left
 * alone.
 */
import { expect, test } from 'vitest'
import { centredOnIos } from './baloo'
import { fonts } from './fonts'

/** Baloo's own line is 16.02 high here, 4 more than this one. */
const low = { fontFamily: fonts.heading, fontSize: 10, lineHeight: 12.02 }

// The drop is (16.02 - 12.02) / 2 = 2. Padding below gives it up first, and the bottom margin only
// what is then lacking.
test.each([
  { own: {}, top: 2, bottom: 0, margin: -2, why: 'the margin gives back what the padding takes' },
  { own: { marginVertical: 8 }, top: 2, bottom: 0, margin: 6, why: 'its own margin counts' },
  { own: { paddingVertical: 4 }, top: 6, bottom: 2, margin: 0, why: 'a pill keeps its height' },
])('Baloo in a low line is lowered: $why', ({ own, top, bottom, margin }) => {
  expect(centredOnIos({ ...low, ...own })).toEqual({
    paddingTop: expect.closeTo(top),
    paddingBottom: expect.closeTo(bottom),
    marginBottom: expect.closeTo(margin),
  })
})

// 17 is more than 16.02, so no height is missing.
test.each([{ lineHeight: 17 }, { lineHeight: undefined }, { fontFamily: fonts.body }])(
  'iOS centres text with %o by itself',
  own => expect(centredOnIos({ ...low, ...own })).toBeUndefined(),
)
