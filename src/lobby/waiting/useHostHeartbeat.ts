import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useLeaseHeld } from '@/core/leaseHeld'
import { heartbeatRoomHost } from '@/model/rooms/roomOperations'

const HOST_HEARTBEAT_INTERVAL_MS = 15_000

/** Tells the server that the host is still there. Without an id there is no table to keep open. */
export function useHostHeartbeat(roomId: string | null) {
  const leaseHeld = useLeaseHeld()
  useEffect(() => {
    if (roomId === null || !leaseHeld) return
    // A failed heartbeat needs no retry: the next one follows in time.
    const beat = () => void heartbeatRoomHost(roomId).catch(() => {})
    beat()
    const timer = setInterval(beat, HOST_HEARTBEAT_INTERVAL_MS)
    // Timers may stop in the background: a heartbeat on leaving gives the host the server's whole timeout.
    const appState = AppState.addEventListener('change', beat)
    return () => {
      clearInterval(timer)
      appState.remove()
    }
  }, [roomId, leaseHeld])
}
