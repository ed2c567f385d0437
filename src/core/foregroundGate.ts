import type { AppState } from 'react-native'

type ApplicationState = Pick<typeof AppState, 'currentState' | 'addEventListener'>

/** Holds what arrives in the background, and delivers the last of it when the application is active again. */
export function createForegroundGate<T>(appState: ApplicationState, deliver: (value: T) => void) {
  let held: { value: T } | null = null
  const subscription = appState.addEventListener('change', state => {
    if (state !== 'active' || !held) return
    const { value } = held
    held = null
    deliver(value)
  })
  return {
    push: (value: T) => {
      held = appState.currentState === 'background' ? { value } : null
      if (!held) deliver(value)
    },
    dispose: () => {
      held = null
      subscription.remove()
    },
  }
}
