/*
 * Draws the controls above the café list: the near-me search, a button with the chosen
 * governorate, and a row of sort chips. Nothing here keeps state: the values come down as props
 * and a press goes back up through a callback, so the picker and the chips change once the parent
 * passes new values. The picker changes no filter itself; its press asks the parent to open the
 * list of governorates. The near-me part can also pick a governorate, through `onGovernorate`.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { type MessageKey, t } from '@/messages'
import { Chip } from '@/ui/controls/Chip'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { HorizontalScrollGuard } from '@/ui/shell/TabSwipe'
import { useTheme } from '@/ui/theme/theme'
import { governorateName } from '../cafeTexts'
import type { Governorate } from '../governorates'
import type { CafeSort } from './cafeSorts'
import { NearMe } from './NearMe'
import type { NearMeControl } from './useNearMe'

type Props = {
  nearMe: NearMeControl
  /**
   * Goes to the near-me part alone. The picker shows `governorate` instead, so the two may name
   * different places.
   */
  yourGovernorate: Governorate | null
  /** The one whose cafés are shown; null shows all. */
  governorate: Governorate | null
  onGovernorate: (governorate: Governorate) => void
  onOpenGovernorates: () => void
  sort: CafeSort
  /**
   * The chips follow this order. `sort` has to be one of these, or no chip in the radio group is
   * marked as selected.
   */
  sorts: readonly CafeSort[]
  onSort: (sort: CafeSort) => void
}

/**
 * Three props are taken out by name and the rest stay together in `filters`, which feeds both the
 * picker and the sort row.
 */
export function CafesFilterBar({ nearMe, yourGovernorate, onGovernorate, ...filters }: Props) {
  return (
    <View style={styles.column}>
      <NearMe control={nearMe} yourGovernorate={yourGovernorate} onGovernorate={onGovernorate} />
      <GovernoratePicker value={filters.governorate} onPress={filters.onOpenGovernorates} />
      <SortRow {...filters} />
    </View>
  )
}

function GovernoratePicker({ value, onPress }: { value: Governorate | null; onPress: () => void }) {
  const { colors } = useTheme()
  // The same text is drawn and read aloud, so the visible value and the accessibility label cannot
  // drift apart. A null value reads as all governorates.
  const shown = value ? governorateName(value) : t('cafes.allGovernorates')
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${t('cafes.governorate')}: ${shown}`}
      accessibilityHint="Opens the list of governorates"
      onPress={() => {
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [
        styles.picker,
        { backgroundColor: colors.card, borderColor: colors.input },
        pressed && styles.pressed,
      ]}
    >
      <Icon name="mapPin" color={colors.red} />
      <View style={styles.pickerTexts}>
        <Text variant="caption" tone="subtle">
          {t('cafes.governorate')}
        </Text>
        <Text variant="bodyStrong" numberOfLines={1}>
          {shown}
        </Text>
      </View>
      <Icon name="arrowDown" size={18} color={colors.subtle} />
    </Pressable>
  )
}

/**
 * The `Record` type demands an entry for each `CafeSort`, so a sort added without a name fails the
 * type check. The values are message keys, which `SortRow` translates while it renders.
 */
const sortNames: Record<CafeSort, MessageKey> = {
  near: 'cafes.sortNearest',
  points: 'cafes.sortPoints',
  rating: 'cafes.sortRating',
  name: 'cafes.sortName',
}

/**
 * Exactly the sorts in `sorts` become chips. Pressing the selected chip reports it again, so
 * `onSort` has to accept the current value.
 */
function SortRow({ sort, sorts, onSort }: Pick<Props, 'sort' | 'sorts' | 'onSort'>) {
  return (
    <View style={styles.sorts}>
      <Text variant="smallStrong" tone="subtle">
        {t('cafes.sort')}
      </Text>
      <HorizontalScrollGuard>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
          contentContainerStyle={styles.chips}
          accessibilityRole="radiogroup"
          accessibilityLabel={t('cafes.sort')}
        >
          {sorts.map(offered => (
            <Chip
              key={offered}
              role="radio"
              label={t(sortNames[offered])}
              selected={offered === sort}
              onPress={() => onSort(offered)}
            />
          ))}
        </ScrollView>
      </HorizontalScrollGuard>
    </View>
  )
}

/**
 * The two 16s in the scrolling row belong together: the negative margin makes the scroller 16
 * wider than the column, and the padding lets the last chip, when scrolled to the end, stop in
 * line with the column again. Change them as a pair.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  picker: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 14,
  },
  pressed: { opacity: 0.85 },
  pickerTexts: { flex: 1 },
  sorts: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  // Runs to the edge of the screen, so that a cut chip shows that there are more.
  scroller: { flex: 1, marginRight: -16 },
  chips: { gap: 8, paddingRight: 16 },
})
