import type { ViewStyle } from 'react-native'

/** A browser keeps such a view on its own compositor layer, and need not repaint what lies around it. */
export const ownLayer = { willChange: 'transform, opacity' } as ViewStyle
