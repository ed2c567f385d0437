import { useMutation } from '@tanstack/react-query'
import { router } from 'expo-router'
import { useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import { t } from '@/messages'
import { pointsKeys } from '@/model/points/gamePoints'
import { forgetRoom } from '@/model/rooms/forgetRoom'
import { roomKeys } from '@/model/rooms/roomKeys'
import { roomOnScreen } from '@/model/rooms/roomOnScreen'
import { haptic } from '@/ui/feedback/haptic'
import { requireOnline } from '@/ui/feedback/requireOnline'
import { joinMatchmaking, type MatchmakingJoinRow } from './queueRequests'
import { type QueueJoinInput, queueRefusalKey, type QueueTarget, queueTarget } from './queueRules'

type JoinOptions = {
  /** Runs just before another screen opens. */
  beforeOpen?: () => void
  /** Shows the search where the player is, instead of on a screen of its own. */
  onSearch?: (code: string) => void
  /** Nobody comes back to the current screen by going back. */
  replace?: boolean
}

/** The one way into the queue. */
export function useJoinQueue() {
  const { user } = useAuth()
  const request = useMutation({
    mutationKey: ['matchmaking', 'join', user?.id ?? null],
    mutationFn: joinMatchmaking,
    onSuccess: ({ code }) => forgetRoom(code),
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey: roomKeys.all })
      if (user) void queryClient.invalidateQueries({ queryKey: pointsKeys.summary(user.id), exact: true })
    },
  })

  function join(input: QueueJoinInput, { beforeOpen, onSearch, replace = false }: JoinOptions = {}) {
    if (request.isPending) return
    request.reset()
    if (!requireOnline()) return
    const enter = (row: MatchmakingJoinRow) => {
      haptic('success')
      const target = queueTarget(row, input.game)
      if (target.kind === 'search' && onSearch) return onSearch(target.code)
      // Seated again at the table on screen: its search goes on there.
      if (target.kind === 'search' && target.code === roomOnScreen()) return
      beforeOpen?.()
      requestAnimationFrame(() => open(target, replace))
    }
    // Unlike callbacks given to the request, these run even when the screen is gone by then.
    void request.mutateAsync(input).then(enter, () => haptic('error'))
  }

  return {
    join,
    pending: request.isPending,
    error: request.error && t(queueRefusalKey(request.error)),
    clearError: request.reset,
  }
}

function open(target: QueueTarget, replace: boolean) {
  const { code } = target
  const go = replace ? router.replace : router.push
  if (target.kind === 'search') go({ pathname: '/match/[code]', params: { code, queue: '1' } })
  else go({ pathname: '/table/[game]/[code]', params: { game: target.game, code } })
}
