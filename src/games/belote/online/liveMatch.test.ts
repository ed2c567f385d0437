/*
 * Checks how a server row becomes a match on the phone, and how a final result closes a match the
 * phone still holds. Some odd fields are tolerated or replaced by a default; others make the whole
 * row unreadable.
 */
import { expect, test } from 'vitest'
import { inPlay, noon } from '../testPosition'
import { mapBeloteSnapshot, recoveredBeloteMatch } from './liveMatch'

const match = { ...inPlay({ hands: ['h-7'], laid: 's-A' }), id: 'm1', version: 7 }
const snakeCase = (key: string) => key.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`)
/**
 * The row is derived from the match by renaming its top-level keys, roundNumber to round_number,
 * so a faithful mapping must give back the same match.
 */
const row = Object.fromEntries(Object.entries(match).map(([key, value]) => [snakeCase(key), value]))

test('a snapshot is the match that the server holds', () => {
  expect(mapBeloteSnapshot({ ...row, hand_counts: { 0: 1 } })).toEqual({ ...match, handCounts: { 0: 1 } })
})

test.each([
  [{ phase: 'dealing' }, { phase: 'bidding' }],
  [{ scoring_mode: undefined }, { scoringMode: 'simple' }],
  [{ turn_duration_seconds: null }, { turnDurationSeconds: 30 }],
  [{ turn_duration_seconds: undefined }, { turnDurationSeconds: 30 }],
  [{ version: '8' }, { version: 8 }],
  [{ hand_counts: { 0: -1 } }, { id: 'm1' }],
  [{ version: 0 }, null],
  [{ version: 'abc' }, null],
  [{ target_score: 1500 }, null],
  [{ contract: { ...match.contract, multiplier: 3 } }, null],
])('a row with %j reads as %j', (odd, read) => {
  // The odd fields are spread last and so replace the good ones; an undefined value stands for a
  // column the server left out.
  const snapshot = mapBeloteSnapshot({ ...row, ...odd })
  if (read) expect(snapshot).toMatchObject(read)
  else expect(snapshot).toBeNull()
})

test('a result ends the match that the phone still holds, unless it is a tie', () => {
  // The scores decide the winner: 980 against 1040 gives houma the match, while 1040 on both sides
  // gives null.
  const [won, tied] = [980, 1040].map(nous =>
    recoveredBeloteMatch(match, { finishedAt: noon, scores: { nous, houma: 1040 } }),
  )
  expect(won).toMatchObject({ phase: 'finished', turnSeat: null, winnerTeam: 'houma' })
  expect(tied).toBeNull()
})
