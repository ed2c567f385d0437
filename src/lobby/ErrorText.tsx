import { Text } from '@/ui/controls/Text'

/** An inline error message. */
export const ErrorText = ({ children }: { children: string }) => (
  <Text variant="smallStrong" tone="danger" accessibilityRole="alert" accessibilityLiveRegion="polite">
    {children}
  </Text>
)
