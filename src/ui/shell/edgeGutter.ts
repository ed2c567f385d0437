import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context'

/** Kept free at the left and right edges while the phone reads a swipe there as its back gesture. */
export const EDGE_GUTTER = 24

// A bar with buttons takes more room than the line that a gesture phone draws.
const GESTURE_INSET_LIMIT = 32

type SideInsets = Pick<EdgeInsets, 'bottom' | 'left' | 'right'>

export const usesGestureNavigation = (platform: string, { bottom, left, right }: SideInsets) =>
  platform === 'android' && Math.max(bottom, left, right) < GESTURE_INSET_LIMIT

export const edgeGutterFor = (platform: string, insets: SideInsets) =>
  usesGestureNavigation(platform, insets) ? EDGE_GUTTER : 0

/** How far the gutter reaches beyond a padding that is there anyway. */
export const gutterBeyond = (gutter: number, padding: number) => Math.max(0, gutter - padding)

export const widthWithinGutter = (wanted: number, screenWidth: number, gutter: number) =>
  Math.max(0, Math.min(wanted, screenWidth - 2 * gutter))

export const useEdgeGutter = () => edgeGutterFor('android', useSafeAreaInsets())

export const useEdgeExtra = (padding = 16) => gutterBeyond(useEdgeGutter(), padding)
