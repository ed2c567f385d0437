import { Platform } from 'react-native'

/**
 * A screen's option for the colour of clock and battery. iOS asks the screen in front, and does not hear `<StatusBar>`.
 * On Android one screen with this option would make all others "light".
 */
export const screenStatusBar = (style: 'light' | 'dark') =>
  Platform.OS === 'ios' ? { statusBarStyle: style } : undefined
