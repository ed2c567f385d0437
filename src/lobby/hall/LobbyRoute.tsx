import { useLocalSearchParams } from 'expo-router'
import { parseGameParam, parseRoomParam } from '@/model/rooms/roomCode'
import { LobbyScreen } from './LobbyScreen'

export function LobbyRoute() {
  const { room, game } = useLocalSearchParams()
  const code = parseRoomParam(room)
  // The key resets the screen for a second invite link.
  return <LobbyScreen key={code} initialCode={code} initialGame={parseGameParam(game)} />
}
