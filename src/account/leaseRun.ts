import type { AppState } from 'react-native'
import { parseSessionClaim, type SessionLease } from './sessionClaim'

const CLAIM_INTERVAL_MS = 20_000

/** Why a signed-in player can't play here. */
export type Obstacle = Extract<SessionLease, { kind: 'inactive' | 'review' }>

type Parts = {
  appState: Pick<typeof AppState, 'currentState' | 'addEventListener'>
  readClientId: () => Promise<string>
  /** Gives the backend's answer; fails when there is none. */
  claim: (clientId: string, force: boolean) => Promise<unknown>
  /** Null when this phone holds the lease. */
  onObstacle: (obstacle: Obstacle | null) => void
  /** The session is over. Told once. */
  onInvalid: () => void
}

/**
 * Holds the device lease from one sign-in to its end: takes it at once, and renews it while the
 * application is in front. A claim that fails counts as held.
 */
export function startLeaseRun({ appState, readClientId, claim, onObstacle, onInvalid }: Parts) {
  let clientId: Promise<string> | null = null
  let over = false
  let granted = false
  let timer: ReturnType<typeof setInterval> | undefined

  const ask = async (force: boolean): Promise<SessionLease> => {
    try {
      // Two first claims at once must not make two client ids.
      clientId ??= readClientId()
      return parseSessionClaim(await claim(await clientId, force))
    } catch {
      clientId = null
      return { kind: 'unavailable' }
    }
  }

  const renew = async (force = false) => {
    const lease = await ask(force)
    if (over) return
    granted ||= lease.kind === 'active'
    if (lease.kind === 'invalid') {
      stop()
      onInvalid()
    } else {
      onObstacle(lease.kind === 'inactive' || lease.kind === 'review' ? lease : null)
    }
  }

  const startTimer = () => {
    clearInterval(timer)
    timer = setInterval(() => void renew(), CLAIM_INTERVAL_MS)
  }

  const subscription = appState.addEventListener('change', state => {
    clearInterval(timer)
    if (state !== 'active') return
    void renew()
    startTimer()
  })

  function stop() {
    over = true
    clearInterval(timer)
    subscription.remove()
  }

  void renew(true)
  if (appState.currentState !== 'background') startTimer()

  return {
    /** Takes the lease if it was never held: the first claim may have been lost. Later, it is the other phone's. */
    retry: () => renew(!granted),
    stop,
  }
}
