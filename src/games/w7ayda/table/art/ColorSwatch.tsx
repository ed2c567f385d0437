import { View } from 'react-native'
import type { UnoColor } from '@/games/w7ayda/cards'
import { w7aydaPalette } from './palette'

/** A round spot of a card's colour in a cream ring. */
export const ColorSwatch = ({ color, size }: { color: UnoColor; size: number }) => (
  <View
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: 2,
      borderColor: '#fff8e8',
      backgroundColor: w7aydaPalette[color].fill,
    }}
  />
)
