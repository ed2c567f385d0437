import type { ViewStyle } from 'react-native'

/** For a view that moves or fades often, or is costly to paint and lies under such views. Phones know no such style. */
export const ownLayer: ViewStyle = {}
