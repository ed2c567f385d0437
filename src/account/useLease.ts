import { usePathname } from 'expo-router'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { AppState } from 'react-native'
import { useAuth } from '@/core/auth'
import { callProcedure } from '@/core/procedures'
import { setReadsPaused } from '@/core/queryClient'
import { setRealtimeSuspended } from '@/core/realtime'
import { goToSignIn } from '@/core/returnPath'
import { storage } from '@/platform/storage'
import { toast } from '@/ui/feedback/toast'
import { readClientId } from './clientId'
import { type Obstacle, startLeaseRun } from './leaseRun'
import { isSigningOut, signOutPlayer } from './signOut'

async function claimLease(clientId: string, force: boolean) {
  return callProcedure('claim_active_client', {
    p_app_scope: 'game',
    p_client_id: clientId,
    p_force: force,
  })
}

/** Holds the device lease while a player is signed in: an account plays on one phone at a time. */
export function useLease() {
  const { user } = useAuth()
  const path = usePathname()
  const [held, setHeld] = useState(true)
  // Outlives the obstacle itself: the screen that explains it still shows while it fades out.
  const [lastObstacle, setLastObstacle] = useState<Obstacle>({ kind: 'inactive' })
  const run = useRef<ReturnType<typeof startLeaseRun>>(null)
  const userId = user?.id

  const leave = useEffectEvent(async () => {
    const returnTo = path
    await signOutPlayer()
    toast.info('You were signed out on this phone. Sign in again to keep playing.')
    goToSignIn(returnTo)
  })

  useEffect(() => {
    if (!userId) return
    const current = startLeaseRun({
      appState: AppState,
      readClientId: () => readClientId(storage),
      claim: claimLease,
      onObstacle: obstacle => {
        if (isSigningOut()) return
        setHeld(!obstacle)
        if (obstacle) setLastObstacle(obstacle)
      },
      onInvalid: () => {
        if (!isSigningOut()) void leave()
      },
    })
    run.current = current
    return () => {
      current.stop()
      setHeld(true)
    }
  }, [userId])

  return { held, lastObstacle, retry: () => void run.current?.retry() }
}

/** While another phone plays, this one asks the servers for nothing. */
export function useOnlineActivity(active: boolean) {
  useEffect(() => {
    setRealtimeSuspended(!active)
    setReadsPaused(!active)
  }, [active])
}
