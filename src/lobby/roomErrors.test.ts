/*
 * Checks the sentence that a player reads after a failed join or start, one row per case. The
 * error goes in as a plain object whose message is a code, a sentence or the text of a network
 * failure.
 */
import { expect, test } from 'vitest'
import { joinErrorMessage, startErrorMessage } from './roomErrors'

const network = { message: 'Network request failed' }

// Two codes appear with and without the attempt's details, because the sentence names the room
// code or the stake only when it is known. TABLE_ON_FIRE stands for a code without a message of
// its own, which must not reach the player as it is.
test.each([
  { error: 'ROOM_FULL', told: 'Every seat at that table is taken.' },
  { error: 'ROOM_NOT_FOUND', attempt: { code: 'AB12' }, told: 'Room AB12 was not found' },
  { error: 'ROOM_NOT_FOUND', told: 'No table found with that code.' },
  {
    error: 'INSUFFICIENT_GAME_POINTS',
    attempt: { stake: 1000 },
    told: 'You need 1000 game points to sit at this table.',
  },
  { error: 'INSUFFICIENT_GAME_POINTS', told: 'You do not have enough game points for this table.' },
  { error: 'TABLE_ON_FIRE', told: 'Could not join that table. Try again.' },
  { error: 'The chairs are being painted.', told: 'The chairs are being painted.' },
  { error: network.message, told: 'No connection to Tarvelo. Check your network and try again.' },
])('who cannot join for "$error" reads "$told"', ({ error, attempt = {}, told }) => {
  expect(joinErrorMessage({ message: error }, attempt)).toBe(told)
})

test.each([
  { error: 'ROOM_NOT_FULL', told: 'The table needs exactly 4 players to start.' },
  { error: 'TABLE_ON_FIRE', told: 'The table could not start. Try again.' },
  { error: ' The lights are out. ', told: 'The lights are out.' },
  { error: network.message, told: 'No connection to Tarvelo. Check your network and try again.' },
])('a host who cannot start for "$error" reads "$told"', ({ error, told }) => {
  // The 4 is the table's target, which the ROOM_NOT_FULL sentence repeats.
  expect(startErrorMessage({ message: error }, 4)).toBe(told)
})
