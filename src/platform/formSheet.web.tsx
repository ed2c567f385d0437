import { Pressable, StyleSheet, View } from 'react-native'
import type { FormSheetProps } from './formSheet'

// In a browser the navigator knows no sheets. It can only leave the screen behind a route in view.
export const formSheetOptions = { presentation: 'transparentModal' as const }

export function FormSheet({ children, backdropColor, onDismiss }: FormSheetProps) {
  return (
    <View style={[styles.window, { backgroundColor: backdropColor }]}>
      <Pressable aria-hidden tabIndex={-1} onPress={onDismiss} style={StyleSheet.absoluteFill} />
      <View role="dialog" style={styles.sheet}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxWidth: 520,
    maxHeight: '92%',
    overflow: 'hidden',
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
  },
})
