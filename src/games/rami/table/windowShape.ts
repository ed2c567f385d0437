import { useWindowDimensions } from 'react-native'

/** A window whose longer side is shorter has no room for what is only nice to read. */
const ROOMY_LENGTH = 720

/** How the table is laid out. It goes by the window, however the phone came to lie. */
export function useWindowShape() {
  const { height, width } = useWindowDimensions()
  const wide = width > height
  return {
    /** Side by side. */
    wide,
    /** Upright, and so low that every line is taken from the melds. */
    short: !wide && height < ROOMY_LENGTH,
    /** Side by side, but only just. */
    cramped: wide && width < ROOMY_LENGTH,
  }
}
