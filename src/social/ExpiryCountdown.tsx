/*
 * Shows the seconds left in a gold badge, and a plain expired one when none are left.
 */
import { StyleSheet } from 'react-native'
import { backendNow } from '@/core/backendTime'
import { useNow } from '@/core/hooks/useNow'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { secondsLeft } from './expiry'

/** Counts down the seconds in which a request can still be answered. */
export function ExpiryCountdown({ expiresAt }: { expiresAt: string }) {
  const now = backendNow(useNow(1_000))
  // With 200 ms left the count is still 1. A time that can't be read gives 0 and so shows as
  // expired.
  const count = secondsLeft(expiresAt, now)
  return count > 0 ? (
    <Badge icon="timer" tone="gold" label={t('friends.pendingSeconds', { count })} style={styles.badge} />
  ) : (
    <Badge icon="timer" label={t('friends.expired')} style={styles.badge} />
  )
}

const styles = StyleSheet.create({ badge: { alignSelf: 'center' } })
