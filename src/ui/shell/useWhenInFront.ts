import { useNavigation } from 'expo-router'

/**
 * Runs what follows from a late answer while the caller's screen is in front: at once, or when the player is back
 * there. Elsewhere it would lead them away from what they do by then.
 */
export function useWhenInFront() {
  const navigation = useNavigation()
  return (follow: () => void) => {
    if (navigation.isFocused()) return follow()
    const stop = navigation.addListener('focus', () => {
      stop()
      follow()
    })
  }
}
