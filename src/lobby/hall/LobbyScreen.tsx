/*
 * Runs the lobby: it shows either the way back to the player's active table or the panel for
 * starting a game, with the join form below. The form stays visible beside an active table only
 * when an invite code opened the lobby. The chosen game lives in the screen, and the code, its
 * error and the join request live in a hook whose result is spread onto the form. A successful
 * join leads on to the match screen.
 */
import { router } from 'expo-router'
import { useState } from 'react'
import { useAuth } from '@/core/auth'
import { buildReturnPath, goToSignIn } from '@/core/returnPath'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { forgetRoom } from '@/model/rooms/forgetRoom'
import { isRoomCodeLike, normalizeRoomCode } from '@/model/rooms/roomCode'
import { useActiveRoom } from '@/model/rooms/useActiveRoom'
import { useRoomOperations } from '@/model/rooms/useRoomOperations'
import { haptic } from '@/ui/feedback/haptic'
import { requireOnline } from '@/ui/feedback/requireOnline'
import { usePullToRefresh } from '@/ui/feedback/usePullToRefresh'
import { AppHeader } from '@/ui/shell/AppHeader'
import { Screen } from '@/ui/shell/Screen'
import { openLaunch } from '../openLaunch'
import { joinErrorMessage } from '../roomErrors'
import { ActiveRoomNotice } from './ActiveRoomNotice'
import { JoinByCode } from './JoinByCode'
import { QuickPlayPanel } from './QuickPlayPanel'

type Props = {
  /** From the invite link that opened the lobby. */
  initialCode: string | null
  initialGame: GameKey | null
}

export function LobbyScreen({ initialCode, initialGame }: Props) {
  const signedIn = useAuth().user !== null
  const { data: activeRoom, refetch } = useActiveRoom()
  const refreshControl = usePullToRefresh(refetch)
  // The invite's game counts only on mount; later changes to the prop don't move the selection.
  const [game, setGame] = useState(initialGame ?? 'chkobba')
  const joining = useJoinByCode(initialCode ?? '')
  // Carries the invite's code and game through sign-in, so a guest returns to the same lobby.
  const returnTo = buildReturnPath('/lobby', { room: initialCode, game: initialGame })
  return (
    <Screen
      header={<AppHeader title={t('lobby.title')} />}
      refreshControl={signedIn ? refreshControl : undefined}
      bottomInset
    >
      {activeRoom ? (
        <ActiveRoomNotice room={activeRoom} />
      ) : (
        <QuickPlayPanel
          signedIn={signedIn}
          selectedGame={game}
          onSelectGame={setGame}
          onWithFriends={() => openLaunch(game, { signedIn })}
          onSignIn={() => goToSignIn(returnTo)}
        />
      )}
      {(!activeRoom || initialCode) && <JoinByCode signedIn={signedIn} returnTo={returnTo} {...joining} />}
    </Screen>
  )
}

/**
 * Keeps the typed code and its error next to the join request, in the shape the form's props
 * expect.
 */
function useJoinByCode(initialCode: string) {
  const { join } = useRoomOperations()
  const [code, setCode] = useState(initialCode)
  const [error, setError] = useState<string>()

  // Checks the code's shape itself and doesn't rely on the form having done so. A malformed code
  // stops here with a message and a warning haptic, before any request is made.
  const submit = (typed: string) => {
    const wanted = normalizeRoomCode(typed)
    if (!isRoomCodeLike(wanted)) {
      setError('Enter the room code your host shared.')
      return haptic('warning')
    }
    // Cleared before the online check, so an old message doesn't linger when the attempt ends
    // there.
    setError(undefined)
    if (!requireOnline()) return
    join.mutate(wanted, {
      onSuccess: room => {
        haptic('success')
        forgetRoom(room.code)
        router.push({ pathname: '/match/[code]', params: { code: room.code } })
      },
      onError: failure => {
        setError(joinErrorMessage(failure, { code: wanted }))
        haptic('error')
      },
    })
  }

  return {
    code,
    error,
    pending: join.isPending,
    onSubmit: submit,
    // An error belongs to the code that was sent, so any edit removes it.
    onChangeCode: (next: string) => {
      setCode(next)
      setError(undefined)
    },
  }
}
