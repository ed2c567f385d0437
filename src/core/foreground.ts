import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

/** Calls back whenever the application returns to the foreground. Gives the function that ends this. */
export function onForeground(returned: () => void): () => void {
  let last = AppState.currentState
  return onAppStateChange(() => {
    const hasReturned = AppState.currentState === 'active' && last !== 'active'
    last = AppState.currentState
    if (hasReturned) returned()
  })
}

export function useOnForeground(returned: () => void) {
  const onReturn = useEffectEvent(returned)
  useEffect(() => onForeground(() => onReturn()), [])
}

/** False in the background and while the app passes between the two. */
export const useAppActive = () =>
  useSyncExternalStore(onAppStateChange, () => AppState.currentState === 'active')

function onAppStateChange(changed: () => void) {
  const listener = AppState.addEventListener('change', changed)
  return () => listener.remove()
}
