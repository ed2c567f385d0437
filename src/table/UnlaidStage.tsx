import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { feltAccents } from './scene/feltAccents'
import { tableStatus } from './tableStatus'

type Props = { controller: { view: unknown; pending: boolean }; unavailable: ReactNode }

/** What stands on a table that has no match to show: a spinner while one may still come, else the reason. */
export function UnlaidStage({ controller, unavailable }: Props) {
  if (tableStatus(controller) === 'unavailable') return unavailable
  return (
    <View style={styles.loading}>
      <ActivityIndicator accessibilityRole="progressbar" size="large" color={feltAccents.gold} />
    </View>
  )
}

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
