import type { RealtimeStatus } from '@/core/topicRegistry'

/** How often a room is read again. Events bring its changes sooner while its topic is open. */
export const realtimePollInterval = (status: RealtimeStatus): number =>
  status === 'offline' ? 5_000 : 30_000

/** Whether the player holds a seat somewhere arrives by event alone while the notifications topic is live. */
export const activeRoomPollInterval = (status: RealtimeStatus): number | false =>
  status === 'live' ? false : 30_000
