import type { RealtimeStatus } from '@/core/topicRegistry'
import { realtimePollInterval } from '@/model/rooms/pollIntervals'

/** While the notifications topic is live, events alone bring the news of friends. */
export const socialPollInterval = (status: RealtimeStatus): number | false =>
  status === 'live' ? false : realtimePollInterval(status)
