import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react'
import { useAppActive } from '@/core/foreground'
import { pollMatchmaking } from '../queue/queueRequests'
import {
  atDeadline,
  createMatchmakingPoller,
  idlePollState,
  type MatchmakingPollState,
  reportedPollState,
} from './matchmakingPoller'

type Options = {
  code: string
  /** When the player sat down there; null while they don't. A seat that is taken again is followed anew. */
  seatedSince: string | null
}

/** Polls the queue about a room while the app is in the foreground. */
export function useMatchmakingPoll({ code, seatedSince }: Options) {
  const [state, setState] = useState<MatchmakingPollState>({ ...idlePollState, code })
  const current = useRef<ReturnType<typeof createMatchmakingPoller>>(null)
  const active = useAppActive()

  const startIfActive = useEffectEvent(() => {
    if (active) current.current?.resume()
  })
  useEffect(() => {
    if (seatedSince === null || code === '') return
    const poller = createMatchmakingPoller({ code, poll: pollMatchmaking, onState: setState })
    current.current = poller
    startIfActive()
    return poller.stop
  }, [code, seatedSince])

  useEffect(() => {
    if (active) current.current?.resume()
    else current.current?.pause()
  }, [active])

  return reportedPollState(state, code)
}

/** Turns true by itself when the time has come. */
export const useDeadlinePassed = (deadline: number | null): boolean =>
  useSyncExternalStore(
    passed => (deadline === null ? () => {} : atDeadline(deadline, passed)),
    () => deadline !== null && deadline <= Date.now(),
  )
