/*
 * Puts the table's cards into numbered slots on the felt and lets the player toggle those that can
 * be selected. The felt is measured first; `chkobbaGrid` turns its size, the slot capacity and the
 * width limit into a block, a card width and a place for each slot. The cards register their views
 * in `pieces` and read the flight plan back from it, so that a card stays unseen while its copy
 * flies in. The panel for an empty table follows the same plan and waits until nothing is in the
 * air.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from 'zustand'
import { t } from '@/messages'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { feltAccents } from '@/table/scene/feltAccents'
import { useTableShape } from '@/table/useTableShape'
import { ariaState } from '@/ui/controls/ariaState'
import { BareText } from '@/ui/controls/BareText'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { chkobbaGrid } from './gridGeometry'
import type { TablePieces } from './tablePieces'
import type { ChkobbaTableCardView } from './tableView'

type Props = {
  cards: readonly ChkobbaTableCardView[]
  slotCapacity: number
  maxCardWidth: number
  /**
   * Null leaves the panel out. The test is against null and not for an empty text.
   */
  emptyMessage: string | null
  pieces: TablePieces
  onToggleCard: (id: string) => void
}

/** The cards on the felt, each in its own place. */
export function ChkobbaTableGrid({
  cards,
  slotCapacity,
  maxCardWidth,
  emptyMessage,
  pieces,
  onToggleCard,
}: Props) {
  const { largeCards } = useTheme()
  const { low, short } = useTableShape()
  // Zero until the first layout. The cards are held back until then, so none is drawn or
  // registered at a size reckoned from nothing; `chkobbaGrid` is called all the same and must cope
  // with 0 by 0.
  const [size, setSize] = useState({ width: 0, height: 0 })
  const grid = chkobbaGrid({ ...size, slotCapacity, maxCardWidth, largeCards, low: low || short })
  const block = (
    <View style={{ width: grid.blockWidth, height: grid.blockHeight }}>
      {cards.map(card => (
        <TableCard
          key={card.id}
          card={card}
          {...grid.slotPlace(card.slot)}
          width={grid.cardWidth}
          pieces={pieces}
          onToggleCard={onToggleCard}
        />
      ))}
    </View>
  )

  return (
    <View
      style={styles.grid}
      onLayout={({ nativeEvent }) => {
        // This is the size of the felt and not of the block inside it, so the cards that are laid
        // out from it do not feed back into the measurement.
        const { width, height } = nativeEvent.layout
        setSize({ width, height })
      }}
    >
      {size.width > 0 && block}
      {emptyMessage !== null && <EmptyTable message={emptyMessage} pieces={pieces} />}
    </View>
  )
}

type TableCardProps = Pick<Props, 'pieces' | 'onToggleCard'> & {
  card: ChkobbaTableCardView
  left: number
  top: number
  width: number
}

function TableCard({ card, left, top, width, pieces, onToggleCard }: TableCardProps) {
  // True only while this very card is being dropped. The selector returns a boolean, so a new plan
  // rerenders just the cards whose answer changes. It reads the first flight unchecked, so a drop
  // plan must have at least one.
  const landing = useStore(
    pieces.inAir,
    ({ plan }) => plan?.kind === 'drop' && plan.flights[0].card.id === card.id,
  )
  // A landing card is made transparent and not removed, because its wrapper has to keep its place
  // and stay measurable. The scatter offsets are applied inside the wrapper, so the registered
  // view lies exactly on the slot. The inner card is not accessible by itself, since the button
  // around it already carries the label.
  return (
    <View
      ref={pieces.cardRef(card.id)}
      collapsable={false}
      style={[styles.slot, { left, top }, landing && styles.unseen]}
    >
      <TimelyPressable
        accessibilityRole="button"
        accessibilityLabel={card.label}
        accessibilityHint={t('chkobba.chooseTable')}
        {...ariaState({ disabled: !card.selectable, selected: card.selected })}
        disabled={!card.selectable}
        hitSlop={3}
        onPress={() => {
          haptic('selection')
          onToggleCard(card.id)
        }}
        style={{ transform: [{ translateX: card.offsetX }, { translateY: card.offsetY }] }}
      >
        <PlayingCard
          deck="chkobba"
          rank={card.rank}
          suit={card.suit}
          width={width}
          rotation={card.rotation}
          selected={card.selected}
          glow={card.glow}
          dimmed={card.dimmed}
          accessible={false}
        />
      </TimelyPressable>
    </View>
  )
}

function EmptyTable({ message, pieces }: { message: string; pieces: TablePieces }) {
  const { table } = useTheme()
  // The cards of a sweep are shown right here.
  if (useStore(pieces.inAir).plan) return null
  // The host covers the whole felt but has `pointerEvents: 'none'`, so it takes no touches from
  // what lies beneath.
  return (
    <View style={styles.emptyHost}>
      <View style={[styles.empty, { backgroundColor: table.capture }]}>
        <BareText maxFontSizeMultiplier={1.2} style={styles.emptyTitle}>
          {t('game.chkobba')}
        </BareText>
        <Text variant="small" tone="table" align="center">
          {message}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  slot: { position: 'absolute' },
  unseen: { opacity: 0 },
  emptyHost: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    alignItems: 'center',
    justifyContent: 'center',
  },
  empty: {
    maxWidth: 260,
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 18,
    paddingVertical: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 18,
    borderColor: withAlpha(feltAccents.gold, 0.5),
  },
  emptyTitle: { fontFamily: fonts.heading, fontSize: 24, lineHeight: 31, color: feltAccents.goldText },
})
