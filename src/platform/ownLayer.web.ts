import type { ViewStyle } from 'react-native'

/** A browser keeps such a view on a layer of its own, and need not paint again what lies around it. */
export const ownLayer = { willChange: 'transform, opacity' } as ViewStyle
