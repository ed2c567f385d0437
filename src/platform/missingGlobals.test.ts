/*
 * Tries the installer on made-up engines, each with its own gaps, so the result doesn't depend on
 * what the test's own runtime offers.
 */
import { expect, test } from 'vitest'
import { installMissingGlobals } from './missingGlobals'

test('an engine without random ids and deep copies gets both', () => {
  // The installer reads `Array.prototype` as well, so the engine needs an `Array`.
  const engine = { crypto: {}, Array } as typeof globalThis
  installMissingGlobals(engine)
  const ids = Array.from({ length: 50 }, () => engine.crypto.randomUUID())
  expect(new Set(ids).size).toBe(50)
  for (const id of ids) expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/)
  const match = { hands: [['d-7']] }
  const copy = engine.structuredClone(match)
  expect(copy).toEqual(match)
  expect(copy.hands).not.toBe(match.hands)
  // JSON has no text for undefined, so the copy has to pass it through unparsed.
  expect(engine.structuredClone(undefined)).toBeUndefined()
})

test('an engine without sorted copies gets them, unseen by loops over a list', () => {
  const prototype = {} as number[]
  installMissingGlobals({ Array: { prototype } } as unknown as typeof globalThis)
  const seats = [10, 2, 1]
  expect(prototype.toSorted.call(seats, (a, b) => a - b)).toEqual([1, 2, 10])
  expect(seats).toEqual([10, 2, 1])
  // A defined property is not enumerable unless it says so, and `for...in` skips it.
  expect(Object.keys(prototype)).toEqual([])
})
