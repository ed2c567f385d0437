/*
 * Checks that a bid becomes an auction request carrying the call, the suit and the match version
 * seen.
 */
import { expect, test } from 'vitest'
import { beloteOnlineRequests } from './requests'

const match = { version: 7 }

test('a request names the match as it was on screen', () => {
  expect(beloteOnlineRequests.auction(match, { kind: 'bid', suit: 's', value: 'capot' })).toEqual({
    action: 'auction',
    body: { action: 'bid', bid: 'capot', suit: 's', matchVersion: 7 },
  })
})
