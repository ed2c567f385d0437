/*
 * Tests the preview's exchange through its controller: what gifts cost, how a sent reaction comes
 * back, how a staged seat behaves and what a watcher may do. Fake timers stand in for the waiting,
 * so the expected results follow from the intervals set in the exchange.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { GIFT_COOLDOWN_MS, type GiftKey } from '@/reactions/catalogue'
import { createPreviewExchange } from './previewExchange'

// Has to run before `open`, as the exchange would otherwise set its echo and its intervals on the
// real clock.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * A null seat opens the exchange as a watcher. The returned list notes each reaction shown, such
 * as 'clap at 2'.
 */
function open(viewerSeat: number | null) {
  const shown: string[] = []
  const exchange = createPreviewExchange({
    game: 'chkobba',
    viewerSeat,
    onShown: ({ emoji, seatIndex }) => shown.push(`${emoji} at ${seatIndex}`),
  })
  return { ...exchange, shown }
}

test('gifts are paid from a purse of 6,400, and a refused one costs nothing', async () => {
  const { controller } = open(0)
  const give = (gift: GiftKey) => {
    // Waiting out the cooldown before each gift makes sure that a refusal comes from the price and
    // not from the pace.
    vi.advanceTimersByTime(GIFT_COOLDOWN_MS)
    return controller.sendGift(gift, 1)
  }
  expect(await give('flowers')).toEqual({ kind: 'refused', reason: 'insufficient' })
  // 6,400 less 5,000 leaves 1,400. That is too little for the chicha, and the slipper then takes
  // 900 and leaves 500.
  expect(await give('ovation')).toMatchObject({ kind: 'sent', balance: 1400 })
  expect(await give('chicha')).toMatchObject({ kind: 'refused' })
  expect(await give('slipper')).toMatchObject({ kind: 'sent', balance: 500 })
})

test("the viewer's reaction shows once, although it comes back", () => {
  const { controller, shown } = open(2)
  controller.send('clap')
  // Longer than the echo's 600 ms, so the returned reaction has arrived by the time the list is
  // checked.
  vi.advanceTimersByTime(1000)
  expect(shown).toEqual(['clap at 2'])
})

test('a staged seat reacts and brings gifts until it is stopped', () => {
  const { controller, shown, stage } = open(0)
  const stop = stage(1)
  // Reactions come at 0, 3.5 and 7 seconds and the first gift at 7, so this is just long enough
  // for three and one.
  vi.advanceTimersByTime(7000)
  expect(controller.inAir.getState().shown).toMatchObject([{ gift: 'rose', fromSeat: 1, toSeat: 0 }])
  stop()
  // Another 7 seconds would bring two more reactions and a gift if the intervals still ran. It is
  // also long enough for the rose to leave the air.
  vi.advanceTimersByTime(7000)
  expect(shown).toEqual(['sahha at 1', 'yala at 1', 'latif at 1'])
  expect(controller.inAir.getState().shown).toEqual([])
})

test('a watcher sees reactions, but sends none and gets no gifts', async () => {
  const { controller, shown, stage } = open(null)
  stage(1)
  vi.advanceTimersByTime(7000)
  // The same three reactions as a player sees; only the gifts are missing.
  expect(shown).toHaveLength(3)
  expect(controller.inAir.getState().shown).toEqual([])
  expect(controller.send('clap')).toBe(false)
  expect(await controller.sendGift('rose', 1)).toEqual({ kind: 'skipped' })
})
