import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTableShape } from '@/table/useTableShape'

/** A window whose longer side is shorter has no room for what is only nice to read. */
const ROOMY_LENGTH = 720

/** Under this height, less the system bars, the felt of a wide window holds the cards and nothing else. */
const FLAT_BELOW = 380

/** How the table is laid out. It goes by the window's size, not by the orientation lock. */
export function useWindowShape() {
  const { height, width } = useWindowDimensions()
  const { bottom, top } = useSafeAreaInsets()
  const { low, short } = useTableShape()
  const wide = width > height
  return {
    /** Side by side. */
    wide,
    /** Upright, and so low that every line is taken from the melds. */
    short: !wide && (short || height < ROOMY_LENGTH),
    /** Side by side, but only just. */
    cramped: wide && width < ROOMY_LENGTH,
    /** Side by side, and so low that what is said moves to the top bar. */
    flat: wide && height - top - bottom < FLAT_BELOW,
    /** Side by side on a tablet or a desktop, with room for large cards. */
    spacious: wide && !low && width >= ROOMY_LENGTH,
  }
}
