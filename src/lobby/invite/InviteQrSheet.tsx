/*
 * Shows an invite link as a QR code, in a sheet with a copy button or as the bare panel for use
 * without the sheet. The parent owns the sheet's visibility and passes the finished link, which
 * reaches both the symbol and the text below it unchanged.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { cardStock } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { QrCode } from './QrCode'

type Props = { visible: boolean; code: string; url: string; onClose: () => void; onCopyLink: () => void }

export function InviteQrSheet({ visible, code, url, onClose, onCopyLink }: Props) {
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title="Scan to join"
      description="Point a phone camera here to open this table's invite."
    >
      <InviteQrPanel code={code} url={url} />
      <Button block variant="outline" icon="link" label={t('match.copyInvite')} onPress={onCopyLink} />
    </Sheet>
  )
}

/**
 * The symbol encodes `url` alone; `code` serves only its spoken label.
 */
export function InviteQrPanel({ code, url }: { code: string; url: string }) {
  const { colors } = useTheme()
  return (
    <View style={styles.panel}>
      <View style={[styles.card, { borderColor: colors.line }]}>
        <QrCode value={url} size={216} accessibilityLabel={`QR code for room ${code}`} />
      </View>
      <Text variant="caption" tone="subtle" align="center" selectable>
        {url}
      </Text>
    </View>
  )
}

/**
 * The background is the same `cardStock.face` that QrCode paints behind its modules, so the
 * padding widens the light frame around the symbol.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 12 },
  card: { padding: 12, borderWidth: 1, borderRadius: 22, backgroundColor: cardStock.face },
})
