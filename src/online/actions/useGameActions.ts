import { onlineManager } from '@tanstack/react-query'
import { useState } from 'react'
import { apiPost } from '@/core/apiClient'
import { queryClient } from '@/core/queryClient'
import { useTransientMessage } from '@/table/notices/useTransientMessage'
import { haptic } from '@/ui/feedback/haptic'
import type { MatchSnapshot } from '../adapter'
import { type ActionOptions, type ActionTable, createActionLanes } from './actionLanes'
import type { GameActionRequest } from './gameAction'

const ERROR_MS = 4_500

/** What players do at one online table. */
export type GameActions<Snapshot extends MatchSnapshot = MatchSnapshot> = {
  /** Tells the player what went wrong, for a few seconds. */
  error: string | null
  /** A request of the player's is in flight. */
  pending: boolean
  pendingAction: string | null
  /** False when the request could not start. */
  run: (request: GameActionRequest, options?: ActionOptions<Snapshot>) => boolean
  showError: (message: string | null) => void
}

export function useGameActions<Snapshot extends MatchSnapshot>(
  table: ActionTable<Snapshot>,
  post = apiPost,
): GameActions<Snapshot> {
  const [error, showError] = useTransientMessage(ERROR_MS)
  const [pendingAction, setPending] = useState<string | null>(null)
  const [run] = useState(() =>
    createActionLanes<Snapshot>({
      post,
      cache: queryClient,
      isOnline: () => onlineManager.isOnline(),
      onPending: setPending,
      onError: message => {
        if (message) haptic('error')
        showError(message)
      },
    }),
  )
  return {
    error,
    pending: pendingAction !== null,
    pendingAction,
    run: (request, options) => run(table, request, options),
    showError,
  }
}
