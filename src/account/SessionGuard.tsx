import type { ReactNode } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { LeaseHeldContext } from './leaseHeld'
import { SessionStateScreen } from './SessionStateScreen'
import { useLease, useOnlineActivity } from './useLease'

/** Covers the whole application while the account plays elsewhere or waits for a review. */
export function SessionGuard({ children }: { children: ReactNode }) {
  const { held, lastObstacle, retry } = useLease()
  useOnlineActivity(held)

  return (
    <LeaseHeldContext value={held}>
      <View style={styles.fill}>{children}</View>
      <Modal
        visible={!held}
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
        supportedOrientations={['portrait', 'landscape']}
        // The back button does not lead past it.
        onRequestClose={() => {}}
      >
        <SessionStateScreen lease={lastObstacle} onRetry={retry} />
      </Modal>
    </LeaseHeldContext>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
