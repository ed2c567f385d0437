/*
 * Shows the last trick as a small fan of cards on a button and opens a sheet with each card at a
 * larger size, the name of its player and a mark on the winning one. The button follows the
 * `lastTrick` prop as tricks go by, while the sheet reads a copy taken at the press. So the two
 * can show different tricks for as long as the sheet stays open.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { feltAccents } from '@/table/scene/feltAccents'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import type { BeloteLastTrickView, BeloteTableCard } from './trickView'

/** The last trick, to look at once more. */
export function BeloteLastTrickButton({ lastTrick }: { lastTrick: BeloteLastTrickView }) {
  const { table } = useTheme()
  // Closing only clears this flag. `shown` keeps its trick, so the sheet has a title and cards to
  // render in either state.
  const [open, setOpen] = useState(false)
  // The sheet keeps the trick it was opened with, also when the next one is over.
  const [shown, setShown] = useState(lastTrick)

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={lastTrick.title}
        accessibilityHint={lastTrick.accessibilityLabel}
        hitSlop={4}
        onPress={() => {
          haptic('selection')
          // React batches this with the next update, so the first open render already has the
          // trick on the button, not the one from an earlier opening.
          setShown(lastTrick)
          setOpen(true)
        }}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: table.panelStrong, borderColor: table.line },
          pressed && styles.pressed,
        ]}
      >
        <View aria-hidden style={styles.face}>
          {lastTrick.cards.slice(0, 3).map((card, place) => (
            <PlayingCard
              key={card.id}
              deck="belote"
              rank={card.rank}
              suit={card.suit}
              width={18}
              rotation={(place - 1) * 10}
              style={[styles.small, { left: 4 + 6 * place }]}
            />
          ))}
        </View>
      </Pressable>
      <Sheet
        visible={open}
        onClose={() => setOpen(false)}
        tone="table"
        title={shown.title}
        description={shown.winner ?? undefined}
      >
        <View style={styles.cards}>
          {shown.cards.map(card => (
            <PlayedCard key={card.id} card={card} />
          ))}
        </View>
      </Sheet>
    </>
  )
}

/**
 * The whole figure is read out as one image: seat name, card label and, for the winner, the
 * winning word. `filter(Boolean)` drops the `false` of a losing card, which would otherwise be
 * read out as a word. The losing card still gets a blank caption line, so that all figures have
 * the same height.
 */
function PlayedCard({ card }: { card: BeloteTableCard }) {
  const { table } = useTheme()
  const { label, rank, seatName, suit, winning } = card
  // Only colours differ here. The border width is the same for both, so the winning figure is no
  // larger than its neighbours.
  const fill = winning
    ? { backgroundColor: withAlpha(feltAccents.gold, 0.14), borderColor: feltAccents.gold }
    : { backgroundColor: table.chip, borderColor: table.line }
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={[seatName, label, winning && t('belote.winning')].filter(Boolean).join(', ')}
      style={[styles.figure, fill]}
    >
      <PlayingCard deck="belote" rank={rank} suit={suit} width={58} />
      <Text variant="caption" tone="table" align="center" numberOfLines={1} style={styles.name}>
        {seatName}
      </Text>
      <Text variant="caption" align="center" style={styles.winning}>
        {winning ? t('belote.winning') : ' '}
      </Text>
    </View>
  )
}

/**
 * The fan is fitted by hand to `face`: cards 18 wide start at 4, 10 and 16, so the last one ends
 * at 34, the width of the face. Change these numbers together with those in the button.
 */
const styles = StyleSheet.create({
  button: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 14,
  },
  pressed: { transform: [{ scale: 0.97 }] },
  face: { width: 34, height: 30 },
  small: { position: 'absolute', top: 2 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 2 },
  figure: { width: 78, alignItems: 'center', gap: 2, paddingVertical: 8, borderWidth: 1, borderRadius: 14 },
  name: { alignSelf: 'stretch', paddingHorizontal: 4, paddingTop: 4 },
  winning: { color: feltAccents.goldText },
})
