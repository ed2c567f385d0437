/*
 * Offers the table cloths as a radio group in which each option is a small swatch of the real felt
 * with two belote cards on it. The picker holds no state: the parent passes the chosen cloth in,
 * and a tap hands the new key back through `onChange`. That value decides the highlighted option,
 * the turned-up card and the check badge together.
 */
import { StyleSheet, View } from 'react-native'
import { settingValues } from '@/core/settingValues'
import { t } from '@/messages'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { Felt } from '@/ui/felt/Felt'
import { type FeltKey, feltNames, radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { Picker, PickerOption, type PickerProps } from './Picker'

/** Each cloth is shown with a court card of its own. */
const courts: Record<FeltKey, { rank: string; suit: string }> = {
  olive: { rank: 'R', suit: 'd' },
  terracotta: { rank: 'D', suit: 'c' },
  sidibou: { rank: 'D', suit: 'h' },
  wood: { rank: 'V', suit: 's' },
}

/**
 * Options follow the order of `settingValues.felt`. A cloth added there also needs an entry in
 * `courts` and in `feltNames`, since both are indexed by its key.
 */
export function FeltPicker({ value, onChange }: PickerProps<FeltKey>) {
  return (
    <Picker label={t('settings.felt')}>
      <Text variant="caption" tone="subtle">
        Colors the app around the games: the daily points, the Champs podium and the pattern on Home's table.
        Each game is played at its own table.
      </Text>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('settings.felt')} style={styles.grid}>
        {settingValues.felt.map(felt => (
          <PickerOption
            key={felt}
            label={feltNames[felt]}
            selected={felt === value}
            onSelect={() => onChange(felt)}
            style={styles.option}
          >
            <Swatch felt={felt} selected={felt === value} />
            <Text variant="label" align="center" numberOfLines={1}>
              {feltNames[felt]}
            </Text>
          </PickerOption>
        ))}
      </View>
    </Picker>
  )
}

/** The card on the chosen cloth lies face up. */
function Swatch({ felt, selected }: { felt: FeltKey; selected: boolean }) {
  // The first card lies face down on every swatch; only the second turns up when selected. Both
  // get the same rank and suit, so the first one's face is not meant to be seen.
  const { colors } = useTheme()
  return (
    <Felt feltKey={felt} radius={radii.lg - 1} style={styles.swatch}>
      <View aria-hidden style={styles.cards}>
        <PlayingCard deck="belote" {...courts[felt]} back width={34} rotation={-12} />
        <PlayingCard
          deck="belote"
          {...courts[felt]}
          back={!selected}
          width={34}
          rotation={7}
          style={styles.top}
        />
      </View>
      {selected && (
        <View style={[styles.badge, { backgroundColor: colors.gold }]}>
          <Icon name="check" size={14} strokeWidth={3} color={colors.cream} />
        </View>
      )}
    </Felt>
  )
}

/**
 * A basis of 40% puts two options on a line: two take 80% and a third would need 120%, so it
 * wraps, and `flexGrow` shares out the rest. The second card is pulled 16 to the left over a first
 * card 34 wide, leaving about 18 of it in view before rotation.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 2 },
  option: { flexGrow: 1, flexBasis: '40%', gap: 6, padding: 5 },
  swatch: { height: 76, justifyContent: 'center' },
  cards: { flexDirection: 'row', justifyContent: 'center' },
  top: { marginLeft: -16 },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
