/*
 * Lets the player choose the numerals for the cards, as a radio group with one full-width row per
 * style. Each row combines a drawn radio ring, a label and a fan of three small sample cards. The
 * parent owns the value; a tap only reports the new one through `onChange`.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'
import type { Settings } from '@/core/settings'
import { t } from '@/messages'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { cardStock, suitColors } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { Picker, PickerOption, type PickerProps } from './Picker'

/**
 * Shared by both samples so that their fans match. The drawn card's view box and rectangle repeat
 * the 34, and its height of 48 is fixed, so a new width has to be carried over there.
 */
const CARD_WIDTH = 34

/**
 * The sample components are declared further down; this works at module load because function
 * declarations are hoisted. `numerals` is the value handed to `onChange` and also the React key.
 */
const options = [
  { numerals: 'standard', label: t('settings.numeralsStandard'), Sample: ClassicCards },
  { numerals: 'amazigh', label: 'Amazigh', Sample: AmazighCard },
] as const

export function NumeralsPicker({ value, onChange }: PickerProps<Settings['cardNumerals']>) {
  const { colors } = useTheme()
  return (
    <Picker label={t('settings.numerals')}>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('settings.numerals')} style={styles.rows}>
        {options.map(({ numerals, label, Sample }) => {
          // Decides the border, the ring's color and the dot inside it. The row's border color
          // goes in through `style`, which `PickerOption` applies after its own look, so the
          // softer gold wins over the default one.
          const selected = numerals === value
          return (
            <PickerOption
              key={numerals}
              label={label}
              selected={selected}
              onSelect={() => onChange(numerals)}
              style={[styles.row, selected && { borderColor: withAlpha(colors.gold, 0.7) }]}
            >
              <View style={[styles.ring, { borderColor: selected ? colors.red : colors.input }]}>
                {selected && <View style={[styles.dot, { backgroundColor: colors.red }]} />}
              </View>
              <Text variant="bodyStrong" style={styles.label}>
                {label}
              </Text>
              <View aria-hidden style={styles.sample}>
                <Sample />
              </View>
            </PickerOption>
          )
        })}
      </View>
      <Text variant="caption" tone="subtle">
        Saved with your account. Cards are still drawn with classic numerals for now.
      </Text>
    </Picker>
  )
}

/**
 * Places 0, 1 and 2 give rotations of -8, 0 and 8 degrees, a fan centred on the middle card.
 */
function ClassicCards() {
  return ['A', '2', '3'].map((rank, place) => (
    <PlayingCard
      key={rank}
      deck="rami"
      rank={rank}
      suit="d"
      width={CARD_WIDTH}
      rotation={8 * (place - 1)}
      style={styles.fanned}
    />
  ))
}

/** The letter yaz, which stands for the Amazigh. It is drawn, since not every phone has its script. */
function AmazighCard() {
  // Two face-down cards at -8 and 0 degrees, then the drawn card at 8 degrees from `styles.yaz`,
  // repeat the angles of the classic fan. The view box has the size of the drawing, so one unit in
  // the path is one layout unit.
  return (
    <>
      {[-8, 0].map(rotation => (
        <PlayingCard
          key={rotation}
          back
          deck="rami"
          rank="A"
          suit="d"
          width={CARD_WIDTH}
          rotation={rotation}
          style={styles.fanned}
        />
      ))}
      <View style={[styles.fanned, styles.yaz]}>
        <Svg width={CARD_WIDTH} height={48} viewBox="0 0 34 48">
          <Rect width={34} height={48} rx={4} fill={cardStock.parchment} />
          <Path
            d="M17 10V38M9 11C9 23 25 23 25 11M9 37C9 25 25 25 25 37"
            fill="none"
            stroke={suitColors.d}
            strokeWidth={2.5}
            strokeLinecap="round"
          />
        </Svg>
      </View>
    </>
  )
}

/**
 * Each fanned card moves 12 to the left to overlap the one before it. The first has none before
 * it, so `sample` pads by the same 12 to keep it inside the row; change both together.
 */
const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 10 },
  ring: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  label: { flex: 1 },
  sample: { flexDirection: 'row', paddingLeft: 12 },
  fanned: { marginLeft: -12 },
  yaz: { borderRadius: 4, transform: [{ rotate: '8deg' }], boxShadow: '0px 4px 12px rgba(20, 10, 4, 0.28)' },
})
