import { StyleSheet, View } from 'react-native'
import { spokenClock } from '../clock/spokenClock'
import type { TurnClock } from '../clock/turnClock'

/** The clock of a seat for screen readers. The seat's own label would be read anew with every second. */
export function TurnClockLabel({ clock }: { clock: TurnClock }) {
  return <View {...spokenClock(clock)} style={styles.label} />
}

const styles = StyleSheet.create({
  label: { position: 'absolute', left: 0, top: 0, width: 1, height: 1 },
})
