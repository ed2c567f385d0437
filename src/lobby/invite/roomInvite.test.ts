/*
 * Checks the invite link and the share text built from untidy input.
 */
import { expect, test } from 'vitest'
import { inviteShareContent, roomInviteUrl } from './roomInvite'

test('an invitation carries the link as the last line of its text', () => {
  const url = roomInviteUrl('https://tarvelo.example//', ' kah wa')
  expect(url).toBe('https://tarvelo.example/lobby?room=KAHWA')
  // The code goes in as lower case here, because the share text normalizes it separately from the
  // link.
  expect(inviteShareContent({ code: 'kahwa', roomName: 'Amira’s Rami game', url })).toEqual({
    title: 'Amira’s Rami game',
    message: `Invite friends; the loser buys the real 9ahwa.\nAmira’s Rami game · KAHWA\n${url}`,
  })
})
