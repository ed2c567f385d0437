/*
 * Checks one announcement during which the first listener removes the second: both are still told,
 * and marking again adds nothing.
 */
import { expect, test } from 'vitest'
import { isUpdateRequired, markUpdateRequired, subscribeUpdateRequired } from './updateRequired'

test('a refused build is announced once, to all who listened at that moment', () => {
  const told: string[] = []
  subscribeUpdateRequired(() => {
    told.push('first')
    stopSecond()
  })
  const stopSecond = subscribeUpdateRequired(() => told.push('second'))
  markUpdateRequired()
  markUpdateRequired()
  expect(told).toEqual(['first', 'second'])
  expect(isUpdateRequired()).toBe(true)
})
