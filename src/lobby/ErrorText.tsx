/*
 * Shows a message as small danger text and also hands it to useSaidOnIos, because
 * accessibilityLiveRegion works only on Android.
 */
import { Text } from '@/ui/controls/Text'
import { useSaidOnIos } from '@/ui/feedback/announce'

/** An inline error message. */
export function ErrorText({ children }: { children: string }) {
  useSaidOnIos(children)
  return (
    <Text variant="smallStrong" tone="danger" accessibilityRole="alert" accessibilityLiveRegion="polite">
      {children}
    </Text>
  )
}
