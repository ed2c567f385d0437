/*
 * Checks when the spy notifies its listeners, by recording the active section at each call.
 */
import { expect, test } from 'vitest'
import { createMenuSpy } from './menuSpy'

function watched() {
  const spy = createMenuSpy('Coffee')
  const lit: (string | null)[] = []
  spy.subscribe(() => lit.push(spy.getActive()))
  return { spy, lit }
}

test('the bar hears of a section once, and of the last one where the list ends', () => {
  const { spy, lit } = watched()
  // "Coffee" is already active and `null` is ignored, so only the first "Tea" is heard.
  for (const key of ['Coffee', 'Tea', 'Tea', null]) spy.seen(key)
  spy.reachEnd('Chicha')
  spy.release()
  expect(lit).toEqual(['Tea', 'Chicha'])
})

test('a jump keeps its section lit until the guest takes the list back', () => {
  const { spy, lit } = watched()
  spy.jump('Sweets')
  spy.seen('Tea')
  // Remembered during the hold, though not shown; `reachEnd` leaves no such trace.
  spy.seen('Juices')
  spy.reachEnd('Chicha')
  expect(lit).toEqual(['Sweets'])
  spy.release()
  expect(lit).toEqual(['Sweets', 'Juices'])
})
