import { createContext, use, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { feltAccents } from '@/table/scene/feltAccents'
import { ariaState } from '@/ui/controls/ariaState'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { CardRow } from './CardRow'
import { useAimedAt, useRamiDropZones } from './dropZones'
import { MELD_PADDING } from './meldGeometry'
import type { RamiMeldView } from './meldView'
import { ramiTableCopy } from './texts'

type Props = { meld: RamiMeldView; cardWidth: number; onTap: (meldId: string) => void }

/** Whether melds take taps. As a prop it would render the whole felt twice in every turn, not only its buttons. */
export const MeldsInteractive = createContext(false)

const hints = { extend: ramiTableCopy.legalExtend, joker: ramiTableCopy.legalJoker }

/** One meld. It takes the selected cards by a tap, or a card that is dropped on it. */
export function RamiMeldChip({ meld, cardWidth, onTap }: Props) {
  const { reduceMotion, table } = useTheme()
  const { meldRef } = useRamiDropZones()
  const aimed = useAimedAt(meld.id)
  const [pressed, setPressed] = useState(false)
  const { cards, drafted, target } = meld

  const borderWidth = target ? 2 : 1
  const look = {
    backgroundColor: drafted ? table.stationActive : table.panel,
    borderWidth,
    // A meld that begins to glow stays where the finger expects it.
    padding: MELD_PADDING - borderWidth,
    borderColor: target === 'joker' ? table.text : target || drafted ? feltAccents.gold : table.line,
    borderStyle: drafted && !target ? 'dashed' : 'solid',
    boxShadow: target ? `0px 0px 14px ${withAlpha(feltAccents.gold, 0.6)}` : `0px 4px 12px ${table.shadow}`,
  } as const

  return (
    <Animated.View style={[styles.place, !reduceMotion && appearing]}>
      <View ref={meldRef(meld.id)} collapsable={false}>
        <View style={[styles.chip, look, pressed && styles.pressed]}>
          <CardRow cards={cards} width={cardWidth} />
        </View>
        <MeldButton meld={meld} onTap={onTap} onPressed={setPressed} />
        {aimed && <View style={styles.aim} />}
      </View>
    </Animated.View>
  )
}

type ButtonProps = Pick<Props, 'meld' | 'onTap'> & { onPressed: (pressed: boolean) => void }

/** Lies over the cards, not around them: a browser styles all that is inside a button again when it is disabled. */
function MeldButton({ meld: { drafted, id, label, target }, onTap, onPressed }: ButtonProps) {
  const disabled = !use(MeldsInteractive)
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={drafted ? `${label}, changed this turn` : label}
      accessibilityHint={target ? hints[target] : undefined}
      {...ariaState({ disabled })}
      disabled={disabled}
      onPressIn={() => onPressed(!disabled)}
      onPressOut={() => onPressed(false)}
      onPress={() => {
        haptic('selection')
        onTap(id)
      }}
      style={[styles.chip, StyleSheet.absoluteFill]}
    />
  )
}

const appearing = {
  animationName: css.keyframes({ from: { opacity: 0 }, to: { opacity: 1 } }),
  animationDuration: 200,
} as const

const styles = StyleSheet.create({
  place: { maxWidth: '100%' },
  chip: { borderRadius: 12 },
  pressed: { transform: [{ scale: 0.98 }] },
  aim: {
    position: 'absolute',
    inset: -2,
    borderWidth: 3,
    borderRadius: 15,
    borderColor: feltAccents.gold,
    pointerEvents: 'none',
  },
})
