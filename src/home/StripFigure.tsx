/*
 * Draws what fills a cell of a felt strip: a gold icon with its cream value, or a skeleton block
 * in felt colours in place of a value.
 */
import { StyleSheet } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { FELT_GOLD, FELT_PLACEHOLDER } from '@/ui/felt/feltColors'

/** The value in a cell of a felt strip. */
export function StripFigure({ icon, value }: { icon: IconName; value: string }) {
  return (
    <>
      <Icon name={icon} size={18} color={FELT_GOLD} />
      <Text variant="heading" tone="cream" numberOfLines={1} style={styles.value}>
        {value}
      </Text>
    </>
  )
}

export function StripPlaceholder({ width, height = 20 }: { width: number; height?: number }) {
  return <Skeleton width={width} height={height} radius={8} style={FELT_PLACEHOLDER} />
}

/**
 * The value may shrink and be cut to one line; digits of equal width keep it steady as it changes.
 */
const styles = StyleSheet.create({ value: { flexShrink: 1, fontVariant: ['tabular-nums'] } })
