import type { RealtimeStatus } from '@/core/topicRegistry'
import { realtimePollInterval } from '@/model/rooms/pollIntervals'

/** No polling while the notifications topic is live: events keep the lists fresh. */
export const socialPollInterval = (status: RealtimeStatus): number | false =>
  status === 'live' ? false : realtimePollInterval(status)
