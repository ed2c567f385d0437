/*
 * Pins the numbers that the list trusts instead of measuring: row heights by kind, content, text
 * size and width, then the offsets summed from them. Jumps are planned on those same offsets, so
 * the sections and layout built midway serve the later tests as well. A changed metric should
 * change these figures and the drawn rows together.
 */
import { expect, test } from 'vitest'
import { item } from './itemFixture'
import { atListEnd, jumpPlan } from './menuJump'
import { buildMenuLayout, cellLayout, clampFontScale, rowHeight } from './menuLayout'
import { buildMenuSections } from './menuSections'

const described = { description: 'Strong.' }
const named = { arabicName: 'قهوة' }
const earning = { fidelityPoints: 1 }

// A described board row is 22 + 2 + 20 + 2 + 36 = 82, and 98 with its padding. At 1.35 each line
// box is rounded up first: 30 + 2 + 27 + 2 + 50 + 16 = 127.
test.each([
  { kind: 'card', more: earning, heights: [128, 128] },
  { kind: 'card', more: described, heights: [128, 147] },
  { kind: 'card', more: { ...named, ...described }, heights: [136, 172] },
  { kind: 'board', more: { ...named, ...earning }, heights: [60, 75] },
  { kind: 'board', more: described, heights: [98, 127] },
  { kind: 'leader', more: { description: ' ' }, heights: [44, 46] },
  { kind: 'leader', more: earning, heights: [58, 73] },
  { kind: 'leader', more: { ...named, ...described }, heights: [96, 125] },
  { kind: 'leaderTile', more: described, heights: [80, 98] },
] as const)('a $kind row with $more, in usual and in the largest text', ({ kind, more, heights }) => {
  // `NaN` falls back to 1, and 2 is capped at 1.35.
  const scales = [Number.NaN, 2].map(clampFontScale)
  expect(
    scales.map(scale => rowHeight(item('Express', more), kind, { fontScale: scale, width: 390 })),
  ).toEqual(heights)
})

const redeemable = { priceMillimes: 1900, fidelityPoints: 2, fidelityPointsCost: 19 }

// Chips below the price add 2 + 18, a second name below adds 18. On a board at 320 the room is
// 164: "Express" with two spaces takes 68.4 and the 19 Arabic characters 114, together 182.4. At
// 360 the room is 204, so they fit.
test.each([
  { kind: 'card', more: { ...redeemable, ...described, ...named }, heights: [136, 156] },
  { kind: 'board', more: { ...redeemable, priceMillimes: 28_800 }, heights: [60, 80] },
  { kind: 'board', more: { arabicName: 'مقرونة بفواكه البحر' }, heights: [60, 78] },
] as const)('a $kind row with $more gets another line at 320, not at 360', ({ kind, more, heights }) => {
  const heightAt = (width: number) => rowHeight(item('Express', more), kind, { fontScale: 1, width })
  expect([360, 320].map(heightAt)).toEqual(heights)
})

const sections = buildMenuSections([
  item('Express'),
  item('Direct', described),
  item('Thé', { category: 'Tea', imageUrl: 'a.webp' }),
])
/**
 * Coffee has no pictures and gets board rows, Tea gets a card: 48 + 60 + 98 + 0, then 48 + 128 +
 * 0.
 */
const layout = buildMenuLayout(sections, { fontScale: 1, width: 390, mode: 'order' })

test('the list is told where each cell lies, the unseen end of each section too', () => {
  expect(layout).toMatchObject({ offsets: [0, 48, 108, 206, 206, 254, 382], sectionStarts: [0, 4] })
  expect(cellLayout(layout, 26, 5)).toEqual({ index: 5, offset: 280, length: 128 })
  // An index past the last cell lands at the total, 26 + 382, with no length.
  expect(cellLayout(layout, 26, 9)).toEqual({ index: 9, offset: 408, length: 0 })
})

// Tea's header lies 206 below Coffee's, and the limit for gliding falls between viewports of 68
// and 69. Staying in Tea is no distance, so it glides even at height 0.
test.each([
  { active: 'Coffee', viewportHeight: 69, reduceMotion: false, animated: true },
  { active: 'Coffee', viewportHeight: 68, reduceMotion: false, animated: false },
  { active: 'Tea', viewportHeight: 0, reduceMotion: false, animated: true },
  { active: 'Tea', viewportHeight: 600, reduceMotion: true, animated: false },
])('a jump from $active to Tea on $viewportHeight points glides: $animated', ({ animated, ...position }) => {
  expect(jumpPlan(sections, layout, 1, position)).toMatchObject({ key: 'Tea', animated })
})

test('the last two points count as the end, unless there is no list', () => {
  expect([atListEnd(398, 600, 1000), atListEnd(397, 600, 1000), atListEnd(0, 600, 0)]).toEqual([
    true,
    false,
    false,
  ])
})
