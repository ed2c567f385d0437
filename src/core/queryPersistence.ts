import {
  dehydrate,
  type DehydratedState,
  hydrate,
  type Query,
  type QueryClient,
  type QueryKey,
} from '@tanstack/react-query'
import type { KeyValueStore } from '@/platform/keyValueStore'
import { parseJson } from '@/platform/storedJson'

export const PERSISTED_CACHE_KEY = 'Tarvelo:query-cache'
export const PERSIST_MAX_AGE_MS = 24 * 60 * 60 * 1000
/** Compared with the length of the record's text. */
export const PERSIST_MAX_BYTES = 512 * 1024
const PERSIST_VERSION = 2
const SAVE_DELAY_MS = 3_000

/** What a player sees first. Everything else is read afresh after a start. */
export const PERSISTED_QUERY_PREFIXES = [
  ['profile', 'me'],
  ['points', 'summary'],
  ['cafes', 'loyalty'],
  ['cafes', 'partners'],
  ['rooms', 'active'],
  ['social', 'snapshot'],
  ['ranking', 'game-points'],
  ['reactions', 'collection'],
] as const

export const isPersistedQueryKey = (key: QueryKey) =>
  PERSISTED_QUERY_PREFIXES.some(prefix => prefix.every((part, index) => key[index] === part))

/** A restored entry is invalidated from the start. It stays in the record until it is read again. */
export const shouldPersistQuery = ({ state, queryKey }: Query, restored: boolean) =>
  state.status === 'success' && (restored || !state.isInvalidated) && isPersistedQueryKey(queryKey)

export const persistBuster = (build: string) => `v${PERSIST_VERSION}:${build}`

type PersistedQueryCache = { buster: string; userId: string; savedAt: number; state: DehydratedState }

type Reader = { buster: string; userId: string | null; now: number }

/** Gives back the queries of a record that is this user's, this build's and young enough. */
export function readPersistedCache(text: string | null, reader: Reader): DehydratedState | null {
  const record = parseRecord(text)
  if (!record || !reader.userId) return null
  if (record.buster !== reader.buster || record.userId !== reader.userId) return null
  const isFresh = (time: unknown) =>
    typeof time === 'number' && time <= reader.now && reader.now - time <= PERSIST_MAX_AGE_MS
  if (!isFresh(record.savedAt)) return null
  const queries = Array.isArray(record.state?.queries) ? record.state.queries : []
  return {
    mutations: [],
    queries: queries.filter(
      query =>
        Array.isArray(query?.queryKey) &&
        isPersistedQueryKey(query.queryKey) &&
        query.state?.status === 'success' &&
        isFresh(query.state.dataUpdatedAt ?? 0),
    ),
  }
}

const parseRecord = (text: string | null) => parseJson(text) as Partial<PersistedQueryCache> | null

/** One long list must not keep the others from being saved. */
function withoutLongest(queries: DehydratedState['queries']) {
  const lengths = queries.map(query => JSON.stringify(query).length)
  return queries.toSpliced(lengths.indexOf(Math.max(...lengths)), 1)
}

type Parts = {
  cache: QueryClient
  storage: KeyValueStore
  build: string
  /** The player whose session lies on the device. */
  savedUserId: () => Promise<string | null>
  now?: () => number
  saveDelayMs?: number
}

/** Saves a chosen part of the cache for one player and one build, and restores it once, when it is made. */
export function createQueryPersister({
  cache,
  storage,
  build,
  savedUserId,
  now = Date.now,
  saveDelayMs = SAVE_DELAY_MS,
}: Parts) {
  const buster = persistBuster(build)
  const createdAt = now()
  /** Undefined until it is known who is signed in. */
  let userId: string | null | undefined
  let held = false
  let dirty = false
  let discarded = false
  let timer: ReturnType<typeof setTimeout> | undefined

  const restore = async () => {
    const [text, savedUser] = await Promise.all([storage.getItem(PERSISTED_CACHE_KEY), savedUserId()])
    const state = readPersistedCache(text, { buster, userId: savedUser, now: now() })
    if (!state) return
    // However young an entry is, it may have changed while the application was closed.
    for (const query of state.queries) query.state.isInvalidated = true
    hydrate(cache, state)
  }

  /** True for data that was fetched since this start, and not restored. */
  const readThisRun = (dataUpdatedAt: number) => dataUpdatedAt > 0 && dataUpdatedAt >= createdAt

  const isRestored = ({ state }: Query) => state.data !== undefined && !readThisRun(state.dataUpdatedAt)

  const removeRecord = () => void storage.removeItem(PERSISTED_CACHE_KEY).catch(() => {})

  const stopTimer = () => {
    clearTimeout(timer)
    timer = undefined
  }

  const saveSoon = () => {
    timer ??= setTimeout(flush, saveDelayMs)
  }

  const flush = () => {
    stopTimer()
    if (!dirty || !userId || held) return
    dirty = false
    const state = dehydrate(cache, {
      shouldDehydrateQuery: query => shouldPersistQuery(query, isRestored(query)),
    })
    const record: PersistedQueryCache = { buster, userId, savedAt: now(), state }
    let text = JSON.stringify(record)
    while (text.length > PERSIST_MAX_BYTES && state.queries.length > 1) {
      state.queries = withoutLongest(state.queries)
      text = JSON.stringify(record)
    }
    // The older record stays when this one is too long, or can't be written.
    if (text.length <= PERSIST_MAX_BYTES) storage.setItem(PERSISTED_CACHE_KEY, text).catch(() => {})
  }

  cache.getQueryCache().subscribe(event => {
    const succeeded = event.type === 'updated' && event.action.type === 'success'
    if (!succeeded || !userId || !isPersistedQueryKey(event.query.queryKey)) return
    dirty = true
    saveSoon()
  })

  return {
    /** Completes when the restore is over, whatever came of it. */
    restored: restore().catch(() => {}),
    flush,
    setUser: (next: string | null) => {
      if (next === userId) return
      userId = next
      if (userId) return
      stopTimer()
      dirty = false
      removeRecord()
    },
    /** While held, nothing is saved: the cache may hold answers to requests without the player's token. */
    setHeld: (next: boolean) => {
      if (next === held) return
      held = next
      if (!held && dirty && userId) saveSoon()
    },
    readThisRun,
    holdsRestored: () => !discarded && cache.getQueryCache().getAll().some(isRestored),
    /** Takes all restored data out of the cache, and the record off the device. */
    discardRestored: () => {
      discarded = true
      cache.removeQueries({ predicate: isRestored })
      removeRecord()
    },
  }
}
