/*
 * Draws up to two small indicators under each other: a bar for the points needed to open, and a
 * mark for the run without a Joker that closing may ask for. Each part is left out when its prop
 * is null, so with both null an empty box remains that still takes its flex share. The values
 * arrive ready from the caller, and nothing is worked out from cards here.
 */
import { StyleSheet, View } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import type { RamiOpeningView } from './tableView'
import { ramiTableCopy } from './texts'

type Props = {
  opening: RamiOpeningView | null
  /** Null where closing asks for no run without a Joker. */
  tierceMet: boolean | null
}

/** What the player still needs, to open and to close. */
export function RamiOpeningMeter({ opening, tierceMet }: Props) {
  // tierceMet is compared with null instead of being tested for truth, because false must still
  // show the open circle.
  return (
    <View style={styles.meter}>
      {opening && <Opening opening={opening} />}
      {tierceMet !== null && <Tierce met={tierceMet} />}
    </View>
  )
}

/**
 * The screen reader gets total capped at floor, since a value above aria-valuemax would be out of
 * range: with floor 50 and total 62 it gets 50. The bar uses progress, where 1 fills the track, so
 * 0.456 becomes 46%. Progress is not capped here, but the track clips whatever would stick out.
 */
function Opening({ opening: { floor, label, progress, reached, total } }: { opening: RamiOpeningView }) {
  const { table } = useTheme()
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={floor}
      aria-valuenow={Math.min(total, floor)}
      aria-valuetext={label}
      style={styles.opening}
    >
      <Text
        variant="caption"
        tone="table"
        numberOfLines={1}
        style={reached && { color: feltAccents.goldText }}
      >
        {label}
      </Text>
      <View style={[styles.track, { backgroundColor: table.chip }]}>
        <View
          style={[
            styles.fill,
            {
              width: `${Math.round(100 * progress)}%`,
              backgroundColor: reached ? feltAccents.gold : feltAccents.olive,
            },
          ]}
        />
      </View>
    </View>
  )
}

function Tierce({ met }: { met: boolean }) {
  const { table } = useTheme()
  return (
    <View
      accessible
      accessibilityLabel={`${ramiTableCopy.tierce}, ${met ? 'done' : 'still needed to close'}`}
      style={styles.tierce}
    >
      <Icon name={met ? 'checkCircle' : 'circle'} size={13} color={met ? feltAccents.gold : table.muted} />
      <Text variant="caption" tone="tableMuted" numberOfLines={1} style={styles.tierceLabel}>
        {ramiTableCopy.tierce}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  meter: { flex: 1, minWidth: 0, gap: 3 },
  opening: { gap: 3 },
  track: { height: 6, borderRadius: 3, overflow: 'hidden' },
  fill: { height: 6, borderRadius: 3 },
  tierce: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  tierceLabel: { flexShrink: 1, fontSize: 11 },
})
