/*
 * Draws a notification as a card, with the logo beside a title of one line and a body of at most
 * two; longer texts are cut.
 */
import { StyleSheet, View } from 'react-native'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { brandLogo } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'

/**
 * `aria-hidden` reaches the surface through the rest props, so a card that is a mere sample can be
 * kept from screen readers.
 */
type Props = { title: string; body: string; 'aria-hidden'?: boolean }

/** A notification, about as a phone draws it. */
export function NotificationCard({ title, body, ...aria }: Props) {
  return (
    <Surface {...aria} padding={12} style={styles.card}>
      <Image source={brandLogo} contentFit="contain" style={styles.logo} />
      <View style={styles.texts}>
        <Text variant="bodyStrong" numberOfLines={1}>
          {title}
        </Text>
        <Text variant="small" tone="subtle" numberOfLines={2}>
          {body}
        </Text>
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 40, height: 40 },
  texts: { flex: 1, minWidth: 0 },
})
