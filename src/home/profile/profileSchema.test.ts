/*
 * Checks how a profile draft is validated and compared, and how a failed save is put into words.
 * The validation cases change a field or two of one valid profile, so the errors expected come
 * from those changes alone.
 */
import { expect, test } from 'vitest'
import { profileSaveFailure, sameDraft, validateProfile } from './profileSchema'

const stored = { displayName: 'Blue Ace', username: 'blue_ace7', avatarColor: 'bg-blue' }

// Both names are trimmed, of a no-break space as well, but only the username is lowercased. That
// is why "Blue_Ace7" counts as unchanged and the display name "blue ace" does not.
test('spaces around a name and capitals in a username are no change, and are not saved', () => {
  const typed = { ...stored, displayName: '\u00a0 Blue Ace  ', username: ' Blue_Ace7' }
  expect(validateProfile(typed)).toEqual({ ok: true, value: stored })
  expect(sameDraft(typed, stored)).toBe(true)
  expect(sameDraft({ ...stored, displayName: 'blue ace' }, stored)).toBe(false)
})

// The long names are one over their limits of 24 and 40. Length is measured after trimming, so " a
// " counts as one character. "-" is both too short and a forbidden character, yet gives only the
// message on length. The last case shows that errors in two fields are reported together.
test.each([
  [{ username: '-' }, { username: 'Username must be at least 2 characters.' }],
  [{ username: 'a'.repeat(25) }, { username: 'Username must be 24 characters or less.' }],
  [{ username: 'café' }, { username: 'Use only letters, numbers, and underscores.' }],
  [{ displayName: 'a'.repeat(41) }, { displayName: 'Display name must be 40 characters or less.' }],
  [
    { displayName: ' a ', avatarColor: 'bg-pink' },
    {
      displayName: 'Display name must be at least 2 characters.',
      avatarColor: 'Pick one of the four avatar colors.',
    },
  ],
])('%o is refused', (changes, errors) => {
  expect(validateProfile({ ...stored, ...changes })).toEqual({ ok: false, errors })
})

// Only the taken username names a field, which lets the form show the message right under it. The
// other failures carry a message alone, and null is among them because a thrown value need not be
// an error object.
test.each([
  [{ code: '23505' }, { field: 'username', message: 'That username is already taken.' }],
  [{ code: 'P0001', message: 'INVALID_PROFILE' }, { message: 'Check the highlighted profile fields.' }],
  [new TypeError('Failed to fetch'), { message: 'Could not update your profile.' }],
  [null, { message: 'Could not update your profile.' }],
])('a save that ends in %o', (error, failure) => {
  expect(profileSaveFailure(error)).toEqual(failure)
})
