/*
 * Feeds the answer of waitsOnOthers into tablePollInterval, so each row checks both steps
 * together. Without realtime the interval is 5 seconds for every row.
 */
import { expect, test } from 'vitest'
import { tablePollInterval, waitsOnOthers } from './pollTimes'

/**
 * Seat 1 is to move, so this one match is the own turn for seat 1 and somebody else's for seat 0.
 */
const match = { finished: false, playing: true, turnSeat: 1 }

test.each([
  { who: 'a player in their own turn', viewerSeatIndex: 1, match, live: 30_000 },
  { who: 'a player in somebody’s turn', viewerSeatIndex: 0, match, live: 10_000 },
  { who: 'a player without cards', viewerSeatIndex: 0, match: null, live: 10_000 },
  { who: 'a player between rounds', viewerSeatIndex: 1, match: { ...match, playing: false }, live: 10_000 },
  { who: 'a player after the match', viewerSeatIndex: 0, match: { ...match, finished: true }, live: 30_000 },
  { who: 'a watcher', viewerSeatIndex: null, match, live: 30_000 },
])('$who asks every $live ms while the topic is live', ({ live, ...table }) => {
  expect(tablePollInterval('live', waitsOnOthers(table))).toBe(live)
  expect(tablePollInterval('offline', waitsOnOthers(table))).toBe(5_000)
})
