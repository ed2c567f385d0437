/*
 * Checks who counts as online from the raw presence state, and what that says about a single seat.
 */
import { expect, test } from 'vitest'
import { onlineUserIds, seatPresence } from './roomPresence'

const payload = (userId?: string) => ({ presence_ref: 'x', userId })

// A named payload outweighs its key. Where the ids are missing or empty, the key 'a' stands in for
// the player, but a key without payloads counts for nobody.
test.each([
  { state: { a: [payload('amira')] }, online: ['amira'] },
  { state: { a: [payload('amira'), payload('youssef')] }, online: ['amira', 'youssef'] },
  { state: { a: [payload(), payload('')] }, online: ['a'] },
  { state: { a: [] }, online: [] },
])('$state shows $online as online', ({ state, online }) => {
  expect([...onlineUserIds(state)]).toEqual(online)
})

const human = { userId: 'amira', controlMode: 'human' } as const

// Nobody is online in any of these cases. The fill bot is present regardless, while a player is
// absent only once presence is known; before that the answer stays undefined.
test.each([
  {
    who: 'a fill bot',
    seat: { userId: null, controlMode: 'bot', botReason: 'fill' },
    known: false,
    present: true,
  },
  { who: 'a player before anything is known', seat: human, known: false, present: undefined },
  { who: 'a player who is away', seat: human, known: true, present: false },
  { who: 'an empty seat', seat: undefined, known: true, present: undefined },
] as const)('the presence of $who is $present', ({ seat, known, present }) => {
  expect(seatPresence(seat, known, new Set())).toBe(present)
})
