import { BackHandler } from 'react-native'

/** Takes over the phone's back button until the returned function is called. */
export function onBackPress(pressed: () => void): () => void {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    pressed()
    return true
  })
  return () => listener.remove()
}
