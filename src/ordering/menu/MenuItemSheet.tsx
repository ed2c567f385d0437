import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { formatPrice } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { itemNames } from './menuItemNames'
import { costLabel, earnsLabel } from './menuLabels'
import { MenuRowControl, type StepItem } from './MenuRowControl'
import { sectionKeyOf } from './menuSections'
import { MenuThumb } from './MenuThumb'
import { monogramTone } from './monogram'

type Props = {
  /** Stays given while the sheet closes, so that it doesn't leave empty. */
  item: MenuItem | null
  visible: boolean
  quantity: number
  onStep?: StepItem
  onClose: () => void
}

/** One item of the menu in full. */
export function MenuItemSheet({ item, visible, ...rest }: Props) {
  return (
    <Sheet
      visible={visible && item !== null}
      title={item ? itemNames(item, 'en').primary : undefined}
      onClose={rest.onClose}
    >
      {item && <ItemDetails item={item} {...rest} />}
    </Sheet>
  )
}

type DetailsProps = Omit<Props, 'item' | 'visible'> & { item: MenuItem }

function ItemDetails({ item, quantity, onStep, onClose }: DetailsProps) {
  const { colors } = useTheme()
  const { primary, secondary } = itemNames(item, 'en')
  const description = item.description.trim()
  return (
    <>
      {secondary && (
        <Text variant="bodyMedium" tone="subtle" align="left" style={styles.subtitle}>
          {secondary}
        </Text>
      )}
      <ItemPicture item={item} name={primary} />
      {description ? <Text tone="subtle">{description}</Text> : null}
      <Text variant="title" tone="goldForeground">
        {formatPrice(item.priceMillimes)}
      </Text>
      {item.fidelityPoints > 0 && (
        <PointsLine icon="loyalty" color={colors.olive} text={earnsLabel(item.fidelityPoints)} />
      )}
      {item.fidelityPointsCost > 0 && (
        <PointsLine icon="gift" color={colors.red} text={costLabel(item.fidelityPointsCost)} />
      )}
      {onStep && (
        <View style={styles.actions}>
          <MenuRowControl item={item} name={primary} quantity={quantity} onStep={onStep} />
          <Button variant="ghost" label={t('common.close')} onPress={onClose} />
        </View>
      )}
    </>
  )
}

function ItemPicture({ item, name }: { item: MenuItem; name: string }) {
  const { colors, reduceMotion } = useTheme()
  return item.imageUrl ? (
    <Image
      aria-hidden
      source={item.imageUrl}
      contentFit="cover"
      cachePolicy="disk"
      transition={reduceMotion ? 0 : 150}
      style={[styles.picture, { backgroundColor: colors.background2 }]}
    />
  ) : (
    <View style={styles.monogram}>
      <MenuThumb uri={null} name={name} tone={monogramTone(sectionKeyOf(item))} size={128} radius={28} />
    </View>
  )
}

const PointsLine = ({ icon, color, text }: { icon: IconName; color: string; text: string }) => (
  <View style={styles.points}>
    <Icon name={icon} size={18} color={color} />
    <Text variant="bodyMedium" style={styles.fill}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  // Reads on from the title, whose sheet keeps more room below it.
  subtitle: { marginTop: -10 },
  picture: { width: '100%', aspectRatio: 4 / 3, borderRadius: 18 },
  monogram: { alignItems: 'center' },
  points: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingBottom: 4,
  },
})
