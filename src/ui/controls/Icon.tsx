import { StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { useTheme } from '@/ui/theme/theme'
import { iconGlyphs } from './iconGlyphs'

export type IconName = keyof typeof iconGlyphs

type Props = { name: IconName; size?: number; color?: string; strokeWidth?: number }

/** Silent for screen readers: the control around it carries the label. */
export function Icon({ name, size = 20, color, strokeWidth = 2 }: Props) {
  const { colors } = useTheme()
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden style={styles.icon}>
      <Path
        d={iconGlyphs[name]}
        stroke={color ?? colors.foreground}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}

// A long label beside it gives way, not the icon.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } })
