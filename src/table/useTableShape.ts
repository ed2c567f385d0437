/*
 * Gives `tableShape` the current window, counting the top and bottom safe areas as system bars, so
 * the shape follows a rotation.
 */
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tableShape } from './tableShape'

export function useTableShape() {
  const { width, height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  return tableShape({ width, height, systemBars: top + bottom })
}
