import type { PresenceState } from '@/core/topicRegistry'

export const MAX_PRESENCE_TOPICS = 30

/** The friends whose presence is followed, as one text that stays the same while they do. */
export const presenceWatchKey = (ids: readonly string[]): string =>
  [...new Set(ids)].slice(0, MAX_PRESENCE_TOPICS).toSorted().join(',')

export const hasPresence = (state: PresenceState): boolean =>
  Object.values(state).some(entries => entries.length > 0)

/** The same set when nothing changes, which spares a render. */
export function withPresence(present: ReadonlySet<string>, id: string, online: boolean): ReadonlySet<string> {
  if (present.has(id) === online) return present
  const next = new Set(present)
  if (online) next.add(id)
  else next.delete(id)
  return next
}
