/*
 * Lays out the gifts of the catalogue as a grid of cards with their prices, between a title row
 * and a hint row. GiftShelf measures the column, has cardRows group the gifts into rows, and hands
 * all rows to ShelfList, which renders them. No card has a press handler, so the page only shows
 * prices.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { GiftArt } from '@/reactions/art/GiftArt'
import { TABLE_GIFTS } from '@/reactions/catalogue'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { cardRows } from '../shelf/cardRows'
import { cellWidth } from '../shelf/layout'
import { ShelfList, type ShelfRow, useStoreArtLive } from '../shelf/ShelfList'
import { ShelfTitle } from '../shelf/ShelfTitle'
import { useStoreColumn } from '../shelf/useStoreColumn'

const COLUMNS = 3

/** A price list. Gifts are paid for at the table, each time that one is sent. */
export function GiftShelf() {
  const { content, wide } = useStoreColumn()
  const gap = wide ? 16 : 8
  // In a window 360 wide the content is 328 and the gap 8, so a cell is (328 - 2 * 8) / 3 = 104
  // wide. The result is rounded down, so that three cells and their gaps fit in one row.
  const cell = cellWidth(content, COLUMNS, gap)

  const rows: ShelfRow[] = [
    {
      key: 'header',
      gap: 20,
      content: <ShelfTitle title={t('store.giftsTitle')} lead={t('store.giftsBody')} />,
    },
    ...cardRows(TABLE_GIFTS, {
      columns: COLUMNS,
      gap,
      gapAfter: 20,
      // Joined with '+', these make the key of a row, by which ShelfList knows the rows in view,
      // so they must be unique.
      keyOf: gift => gift.key,
      renderCard: gift => <GiftCard key={gift.key} gift={gift} cell={cell} wide={wide} />,
    }),
    {
      key: 'hint',
      content: (
        <Text variant="caption" tone="subtle" align="center">
          {t('store.giftHint')}
        </Text>
      ),
    },
  ]
  return <ShelfList rows={rows} />
}

type CardProps = { gift: (typeof TABLE_GIFTS)[number]; cell: number; wide: boolean }

/**
 * Calls useStoreArtLive here and not in GiftShelf, because ShelfList puts the provider around each
 * row. Above the provider the context gives its default, true, and cards out of view would animate
 * too.
 */
function GiftCard({ gift, cell, wide }: CardProps) {
  const { colors } = useTheme()
  const name = t(`reactions.gift.${gift.key}`)
  const price = formatPoints(gift.price)
  return (
    <Surface
      accessible
      aria-label={`${name}, ${price} ${t('store.points')}`}
      style={[styles.card, { width: cell }]}
    >
      <GiftArt name={gift.key} size={wide ? 80 : 64} animate playing={useStoreArtLive()} />
      <View style={styles.nameBox}>
        <Text variant="caption" align="center" style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.price}>
        <Icon name="cards" size={14} color={colors.goldForeground} />
        <Text variant="label" tone="goldForeground">
          {price}
        </Text>
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, paddingHorizontal: 6, paddingVertical: 14 },
  nameBox: { flexGrow: 1, justifyContent: 'center' },
  name: { fontFamily: fonts.bodyBold },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
