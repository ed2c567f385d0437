/*
 * Draws the premium reactions, the table gifts and the store's shelf items in three wrapping rows,
 * so that the art can be compared on one page. The first two rows animate at fixed sizes in
 * captioned cells. The third takes its size from the address and its tint from the shelf that each
 * item stands on.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { GiftArt } from '@/reactions/art/GiftArt'
import { ReactionArt } from '@/reactions/art/ReactionArt'
import { PREMIUM_REACTION_KEYS, reactionLabelKey, TABLE_GIFT_KEYS } from '@/reactions/catalogue'
import { ItemArt } from '@/store/counter/art/ItemArt'
import { storeShelf } from '@/store/counter/counterMenu'
import { StoreDisplay } from '@/store/counter/StoreDisplay'
import { Text } from '@/ui/controls/Text'
import { usePreviewParam } from '../usePreviewParam'

/**
 * Both the width of a captioned cell and the size of a reaction in it, so the two have to change
 * together.
 */
const CELL = 96

export function ArtGallery() {
  // Only a missing value falls back to 96, so the param has to be numeric: `size=360` draws the
  // counter's row at 360 and leaves the two rows above as they are.
  const size = Number(usePreviewParam('size')[0] ?? CELL)
  return (
    <>
      <Text variant="title" accessibilityRole="header">
        Characters and gifts, playing
      </Text>
      <View style={styles.row}>
        {PREMIUM_REACTION_KEYS.map(key => (
          <Cell key={key} name={t(reactionLabelKey(key))}>
            <ReactionArt name={key} size={CELL} animate />
          </Cell>
        ))}
      </View>
      <View style={styles.row}>
        {TABLE_GIFT_KEYS.map(key => (
          <Cell key={key} name={t(`reactions.gift.${key}`)}>
            <GiftArt name={key} size={64} animate />
          </Cell>
        ))}
      </View>
      <View testID="counter" style={styles.row}>
        {storeShelf().flatMap(({ tint, cards }) =>
          cards.map(({ id }) => (
            <StoreDisplay key={id} size={size} tint={tint}>
              <ItemArt id={id} size={size} />
            </StoreDisplay>
          )),
        )}
      </View>
    </>
  )
}

/**
 * The fixed width makes a long name wrap under its art instead of pushing the next cell aside.
 */
const Cell = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.cell}>
    {children}
    <Text variant="caption" align="center">
      {name}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  cell: { alignItems: 'center', gap: 6, width: CELL },
})
