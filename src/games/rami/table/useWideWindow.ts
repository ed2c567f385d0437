import { useWindowDimensions } from 'react-native'

/** Whether the table is laid out side by side. It goes by the window, however the phone came to lie. */
export function useWideWindow(): boolean {
  const { height, width } = useWindowDimensions()
  return width > height
}
