import { useEffect } from 'react'
import { AppState, type AppStateStatus } from 'react-native'
import {
  cancelAnimation,
  type EasingFunction,
  makeMutable,
  type SharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { createSharedLoop } from './ambientLoop'

type Pulse = { duration: number; easing: EasingFunction }

export type AmbientPulse = {
  /** Swings between 0 and 1 while the pulse is held and the app is in front. */
  value: () => SharedValue<number>
  /** Stays 0. */
  rest: () => SharedValue<number>
  acquire: () => () => void
}

/**
 * A looping animation that all its users share, as a shared value. Where keyframes can describe the loop, an
 * `animationName` is cheaper, above all in a browser: there a number costs script in every frame.
 */
export function createAmbientPulse({ duration, easing }: Pulse): AmbientPulse {
  const value = once(() => makeMutable(0))
  const rest = once(() => makeMutable(0))
  const loop = createSharedLoop({
    start: () => {
      value().value = 0
      value().value = withRepeat(withTiming(1, { duration, easing }), -1, true)
    },
    stop: () => {
      cancelAnimation(value())
      value().value = 0
    },
  })
  const register = once(() => {
    loop.setSuspended(AppState.currentState === 'background')
    pulses.push(loop)
    followAppState()
  })
  return {
    value,
    rest,
    acquire: () => {
      register()
      return loop.acquire()
    },
  }
}

export function useAmbientPulse(pulse: AmbientPulse, enabled: boolean): SharedValue<number> {
  useEffect(() => (enabled ? pulse.acquire() : undefined), [pulse, enabled])
  return enabled ? pulse.value() : pulse.rest()
}

/** Makes its value when it is first asked for. */
function once<Value>(make: () => Value): () => Value {
  let made: { value: Value } | undefined
  return () => (made ??= { value: make() }).value
}

const pulses: ReturnType<typeof createSharedLoop>[] = []

const followAppState = once(() =>
  AppState.addEventListener('change', (state: AppStateStatus) => {
    for (const loop of pulses) loop.setSuspended(state !== 'active')
  }),
)
