/*
 * Checks `foregroundBehavior` against a table of cases. Each row gives the data, the room on
 * screen and at times an open update prompt; `shown` names the expected place, which the test body
 * translates into the four flags.
 */
import { expect, test } from 'vitest'
import { foregroundBehavior } from './foregroundRule'

// 'ab-cde' equals 'ABCDE' only once normalised. The room code 7 is no text and reads as absent, so
// that result counts as the table on screen. A bare string has no kind and waits in the list.
test.each([
  { data: { kind: 'match_ready', roomCode: 'ab-cde' }, room: 'ABCDE', shown: 'nowhere' },
  { data: { kind: 'match_ready', roomCode: 'OTHER' }, room: 'ABCDE', shown: 'as a banner' },
  { data: { kind: 'match_ready' }, room: 'ABCDE', shown: 'as a banner' },
  { data: { kind: 'seat_taken' }, room: null, shown: 'as a banner' },
  { data: { kind: 'match_won', roomCode: 7 }, room: 'ABCDE', shown: 'nowhere' },
  { data: { kind: 'match_lost', roomCode: 'OTHER' }, room: 'ABCDE', shown: 'in the list' },
  { data: { kind: 'match_lost' }, room: null, shown: 'as a banner' },
  { data: { kind: 'room_invite', roomCode: 'ABCDE' }, room: 'ABCDE', shown: 'in the list' },
  { data: { kind: 'room_invite' }, room: null, shown: 'as a banner' },
  { data: { kind: 'order_status' }, room: 'ABCDE', shown: 'as a banner' },
  { data: { kind: 'app_update' }, room: null, updatePrompt: true, shown: 'nowhere' },
  { data: { kind: 'app_update' }, room: 'ABCDE', shown: 'as a banner' },
  { data: 'match_won', room: 'ABCDE', shown: 'in the list' },
])('$data with $room on screen is shown $shown', ({ data, room, updatePrompt = false, shown }) => {
  // Sound goes with the banner alone, and the badge is never set.
  expect(foregroundBehavior(data, { roomCode: room, updatePrompt })).toEqual({
    shouldShowBanner: shown === 'as a banner',
    shouldPlaySound: shown === 'as a banner',
    shouldShowList: shown !== 'nowhere',
    shouldSetBadge: false,
  })
})
