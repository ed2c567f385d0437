import { readdirSync } from 'node:fs'
import { expect, test } from 'vitest'
import { dictionaries } from './dictionaries'
import type { Edition } from './en'
import { isMessageKey, t, tOr } from './index'

const valuesAskedFor = (edition: Edition) =>
  Object.entries(edition).map(([key, template]) => {
    const names = Array.from(template.matchAll(/\{(\w+)[|}]/g), ([, name]) => name)
    return `${key}: ${[...new Set(names)].toSorted().join(', ')}`
  })

test('both editions ask for the same values', () => {
  const tunisian = valuesAskedFor(dictionaries['aeb-TN'])
  expect(tunisian.toSorted()).toEqual(valuesAskedFor(dictionaries.en).toSorted())
})

// The parts are spread into one map, where a key written twice would silently lose one of its texts.
test.each([
  { folder: 'en', edition: dictionaries.en },
  { folder: 'aeb', edition: dictionaries['aeb-TN'] },
])('no key stands in two files of $folder', async ({ folder, edition }) => {
  const files = readdirSync(new URL(folder, import.meta.url))
  const parts = await Promise.all(files.map(file => import(`./${folder}/${file.replace('.ts', '')}.ts`)))
  const keys = parts.flatMap(part => Object.values<object>(part)).flatMap(Object.keys)
  expect(keys.toSorted()).toEqual(Object.keys(edition).toSorted())
})

test('an outside key is shown only when the catalogue has it', () => {
  expect(isMessageKey('push.someone')).toBe(true)
  expect(isMessageKey('toString')).toBe(false)
  expect(tOr('lobby.seat', 'Could not join.', { seat: 2 })).toBe(t('lobby.seat', { seat: 2 }))
  expect(tOr('lobby.noSuchText', 'Room {code} is full.', { code: 'AB12' })).toBe('Room {code} is full.')
  expect(tOr('', 'Could not join.')).toBe('Could not join.')
})
