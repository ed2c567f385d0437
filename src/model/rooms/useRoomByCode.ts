/*
 * Caches one room under the detail key of its code, which realtime events can invalidate, and
 * polls it at an interval that depends on the realtime status. An empty code reads nothing.
 */
import { useQuery } from '@tanstack/react-query'
import type { RealtimeStatus } from '@/core/topicRegistry'
import { realtimePollInterval } from './pollIntervals'
import { roomKeys } from './roomKeys'
import { fetchRoomByCode } from './roomReads'

/** Holds null for a room that is gone. */
export const useRoomByCode = (code: string, realtimeStatus: RealtimeStatus, enabled = true) =>
  useQuery({
    queryKey: roomKeys.detail(code),
    queryFn: ({ signal }) => fetchRoomByCode(code, signal),
    enabled: enabled && code !== '',
    staleTime: 5_000,
    refetchInterval: realtimePollInterval(realtimeStatus),
  })
