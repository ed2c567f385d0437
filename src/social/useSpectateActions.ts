/*
 * Sends the answer to a request to watch, or the cancelling of one, as two separate mutations with
 * the same handling of their outcome. Success rereads the social queries, and failure shows a
 * toast.
 */
import { AppError } from '@/core/errors'
import { useSingleMutation } from '@/core/hooks/useSingleMutation'
import { callProcedure } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import { toast } from '@/ui/feedback/toast'
import { socialKeys } from './socialKeys'
import { spectateActionMessage } from './spectateFailures'

type Answer = { requestId: string; approve: boolean }

async function respondSpectate({ requestId, approve }: Answer) {
  const data = await callProcedure(
    'respond_spectate',
    { p_request_id: requestId, p_approve: approve },
    { failure: 'Could not answer that spectator request.' },
  )
  // A call can go through and still have changed nothing. Throwing turns that empty result into a
  // failure, so the player gets a message instead of a silent success.
  if (!data) throw new AppError('SPECTATE_EXPIRED', 'That spectator request expired.')
}

async function cancelSpectate(requestId: string) {
  const data = await callProcedure(
    'exit_spectator',
    { p_request_id: requestId },
    { failure: 'Could not cancel that spectator request.' },
  )
  if (!data) throw new AppError('INVALID_INPUT', 'That spectator request is no longer active.')
}

/**
 * onSuccess returns the promise of the refetch, so the mutation stays pending until the active
 * lists have been read again.
 */
const outcome = {
  onSuccess: () => queryClient.invalidateQueries({ queryKey: socialKeys.all }),
  onError: (error: Error) => toast.error(spectateActionMessage(error)),
}

/** Answers a friend's request to watch, and cancels the player's own. */
export const useSpectateActions = () => ({
  respond: useSingleMutation({ mutationFn: respondSpectate, ...outcome }),
  cancel: useSingleMutation({ mutationFn: cancelSpectate, ...outcome }),
})
