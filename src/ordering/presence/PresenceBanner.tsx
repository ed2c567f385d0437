/*
 * Shows a guest who can't order the reason and the way forward, with texts chosen by presenceCopy
 * from the kind of presence. The main button hands over to the parent through onAction, while the
 * settings button, shown only for kinds whose copy asks for it, opens the phone's settings
 * directly.
 */
import { StyleSheet, View } from 'react-native'
import { openAppSettings } from '@/platform/appSettings'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import type { Presence } from './presence'
import { presenceCopy } from './presenceCopy'

type Props = {
  cafe: string
  presence: Presence
  onAction: () => void
}

/** Why the guest can't order, and the one step that may change it. */
export function PresenceBanner({ cafe, presence, onAction }: Props) {
  const copy = presenceCopy(presence.kind, cafe)
  // There is no copy while the check is running or ordering is open, so the banner takes up no
  // room then.
  if (!copy) return null

  return (
    <Surface tone="gold" padding={14} role="alert" accessibilityLiveRegion="polite" style={styles.panel}>
      <View style={styles.head}>
        <Icon name="mapPin" size={20} />
        <Text variant="bodyStrong" style={styles.title}>
          {copy.title}
        </Text>
      </View>
      <Text variant="small" tone="subtle">
        {copy.body}
      </Text>
      <View style={styles.actions}>
        <Button size="sm" label={copy.action} onPress={onAction} />
        {copy.settings && (
          <Button size="sm" variant="outline" label="Open settings" onPress={openAppSettings} />
        )}
      </View>
    </Surface>
  )
}

/**
 * The title takes the width left by the icon, so a long café name wraps beside it, and the buttons
 * move to a second row when they don't fit.
 */
const styles = StyleSheet.create({
  panel: { gap: 6, marginHorizontal: 16, marginTop: 12, marginBottom: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
})
