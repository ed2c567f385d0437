import { useNavigation } from 'expo-router'
import { useEffect, useEffectEvent } from 'react'

type Query = { refetch: () => Promise<unknown> }

/** Resolves when every refetch has succeeded or failed. A failure shows in its query's own state. */
export const refetchAll = (queries: Query[]) => Promise.allSettled(queries.map(query => query.refetch()))

/** Calls back each time the screen returns into view, but not when it first shows. */
export function useRefetchOnFocus(refetch: () => unknown) {
  const navigation = useNavigation()
  const onReturn = useEffectEvent(refetch)

  useEffect(() => {
    let hasBeenAway = false
    const stopBlur = navigation.addListener('blur', () => (hasBeenAway = true))
    const stopFocus = navigation.addListener('focus', () => hasBeenAway && onReturn())
    return () => {
      stopBlur()
      stopFocus()
    }
  }, [navigation])
}
