import { useEffect } from 'react'
import { AppState } from 'react-native'
import { heartbeatRoomHost } from '@/model/rooms/roomOperations'

const HOST_HEARTBEAT_INTERVAL_MS = 15_000

/** Tells the server that the host is still there. Without an id there is no table to keep open. */
export function useHostHeartbeat(roomId: string | null) {
  useEffect(() => {
    if (roomId === null) return
    // A beat that is lost is made up for by the next one.
    const beat = () => void heartbeatRoomHost(roomId).catch(() => {})
    beat()
    const timer = setInterval(beat, HOST_HEARTBEAT_INTERVAL_MS)
    // In the background the timer may stand still: the minute until the table closes starts anew there.
    const appState = AppState.addEventListener('change', beat)
    return () => {
      clearInterval(timer)
      appState.remove()
    }
  }, [roomId])
}
