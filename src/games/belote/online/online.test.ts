/*
 * Builds one match in play, renames its keys to those of a server row, and checks what
 * mapBeloteSnapshot makes of that row, first as it stands and then with one field spoilt at a
 * time. Two more tests read a finished match from a result row and turn a bid into a request.
 */
import { expect, test } from 'vitest'
import { inPlay } from '../testPosition'
import { beloteOnlineRequests } from './beloteOnlineAdapter'
import { readFinalResult } from './finalResult'
import { mapBeloteSnapshot } from './liveMatch'

const match = { ...inPlay({ hands: ['h-7'], laid: 's-A' }), id: 'm1', version: 7 }
/**
 * turnDurationSeconds becomes turn_duration_seconds. Keys inside nested values keep their
 * spelling, as the row is built from the top level only.
 */
const snakeCase = (key: string) => key.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`)
const row = Object.fromEntries(Object.entries(match).map(([key, value]) => [snakeCase(key), value]))

test('a snapshot is the match that the server holds', () => {
  expect(mapBeloteSnapshot({ ...row, hand_counts: { 0: 1 } })).toEqual({ ...match, handCounts: { 0: 1 } })
})

// The first five rows stay readable, by a fallback or by turning '8' into 8. The last four give
// null: a wrong version, target or contract voids the whole match.
test.each([
  [{ phase: 'dealing' }, { phase: 'bidding' }],
  [{ scoring_mode: undefined }, { scoringMode: 'simple' }],
  [{ turn_duration_seconds: null }, { turnDurationSeconds: 30 }],
  [{ version: '8' }, { version: 8 }],
  [{ hand_counts: { 0: -1 } }, { id: 'm1' }],
  [{ version: 0 }, null],
  [{ version: 'abc' }, null],
  [{ target_score: 1500 }, null],
  [{ contract: { ...match.contract, multiplier: 3 } }, null],
])('a row with %j reads as %j', (odd, read) => {
  const snapshot = mapBeloteSnapshot({ ...row, ...odd })
  if (read) expect(snapshot).toMatchObject(read)
  else expect(snapshot).toBeNull()
})

test('a result row tells the end from the side of its own player', () => {
  // The scores are told from houma's side, so team_score goes to houma and opponent_score to nous.
  const completed = { completed_at: '2026-03-20T13:00:00Z', team: 'houma', team_score: 1040 }
  expect(readFinalResult({ ...completed, opponent_score: 980 })).toMatchObject({
    scores: { nous: 980, houma: 1040 },
    winnerTeam: 'houma',
  })
  // 1040 each is a tie, which has no winner to report.
  expect(readFinalResult({ ...completed, opponent_score: 1040 })).toBeNull()
})

test('a request names the match as it was on screen', () => {
  expect(beloteOnlineRequests.auction(match, { kind: 'bid', suit: 's', value: 'capot' })).toEqual({
    action: 'auction',
    body: { action: 'bid', bid: 'capot', suit: 's', matchVersion: 7 },
  })
})
