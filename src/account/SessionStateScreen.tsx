/*
 * Fills the window that covers the application when the lease is missing. The kind of obstacle
 * selects the icon, the words and the main action: a form for an account in review, a retry for
 * one in use elsewhere. Signing out is offered in both cases, so the player is not bound to this
 * screen.
 */
import { useState } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { keyboardAvoidingBehavior } from '@/ui/controls/keyboard'
import { Text } from '@/ui/controls/Text'
import { column } from '@/ui/theme/column'
import { useTheme } from '@/ui/theme/theme'
import { EveningLights } from './EveningLights'
import type { Obstacle } from './leaseRun'
import { ReviewForm } from './ReviewForm'
import { signOutPlayer } from './signOut'

type Props = { lease: Obstacle; onRetry: () => void }

/**
 * Also labels the modal window in `SessionGuard`, which keeps that label equal to the heading.
 * Kinds other than `review` get the title for a moved session.
 */
export const sessionTitle = ({ kind }: Obstacle) =>
  t(kind === 'review' ? 'auth.sessionReviewTitle' : 'auth.sessionMovedTitle')

/** Tells a signed-in player why this phone does not hold the device lease. */
export function SessionStateScreen({ lease, onRetry }: Props) {
  const { colors } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const [leaving, setLeaving] = useState(false)
  // Kept as a constant because TypeScript then narrows `lease` through it, which permits
  // `lease.requested` below.
  const inReview = lease.kind === 'review'

  const leave = () => {
    setLeaving(true)
    // `finally` frees the button after a failure as well, so signing out can be tried again.
    void signOutPlayer().finally(() => setLeaving(false))
  }

  // It pads for the insets itself: with a top inset of 47 the lamps start at 47 and the content at
  // 71. Persisting handled taps lets a button react to the first tap while the keyboard is open.
  return (
    <KeyboardAvoidingView
      behavior={keyboardAvoidingBehavior}
      style={[styles.fill, { backgroundColor: colors.background }]}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
      >
        <EveningLights top={top} />
        <View style={[styles.tile, { backgroundColor: colors.goldSoft }]}>
          <Icon name={inReview ? 'shield' : 'phone'} size={28} color={colors.red} />
        </View>
        <Text variant="title" align="center" accessibilityRole="header">
          {sessionTitle(lease)}
        </Text>
        <Text tone="subtle" align="center">
          {t(inReview ? 'auth.sessionReviewDescription' : 'auth.sessionMovedDescription')}
        </Text>
        {inReview ? (
          <ReviewForm alreadySent={lease.requested} />
        ) : (
          <Button label={t('common.retry')} icon="refresh" variant="secondary" onPress={onRetry} />
        )}
        <Button
          label={t('auth.sessionLogout')}
          icon="logout"
          variant="outline"
          loading={leaving}
          onPress={leave}
        />
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

/**
 * `flexGrow` stretches short content to the full height, so that it can be centred, and still lets
 * longer content scroll.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: {
    ...column,
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 24,
  },
  tile: { width: 64, height: 64, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
})
