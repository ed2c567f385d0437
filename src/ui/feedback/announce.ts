import { speak } from '@/platform/screenReader'

/** Has the screen reader say what just happened on the screen. */
export function announce(text?: string | null) {
  if (text) speak(text)
}
