/*
 * Draws three small cards on the felt inside a wooden rim and presents them to screen readers as
 * one labelled picture, with the hand itself hidden from them. No props come in and no setting is
 * read here, so a change reaches the picture only through Felt and PlayingCard.
 */
import { StyleSheet, View } from 'react-native'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { Felt } from '@/ui/felt/Felt'
import { radii, tableWoods } from '@/ui/theme/palettes'

/** Real cards on the real felt: whatever a setting changes at the table, it changes here. */
export function TablePreview() {
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel="Preview of the felt, card size and suit colors you picked"
      style={styles.rim}
    >
      <Felt radius={radii.xl} style={styles.cloth}>
        <View aria-hidden style={styles.hand}>
          <PlayingCard deck="chkobba" rank="7" suit="d" size="sm" rotation={-8} />
          <PlayingCard deck="belote" rank="R" suit="s" size="sm" style={styles.middle} />
          <PlayingCard deck="rami" rank="A" suit="h" size="sm" rotation={8} glow />
        </View>
      </Felt>
    </View>
  )
}

/**
 * The row aligns its cards at the bottom, so the middle one's margin of 7 lifts it above its
 * tilted neighbours.
 */
const styles = StyleSheet.create({
  rim: {
    padding: 6,
    borderRadius: radii.xxxl,
    backgroundColor: tableWoods.chkobba,
    boxShadow: 'inset 0px 1px 1px rgba(255, 226, 180, 0.5), inset 0px -2px 3px rgba(40, 20, 6, 0.5)',
  },
  cloth: { height: 128, justifyContent: 'center' },
  hand: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', gap: 12 },
  middle: { marginBottom: 7 },
})
