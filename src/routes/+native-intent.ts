import { clearInitialURL, getLinkingURL } from 'expo-linking'
import { Platform } from 'react-native'

/**
 * Tells the router where a link from outside leads. A link that comes back to an application which Android has ended
 * behind the browser is dropped by React Native, and kept by this library.
 */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }) {
  if (Platform.OS !== 'android') return path
  const link = initial ? getLinkingURL() : null
  // An activity that is made anew in the same process would follow the link again.
  clearInitialURL()
  return link ?? path
}
