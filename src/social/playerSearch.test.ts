/*
 * Covers the way from typed text to a found profile and to how that player already stands with the
 * user.
 */
import { expect, test } from 'vitest'
import { canSearchUsername, parseSearchResult, searchRelation } from './playerSearch'
import { friendshipFixture, profileFixture } from './socialFixtures'

test('a name has 2 to 32 letters, not counting the blanks around it and the @ before it', () => {
  const texts = [' a ', '@a', ' ab ', 'a'.repeat(32), 'a'.repeat(33)]
  expect(texts.map(canSearchUsername)).toEqual([false, false, true, true, false])
})

test('a profile with gaps is still shown, and no answer is nobody', () => {
  const bare = { id: 'p', username: null, display_name: null, avatar_color: null }
  expect(parseSearchResult([bare], ' @nour ')).toEqual({
    id: 'p',
    username: 'nour',
    displayName: 'Player',
    avatarColor: 'bg-red',
  })
  // The first row wins, and its username stands in for the missing display name. The typed name
  // fills only the username, hence 'Player' above.
  expect(parseSearchResult([{ ...bare, username: 'Nour' }, bare], 'nour')?.displayName).toBe('Nour')
  expect(parseSearchResult(null, 'nour')).toBeNull()
})

test('who has declined is not offered to be asked again', () => {
  const [friend, declined, stranger] = [1, 2, 3].map(number => profileFixture(number, 'Nour'))
  // The first friendship is accepted by the fixture's default.
  const known = [friendshipFixture(11, friend), friendshipFixture(12, declined, { status: 'declined' })]
  expect([friend, declined, stranger].map(({ id }) => searchRelation(id, known))).toEqual([
    'friend',
    'pending',
    'none',
  ])
})
