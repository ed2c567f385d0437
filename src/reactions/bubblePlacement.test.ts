/*
 * Checks where reaction bubbles lie and how large they are, at a seat and above the dock's button,
 * with numbers worked out by hand.
 */
import { expect, test } from 'vitest'
import { drawsBubble, ownBubbleSpot, seatBubbleSpot } from './bubblePlacement'

// 26 gives 27, raised to 34; 60 gives 63, cut to 46; 40 gives 42, and five thirds of that is 70.
test.each([
  { size: 26, premium: false, disc: 34, why: 'never too small to make out' },
  { size: 60, premium: false, disc: 46, why: 'never over the neighbours' },
  { size: 40, premium: true, disc: 70, why: 'a character is larger' },
])('over a portrait of $size the bubble is $disc wide: $why', ({ size, premium, disc }) => {
  // Whatever its width, the bubble stays centred: for 26, left is -4, and -4 + 17 = 13.
  const spot = seatBubbleSpot(size, premium, 'over')
  expect(spot.disc).toBe(disc)
  expect(spot.left + disc / 2).toBe(size / 2)
})

test('a bubble lies half over the top edge of the portrait, on it, or below', () => {
  // The bubble is 42 wide here, which gives -23 for 0.55 of it, (40 - 42) / 2, and 40 + 4.
  const tops = (['over', 'on', 'under'] as const).map(place => seatBubbleSpot(40, false, place).top)
  expect(tops).toEqual([-23, -1, 44])
})

test('the viewer’s own reaction stands above the dock’s button, not at the seat', () => {
  expect(drawsBubble({ seatIndex: 1, viewerSeat: 1 })).toBe(false)
  expect(drawsBubble({ seatIndex: 1, viewerSeat: null })).toBe(true)
  // 18 + 54 for the button + 6 for the gap.
  expect(ownBubbleSpot({ dockBottom: 18, premium: true })).toEqual({ bottom: 78, size: 80 })
})
