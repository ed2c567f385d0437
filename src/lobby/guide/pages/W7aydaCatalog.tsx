/*
 * Draws the catalogue of card faces for one game: a heading beside a card back, two chips with the
 * pack's counts, then one labelled strip per group of faces. The groups are a fixed table built
 * when the module loads. The panel mounts as many of them as the progressive count has reached,
 * and each group becomes a sideways scrolling strip where a pill under every card tells how many
 * copies the pack holds.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import {
  W7AYDA_CAFE_FACES,
  W7AYDA_COLOR_FACE_ROWS,
  W7AYDA_WILD_FACES,
  type W7aydaCardFace,
} from '@/games/w7ayda/table/art/cardFaces'
import { W7aydaCard } from '@/games/w7ayda/table/art/W7aydaCard'
import { W7aydaCardBack } from '@/games/w7ayda/table/art/W7aydaCardBack'
import { type MessageKey, t } from '@/messages'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useProgressiveCount } from '@/ui/feedback/useProgressiveCount'
import { ChipRow } from '../widgets/ChipRow'
import { CountPill } from '../widgets/CountPill'

type Row = { label: MessageKey; cards: readonly W7aydaCardFace[] }

/**
 * Labels are message keys, translated at render. They also serve as React keys, so no two rows may
 * share one. The wild and café faces are joined into a single row.
 */
const rows: Row[] = [
  { label: 'rules.w7ayda.colorRed', cards: W7AYDA_COLOR_FACE_ROWS.red },
  { label: 'rules.w7ayda.colorBlue', cards: W7AYDA_COLOR_FACE_ROWS.blue },
  { label: 'rules.w7ayda.colorGreen', cards: W7AYDA_COLOR_FACE_ROWS.green },
  { label: 'rules.w7ayda.colorGold', cards: W7AYDA_COLOR_FACE_ROWS.gold },
  { label: 'rules.w7ayda.wildCafe', cards: [...W7AYDA_WILD_FACES, ...W7AYDA_CAFE_FACES] },
]

/** Every face of the pack. That is 58 drawings: they are rendered a row at a time, after the steps above. */
export function W7aydaCatalog() {
  // Rows past this count are not mounted at all, which spreads the cost of drawing the cards.
  const drawn = useProgressiveCount(rows.length, 0, 1)
  return (
    <Surface padding={PADDING} style={styles.panel}>
      <View style={styles.head}>
        <W7aydaCardBack width={52} />
        <View style={styles.titles}>
          <Text variant="heading" accessibilityRole="header">
            {t('rules.w7ayda.catalogTitle')}
          </Text>
          <Text variant="small" tone="subtle">
            {t('rules.w7ayda.catalogBody')}
          </Text>
        </View>
      </View>
      <ChipRow
        chips={[
          { label: t('rules.w7ayda.classicCount') },
          { label: t('rules.w7ayda.cafeCount'), tone: 'gold' },
        ]}
      />
      {rows.slice(0, drawn).map(row => (
        <CatalogRow key={row.label} {...row} />
      ))}
    </Surface>
  )
}

const CatalogRow = ({ label, cards }: Row) => (
  <View style={styles.row}>
    <Text variant="eyebrow" tone="subtle">
      {t(label)}
    </Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.edgeToEdge}
      contentContainerStyle={styles.cards}
    >
      {cards.map(card => (
        <View key={card.id} style={styles.cell}>
          <W7aydaCard card={card} width={44} />
          <CountPill>{t('rules.w7ayda.copyCount', { count: card.copies })}</CountPill>
        </View>
      ))}
    </ScrollView>
  </View>
)

/**
 * The strip's negative margin cancels the panel's padding so cards scroll to its edges, and the
 * content padding puts 16 back so the first card lines up with the label. It must stay above the
 * styles, which read it as the module loads.
 */
const PADDING = 16

const styles = StyleSheet.create({
  panel: { gap: 14 },
  head: { flexDirection: 'row', gap: 12 },
  titles: { flex: 1, minWidth: 0, gap: 2 },
  row: { gap: 8 },
  edgeToEdge: { marginHorizontal: -PADDING },
  cards: { gap: 8, paddingHorizontal: PADDING },
  cell: { alignItems: 'center', gap: 6 },
})
