import type { RealtimeStatus } from '@/core/topicRegistry'
import { realtimePollInterval } from '@/model/rooms/pollIntervals'

/** While the notifications topic is live, events keep the lists fresh. They don't repeat a read that has failed. */
export const socialPollInterval = (status: RealtimeStatus, hasFailed: boolean): number | false =>
  status === 'live' && !hasFailed ? false : realtimePollInterval(status)
