/*
 * Checks which card width the grid arrives at for mats of different shape, and that no two slots
 * share a place. The cases start from one roomy mat and override only what they are about, so an
 * expected width follows from the tightest of three limits: the width, the height or the largest
 * card allowed.
 */
import { expect, test } from 'vitest'
import { chkobbaGrid } from './gridGeometry'

const grid = { width: 480, height: 215, slotCapacity: 12, maxCardWidth: 68, largeCards: false, low: false }

// In the low case six columns leave (480 - 30 - 16) / 6 = 72 across, so the limit of 68 decides.
// At a width of 230 the same six columns leave only 30, and the usual grid wins with 46.
test.each([
  { why: 'three rows share the height', table: {}, cardWidth: 46 },
  { why: 'large cards stop at their own limit', table: { height: 500, largeCards: true }, cardWidth: 78 },
  { why: 'a fourth row makes them smaller, and is in sight', table: { slotCapacity: 16 }, cardWidth: 33 },
  { why: 'a low window gets two rows of larger cards', table: { low: true }, cardWidth: 68 },
  { why: 'so do large cards under a large hand', table: { largeCards: true, width: 340 }, cardWidth: 49 },
  { why: 'but not a narrow mat', table: { low: true, width: 230 }, cardWidth: 46 },
])('the cards on the mat: $why', ({ table, cardWidth }) => {
  expect(chkobbaGrid({ ...grid, ...table }).cardWidth).toBe(cardWidth)
})

test.each([12, 16, 20])('in a low window each of %i slots has a place of its own', slotCapacity => {
  const laid = chkobbaGrid({ ...grid, height: 300, slotCapacity, low: true })
  const places = Array.from({ length: slotCapacity }, (_, slot) => laid.slotPlace(slot))
  expect(new Set(places.map(({ left, top }) => `${left} ${top}`)).size).toBe(slotCapacity)
  // The block's own size has to hold the last row and column, or cards would stick out of it.
  for (const { left, top } of places) {
    expect(left + laid.cardWidth).toBeLessThanOrEqual(laid.blockWidth)
    expect(top + laid.cardHeight).toBeLessThanOrEqual(laid.blockHeight)
  }
})
