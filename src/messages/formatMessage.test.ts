/*
 * Checks how templates are filled in and which plural form a count takes. The first table runs
 * templates in the default locale, including those that must come back untouched. The second sends
 * each count through the same two-form template twice, once per language.
 */
import { expect, test } from 'vitest'
import { formatMessage } from './formatMessage'
import type { MessageValues } from './formatMessage'

type Case = { template: string; values?: MessageValues; text: string; why: string }

test.each<Case>([
  { template: 'Pending · {count}s', text: 'Pending · {count}s', why: 'no values' },
  {
    template: '{name} wants to watch {room}.',
    values: { name: 'Amira' },
    text: 'Amira wants to watch {room}.',
    why: 'a missing value',
  },
  {
    template: '{a} and {b}',
    values: { a: '{b}', b: 2 },
    text: '{b} and 2',
    why: 'a value is never filled in itself',
  },
  { template: '{constructor}', values: {}, text: '{constructor}', why: 'only own values count' },
  {
    template: '{ n } {n|one} {n|a|b|c} {n {n}',
    values: { n: 1 },
    text: '{ n } {n|one} {n|a|b|c} {n 1',
    why: 'malformed braces are text',
  },
  { template: '{n} point{n||s}', values: { n: 1 }, text: '1 point', why: 'a form may be empty' },
])('fills "$template": $why', ({ template, values, text }) => {
  // Without values the template comes back before any matching; with an empty object each
  // placeholder is still looked up, and "constructor" is not found among own keys.
  expect(formatMessage(template, values)).toBe(text)
})

// "one" and "many" are the forms that a template offers; the numbers are those where the two languages part.
test.each([
  { count: 0, en: 'many', aeb: 'many' },
  { count: 1, en: 'one', aeb: 'one' },
  { count: -1, en: 'one', aeb: 'one' },
  { count: 2, en: 'many', aeb: 'many' },
  { count: 10, en: 'many', aeb: 'many' },
  { count: 11, en: 'many', aeb: 'one' },
  { count: 99, en: 'many', aeb: 'one' },
  { count: 101, en: 'many', aeb: 'one' },
  { count: 102, en: 'many', aeb: 'many' },
  { count: 110, en: 'many', aeb: 'many' },
  { count: 1.5, en: 'many', aeb: 'many' },
  { count: '1,000', en: 'many', aeb: 'one' },
  { count: '1,002', en: 'many', aeb: 'many' },
  { count: '1.5', en: 'many', aeb: 'one' },
  { count: '001', en: 'one', aeb: 'one' },
  { count: '\u22121', en: 'one', aeb: 'one' },
  { count: '\u200F١٢', en: 'many', aeb: 'one' },
  { count: '12345678901234502', en: 'many', aeb: 'many' },
  { count: '12345678901234501', en: 'many', aeb: 'one' },
  { count: 'a few', en: 'many', aeb: 'many' },
  { count: '', en: 'many', aeb: 'many' },
])('$count takes "$en" in English and "$aeb" in Tunisian', ({ count, en, aeb }) => {
  // With no locale given, English applies: only a count of 1, after dropping sign and leading
  // zeros, takes the singular.
  expect(formatMessage('{count|one|many}', { count })).toBe(en)
  // The text "1.5" loses its dot and counts as 15, hence "one", while the number 1.5 is no whole
  // count and takes "many". A 17-digit text ending in 01 is reduced to 100 + 1 = 101, whose rest
  // of 1 gives "one".
  expect(formatMessage('{count|one|many}', { count }, 'aeb-TN')).toBe(aeb)
})
