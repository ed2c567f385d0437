/*
 * Checks which round's result is on screen and which is offered again, for a match in round 4 and
 * for a fresh deal.
 */
import { expect, test } from 'vitest'
import { dealt } from '../testPosition'
import { recapRounds } from './recap'

/**
 * recapRounds only asks whether a result exists, and an empty object is truthy, so no figures are
 * needed.
 */
const roundResult = {} as NonNullable<ReturnType<typeof dealt>['roundResult']>

// The recap concerns round 4 - 1 = 3, so it is due when the player has read through 2 and not when
// through 3.
test.each([
  { phase: 'bidding', readThrough: 2, recap: 3, shown: 3, why: 'it was dealt on before it was read' },
  { phase: 'bidding', readThrough: 3, recap: null, shown: null, why: 'it has been read' },
  { phase: 'round_complete', readThrough: 2, recap: null, shown: 4, why: "this round's own result is up" },
  { phase: 'finished', readThrough: 2, recap: null, shown: null, why: 'the match is over' },
] as const)('$phase of round 4, read through $readThrough: $why', ({ phase, readThrough, recap, shown }) => {
  const match = { phase, roundNumber: 4, roundResult }
  expect(recapRounds({ holding: false, match, readThrough })).toEqual({ recap, shown })
})

test('nothing is on screen while the last trick is held, nor after a deal that nobody bid on', () => {
  const match = { phase: 'round_complete', roundNumber: 4, roundResult } as const
  const nothing = { recap: null, shown: null }
  expect(recapRounds({ holding: true, match, readThrough: 2 })).toEqual(nothing)
  // In round 1 the previous round would be 0, which is above -1, so only the absent result
  // prevents a recap here.
  expect(recapRounds({ holding: false, match: dealt({}), readThrough: -1 })).toEqual(nothing)
})
