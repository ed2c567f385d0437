/*
 * Draws a text as a QR code in SVG: its dark modules become one path over a light square, scaled
 * to the wanted size.
 */
import { View } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'
import { cardStock } from '@/ui/theme/palettes'
import { buildQrMatrix, qrModulesPath } from './qrMatrix'

/** Scanners find the symbol by the light frame around it. */
const QUIET_ZONE = 2
const INK = '#1b130d'

type Props = { value: string; size: number; accessibilityLabel: string }

export function QrCode({ value, size, accessibilityLabel }: Props) {
  const matrix = buildQrMatrix(value)
  // The view box counts in modules: a symbol of 29 gives 29 + 2 * 2 = 33 units.
  const side = matrix.size + 2 * QUIET_ZONE
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={accessibilityLabel}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Rect width={side} height={side} fill={cardStock.face} />
        <Path d={qrModulesPath(matrix, QUIET_ZONE)} fill={INK} />
      </Svg>
    </View>
  )
}
