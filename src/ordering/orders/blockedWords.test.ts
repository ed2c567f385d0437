import { expect, test } from 'vitest'
import { containsBlockedChatWord } from './blockedWords'

test.each([
  { text: 'MÉRDE', blocked: true, why: 'case and accents hide nothing' },
  { text: 'meeeerde', blocked: true, why: 'nor do repeated letters' },
  { text: 'قَحـــبه', blocked: true, why: 'nor vowel marks, strokes and twin letters' },
  { text: 'oh☕merde.', blocked: true, why: 'anything but a letter parts words' },
  { text: 'A shitake omelette', blocked: false, why: 'parts of words are not searched' },
  { text: 'For Niik, no sugar', blocked: false, why: 'the exempt word may be stretched' },
])('$why', ({ text, blocked }) => expect(containsBlockedChatWord(text)).toBe(blocked))
