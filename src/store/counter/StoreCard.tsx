/*
 * Shows one pack of points in a display case, with its name, amount, price and a button that is
 * permanently disabled and says "soon". Nothing can be bought from this card, so it takes no
 * callback. The wide flag switches it from a column, with the case above the words, to a row with
 * the case beside them.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { ItemArt } from './art/ItemArt'
import type { CounterCardModel } from './counterMenu'
import { StoreDisplay } from './StoreDisplay'

/**
 * Used in the narrow layout only; the wide one has a padding of 16 and a case of fixed size, so it
 * needs no sum.
 */
const PADDING = 10
const BORDER = 1

type Props = {
  card: CounterCardModel
  width: number
  /** The display case stands beside the words, not above them. */
  wide: boolean
  tint: string
  /**
   * Handed to ItemArt untouched, as tint is to StoreDisplay; the card itself makes no use of
   * either.
   */
  phase: number
}

export function StoreCard({ card, width, wide, tint, phase }: Props) {
  const { colors } = useTheme()
  // In a column the case fills the card between its paddings and borders: a width of 170 leaves
  // 170 - 22 = 148. In a row it is 160, however wide the card is. The art gets the same size as
  // the case.
  const display = wide ? 160 : width - 2 * (PADDING + BORDER)
  return (
    <Surface
      padding={wide ? 16 : PADDING}
      radius={radii.xxxl}
      style={[styles.card, wide && styles.wide, { width }]}
    >
      <View>
        <StoreDisplay size={display} tint={tint}>
          <ItemArt id={card.id} size={display} phase={phase} />
        </StoreDisplay>
        {card.bonus !== null && <Badge tone="red" label={card.bonus} style={styles.bonus} />}
      </View>
      <View style={[styles.details, wide && styles.beside]}>
        <View accessible aria-label={card.summary} style={styles.words}>
          <Text variant="subheading" style={styles.name}>
            {card.name}
          </Text>
          <View style={styles.points}>
            <Icon name="cards" size={20} color={colors.gold} />
            <Text variant="title">{card.points}</Text>
          </View>
          <Text variant="caption" tone="subtle">
            {t('store.points')}
          </Text>
          <Text variant="smallStrong" tone="subtle" style={styles.price}>
            {card.price}
          </Text>
        </View>
        <Button
          disabled
          size="sm"
          variant="soft"
          icon="lock"
          label={t('store.soon')}
          accessibilityLabel={card.soonLabel}
          style={styles.soon}
        />
      </View>
    </Surface>
  )
}

/**
 * The bonus badge hangs 8 below the case, which is why it is a sibling of StoreDisplay: inside,
 * the clipping of the case would cut it off. In the wide row, a flexBasis of 0 lets the details
 * take the width that is left, whatever the length of their text.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  wide: { flexDirection: 'row', alignItems: 'center' },
  // A label on the plinth: higher up it would hide the pipes' embers.
  bonus: { position: 'absolute', bottom: -8, alignSelf: 'center' },
  details: { flexGrow: 1, gap: 10 },
  beside: { flexBasis: 0 },
  words: { flexGrow: 1, paddingHorizontal: 2 },
  name: { flexGrow: 1, marginBottom: 4 },
  points: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  price: { marginTop: 6 },
  soon: { maxWidth: 160 },
})
