/*
 * Checks the rules for going back and for the free screen edges, with the router replaced by a
 * stub that can always go back. The path rule and the gutter sums are pure functions fed plain
 * values, while the double tap runs on fake timers.
 */
import { expect, test, vi } from 'vitest'
import { backGoesHome, goBackOrHome } from './backNavigation'
import { edgeGutterFor, gutterBeyond, widthWithinGutter } from './edgeGutter'

/**
 * Hoisted along with the mock that uses it, which runs before the ordinary constants of the module
 * exist.
 */
const router = vi.hoisted(() => ({ canGoBack: () => true, back: vi.fn() }))
vi.mock('expo-router', () => ({ router }))
vi.mock('react-native', () => ({}))
vi.mock('react-native-safe-area-context', () => ({}))

test.each([
  { path: '/lobby', home: true },
  { path: '/lobby/', home: true },
  { path: '/order/3f2a/', home: true },
  { path: '/order/', home: false },
  { path: '/order/3f2a/receipt', home: false },
  { path: '/lobbying', home: false },
])('back from a lone $path leads home: $home', ({ path, home }) => {
  expect(backGoesHome(path, false)).toBe(home)
  expect(backGoesHome(path, true)).toBe(false)
})

test('two taps on "Back" that arrive together close one screen', () => {
  vi.useFakeTimers()
  for (const closed of [1, 2]) {
    goBackOrHome()
    goBackOrHome()
    expect(router.back).toHaveBeenCalledTimes(closed)
    // Running the timer releases the lock, so the next round may close one more screen.
    vi.runAllTimers()
  }
})

test('the edges are kept free only where a swipe there means back', () => {
  const bars = { bottom: 24, left: 0, right: 0 }
  expect(edgeGutterFor('android', bars)).toBe(24)
  expect(edgeGutterFor('android', { ...bars, bottom: 32 })).toBe(0)
  expect(edgeGutterFor('android', { ...bars, bottom: 0, left: 48 })).toBe(0)
  expect(edgeGutterFor('ios', bars)).toBe(0)
  expect([gutterBeyond(24, 16), gutterBeyond(24, 32)]).toEqual([8, 0])
  // 360 - 2 × 24 leaves 312, which cuts 400 down but not 300.
  expect([400, 300].map(width => widthWithinGutter(width, 360, 24))).toEqual([312, 300])
  expect(widthWithinGutter(100, 40, 24)).toBe(0)
})
