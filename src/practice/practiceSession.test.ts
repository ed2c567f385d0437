/*
 * Runs the session against a store that can be held up or made to refuse, to pin down when a game
 * is dealt, resumed, saved or left alone. Passing an existing storage to openTable gives a second
 * table in the same run of the application; a new storage over the same store acts like a later
 * run. Writes take time, so flush is awaited before a saved game is looked up in the store.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createPracticeSession, type PracticeGameFactories } from './practiceSession'
import type { PracticeSetup } from './practiceSetup'
import { createPracticeStorage, practiceGameKey, practiceSetupKey } from './practiceStorage'
import { createUnsteadyStore } from './unsteadyStoreFixture'

const NOON = Date.parse('2026-01-01T12:00:00Z')
const TURN_MS = 15_000
const key = practiceGameKey('chkobba')

type Match = { name: string; turnExpiresAt: string | null }

const setupOf = (players: number): PracticeSetup => ({ difficulty: 'easy', players, rules: {} })
const turnFrom = (time: number) => new Date(time + TURN_MS).toISOString()
/**
 * The turn ends 15 seconds after the faked present, so a test that moves the clock must do so
 * before calling this.
 */
const played = (name: string): Match => ({ name, turnExpiresAt: turnFrom(Date.now()) })
const savedGame = (match: unknown, setup = setupOf(4)) => JSON.stringify({ match, setup, version: 1 })

/**
 * An engine cut down to what the session asks of it. It refuses three players, and a stored match
 * without a name can't be parsed.
 */
const factories: PracticeGameFactories<Match> = {
  create: ({ players }) => (players === 3 ? null : played(`dealt for ${players}`)),
  parse: stored => ((stored as Match).name ? (stored as Match) : null),
  refreshClock: (match, time) => ({ ...match, turnExpiresAt: turnFrom(time) }),
}

// Only Date is faked, so promises settle as usual while the time changes just when a test sets it.
beforeEach(() => void vi.useFakeTimers({ now: NOON, toFake: ['Date'] }))
afterEach(() => void vi.useRealTimers())

/** A table of chkobba. Tables that share a storage are opened in the same run of the application. */
function openTable(store: ReturnType<typeof createUnsteadyStore>, storage = createPracticeStorage(store)) {
  const onDeal = vi.fn<(setup: PracticeSetup) => void>()
  const session = createPracticeSession<Match>({
    ...factories,
    game: 'chkobba',
    fallbackSetup: setupOf(2),
    storage,
    onDeal,
  })
  return { session, storage, onDeal, shown: () => session.getState().match }
}

const onDevice = (store: ReturnType<typeof createUnsteadyStore>): Match =>
  JSON.parse(store.records.get(key)!).match

test('a game that was left goes on where it stood, with a full turn and no second record', async () => {
  const store = createUnsteadyStore()
  const first = openTable(store)
  await first.session.hydrate()
  expect(first.onDeal).toHaveBeenCalledExactlyOnceWith(setupOf(2))
  first.session.apply(played('after one move'))
  first.session.apply(played('after two moves'))
  await first.session.flush()
  const record = store.records.get(key)

  // An hour later the stored turn has long run out, so the resumed one must be counted from this
  // moment.
  vi.setSystemTime(NOON + 3_600_000)
  const next = openTable(store)
  await next.session.hydrate()
  expect(next.session.getState()).toMatchObject({ ready: true, moveCount: 0, setup: setupOf(2), kept: true })
  expect(next.shown()).toEqual({ name: 'after two moves', turnExpiresAt: turnFrom(NOON + 3_600_000) })
  expect(next.onDeal).not.toHaveBeenCalled()
  // Resuming refreshes the clock on screen but writes nothing, so the record is still the same
  // string.
  expect(store.records.get(key)).toBe(record)
})

test('moves made while the device is slow are stored in their order', async () => {
  const store = createUnsteadyStore()
  const { session } = openTable(store)
  await session.hydrate()
  // Holding the device lets both moves be made before their writes can finish.
  const release = store.hold()
  session.apply(played('first'))
  session.apply(played('second'))
  release()
  await session.flush()
  expect(onDevice(store).name).toBe('second')
})

test('a saved game that could not be read is left alone, and is there again once the device answers', async () => {
  const store = createUnsteadyStore({ [key]: savedGame(played('old game')) })
  // Not the same as finding no game: hydrate sets known to null, which equals no count of changes,
  // and so this table's saves are skipped.
  store.refused.getItem = true
  const { session, storage, onDeal, shown } = openTable(store)
  await session.hydrate()
  expect(shown()?.name).toBe('dealt for 2')
  expect(onDeal).toHaveBeenCalledOnce()

  // That the device answers again changes nothing for this table. Neither a move, nor a restart,
  // nor a refused deal may touch the record it never read.
  store.refused.getItem = false
  session.apply(played('in memory only'))
  session.restart()
  session.start(setupOf(3))
  await session.flush()
  expect(onDevice(store).name).toBe('old game')
  expect(session.getState().kept).toBe(false)

  const next = openTable(store, storage)
  await next.session.hydrate()
  expect(next.shown()?.name).toBe('old game')
})

test('of two tables, the one left open never writes over what the other has saved since', async () => {
  const store = createUnsteadyStore()
  const left = openTable(store)
  await left.session.hydrate()
  left.session.apply(played('before'))
  expect(left.session.isOutdated()).toBe(false)

  const next = openTable(store, left.storage)
  await next.session.hydrate()
  // The second table has only read so far, so the count of changes is the same and both still know
  // the record.
  expect(left.session.isOutdated()).toBe(false)
  // Raises the count in the shared storage. The table that saved takes note of it, the one left
  // open still has the old count.
  next.session.apply(played('played on'))
  expect(left.session.isOutdated()).toBe(true)
  // This move still shows at its own table, but save passes over it.
  left.session.apply(played('older'))
  await Promise.all([left.session.flush(), next.session.flush()])
  expect(onDevice(store).name).toBe('played on')
})

test('a game that the device refused to save stays at its table, whatever another one saves', async () => {
  const store = createUnsteadyStore()
  const left = openTable(store)
  await left.session.hydrate()
  store.refused.setItem = true
  left.session.apply(played('in memory only'))
  await left.session.flush()

  store.refused.setItem = false
  const next = openTable(store, left.storage)
  await next.session.hydrate()
  next.session.apply(played('played on'))
  // A table is outdated only while its game is kept. The refused write set kept to false, so this
  // table holds the sole copy of its game and must not give it up.
  expect(left.session.isOutdated()).toBe(false)
  left.session.apply(played('and next'))
  await Promise.all([left.session.flush(), next.session.flush()])
  expect(onDevice(store).name).toBe('played on')
  expect(left.session.getState().kept).toBe(false)
})

test('a saved game that makes no sense is replaced by a deal from the last setup', async () => {
  const store = createUnsteadyStore({
    [key]: savedGame({ nameless: true }, setupOf(2)),
    [practiceSetupKey('chkobba')]: JSON.stringify(setupOf(4)),
  })
  const { session } = openTable(store)
  // Without a name the match does not parse. The deal then takes the setup stored on its own, for
  // four, and not the one saved along with the match, for two.
  await session.hydrate()
  await session.flush()
  expect(onDevice(store).name).toBe('dealt for 4')
})

test('a new game ordered while the old table still saves is dealt anew', async () => {
  const store = createUnsteadyStore()
  const left = openTable(store)
  await left.session.hydrate()
  const release = store.hold()
  left.session.apply(played('last move of the old game'))
  // Ends a hydration that is under way, but does not call back a write already ordered.
  left.session.dispose()
  // Ordered after the last save of the old game. If the save came through later than this, the
  // next table would resume the old game instead of dealing for four.
  void left.storage.clearGame('chkobba')
  void left.storage.saveSetup('chkobba', setupOf(4))
  const next = openTable(store, left.storage)
  const hydrated = next.session.hydrate()
  release()
  await hydrated
  await next.session.flush()
  expect(next.shown()?.name).toBe('dealt for 4')
  expect(onDevice(store).name).toBe('dealt for 4')
})

test('a full device stops no game, and the table knows that it is not kept', async () => {
  const store = createUnsteadyStore()
  store.refused.setItem = true
  const { session, shown } = openTable(store)
  await session.hydrate()
  session.apply(played('next'))
  await session.flush()
  expect(shown()?.name).toBe('next')
  expect(session.getState().kept).toBe(false)

  store.refused.setItem = false
  // A refused write does not cut the table off from its record, so the next move tries again and
  // kept turns true.
  session.apply(played('and next'))
  await session.flush()
  expect(session.getState().kept).toBe(true)
})

test('a game given up for a new one does not come back from a device that is full', async () => {
  const store = createUnsteadyStore()
  const { session } = openTable(store)
  await session.hydrate()
  session.apply(played('old game'))
  await session.flush()
  store.refused.setItem = true
  // Clears the record before it saves the new deal. The save is refused here, so without the
  // clearing the next table would find the old game.
  session.restart()
  await session.flush()
  const next = openTable(store)
  await next.session.hydrate()
  expect(next.shown()?.name).toBe('dealt for 2')
})

test('a table that the engine refuses is ready without a match, and leaves no saved game', async () => {
  const store = createUnsteadyStore()
  const { session, onDeal } = openTable(store)
  await session.hydrate()
  session.start(setupOf(3))
  await session.flush()
  // The count is 2 because start counts the refused deal for three as well as the first one for
  // two.
  expect(session.getState()).toMatchObject({ match: null, moveCount: 2, ready: true, setup: setupOf(3) })
  expect(onDeal).toHaveBeenCalledOnce()
  // The refused deal also cleared the record of the game before it.
  expect(store.records.has(key)).toBe(false)
})

test('the clock stands still out of sight: no turn runs out, and coming back gives a full one', async () => {
  const store = createUnsteadyStore({ [key]: savedGame(played('saved')) })
  const { session, shown } = openTable(store)
  // Paused before the game is there, so even the resumed match comes on screen without an end to
  // its turn.
  session.pauseClock()
  await session.hydrate()
  expect(shown()).toEqual({ name: 'saved', turnExpiresAt: null })

  session.apply(played('moved'))
  await session.flush()
  expect(shown()).toEqual({ name: 'moved', turnExpiresAt: null })
  // The device has the match as it was played, with the end of turn that the screen leaves out.
  expect(onDevice(store)).toEqual(played('moved'))

  vi.setSystemTime(NOON + 60_000)
  session.resumeClock()
  // The new turn is counted from the return a minute later, not from the move.
  expect(shown()).toEqual({ name: 'moved', turnExpiresAt: turnFrom(NOON + 60_000) })
  session.pauseClock()
  expect(shown()?.turnExpiresAt).toBeNull()
})

test('a table left before its game is there neither deals nor saves', async () => {
  const store = createUnsteadyStore()
  const { session, onDeal } = openTable(store)
  const release = store.hold()
  const hydrated = session.hydrate()
  // Raises the hydration number while the load is still waiting. Afterwards hydrate finds its own
  // number outdated and returns before it deals.
  session.dispose()
  release()
  await hydrated
  expect(session.getState()).toMatchObject({ match: null, ready: false })
  expect(onDeal).not.toHaveBeenCalled()
  expect(store.records.size).toBe(0)
})
