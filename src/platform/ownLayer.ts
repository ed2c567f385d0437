import type { ViewStyle } from 'react-native'

/** For a view that moves or fades often. Phones know no such style, and need none. */
export const ownLayer: ViewStyle = {}
