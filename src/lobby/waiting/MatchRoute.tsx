/*
 * Turns the route's code and queue parameters into a room link and chooses between a loading
 * screen, the sign-in prompt and the waiting room, depending on what is known of the viewer.
 */
import { useLocalSearchParams } from 'expo-router'
import { normalizeRoomCode } from '@/model/rooms/roomCode'
import { useRoomOnScreen } from '@/model/rooms/useRoomOnScreen'
import { useOnlineViewer } from '@/online/useOnlineViewer'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { PlayerWaitingRoom } from './PlayerWaitingRoom'
import { type RoomLink, SignInToJoin } from './RoomNotices'

/** The screen behind a room code. The key resets it for another code. */
export function MatchRoute() {
  const params = useLocalSearchParams()
  // A missing or repeated parameter is not a string and becomes the empty code.
  const code = typeof params.code === 'string' ? normalizeRoomCode(params.code) : ''
  useRoomOnScreen(code)
  return <WaitingRoomScreen key={code} code={code} queued={params.queue === '1'} />
}

function WaitingRoomScreen(link: RoomLink) {
  const { status, viewer } = useOnlineViewer()
  // Checked before the viewer, so the sign-in prompt doesn't flash up while the account loads.
  if (status === 'loading') return <LoadingScreen />
  return viewer ? <PlayerWaitingRoom {...link} viewer={viewer} /> : <SignInToJoin {...link} />
}
