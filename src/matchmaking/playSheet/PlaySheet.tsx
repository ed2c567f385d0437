import { router } from 'expo-router'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import type { GameKey } from '@/model/games'
import { useGamePoints } from '@/model/points/useGamePoints'
import { roomKeys } from '@/model/rooms/roomKeys'
import type { RoomSummary } from '@/model/roomSummary'
import { queueSizes } from '../queue/queueRules'
import { useJoinQueue } from '../queue/useJoinQueue'
import { useLeaveQueue, useLeaveQueueOnUnmount } from '../queue/useLeaveQueue'
import { searchCloseAction } from '../search/searchPhase'
import { PlaySheetView } from './PlaySheetView'
import { SheetSearch } from './SheetSearch'

type Props = {
  game: GameKey
  /** The player is still where the sheet was opened. */
  inPlace: boolean
  onClose: () => void
  /** Opens the sheet where the player is now. */
  onReopen: () => void
}

/** From a game's play button to its table: the stake is chosen, and the search runs, in one sheet. */
export function PlaySheet({ game, inPlace, onClose, onReopen }: Props) {
  const userId = useAuth().user?.id ?? ''
  const balance = useGamePoints().data?.balance ?? null
  const [players, setPlayers] = useState(queueSizes(game).initial)
  const [code, setCode] = useState<string | null>(null)
  const queue = useJoinQueue()
  const leaveQueue = useLeaveQueue()
  const isOpen = useIsMounted()
  const hasLeft = useRef(false)

  const closeAction = () =>
    code && userId && !hasLeft.current
      ? searchCloseAction(queryClient.getQueryData<RoomSummary | null>(roomKeys.detail(code)), userId)
      : 'close'
  useLeaveQueueOnUnmount(() => (closeAction() === 'leave' ? code : null))

  const close = () => {
    queue.clearError()
    onClose()
  }

  // A search stays in sight on any screen: unseen, the seat would be lost, or the match would start without the player.
  const isLeft = !inPlace && code === null && !queue.pending
  const closeLeft = useEffectEvent(close)
  useEffect(() => {
    if (isLeft) closeLeft()
  }, [isLeft])

  /** The sheet must be gone before another screen comes. */
  const closeAndOpen = (open: () => void) => {
    close()
    requestAnimationFrame(open)
  }

  const play = (stake: number) =>
    queue.join(
      { game, players, stake },
      {
        beforeOpen: close,
        // If the sheet was closed before the answer came, the seat is given up again.
        onSearch: joined => (isOpen() ? setCode(joined) : leaveQueue(joined)),
      },
    )

  const requestClose = () => {
    if (closeAction() !== 'stay') close()
  }

  return (
    <PlaySheetView
      game={game}
      visible={!isLeft}
      onClose={requestClose}
      balance={balance}
      players={players}
      onPlayersChange={size => {
        queue.clearError()
        setPlayers(size)
      }}
      onPlay={play}
      onEarnMore={() => closeAndOpen(() => router.navigate('/daily-claim'))}
      pending={queue.pending}
      error={queue.error}
      search={
        code !== null &&
        userId !== '' && (
          <SheetSearch
            code={code}
            userId={userId}
            onLeft={() => {
              hasLeft.current = true
              close()
            }}
            onSearchAgain={() => {
              queue.clearError()
              setCode(null)
              onReopen()
            }}
            onSeated={({ game: played, code: table }) =>
              closeAndOpen(() =>
                router.push({ pathname: '/table/[game]/[code]', params: { game: played, code: table } }),
              )
            }
          />
        )
      }
    />
  )
}

function useIsMounted(): () => boolean {
  const mounted = useRef(false)
  useEffect(() => {
    mounted.current = true
    return () => {
      mounted.current = false
    }
  }, [])
  return () => mounted.current
}
