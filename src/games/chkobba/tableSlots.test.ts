/*
 * Pins down the order in which slots fill, what drops and captures do to the layout, and how a
 * broken layout is repaired. The expected slot numbers follow from a grid four columns wide,
 * counted row by row from 0.
 */
import { expect, test } from 'vitest'
import { chkobbaDeck } from './cards'
import {
  createChkobbaPresentation,
  getChkobbaSlotPriority,
  normalizeChkobbaPresentation,
  presentationAfterMove,
} from './tableSlots'
import { cards } from './testPosition'

test('cards lie from the middle outwards', () => {
  expect(getChkobbaSlotPriority(12)).toEqual([5, 6, 4, 7, 1, 2, 9, 10, 0, 3, 8, 11])
  // Thirteen slots round up to sixteen, so two middle rows share the first places.
  expect(getChkobbaSlotPriority(13)).toEqual([5, 6, 9, 10, 4, 7, 8, 11, 1, 2, 13, 14, 0, 3, 12, 15])
})

test('a capture leaves holes, a drop fills the best one, and a full table grows by a row', () => {
  const move = { seatIndex: 0, isChkobba: false }
  const full = createChkobbaPresentation(chkobbaDeck.slice(0, 12))
  // Slots 0 to 11 are taken; in the order for sixteen, 13 is the first one beyond them.
  const grown = presentationAfterMove({ ...move, presentation: full, playedCardId: '3c', captureIds: [] })
  expect(grown).toMatchObject({ slotCapacity: 16, tableSlots: { '3c': 13 } })

  const taken = presentationAfterMove({
    ...move,
    presentation: full,
    playedCardId: '3c',
    captureIds: ['2d', 'Ad'],
  })
  expect(taken.captureCardIdsBySeat).toEqual({ 0: ['3c', '2d', 'Ad'] })
  const filled = presentationAfterMove({ ...move, presentation: taken, playedCardId: 'Kc', captureIds: [] })
  // The capture freed slot 5, the best of all, while 3d keeps slot 4 instead of moving inwards.
  expect(filled.tableSlots).toMatchObject({ Kc: 5, '3d': 4 })
})

test('a layout that does not fit its cards is put right', () => {
  const repaired = normalizeChkobbaPresentation({
    tableCards: cards('Ad 2d 3d'),
    captured: { nous: cards('7d 7h'), houma: cards('Kc') },
    presentation: {
      slotCapacity: 13,
      tableSlots: { Ad: 9, '2d': 9, '7d': 1 },
      captureCardIdsBySeat: { 2: ['7d', '7d', 'Ad'], 3: ['2d'] },
      chkobbaMarkerCardIdsBySeat: { 2: ['2d'] },
      lastCaptureSeat: 2,
    },
  })
  // Ad comes first and keeps slot 9, so 2d has to move. Cards that were not captured leave the
  // piles, and 7h and Kc, which no pile held, go to seats 0 and 1.
  expect(repaired).toEqual({
    slotCapacity: 16,
    tableSlots: { Ad: 9, '2d': 5, '3d': 6 },
    captureCardIdsBySeat: { 0: ['7h'], 1: ['Kc'], 2: ['7d'] },
    chkobbaMarkerCardIdsBySeat: {},
    lastCaptureSeat: 2,
  })
})
