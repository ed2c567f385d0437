/*
 * Checks containsBlockedChatWord against a table of texts, each with the expected answer and a
 * reason that doubles as the test's name.
 */
import { expect, test } from 'vitest'
import { containsBlockedChatWord } from './blockedWords'

// The harmless rows guard the limits of the matching: "connnard" has three equal letters in a row
// and is compared in unstretched form, while "fagot" has none and must match as it stands.
test.each([
  { text: 'MÉRDE', blocked: true, why: 'case and accents hide nothing' },
  { text: 'meeeerde', blocked: true, why: 'nor do repeated letters' },
  { text: 'connnard', blocked: true, why: 'not even of a letter that the word itself doubles' },
  { text: 'قَحـــبه', blocked: true, why: 'nor vowel marks, strokes and twin letters' },
  { text: 'oh☕merde.', blocked: true, why: 'anything but a letter parts words' },
  { text: 'A shitake omelette', blocked: false, why: 'parts of words are not searched' },
  {
    text: 'A fagot of thyme from Niger',
    blocked: false,
    why: 'a word with one letter fewer is another word',
  },
  { text: 'For Niik, no sugar', blocked: false, why: 'the exempt word may be stretched' },
])('$why', ({ text, blocked }) => expect(containsBlockedChatWord(text)).toBe(blocked))
