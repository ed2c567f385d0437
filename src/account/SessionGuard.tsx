/*
 * Takes the device lease for the application beneath and lays a modal window over it while the
 * lease is not held. The children stay mounted, so their state survives, and they can read `held`
 * from the context.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LeaseHeldContext } from '@/core/leaseHeld'
import { ModalWindow } from '@/ui/controls/ModalWindow'
import { SessionStateScreen, sessionTitle } from './SessionStateScreen'
import { useLease, useOnlineActivity } from './useLease'

/** Covers the whole application while the account plays elsewhere or waits for a review. */
export function SessionGuard({ children }: { children: ReactNode }) {
  // `lastObstacle` is read for the title on every render, even while the lease is held, so it must
  // never be empty.
  const { held, lastObstacle, retry } = useLease()
  useOnlineActivity(held)

  return (
    <LeaseHeldContext value={held}>
      <View style={styles.fill}>{children}</View>
      <ModalWindow visible={!held} label={sessionTitle(lastObstacle)}>
        <SessionStateScreen lease={lastObstacle} onRetry={retry} />
      </ModalWindow>
    </LeaseHeldContext>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
