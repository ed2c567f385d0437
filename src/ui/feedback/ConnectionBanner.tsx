/*
 * Shows a pill at the top of the window while the device is offline, and a second one for a moment
 * after the connection returns. `useOnline` drives both: `useBackOnline` remembers its last value
 * to notice the return, and a timer ends that notice. Only the window in front draws anything.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { useInFront } from './frontWindow'
import { useOnline } from './requireOnline'

/**
 * Toasts use this height too, to stand clear of the pill while offline.
 */
export const CONNECTION_BANNER_HEIGHT = 30

const BACK_ONLINE_MS = 2500

const banners = {
  offline: { icon: 'offline', text: 'You are offline', fill: 'foreground' },
  backOnline: { icon: 'wifi', text: 'Back online', fill: 'success' },
} as const

export function ConnectionBanner() {
  const { colors, reduceMotion } = useTheme()
  const { top } = useSafeAreaInsets()
  const online = useOnline()
  const backOnline = useBackOnline(online)
  const state = !online ? 'offline' : backOnline ? 'backOnline' : undefined
  const banner = state && banners[state]
  // This return must stay below the hooks above it, which React needs to run in the same order on
  // each render.
  if (!useInFront()) return null

  // The layer stays when there is no banner, so that a pill can play its exit. The key differs by
  // state, so the offline pill leaves and a new one enters instead of changing its text in place.
  return (
    <View pointerEvents="none" style={[styles.layer, { top: top + 4 }]}>
      {banner && (
        <Animated.View
          key={state}
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          entering={reduceMotion ? undefined : FadeInDown.duration(200)}
          exiting={reduceMotion ? undefined : FadeOutUp.duration(160)}
          style={[styles.pill, { backgroundColor: colors[banner.fill], borderColor: colors.line }]}
        >
          <Icon name={banner.icon} size={14} color={colors.background} />
          <Text variant="smallStrong" numberOfLines={1} style={{ color: colors.background }}>
            {banner.text}
          </Text>
        </Animated.View>
      )}
    </View>
  )
}

/** True for a moment after the connection returns, and never at the start. */
function useBackOnline(online: boolean): boolean {
  const [seen, setSeen] = useState(online)
  const [returned, setReturned] = useState(false)
  // Setting state while rendering makes React render again before anything is drawn, and the
  // comparison stops it after one round. Going from offline to online sets `returned`; going
  // offline clears it, even within the 2500 ms. As `seen` starts with the current value, the first
  // render counts as no return.
  if (seen !== online) {
    setSeen(online)
    setReturned(online)
  }

  // If the connection drops early, `returned` turns false and the cleanup stops the timer, so it
  // cannot cut short the next notice.
  useEffect(() => {
    if (!returned) return
    const timer = setTimeout(() => setReturned(false), BACK_ONLINE_MS)
    return () => clearTimeout(timer)
  }, [returned])

  return returned
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 16, right: 16, zIndex: 999, alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: CONNECTION_BANNER_HEIGHT,
    paddingHorizontal: 12,
    borderRadius: 999,
    borderWidth: 1,
    boxShadow: '0px 8px 20px rgba(0, 0, 0, 0.22)',
  },
})
