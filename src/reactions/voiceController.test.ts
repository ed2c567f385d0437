/*
 * Drives one voice controller with a hand-set clock, a mute switch and a spy for stopping.
 */
import { expect, test, vi } from 'vitest'
import { createVoiceController } from './voiceController'

test('one voice speaks at a time', () => {
  let time = 0
  let muted = false
  const stop = vi.fn()
  const voices = createVoiceController({ now: () => time, start: () => !muted, stop })
  const playAt = (moment: number, key: string) => {
    time = moment
    return voices.play(key)
  }
  expect(playAt(0, 'sahha')).toBe(true)
  expect(playAt(500, 'yala')).toBe(false)
  expect(playAt(1000, 'sahha')).toBe(true)
  expect(stop).not.toHaveBeenCalled()
  expect(playAt(1900, 'yala')).toBe(true)
  expect(stop.mock.calls).toEqual([['sahha']])

  muted = true
  expect(playAt(3000, 'barra')).toBe(false)
  muted = false
  // The muted try at 3000 still opened the 800 ms gap, so 3500 is refused with the sound back on.
  expect(playAt(3500, 'barra')).toBe(false)
  expect(stop).toHaveBeenCalledOnce()
})
