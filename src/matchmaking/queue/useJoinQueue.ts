import { useIsMutating, useMutation } from '@tanstack/react-query'
import { router, useNavigation } from 'expo-router'
import { useAuth } from '@/core/auth'
import { backendCode } from '@/core/errors'
import { queryClient } from '@/core/queryClient'
import { t } from '@/messages'
import { findSeat } from '@/model/rooms/findSeat'
import { forgetRoom } from '@/model/rooms/forgetRoom'
import { rereadRoomsAndPoints } from '@/model/rooms/rereadRoomsAndPoints'
import { roomOnScreen } from '@/model/rooms/roomOnScreen'
import { haptic } from '@/ui/feedback/haptic'
import { requireOnline } from '@/ui/feedback/requireOnline'
import { joinMatchmaking, type MatchmakingJoinRow } from './queueRequests'
import { isSeatOf, type QueueJoinInput, queueRefusalKey, type QueueTarget, queueTarget } from './queueRules'
import { useLateSeat } from './useLateSeat'
import { queueScope } from './useLeaveQueue'

type JoinOptions = {
  /** Runs just before another screen opens. */
  beforeOpen?: () => void
  /** Shows the search where the player is, instead of on a screen of its own. */
  onSearch?: (code: string) => void
  /** Replaces the caller's screen while it is in front, instead of pushing a new one. */
  replace?: boolean
}

/** The one way into the queue. */
export function useJoinQueue() {
  const { user } = useAuth()
  const navigation = useNavigation()
  const mutationKey = ['matchmaking', 'join', user?.id ?? null]
  const request = useMutation({
    mutationKey,
    scope: queueScope,
    mutationFn: (input: QueueJoinInput) => joinOrFindSeat(input, user?.id),
    onSuccess: ({ code }) => forgetRoom(code),
    onSettled: () => rereadRoomsAndPoints(user?.id),
  })
  // Also the join of a sheet that has been closed since.
  const pending = useIsMutating({ mutationKey }) > 0
  const awaitLateSeat = useLateSeat(pending)

  function join(input: QueueJoinInput, { beforeOpen, onSearch, replace = false }: JoinOptions = {}) {
    // Taps that queued up on a busy phone all arrive before the buttons are drawn as disabled.
    if (queryClient.isMutating({ mutationKey })) return
    request.reset()
    if (!requireOnline()) return
    const enter = (row: JoinedRoom) => {
      awaitLateSeat(null)
      request.reset()
      haptic('success')
      const target = queueTarget(row, input.game)
      if (target.kind === 'search' && onSearch) return onSearch(target.code)
      // Seated again at the table on screen: its search goes on there.
      if (target.kind === 'search' && target.code === roomOnScreen()) return
      beforeOpen?.()
      requestAnimationFrame(() => open(target, replace && navigation.isFocused()))
    }
    // Unlike callbacks passed to `mutate`, these run even after the screen has unmounted.
    void request.mutateAsync(input).then(enter, error => {
      haptic('error')
      if (isUnanswered(error)) awaitLateSeat({ input, since: Date.now(), enter })
    })
  }

  return {
    join,
    pending,
    error: request.error && t(queueRefusalKey(request.error)),
    clearError: request.reset,
  }
}

type JoinedRoom = Pick<MatchmakingJoinRow, 'code' | 'status'>

async function joinOrFindSeat(input: QueueJoinInput, userId: string | undefined): Promise<JoinedRoom> {
  try {
    return await joinMatchmaking(input)
  } catch (error) {
    const room = isUnanswered(error) && (await findSeat(userId, held => isSeatOf(input, held)))
    if (!room) throw error
    return room
  }
}

const isUnanswered = (error: unknown) => backendCode(error) === ''

function open(target: QueueTarget, replace: boolean) {
  const { code } = target
  const go = replace ? router.replace : router.push
  if (target.kind === 'search') go({ pathname: '/match/[code]', params: { code, queue: '1' } })
  else go({ pathname: '/table/[game]/[code]', params: { game: target.game, code } })
}
