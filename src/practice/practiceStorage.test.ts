/*
 * Checks how stored setups and games are read back, and how the storage behaves when the device is
 * slow or refuses. Two tables of odd records go through readPracticeSetup and loadGame. The other
 * tests drive saves, clears and loads against a store that can be held or made to refuse, because
 * the storage also keeps a queue and some marks in memory for each game.
 */
import { expect, test } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { readPracticeSetup } from './practiceSetup'
import { createPracticeStorage, practiceGameKey } from './practiceStorage'
import { createUnsteadyStore } from './unsteadyStoreFixture'

const setup = { difficulty: 'hard', partnerBotIndex: 3, players: 4, rules: { target: 11 } } as const

// The partner falls back alone: 4 lies past the roster, and '1' stays text because only `players`
// is coerced. A bad `players` has no fallback, so null turns into 0, fails the minimum of 2 and
// spoils the whole setup.
test.each([
  { stored: setup, read: setup, why: 'a whole setup' },
  { stored: { ...setup, players: '3' }, read: { ...setup, players: 3 }, why: 'a size in text' },
  {
    stored: { ...setup, difficulty: 'cruel' },
    read: { ...setup, difficulty: 'medium' },
    why: 'an odd level',
  },
  { stored: { players: 2 }, read: { difficulty: 'medium', players: 2, rules: {} }, why: 'only its size' },
  { stored: { ...setup, rules: 7 }, read: { ...setup, rules: {} }, why: 'rules that are none' },
  ...[4, -1, 1.5, '1'].map(partnerBotIndex => ({
    stored: { ...setup, partnerBotIndex },
    read: { ...setup, partnerBotIndex: undefined },
    why: `the partner ${partnerBotIndex}`,
  })),
  ...[1, 11, 2.5, null].map(players => ({
    stored: { ...setup, players },
    read: null,
    why: `a table of ${players}`,
  })),
  { stored: 'hard', read: null, why: 'a text' },
])('reads a stored setup with $why', ({ stored, read }) => {
  // toEqual takes a key that is undefined for one that is absent, so both forms of a missing
  // partner pass.
  expect(readPracticeSetup(stored)).toEqual(read)
})

// The store answers each time, so the result is `none` and not `unreachable`. The version is
// compared as a literal: '1' doesn't count as 1.
test.each([
  { record: JSON.stringify({ match: 'm', setup, version: 2 }), why: 'of another version' },
  { record: JSON.stringify({ match: 'm', setup, version: '1' }), why: 'whose version is a text' },
  {
    record: JSON.stringify({ match: 'm', setup: { ...setup, players: 12 }, version: 1 }),
    why: 'of 12 players',
  },
  { record: '{"match', why: 'cut short' },
])('a record $why is no saved game', async ({ record }) => {
  const storage = createPracticeStorage(createMemoryStore({ [practiceGameKey('rami')]: record }))
  expect(await storage.loadGame('rami')).toEqual({ kind: 'none' })
})

test('a slow save of the table just left cannot bring back a game that was given up', async () => {
  const store = createUnsteadyStore()
  const storage = createPracticeStorage(store)
  const release = store.hold()
  // Not awaited, so that the clear and the load line up in the queue behind a save that is still
  // held.
  void storage.saveGame('chkobba', setup, 'old match')
  const cleared = storage.clearGame('chkobba')
  const loaded = storage.loadGame('chkobba')
  // Awaiting the clear or the load before this would never end, since both wait for the held save.
  release()
  expect(await cleared).toBe(true)
  expect(await loaded).toEqual({ kind: 'none' })
  expect(store.records.size).toBe(0)
})

test('a device that keeps hold of a game that was given up says so, and the next table still deals', async () => {
  const store = createUnsteadyStore()
  const storage = createPracticeStorage(store)
  await storage.saveGame('chkobba', setup, 'old match')
  store.refused.removeItem = true
  expect(await storage.clearGame('chkobba')).toBe(false)
  // The record is still in the store. The mark that clearGame sets before it deletes is what hides
  // it.
  expect(await storage.loadGame('chkobba')).toEqual({ kind: 'none' })

  store.refused.setItem = true
  expect(await storage.saveGame('chkobba', setup, 'new match')).toBe(false)
  // A refused save leaves that mark in place, otherwise the old match would show up again.
  expect(await storage.loadGame('chkobba')).toEqual({ kind: 'none' })

  store.refused.setItem = false
  await storage.saveGame('chkobba', setup, 'new match')
  expect(await storage.loadGame('chkobba')).toMatchObject({ kind: 'saved', game: { match: 'new match' } })
})

test('a setup that the device refuses to keep still counts for the table opened next', async () => {
  const store = createUnsteadyStore()
  store.refused.setItem = true
  const storage = createPracticeStorage(store)
  expect(await storage.saveSetup('belote', setup)).toBe(false)
  expect(await storage.loadSetup('belote')).toEqual(setup)
})

test('belote has four seats, whatever its stored setups say', async () => {
  const store = createMemoryStore()
  const forTwo = { ...setup, players: 2 }
  await createPracticeStorage(store).saveSetup('belote', forTwo)
  await createPracticeStorage(store).saveGame('belote', forTwo, 'm')
  // A new storage remembers no chosen setup, so both loads read the stored text and 2 players
  // become 4.
  const nextRun = createPracticeStorage(store)
  expect(await nextRun.loadSetup('belote')).toEqual(setup)
  expect(await nextRun.loadGame('belote')).toMatchObject({ game: { setup } })
})
