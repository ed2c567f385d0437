/*
 * Shows a sheet for choosing one governorate or all of them, with the governorates grouped by
 * region. The chosen value and the counts come from the parent. A press on a chip reports the
 * choice and closes the sheet in one go, so there is no separate step to confirm.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Chip } from '@/ui/controls/Chip'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { cafeCountLabel, governorateName } from '../cafeTexts'
import { type Governorate, GOVERNORATE_CODES, GOVERNORATE_REGION, GOVERNORATE_REGIONS } from '../governorates'

type Props = {
  visible: boolean
  value: Governorate | null
  /**
   * A governorate that is missing here counts as zero; the map needs no entries for empty ones.
   */
  counts: ReadonlyMap<Governorate, number>
  onChange: (governorate: Governorate | null) => void
  onClose: () => void
}

export function GovernorateSheet({ visible, value, counts, onChange, onClose }: Props) {
  // Null stands for all governorates. Choosing the current value again still reports it and closes
  // the sheet.
  const choose = (governorate: Governorate | null) => {
    onChange(governorate)
    onClose()
  }
  return (
    <Sheet visible={visible} onClose={onClose} title={t('cafes.governorate')}>
      <View style={styles.chips}>
        <Chip label={t('cafes.allGovernorates')} selected={value === null} onPress={() => choose(null)} />
      </View>
      {GOVERNORATE_REGIONS.map(region => (
        <View key={region} style={styles.region}>
          <Text variant="smallStrong" tone="subtle" accessibilityRole="header">
            {t(`region.${region}`)}
          </Text>
          <View style={styles.chips}>
            {GOVERNORATE_CODES.filter(code => GOVERNORATE_REGION[code] === region).map(code => (
              <Chip
                key={code}
                {...chipLabels(code, counts.get(code) ?? 0)}
                selected={code === value}
                onPress={() => choose(code)}
              />
            ))}
          </View>
        </View>
      ))}
    </Sheet>
  )
}

/**
 * Returns props to spread into a chip. For Tunis with 2 cafés the chip shows "Tunis · 2", while a
 * screen reader gets the count in words. With none, the bare name serves for both.
 */
function chipLabels(code: Governorate, count: number) {
  const name = governorateName(code)
  if (count === 0) return { label: name }
  return { label: `${name} · ${count}`, accessibilityLabel: `${name}, ${cafeCountLabel(count)}` }
}

const styles = StyleSheet.create({
  region: { gap: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
})
