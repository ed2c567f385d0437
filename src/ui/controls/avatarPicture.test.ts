/*
 * Checks the initials drawn for a name, and the size asked for in a picture's link.
 */
import { expect, test } from 'vitest'
import { avatarPictureUri, initials } from './avatarPicture'

test.each([
  ['amel ben salah', 'AB'],
  ['  Sami ', 'S'],
  ['   ', ''],
  ['🦊 Renard', '🦊R'],
  ['👩🏽‍🚀 Leïla', '👩🏽‍🚀L'],
  ['🇹🇳🇹🇳 Tunis', '🇹🇳T'],
  ['محمد علي', 'م\u202fع'],
  ['e\u0301lodie', 'E\u0301'],
])('%j is shown as %j', (name, shown) => {
  expect(initials(name)).toBe(shown)
})

const host = 'https://lh3.googleusercontent.com/a/picture'

// A row without `asked` expects its link back unchanged. The sizes are 64, 128, 192 and 256, and
// the first that is wide enough is taken: 100 pixels ask for 128, 26 for 64, and 264, which none
// can fill, for 256.
test.each([
  { link: `${host}=s96-c`, width: 100, asked: `${host}=s128-c`, why: 'the next size up' },
  { link: `${host}=s96`, width: 26, asked: `${host}=s64-c`, why: 'always cropped square' },
  { link: `${host}=s96-c`, width: 264, asked: `${host}=s256-c`, why: 'no larger than 256' },
  { link: `${host}=s96-c?x=1`, width: 100, asked: `${host}=s96-c?x=1`, why: 'a query follows' },
  { link: 'https://example.test/googleusercontent.com/a=s96', width: 100, why: 'another host' },
  { link: 'https://notgoogleusercontent.com/a=s96', width: 100, why: 'a host that only ends alike' },
  { link: 'http://lh3.googleusercontent.com/a=s96', width: 100, why: 'not over a secure line' },
])('$link for $width pixels: $why', ({ link, width, asked = link }) => {
  expect(avatarPictureUri(link, width)).toBe(asked)
})
