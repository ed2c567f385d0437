/*
 * Shows the seats as a sideways scrolling row of radio buttons from which one recipient is picked.
 * It keeps no choice of its own: a tap reports the seat number to the parent, and the highlight
 * moves when the parent passes that number back.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Avatar } from '@/ui/controls/Avatar'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import type { ReactionSeat } from './tableReactions'

type Props = { seats: readonly ReactionSeat[]; chosen: number; onChoose: (seatIndex: number) => void }

export function GiftRecipients({ seats, chosen, onChoose }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.recipients}>
      <Text variant="label">{t('reactions.giftTo')}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="radiogroup"
        accessibilityLabel={t('reactions.giftTo')}
        contentContainerStyle={styles.row}
      >
        {seats.map(({ seatIndex, displayName, avatarColor, avatarUrl }) => {
          // If the chosen number matches no seat in the list, no chip is marked. The same flag
          // drives the colours and the state told to screen readers, so the two can't disagree.
          const selected = seatIndex === chosen
          return (
            <Pressable
              key={seatIndex}
              accessibilityRole="radio"
              accessibilityLabel={displayName}
              aria-checked={selected}
              onPress={() => {
                // Tapping the chip that is already chosen also vibrates and reports, so the parent
                // must accept the same number twice.
                haptic('selection')
                onChoose(seatIndex)
              }}
              style={[
                styles.chip,
                selected && { backgroundColor: withAlpha(colors.goldSoft, 0.6), borderColor: colors.gold },
              ]}
            >
              <Avatar name={displayName} color={avatarColor} uri={avatarUrl} />
              <Text variant="caption" numberOfLines={1}>
                {displayName}
              </Text>
            </Pressable>
          )
        })}
      </ScrollView>
    </View>
  )
}

/**
 * An unselected chip keeps a transparent border of the same width, so that choosing it changes the
 * colour without moving its content.
 */
const styles = StyleSheet.create({
  recipients: { gap: 8 },
  row: { gap: 4 },
  chip: {
    width: 72,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 16,
  },
})
