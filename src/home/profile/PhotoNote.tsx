/*
 * Tells the player that the profile photo is changed on the website and offers a button that opens
 * the profile page there. Nothing is picked or uploaded in the app itself.
 */
import { Linking, StyleSheet, View } from 'react-native'
import { PRODUCT_DOMAIN } from '@/account/accountForms'
import { env } from '@/core/env'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { IconTile } from '@/ui/controls/IconTile'
import { rowStyles } from '@/ui/controls/ListRow'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { toast } from '@/ui/feedback/toast'

/**
 * The address comes from env.siteUrl while the texts name PRODUCT_DOMAIN, so the two have to point
 * to the same site. openURL returns a promise that rejects when the address cannot be opened; the
 * catch turns this into a toast, and without it the press would seem to do nothing and leave an
 * unhandled rejection.
 */
const openSiteProfile = () =>
  void Linking.openURL(`${env.siteUrl}/profile`).catch(() =>
    toast.error(`${PRODUCT_DOMAIN} could not be opened. Try again from your browser.`),
  )

export function PhotoNote() {
  return (
    <Surface tone="soft" style={styles.panel}>
      <View style={styles.row}>
        <IconTile icon="camera" size={36} look="card" />
        <View style={rowStyles.texts}>
          <Text variant="subheading">{t('profile.avatarPhoto')}</Text>
          <Text variant="small" tone="subtle">
            {`Your photo is changed on ${PRODUCT_DOMAIN}, where every photo is checked before it goes live.`}
          </Text>
        </View>
      </View>
      <Button
        size="sm"
        variant="outline"
        iconEnd="link"
        label={`${t('profile.avatarChange')} on ${PRODUCT_DOMAIN}`}
        accessibilityHint={`Opens ${PRODUCT_DOMAIN} in your browser`}
        onPress={openSiteProfile}
      />
    </Surface>
  )
}

const styles = StyleSheet.create({ panel: { gap: 12 }, row: { flexDirection: 'row', gap: 12 } })
