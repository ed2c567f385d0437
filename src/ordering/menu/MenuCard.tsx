/*
 * Lays out one menu item as a card: texts and price on one side, the picture with the quantity
 * control on the other. What it shows is already prepared in the row view it receives, so it
 * decides on looks alone. Texts and picture both call `onOpen`, while the control is a separate
 * layer over the picture.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { cardNameLines, MENU_METRICS } from './menuLayout'
import { MenuThumb } from './MenuThumb'
import { DetailsArea, PriceLine } from './rowElements'
import type { RowView } from './rowView'

/** An item with its picture, and the plus laid over the picture's corner. */
export function MenuCard({ item, height, tone, inCart, name, ...view }: RowView) {
  const { secondName, description, label, onOpen, control } = view
  const { colors } = useTheme()
  // An item in the cart is marked by a gold border; the border is always 1 wide, so the card's
  // contents don't shift.
  const look = { backgroundColor: colors.card, borderColor: inCart ? colors.gold : colors.line }

  // The height is given from outside and includes the gap below the card, so contents that outgrow
  // it are clipped rather than push the next row down. Without `onOpen` the picture can't be
  // pressed.
  return (
    <View style={[styles.cell, { height }]}>
      <View style={[styles.card, look]}>
        <DetailsArea label={label} onOpen={onOpen} style={styles.texts}>
          <Text variant="subheading" numberOfLines={cardNameLines(item)}>
            {name}
          </Text>
          {(secondName || description) && (
            <View style={styles.notes}>
              {secondName && (
                <Text variant="small" tone="subtle" align="left" numberOfLines={1}>
                  {secondName}
                </Text>
              )}
              {description ? (
                <Text prose variant="small" tone="subtle" numberOfLines={2}>
                  {description}
                </Text>
              ) : null}
            </View>
          )}
          <PriceLine item={item} pointsBelow={view.pointsBelow} style={styles.price} />
        </DetailsArea>
        <View style={styles.media}>
          {/* Hidden from screen readers: the texts beside it are the same button. */}
          <Pressable aria-hidden focusable={false} disabled={!onOpen} onPress={onOpen}>
            <MenuThumb uri={item.imageUrl} name={name} tone={tone} size={MENU_METRICS.tile} radius={16} />
          </Pressable>
          {control && (
            <View style={[styles.control, { alignItems: inCart ? 'center' : 'flex-end' }]}>{control}</View>
          )}
        </View>
      </View>
    </View>
  )
}

/**
 * Here `control` is a width from the metrics; inside the component the same name means the element
 * laid over the picture.
 */
const { inset, cardPadding, cardGap, cardColumnGap, control, tile, gap } = MENU_METRICS

/**
 * The padding is one less than `cardPadding` because the border takes up the other 1. The price's
 * automatic top margin pushes it to the bottom of the card whatever the texts above it fill. With
 * `box-none`, the strip around the control lets presses through to the picture.
 */
const styles = StyleSheet.create({
  cell: { paddingHorizontal: inset, paddingBottom: cardGap, overflow: 'hidden' },
  card: {
    flex: 1,
    flexDirection: 'row',
    gap: cardColumnGap,
    padding: cardPadding - 1,
    borderWidth: 1,
    borderRadius: 18,
    overflow: 'hidden',
  },
  texts: { flex: 1, minWidth: 0 },
  notes: { marginTop: gap },
  price: { marginTop: 'auto', paddingTop: gap },
  media: { width: control, height: tile, alignItems: 'center' },
  control: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
})
