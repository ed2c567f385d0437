import { backendNow } from '@/core/backendTime'
import { type MessageKey, t } from '@/messages'
import type { RoomSummary } from '@/model/roomSummary'
import type { Team } from '@/model/teams'
import type { SoundKey } from '@/ui/feedback/sound'
import type { ChkobbaPointEvent } from '../matchSchema'
import { sideName } from './sides'

type PointKind = ChkobbaPointEvent['kind']

export type ChkobbaCheerBanner = { id: string; kind: PointKind; title: string; message: string }

const points: Record<PointKind, { name: MessageKey; sound: SoundKey }> = {
  chkobba: { name: 'rules.chkobba.sweepTitle', sound: 'chkobba-chkobba' },
  karta: { name: 'rules.chkobba.chipKarta', sound: 'chkobba-karta' },
  dinari: { name: 'rules.chkobba.chipDinari', sound: 'chkobba-dinari' },
  bermila: { name: 'rules.chkobba.chipBermila', sound: 'chkobba-bermila' },
  el7aya: { name: 'rules.chkobba.chipEl7aya', sound: 'chkobba-el7aya' },
}

export const cheerSound = (kind: PointKind): SoundKey => points[kind].sound

/** What the table calls out for a point. */
export function chkobbaCheer(
  { id, kind, scorerSeat, team }: ChkobbaPointEvent,
  room: RoomSummary,
  viewerTeam: Team,
): ChkobbaCheerBanner {
  const point = t(points[kind].name)
  const scorer = kind === 'chkobba' && room.seats.find(seat => seat.seatIndex === scorerSeat)
  return {
    id,
    kind,
    title: `${point} +1`,
    message: scorer
      ? t('chkobba.cheerPlayer', { player: scorer.displayName })
      : t('chkobba.cheerTeam', { team: sideName(team, room, viewerTeam), point }),
  }
}

/** The points of one match that are still to be cheered, the next one first. */
export type CheerQueue = {
  matchId: string | null
  seen: ReadonlySet<string>
  waiting: readonly ChkobbaPointEvent[]
}

type Watching = {
  /** The application is out of sight: what arrives now counts as seen, and so does what waits. */
  away: boolean
  /** Points made earlier count as seen. In milliseconds, by this phone's clock. */
  since: number
}

/** Queues the points that are new. Those that a match already had when it was first seen are skipped. */
export function queueCheers(
  queue: CheerQueue,
  matchId: string | null,
  pointEvents: readonly ChkobbaPointEvent[],
  { away, since }: Watching,
): CheerQueue {
  if (matchId === null) return queue
  const fresh = pointEvents.filter(({ id }) => !queue.seen.has(id))
  const goesOn = matchId === queue.matchId
  if (goesOn && fresh.length === 0 && !(away && queue.waiting.length > 0)) return queue
  const news = fresh.filter(({ timestamp }) => Date.parse(timestamp) >= backendNow(since))
  return {
    matchId,
    seen: new Set([...queue.seen, ...fresh.map(({ id }) => id)]),
    waiting: goesOn && !away ? [...queue.waiting, ...news] : [],
  }
}
