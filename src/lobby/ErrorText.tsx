import { Text } from '@/ui/controls/Text'

/** Why something did not work, next to where it was tried. */
export const ErrorText = ({ children }: { children: string }) => (
  <Text variant="smallStrong" tone="danger" accessibilityRole="alert" accessibilityLiveRegion="polite">
    {children}
  </Text>
)
