import { expect, test } from 'vitest'
import { isAboutWhatIsOnScreen } from './foregroundRule'

test.each([
  { data: { kind: 'match_ready', roomCode: 'ab-cde' }, room: 'ABCDE', hidden: true },
  { data: { kind: 'match_ready', roomCode: 'OTHER' }, room: 'ABCDE', hidden: false },
  { data: { kind: 'match_ready' }, room: 'ABCDE', hidden: false },
  { data: { kind: 'seat_taken' }, room: null, hidden: false },
  { data: { kind: 'match_won', roomCode: 7 }, room: 'ABCDE', hidden: true },
  { data: { kind: 'match_lost', roomCode: 'OTHER' }, room: 'ABCDE', hidden: false },
  { data: { kind: 'match_lost' }, room: null, hidden: false },
  { data: { kind: 'room_invite', roomCode: 'ABCDE' }, room: 'ABCDE', hidden: false },
  { data: { kind: 'app_update' }, room: null, updatePrompt: true, hidden: true },
  { data: { kind: 'app_update' }, room: 'ABCDE', hidden: false },
  { data: 'match_won', room: 'ABCDE', hidden: false },
])('$data with $room on screen: hidden is $hidden', ({ data, room, updatePrompt = false, hidden }) => {
  expect(isAboutWhatIsOnScreen(data, { roomCode: room, updatePrompt })).toBe(hidden)
})
