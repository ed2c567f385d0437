import { z } from 'zod'
import type { GameKey } from '@/model/games'
import type { MatchSnapshot } from '../adapter'

const pushSchema = z.object({
  game: z.string(),
  roomId: z.string().min(1),
  snapshot: z.unknown(),
  version: z.int().positive(),
})

type Push<Snapshot> = {
  event: string
  payload: unknown
  game: GameKey
  roomId: string
  cached: Snapshot | null
  read: (raw: unknown) => Snapshot | null
}

/** The snapshot in a realtime broadcast, if it belongs to this table and is newer than the cached one. */
export function pushedSnapshot<Snapshot extends MatchSnapshot>({
  event,
  payload,
  game,
  roomId,
  cached,
  read,
}: Push<Snapshot>): Snapshot | null {
  const push = event === 'match_snapshot' ? pushSchema.safeParse(payload).data : undefined
  if (push?.game !== game || push.roomId !== roomId) return null
  const snapshot = read(push.snapshot)
  if (snapshot?.roomId !== roomId || snapshot.version !== push.version) return null
  return cached && cached.version >= snapshot.version ? null : snapshot
}
