/*
 * Shows the stock and the discard pile as two pressable plates and reports a tap through onDraw
 * with the name of the pile. Both go through Pile, which owns the frame, the caption and the
 * disabled state, while the card inside is passed as children. The discard plate can also light up
 * as the target of a card being dragged, which does not depend on whether drawing from it is
 * enabled.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { LegalGlow } from '@/table/cards/LegalGlow'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { feltAccents } from '@/table/scene/feltAccents'
import { ariaState } from '@/ui/controls/ariaState'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import type { RamiDrawSource } from '../matchSchema'
import type { RamiCardView } from './cardView'
import { useAimedAt } from './dropZones'
import { SmallCard } from './SmallCard'
import type { RamiPileView, RamiTableView } from './tableView'

/** Nobody could read the corners of a full face that is narrower. */
const LEAST_FULL_FACE = 46

type PilesLayout = 'row' | 'captionsBeside' | 'column'

type Props = Pick<RamiTableView, 'stock' | 'discard'> & {
  cardWidth: number
  /** A column leaves the height of a short table to the melds beside it. */
  layout: PilesLayout
  onDraw: (source: RamiDrawSource) => void
}

/** The stock and the discard pile. */
export function RamiPiles({ stock, discard, cardWidth, layout, onDraw }: Props) {
  const { reduceMotion, table } = useTheme()
  // A card that is let go here is thrown.
  const aimed = useAimedAt(null)
  // The id of the top card is the key of the animated view, so a different top card mounts a new
  // view and plays the landing again. When the pile is empty, an outline of the same size as a
  // card keeps the plate from collapsing.
  const { top } = discard
  return (
    <View style={layout === 'column' ? styles.column : styles.row}>
      <Pile pile={stock} layout={layout} onPress={() => onDraw('stock')}>
        <PlayingCard back deck="rami" rank="" suit="" width={cardWidth} accessible={false} />
      </Pile>
      <Pile pile={discard} layout={layout} aimed={aimed} onPress={() => onDraw('discard')}>
        {top ? (
          <Animated.View key={top.id} style={!reduceMotion && landing}>
            <TopCard card={top} width={cardWidth} glow={discard.enabled} />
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

function TopCard({ card, width, glow }: { card: RamiCardView; width: number; glow: boolean }) {
  const { deckVariant, label, rank, suit } = card
  // The comparison is strict: a width of 36 gets the small face, 46 still gets the full one.
  // SmallCard takes no glow or label here, so this branch adds both around it.
  if (width < LEAST_FULL_FACE) {
    return (
      <View accessibilityRole="image" accessibilityLabel={label}>
        {glow && <LegalGlow radius={0.14 * width} />}
        <SmallCard card={card} width={width} covered={false} />
      </View>
    )
  }
  return (
    <PlayingCard
      deck="rami"
      rank={rank}
      suit={suit}
      deckVariant={deckVariant}
      width={width}
      glow={glow}
      accessibilityLabel={label}
      accessible={false}
    />
  )
}

type PileProps = {
  pile: RamiPileView
  layout: PilesLayout
  aimed?: boolean
  onPress: () => void
  children: ReactNode
}

/**
 * The look follows a fixed order: aimed first, then enabled, then idle. An aimed plate is lit even
 * while it is disabled for presses.
 */
function Pile({ pile, layout, aimed = false, onPress, children }: PileProps) {
  const { table } = useTheme()
  const { accessibilityLabel, enabled, label } = pile
  // The border grows from 1 to 2 when the plate is aimed at, and the padding gives up the same
  // amount, so nothing shifts. In a row the horizontal sum is 8 + 1 = 9 at rest and 7 + 2 = 9 when
  // aimed, and the vertical one is 6 + 1 = 7 and 5 + 2 = 7.
  const borderWidth = aimed ? 2 : 1
  const padding = layout === 'column' ? 3 : 7
  const look = {
    backgroundColor: enabled || aimed ? table.stationActive : table.panel,
    borderWidth,
    paddingHorizontal: padding + 2 - borderWidth,
    paddingVertical: padding - borderWidth,
    borderColor: aimed ? feltAccents.gold : enabled ? withAlpha(feltAccents.gold, 0.7) : table.line,
    boxShadow: aimed ? `0px 0px 18px ${withAlpha(feltAccents.gold, 0.7)}` : `0px 6px 16px ${table.shadow}`,
  }
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...ariaState({ disabled: !enabled })}
      disabled={!enabled}
      onPress={() => {
        // The haptic comes before the draw is reported, so the touch is answered first. A disabled
        // plate triggers neither.
        haptic('light')
        onPress()
      }}
      style={({ pressed }) => [styles.pile, pileShapes[layout], look, pressed && styles.pressed]}
    >
      {children}
      <Text variant="caption" tone="table" numberOfLines={1}>
        {label}
      </Text>
    </TimelyPressable>
  )
}

/**
 * Plays when the view mounts. With reduced motion the style is left off and the card simply
 * appears in place.
 */
const landing = {
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ scale: 0.6 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  }),
  animationDuration: 220,
  animationTimingFunction: 'ease-out',
} as const

/**
 * These are applied after styles.pile and override it: a column lowers minWidth from 76 to 70, the
 * gap from 4 to 0 and the radius from 16 to 12. The row entry is empty because the base style
 * already fits, but the lookup by layout needs the key.
 */
const pileShapes = StyleSheet.create({
  row: {},
  captionsBeside: { flexDirection: 'row', gap: 8 },
  column: { minWidth: 70, gap: 0, borderRadius: 12 },
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 12 },
  column: { gap: 4 },
  pile: {
    minWidth: 76,
    alignItems: 'center',
    gap: 4,
    borderRadius: 16,
  },
  pressed: { transform: [{ scale: 0.97 }] },
  outline: { borderWidth: 1, borderStyle: 'dashed', borderRadius: 8 },
})
