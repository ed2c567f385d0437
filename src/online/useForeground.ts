/*
 * Turns changes of the application's state into one call for each return to the front, and ties
 * that subscription to a component's life.
 */
import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useLatest } from './useLatest'

/** Calls back whenever the application comes to the front again. */
export function onForeground(returned: () => void): () => void {
  let last = AppState.currentState
  const listener = AppState.addEventListener('change', state => {
    // Going from inactive to active calls back; a repeated active does not, because last already
    // holds it.
    if (state === 'active' && last !== 'active') returned()
    last = state
  })
  return () => listener.remove()
}

export function useForegroundRefetch(refetch: () => void) {
  const latest = useLatest(refetch)
  useEffect(() => onForeground(latest), [latest])
}
