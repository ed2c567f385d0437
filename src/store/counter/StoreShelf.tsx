/*
 * Lays out the counter's price list as one flat array of rows and hands it to ShelfList. A title
 * and a notice come first, then for each section a heading followed by its cards in rows of two.
 * The menu data is read once at load, while widths and gaps are worked out again on a render from
 * what useStoreColumn reports.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { cardRows } from '../shelf/cardRows'
import { cellWidth } from '../shelf/layout'
import { ShelfList, type ShelfRow } from '../shelf/ShelfList'
import { ShelfTitle } from '../shelf/ShelfTitle'
import { useStoreColumn } from '../shelf/useStoreColumn'
import { storeShelf } from './counterMenu'
import { StoreCard } from './StoreCard'

const COLUMNS = 2

/**
 * Built once on import, so titles, names and prices keep the text that t returned at that moment.
 */
const sections = storeShelf()

/** The café counter: only a price list, since nothing can be bought here yet. */
export function StoreShelf() {
  const { content, wide } = useStoreColumn()
  // The same gap goes to cellWidth and to cardRows; if the two differed, the cards would no longer
  // fit the column as measured.
  const gap = wide ? 20 : 12
  const width = cellWidth(content, COLUMNS, gap)

  const rows: ShelfRow[] = [
    {
      key: 'header',
      gap: 24,
      content: <ShelfTitle title={t('store.browseCounter')} lead={t('store.description')} />,
    },
    { key: 'notice', gap: 24, content: <TillNotice /> },
    ...sections.flatMap(({ id, title, tint, cards }) => [
      {
        key: id,
        gap: 16,
        content: (
          <Text variant="title" accessibilityRole="header">
            {title}
          </Text>
        ),
      },
      ...cardRows(cards, {
        columns: COLUMNS,
        gap,
        gapAfter: 24,
        keyOf: card => card.id,
        // Column 0 gives phase 0 and column 1 gives 0.5, which sets neighbours half a step apart.
        renderCard: (card, column) => (
          <StoreCard
            key={card.id}
            card={card}
            width={width}
            wide={wide}
            tint={tint}
            phase={column / COLUMNS}
          />
        ),
      }),
    ]),
  ]
  return <ShelfList rows={rows} />
}

/**
 * `accessible` on the inner view joins title and body into one element, so a screen reader reads
 * them together.
 */
function TillNotice() {
  const { colors } = useTheme()
  const look = { backgroundColor: withAlpha(colors.goldSoft, 0.2), borderColor: withAlpha(colors.gold, 0.3) }
  return (
    <Surface tone="gold" style={[styles.notice, look]}>
      <Icon name="clock" size={20} color={colors.gold} />
      <View accessible style={styles.words}>
        <Text variant="heading">{t('store.soonTitle')}</Text>
        <Text variant="small" tone="subtle">
          {t('store.soonBody')}
        </Text>
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
})
