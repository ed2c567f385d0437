/*
 * Shows the reactions that the player can send as a grid of faces, and sends the one that is
 * pressed. The standard faces come first, then those in the player's collection, which is fetched
 * again when the grid mounts. A cooldown from the shared table state disables all the faces
 * together. A sent reaction calls back to the parent, which can then close the sheet.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { ReactionArt } from './art/ReactionArt'
import { type ReactionKey, reactionLabelKey, TABLE_REACTION_KEYS } from './catalogue'
import { useReactionCooldown, useTableReactions } from './useTableReactions'

export function ExpressFaces({ onSent }: { onSent: () => void }) {
  const { colors } = useTheme()
  const { collection, send } = useTableReactions()
  const coolingDown = useReactionCooldown()

  // The player may have been to the store since the table opened.
  const refresh = useEffectEvent(collection.refresh)
  // The empty list runs this once per mount. The effect event still calls the latest refresh,
  // without a new function starting another fetch.
  useEffect(() => refresh(), [])

  // A refused send gives no haptic and no callback, so the grid stays open for another try.
  const react = (name: ReactionKey) => {
    if (!send(name)) return
    haptic('light')
    onSent()
  }

  return (
    <>
      <View style={styles.grid}>
        {[...TABLE_REACTION_KEYS, ...collection.owned].map(name => (
          <View key={name} style={styles.cell}>
            <TimelyPressable
              accessibilityRole="button"
              accessibilityLabel={t(reactionLabelKey(name))}
              aria-disabled={coolingDown}
              disabled={coolingDown}
              onPress={() => react(name)}
              style={({ pressed }) => [
                styles.face,
                { backgroundColor: pressed ? colors.goldSoft : withAlpha(colors.background2, 0.8) },
                coolingDown && styles.disabled,
              ]}
            >
              <ReactionArt name={name} size={44} />
            </TimelyPressable>
          </View>
        ))}
      </View>
      {collection.failed && (
        <Text variant="small" tone="danger" align="center" accessibilityRole="alert">
          {t('reactions.collectionFailed')}
        </Text>
      )}
    </>
  )
}

/**
 * Four cells fill a row. At the full 380 points a cell is 95 wide, and its padding leaves a square
 * face of 87.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', width: '100%', maxWidth: 380 },
  cell: { width: '25%', padding: 4 },
  face: { aspectRatio: 1, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.45 },
})
