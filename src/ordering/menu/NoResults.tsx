/*
 * Tells the guest that no item matches and offers one button, which leaves the clearing to the
 * caller through onClear. The message is a polite live region, so it can be announced without
 * interrupting other speech.
 */
import { StyleSheet } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { MENU_METRICS } from './menuLayout'

/** In the menu's place when a search finds nothing. */
export const NoResults = ({ onClear }: { onClear: () => void }) => (
  <Surface tone="soft" style={styles.panel}>
    <Text variant="bodyStrong" tone="subtle" align="center" accessibilityLiveRegion="polite">
      {t('cafe.noMatchingMenuItems')}
    </Text>
    <Button variant="outline" label={t('cafe.searchClear')} onPress={onClear} />
  </Surface>
)

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 12, margin: MENU_METRICS.inset },
})
