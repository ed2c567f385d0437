/*
 * Checks which stored chkobba matches are refused and how an older record is brought up to the
 * current shape while it is parsed.
 */
import { expect, test } from 'vitest'
import { position } from '@/games/chkobba/testPosition'
import { chkobbaStoredMatchSchema } from './storedMatch'

const match = position({ hands: ['7d', 'Kh'], table: '3c 4h', turnDurationSeconds: null })
/**
 * Gives the parsed match, or undefined when the schema refuses the record.
 */
const read = (changes: object) => chkobbaStoredMatchSchema.safeParse({ ...match, ...changes }).data

test.each([
  ['an unknown status', { status: 'waiting' }],
  ['a queen worth nine', { tableCards: [{ id: 'Qd', rank: 'Q', suit: 'd', value: 9 }] }],
  ['a missing deck', { deck: undefined }],
])('a stored match with %s is not resumed', (_what, changes) => {
  expect(read(changes)).toBeUndefined()
})

test('an older record keeps its points by their old name and gets a table layout', () => {
  // The old record says sab3a in both the point and the stats and has no cardIds; parsing renames
  // the first and fills in an empty list. The two table cards get slots 5 and 6, and the unknown
  // streak is dropped.
  const point = { id: '1', kind: 'sab3a', team: 'nous', scorerSeat: 0, timestamp: '' }
  const resumed = read({ stats: { sab3a: 'nous' }, pointEvents: [point], streak: 3 })
  expect(resumed).toMatchObject({
    pointEvents: [{ kind: 'el7aya', cardIds: [] }],
    stats: { el7aya: 'nous', karta: null, presentation: { tableSlots: { '3c': 5, '4h': 6 } } },
  })
  expect(resumed).not.toHaveProperty('streak')
})
