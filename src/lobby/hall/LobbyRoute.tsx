import { useLocalSearchParams } from 'expo-router'
import { parseGameParam, parseRoomParam } from '@/model/rooms/roomCode'
import { LobbyScreen } from './LobbyScreen'

export function LobbyRoute() {
  const { room, game } = useLocalSearchParams()
  const code = parseRoomParam(room)
  // A second invitation starts afresh.
  return <LobbyScreen key={code} initialCode={code} initialGame={parseGameParam(game)} />
}
