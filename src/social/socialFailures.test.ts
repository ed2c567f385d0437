/*
 * Checks that the text depends on the action as well as on the refusal: ALREADY_IN_ROOM speaks of
 * the friend when inviting and of the player when answering.
 */
import { expect, test } from 'vitest'
import { socialErrorMessage } from './socialFailures'

// ROOM_FULL has no text for a friend request, so it shows the general fallback. A request to watch
// has a fallback of its own, even for a code that the other actions know.
test.each([
  ['send-invitation', 'ALREADY_IN_ROOM', 'That friend is already sitting at a table.'],
  ['respond-invitation', 'ALREADY_IN_ROOM', 'You are already at a table. Leave it before opening another.'],
  [
    'send-invitation',
    'INVITEE_INSUFFICIENT_GAME_POINTS',
    'That friend does not have enough game points for this table.',
  ],
  ['respond-invitation', 'INSUFFICIENT_GAME_POINTS', 'You do not have enough game points for this table.'],
  ['respond-invitation', 'INVITE_NOT_FOUND', 'That invitation is no longer open.'],
  ['respond-friend', 'ROOM_FULL', 'That action could not be completed.'],
  ['request-spectate', 'NOT_FRIENDS', 'That match can no longer be watched.'],
  ['request-spectate', 'INSUFFICIENT_GAME_POINTS', 'That spectator action could not be completed.'],
] as const)('%s refused with %s', (kind, refusal, told) => {
  expect(socialErrorMessage({ message: refusal }, kind)).toBe(told)
})
