import { expect, test } from 'vitest'

import { installMissingGlobals } from './missingGlobals'

test('an engine without random ids and deep copies gets both', () => {
  const engine = { crypto: {} } as typeof globalThis
  installMissingGlobals(engine)
  const ids = Array.from({ length: 50 }, () => engine.crypto.randomUUID())
  expect(new Set(ids).size).toBe(50)
  for (const id of ids) expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/)
  const match = { hands: [['d-7']] }
  const copy = engine.structuredClone(match)
  expect(copy).toEqual(match)
  expect(copy.hands).not.toBe(match.hands)
  expect(engine.structuredClone(undefined)).toBeUndefined()
})
