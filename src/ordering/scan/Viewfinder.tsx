/*
 * Draws the square that holds the camera's picture, with corner marks and a light button on top
 * and a line of advice beneath. It keeps no state: the owner passes in the torch and the
 * wrong-code flag, and must pass a new torch value back before the button changes.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

type Props = {
  /** The camera's picture. */
  children?: ReactNode
  torch: boolean
  /**
   * Gets the state wanted next, not the present one: with the light on, a press sends false.
   */
  onTorch: (on: boolean) => void
  /** A code was read that belongs to no table. */
  wrongCode: boolean
}

/** The corners of a square of 62 in the middle of one of 100. */
const CORNER_MARKS =
  'M19 31v-7a5 5 0 0 1 5-5h7M69 19h7a5 5 0 0 1 5 5v7M81 69v7a5 5 0 0 1-5 5h-7M31 81h-7a5 5 0 0 1-5-5v-7'

export function Viewfinder({ children, torch, onTorch, wrongCode }: Props) {
  const { colors } = useTheme()
  // Later siblings paint over earlier ones, hence picture, marks, button. The marks are stroked
  // twice, dark at 2 and cream at 1.2, which leaves a dark rim of 0.4 on either side against a
  // bright picture.
  return (
    <>
      <View style={styles.square}>
        {children}
        <View style={styles.marks}>
          <Svg width="100%" height="100%" viewBox="0 0 100 100" fill="none" aria-hidden>
            <Path d={CORNER_MARKS} stroke="rgba(0, 0, 0, 0.3)" strokeWidth={2} strokeLinecap="round" />
            <Path d={CORNER_MARKS} stroke={colors.cream} strokeWidth={1.2} strokeLinecap="round" />
          </Svg>
        </View>
        <Button
          icon="flashlight"
          variant={torch ? 'gold' : 'felt'}
          accessibilityLabel={torch ? 'Turn the light off' : 'Turn the light on'}
          accessibilityState={{ selected: torch }}
          onPress={() => onTorch(!torch)}
          style={styles.torch}
        />
      </View>
      <Text
        variant="small"
        tone={wrongCode ? 'danger' : 'subtle'}
        align="center"
        accessibilityLiveRegion="polite"
      >
        {wrongCode
          ? 'That QR code is not a Tarvelo table code. Point at the code on your café table.'
          : 'Point the camera at the QR code on your table.'}
      </Text>
    </>
  )
}

/**
 * The marks cover the whole square, so pointerEvents lets touches through to what lies beneath.
 */
const styles = StyleSheet.create({
  square: { aspectRatio: 1, overflow: 'hidden', borderRadius: radii.xxxl, backgroundColor: 'black' },
  marks: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  torch: { position: 'absolute', right: 12, bottom: 12 },
})
