import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Pulse } from '@/platform/Pulse'
import { useTheme } from '@/ui/theme/theme'
import { useTableHidden } from '../tableCover'

const HALF_PULSE_MS = 800
const EASE_IN_OUT = [0.455, 0.03, 0.515, 0.955] as const
const STILL_OPACITY = 0.9

type Props = { faintest: number; style: StyleProp<ViewStyle> }

/** Lights up a legal card, in step with all others: its opacity swings between `faintest` and full. */
export function CardGlow({ faintest, style }: Props) {
  const { reduceMotion } = useTheme()
  const hidden = useTableHidden()
  if (reduceMotion) return <View style={[style, { opacity: STILL_OPACITY }]} />
  if (hidden) return <View style={[style, { opacity: faintest }]} />
  return <Pulse faintest={faintest} duration={HALF_PULSE_MS} easing={EASE_IN_OUT} style={style} />
}
