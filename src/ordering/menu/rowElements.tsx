import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, Text as PlainText, View, type ViewStyle } from 'react-native'
import { formatPrice } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { MENU_METRICS } from './menuLayout'
import { MenuPointsChips } from './MenuPoints'

export const MenuPrice = ({ price }: { price: number }) => (
  <Text variant="number" tone="goldForeground" numberOfLines={1} style={styles.rigid}>
    {formatPrice(price)}
  </Text>
)

type PriceLineProps = { item: MenuItem; pointsBelow: boolean; style: StyleProp<ViewStyle> }

/** The price, with the points chips beside it or below it. */
export const PriceLine = ({ item, pointsBelow, style }: PriceLineProps) => (
  <View style={[pointsBelow ? styles.stacked : styles.beside, style]}>
    <MenuPrice price={item.priceMillimes} />
    <MenuPointsChips earn={item.fidelityPoints} cost={item.fidelityPointsCost} />
  </View>
)

/** The dotted line between a name and its price. */
export function MenuLeader() {
  const { colors } = useTheme()
  return (
    <View aria-hidden style={styles.leader}>
      <PlainText allowFontScaling={false} style={[styles.dots, { color: colors.input }]}>
        {' .'.repeat(60)}
      </PlainText>
    </View>
  )
}

/** The item has a picture that its row doesn't show. */
export function CameraMark() {
  const { colors } = useTheme()
  return <Icon name="camera" size={14} color={colors.subtle} />
}

type DetailsProps = {
  label: string
  onOpen?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A row's texts as one element for screen readers; a button when the item has details. */
export function DetailsArea({ label, onOpen, style, children }: DetailsProps) {
  const { colors } = useTheme()
  if (!onOpen) {
    return (
      <View accessible accessibilityLabel={label} style={style}>
        {children}
      </View>
    )
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={t('cafe.detailsHint')}
      {...{ 'aria-haspopup': 'dialog' }}
      android_ripple={{ color: withAlpha(colors.gold, 0.12) }}
      onPress={onOpen}
      style={style}
    >
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  rigid: { flexShrink: 0 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  stacked: { alignItems: 'flex-start', gap: MENU_METRICS.tight },
  // Cut off by their box: a browser would end a line of text in an ellipsis.
  leader: { flexGrow: 1, flexBasis: 12, height: 18, overflow: 'hidden' },
  dots: {
    lineHeight: 18,
    fontFamily: fonts.bodyBold,
    fontSize: 13,
    letterSpacing: 1,
  },
})
