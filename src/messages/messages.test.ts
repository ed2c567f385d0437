/*
 * Guards the message catalogue as a whole. It compares the placeholders of both editions, then
 * reads the message folders from disk to check that file names and key prefixes agree. Last, it
 * checks how keys from outside are looked up.
 */
import { readdirSync } from 'node:fs'
import { expect, test } from 'vitest'
import { dictionaries } from './dictionaries'
import type { Edition } from './en'
import { isMessageKey, t, tOr } from './index'

const valuesAskedFor = (edition: Edition) =>
  Object.entries(edition).map(([key, template]) => {
    // The name may end at a bar or a brace, so "{count}" and "{count|one|many}" both ask for
    // count.
    const names = Array.from(template.matchAll(/\{(\w+)[|}]/g), ([, name]) => name)
    // Names are made unique and sorted, since a translation may repeat a value or put it elsewhere
    // in the sentence.
    return `${key}: ${[...new Set(names)].toSorted().join(', ')}`
  })

test('both editions ask for the same values', () => {
  const tunisian = valuesAskedFor(dictionaries['aeb-TN'])
  expect(tunisian.toSorted()).toEqual(valuesAskedFor(dictionaries.en).toSorted())
})

// The files are spread into one map, where a key written twice would silently lose one of its texts.
test.each([
  { folder: 'en', edition: dictionaries.en },
  { folder: 'aeb', edition: dictionaries['aeb-TN'] },
])('each key of $folder stands in the file named after its first word', async ({ folder, edition }) => {
  const families = readdirSync(new URL(folder, import.meta.url)).map(file => file.replace('.ts', ''))
  const found = await Promise.all(
    families.map(async family => {
      // Only the first export of each file is read, so a message file should export just its
      // texts.
      const [texts] = Object.values<object>(await import(`./${folder}/${family}.ts`))
      return Object.keys(texts).map(key => `${family}: ${key}`)
    }),
  )
  const wanted = Object.keys(edition).map(key => `${key.split('.')[0]}: ${key}`)
  // A key standing in two files is found twice but wanted once, so the lists differ.
  expect(found.flat().toSorted()).toEqual(wanted.toSorted())
})

test('an outside key is shown only when the catalogue has it', () => {
  expect(isMessageKey('push.someone')).toBe(true)
  // An inherited property name must not pass as a key.
  expect(isMessageKey('toString')).toBe(false)
  expect(tOr('lobby.seat', 'Could not join.', { seat: 2 })).toBe(t('lobby.seat', { seat: 2 }))
  expect(tOr('lobby.noSuchText', 'Room {code} is full.', { code: 'AB12' })).toBe('Room {code} is full.')
  expect(tOr('', 'Could not join.')).toBe('Could not join.')
})
