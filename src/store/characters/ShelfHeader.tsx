/*
 * Heads the character shelf with its title, a badge that tells whether previews will sound, and a
 * notice with a retry button when a read failed. It holds no state: the parent passes both flags
 * and does the reading again in onRetry.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { ShelfTitle } from '../shelf/ShelfTitle'

type Props = { failed: boolean; sound: boolean; onRetry: () => void }

/**
 * The title breaks after its first full stop that is followed by a space, because replace with a
 * plain string changes only the first match; "One. Two. Three." would become two lines, not three.
 * A translation without ". " stays on one line.
 */
export function ShelfHeader({ failed, sound, onRetry }: Props) {
  return (
    <View style={styles.header}>
      <View style={styles.top}>
        <ShelfTitle
          eyebrow={t('store.collection')}
          // A line for each of its two sentences.
          title={t('store.reactionsTitle').replace('. ', '.\n')}
          lead={t('store.reactionsBody')}
        />
        <Badge
          tone={sound ? 'gold' : 'outline'}
          icon={sound ? 'volume' : 'volumeOff'}
          label={t(sound ? 'store.soundPreview' : 'store.mutedPreview')}
          style={styles.pill}
        />
      </View>
      {failed && (
        <Surface role="alert" tone="soft" padding={14} style={styles.failure}>
          <Text variant="small">{t('reactions.collectionFailed')}</Text>
          <Pressable role="button" hitSlop={8} onPress={onRetry}>
            <Text variant="smallStrong" tone="red" style={styles.link}>
              {t('store.retry')}
            </Text>
          </Pressable>
        </Surface>
      )}
    </View>
  )
}

/**
 * The top row wraps, so the badge moves below the title when the two do not fit side by side.
 */
const styles = StyleSheet.create({
  header: { gap: 20 },
  top: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  pill: { alignSelf: 'flex-end', gap: 6, paddingHorizontal: 12, paddingVertical: 6 },
  failure: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  link: { textDecorationLine: 'underline' },
})
