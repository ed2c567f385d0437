import type { RealtimeStatus } from '@/core/topicRegistry'

/** How often a room is polled. Realtime events bring its changes sooner while its topic is live. */
export const realtimePollInterval = (status: RealtimeStatus): number =>
  status === 'offline' ? 5_000 : 30_000

/** The active room is not polled while the notifications topic is live: events keep it fresh. */
export const activeRoomPollInterval = (status: RealtimeStatus): number | false =>
  status === 'live' ? false : 30_000
