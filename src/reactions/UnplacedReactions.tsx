/*
 * Collects the reactions that have no drawn seat to appear at and shows them as pills, each with
 * the picture and, where known, the sender's name. It compares the reactions now showing with the
 * set of seats drawn on the table, both from shared state, and leaves the choice to
 * unplacedReactions. With nothing left over it renders nothing.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { FadeOut, ZoomIn } from 'react-native-reanimated'
import { t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { ReactionArt } from './art/ReactionArt'
import { isPremiumReaction, reactionLabelKey } from './catalogue'
import { unplacedReactions } from './unplacedSeats'
import { useDrawnSeats, useShownReactions, useTableReactions } from './useTableReactions'

/** A row under the table's top bar, so that no reaction goes unseen. */
export function UnplacedReactions({ top }: { top: number }) {
  const { reduceMotion } = useTheme()
  const { seats, viewerSeat } = useTableReactions()
  const drawn = useDrawnSeats()
  const shown = useShownReactions()
  // The set is passed as a test, so the selection doesn't depend on how drawn seats are stored.
  // The viewer's seat goes along too, because the viewer's own reaction has a place apart from the
  // seats.
  const unplaced = unplacedReactions({ shown, seats, drawn: seat => drawn.has(seat), viewerSeat })
  if (unplaced.length === 0) return null

  return (
    <View style={[styles.row, { top }]}>
      {unplaced.map(({ seatIndex, name, reaction: { emoji, id } }) => {
        // The spoken text joins name and label, as in "Name: label". When the name is null the
        // label stands alone, and the visible name is dropped as well.
        const label = t(reactionLabelKey(emoji))
        return (
          <Animated.View
            key={id}
            testID={`unplaced-reaction-${seatIndex}`}
            entering={reduceMotion ? undefined : ZoomIn.duration(200)}
            exiting={reduceMotion ? undefined : FadeOut.duration(180)}
            accessible
            accessibilityRole="image"
            accessibilityLabel={name === null ? label : `${name}: ${label}`}
            accessibilityLiveRegion="polite"
            style={styles.pill}
          >
            <ReactionArt animate name={emoji} size={isPremiumReaction(emoji) ? 56 : 40} />
            {name !== null && (
              <Text variant="smallStrong" numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            )}
          </Animated.View>
        )
      })}
    </View>
  )
}

/**
 * The row lets touches through to the table beneath it. A pill is at most as wide as the row, and
 * its name may shrink, so a long name is cut to one line instead of pushing the pill out.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 16,
    right: 16,
    zIndex: 50,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    paddingVertical: 4,
    paddingLeft: 4,
    paddingRight: 12,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.1)',
    backgroundColor: '#fbf3e4',
    boxShadow: '0px 6px 18px rgba(0, 0, 0, 0.35)',
  },
  name: { flexShrink: 1, color: '#33241a' },
})
