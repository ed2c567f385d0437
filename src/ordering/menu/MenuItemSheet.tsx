/*
 * Shows an item's details in a sheet: names, picture, description, price and points. The caller
 * owns the item, the visibility and the quantity; the sheet reports back through `onStep` and
 * `onClose`. Inside, `ItemDetails` puts the parts in order and `ItemPicture` fits the image to the
 * window or draws a monogram in its place.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { formatPrice } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { Image } from '@/ui/images/Image'
import { useTheme } from '@/ui/theme/theme'
import { itemNames } from './menuItemNames'
import { costLabel, earnsLabel } from './menuLabels'
import { MenuRowControl, type StepItem } from './MenuRowControl'
import { sectionKeyOf } from './menuSections'
import { MenuThumb } from './MenuThumb'
import { monogramTone } from './monogram'

/**
 * The least height a picture is planned for, and the monogram's size.
 */
const MIN_PICTURE_HEIGHT = 128
const PICTURE_ASPECT = 4 / 3
/**
 * Taken off the window's height to find what the picture may use.
 */
const HEIGHT_WITHOUT_PICTURE = 460

type Props = {
  /** Still given during the closing animation, so that the sheet doesn't go blank. */
  item: MenuItem | null
  /**
   * Separate from `item`, so that closing can hide the sheet while its contents are still drawn.
   */
  visible: boolean
  quantity: number
  /**
   * Without it the sheet has no footer, so neither the quantity control nor the extra close button
   * appears.
   */
  onStep?: StepItem
  onClose: () => void
}

export function MenuItemSheet({ item, visible, quantity, onStep, onClose }: Props) {
  // The title uses the primary name in the same language as the details below, which add the
  // secondary name and so don't repeat it.
  const name = item ? itemNames(item, 'en').primary : ''
  return (
    <Sheet
      visible={visible && item !== null}
      title={name}
      onClose={onClose}
      footer={
        item &&
        onStep && (
          <View style={styles.actions}>
            <MenuRowControl item={item} name={name} quantity={quantity} onStep={onStep} />
            <Button variant="ghost" label={t('common.close')} onPress={onClose} />
          </View>
        )
      }
    >
      {item && <ItemDetails item={item} />}
    </Sheet>
  )
}

function ItemDetails({ item }: { item: MenuItem }) {
  const { colors } = useTheme()
  const { primary, secondary } = itemNames(item, 'en')
  // Trimmed first, so a description of nothing but spaces leaves no empty paragraph.
  const description = item.description.trim()
  return (
    <>
      {secondary && (
        <Text variant="bodyMedium" tone="subtle" align="left" style={styles.subtitle}>
          {secondary}
        </Text>
      )}
      <ItemPicture item={item} name={primary} />
      {description ? (
        <Text prose tone="subtle">
          {description}
        </Text>
      ) : null}
      <Text variant="title" tone="goldForeground">
        {formatPrice(item.priceMillimes)}
      </Text>
      {item.fidelityPoints > 0 && (
        <PointsLine icon="loyalty" color={colors.olive} text={earnsLabel(item.fidelityPoints)} />
      )}
      {item.fidelityPointsCost > 0 && (
        <PointsLine icon="gift" color={colors.red} text={costLabel(item.fidelityPointsCost)} />
      )}
    </>
  )
}

function ItemPicture({ item, name }: { item: MenuItem; name: string }) {
  const { colors, reduceMotion } = useTheme()
  // On a low phone the picture leaves room for the price below it.
  const { height } = useWindowDimensions()
  // The fixed aspect ratio turns this limit on width into one on height. A window 844 high leaves
  // 384, so the picture may be 512 wide. One 500 high leaves 40, which is raised to 128, and the
  // width stops at about 171.
  const maxWidth = PICTURE_ASPECT * Math.max(MIN_PICTURE_HEIGHT, height - HEIGHT_WITHOUT_PICTURE)
  // The monogram takes its tone from the item's section, so items of one section share it. The
  // image is hidden from screen readers, as the sheet's title already names the item.
  return item.imageUrl ? (
    <Image
      aria-hidden
      source={item.imageUrl}
      contentFit="cover"
      cachePolicy="disk"
      transition={reduceMotion ? 0 : 150}
      style={[styles.picture, { maxWidth, backgroundColor: colors.background2 }]}
    />
  ) : (
    <View style={styles.monogram}>
      <MenuThumb
        uri={null}
        name={name}
        tone={monogramTone(sectionKeyOf(item))}
        size={MIN_PICTURE_HEIGHT}
        radius={28}
      />
    </View>
  )
}

/**
 * The text takes the width beside the icon, so a long one wraps there instead of running out of
 * the row.
 */
const PointsLine = ({ icon, color, text }: { icon: IconName; color: string; text: string }) => (
  <View style={styles.points}>
    <Icon name={icon} size={18} color={color} />
    <Text variant="bodyMedium" style={styles.fill}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  // Closes the gap that the sheet leaves below its title.
  subtitle: { marginTop: -10 },
  picture: { alignSelf: 'center', width: '100%', aspectRatio: PICTURE_ASPECT, borderRadius: 18 },
  monogram: { alignItems: 'center' },
  points: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
})
