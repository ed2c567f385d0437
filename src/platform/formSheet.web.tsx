/*
 * Shows a route as a dialog at the bottom of the window, over a backdrop that dismisses it when
 * pressed. Escape and the browser's back button lead to the same `onDismiss`, through the handler
 * list that screens share.
 */
import { useIsFocused } from 'expo-router'
import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { onBackPress } from './backButton'
import type { FormSheetProps } from './formSheet'

// In a browser the navigator knows no sheets. It can only leave the screen behind a route in view.
export const formSheetOptions = { presentation: 'transparentModal' as const }

export function FormSheet({ children, label, backdropColor, maxWidth, onDismiss }: FormSheetProps) {
  const focused = useIsFocused()
  const dismiss = useEffectEvent(onDismiss)
  // Losing focus takes the handler off the list, so a covered sheet doesn't answer Escape;
  // regaining it enlists the handler as the newest.
  useEffect(() => (focused ? onBackPress(() => dismiss()) : undefined), [focused])

  return (
    <View style={[styles.window, { backgroundColor: backdropColor }]}>
      <Pressable aria-hidden tabIndex={-1} onPress={onDismiss} style={StyleSheet.absoluteFill} />
      <View role="dialog" aria-label={label} style={[styles.sheet, { maxWidth }]}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxHeight: '92%',
    overflow: 'hidden',
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
  },
})
