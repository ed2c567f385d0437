import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

const subscribe = (changed: () => void) => {
  const listener = AppState.addEventListener('change', changed)
  return () => listener.remove()
}

/** False in the background and while the app passes between the two. */
export const useAppActive = () => useSyncExternalStore(subscribe, () => AppState.currentState === 'active')
