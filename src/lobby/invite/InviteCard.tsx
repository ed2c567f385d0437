/*
 * Draws the gold card that shows a room code and offers three ways to pass it on. It holds no
 * state: the code and the optional note come in as props, and a press goes straight to the
 * callback the parent gave. Clipboard, share sheet and QR view are therefore handled outside it.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'

export type InviteActions = { onShare: () => void; onCopyCode: () => void; onShowQr: () => void }

/**
 * Leave `note` out when there is nothing to add: the card tests for undefined alone, so an empty
 * string would still render a line of text.
 */
type Props = InviteActions & { code: string; note?: string }

/** The room code, with buttons to share it, copy it and show its QR code. */
export function InviteCard({ code, note, onShare, onCopyCode, onShowQr }: Props) {
  // The label puts spaces between the characters, so that KAHWA is read out as "K A H W A" and not
  // as a word. The copy and QR buttons show only an icon and need spoken labels of their own.
  return (
    <Surface tone="gold" padding={14} style={styles.card}>
      <View style={styles.top}>
        <View
          accessible
          accessibilityLabel={`${t('lobby.roomCode')}: ${[...code].join(' ')}`}
          style={styles.texts}
        >
          <Text variant="eyebrow" tone="goldForeground">
            {t('lobby.roomCode')}
          </Text>
          <Text variant="display" selectable numberOfLines={1} adjustsFontSizeToFit style={styles.code}>
            {code}
          </Text>
        </View>
        <Button
          size="sm"
          variant="outline"
          icon="copy"
          accessibilityLabel="Copy the room code"
          onPress={onCopyCode}
        />
        <Button
          size="sm"
          variant="outline"
          icon="qr"
          accessibilityLabel="Show the invite QR code"
          onPress={onShowQr}
        />
      </View>
      <View>
        <Text variant="small" tone="subtle">
          {t('lobby.invite')}
        </Text>
        {note !== undefined && (
          <Text variant="small" tone="subtle">
            {note}
          </Text>
        )}
      </View>
      <Button block icon="share" label="Share invite link" onPress={onShare} />
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, minWidth: 0 },
  code: { letterSpacing: 5 },
})
