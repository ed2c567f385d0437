import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { feltAccents } from '@/table/scene/feltAccents'
import { ariaState } from '@/ui/controls/ariaState'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import type { RamiDrawSource } from '../matchSchema'
import { useAimedAt } from './dropZones'
import type { RamiPileView, RamiTableView } from './tableView'

type Props = Pick<RamiTableView, 'stock' | 'discard'> & {
  cardWidth: number
  /** The captions stand beside the cards. */
  compact?: boolean
  onDraw: (source: RamiDrawSource) => void
}

/** What a turn begins with, and where it ends. */
export function RamiPiles({ stock, discard, cardWidth, compact = false, onDraw }: Props) {
  const { reduceMotion, table } = useTheme()
  // A card that is let go here is thrown.
  const aimed = useAimedAt(null)
  const { top } = discard
  return (
    <View style={[styles.piles, { alignItems: compact ? 'center' : 'flex-end' }]}>
      <Pile pile={stock} compact={compact} onPress={() => onDraw('stock')}>
        <PlayingCard back deck="rami" rank="" suit="" width={cardWidth} />
      </Pile>
      <Pile pile={discard} compact={compact} aimed={aimed} onPress={() => onDraw('discard')}>
        {top ? (
          <Animated.View key={top.id} style={!reduceMotion && landing}>
            <PlayingCard
              deck="rami"
              rank={top.rank}
              suit={top.suit}
              deckVariant={top.deckVariant}
              width={cardWidth}
              glow={discard.enabled}
              accessibilityLabel={top.label}
            />
          </Animated.View>
        ) : (
          <View
            style={[
              styles.outline,
              { width: cardWidth, height: cardWidth * CARD_ASPECT, borderColor: table.line },
            ]}
          />
        )}
      </Pile>
    </View>
  )
}

type PileProps = {
  pile: RamiPileView
  compact: boolean
  aimed?: boolean
  onPress: () => void
  children: ReactNode
}

function Pile({ pile, compact, aimed = false, onPress, children }: PileProps) {
  const { table } = useTheme()
  const { accessibilityLabel, enabled, label } = pile
  const borderWidth = aimed ? 2 : 1
  const look = {
    backgroundColor: enabled || aimed ? table.stationActive : table.panel,
    borderWidth,
    paddingHorizontal: 9 - borderWidth,
    paddingVertical: 7 - borderWidth,
    borderColor: aimed ? feltAccents.gold : enabled ? withAlpha(feltAccents.gold, 0.7) : table.line,
    boxShadow: aimed ? `0px 0px 18px ${withAlpha(feltAccents.gold, 0.7)}` : `0px 6px 16px ${table.shadow}`,
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...ariaState({ disabled: !enabled })}
      disabled={!enabled}
      onPress={() => {
        haptic('light')
        onPress()
      }}
      style={({ pressed }) => [styles.pile, compact && styles.compact, look, pressed && styles.pressed]}
    >
      {children}
      <Text variant="caption" tone="table" numberOfLines={1}>
        {label}
      </Text>
    </Pressable>
  )
}

const landing = {
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ scale: 0.6 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  }),
  animationDuration: 220,
  animationTimingFunction: 'ease-out',
} as const

const styles = StyleSheet.create({
  piles: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  pile: {
    minWidth: 76,
    alignItems: 'center',
    gap: 4,
    borderRadius: 16,
  },
  compact: { flexDirection: 'row', gap: 8 },
  pressed: { transform: [{ scale: 0.97 }] },
  outline: { borderWidth: 1, borderStyle: 'dashed', borderRadius: 8 },
})
