import { useEffect } from 'react'
import { Platform } from 'react-native'
import { speak } from '@/platform/screenReader'

/** Has the screen reader say what just happened on the screen. */
export function announce(text?: string | null) {
  if (text) speak(text)
}

/** For what stands in a live region: VoiceOver knows none. */
export function useSaidOnIos(text?: string | null) {
  useEffect(() => {
    if (Platform.OS === 'ios') announce(text)
  }, [text])
}
