/*
 * A round window with a strip of lettered faces behind it. `spinning(index)` animates the strip,
 * and with reduced motion it is held on one face instead. The shade and the dashed rim are drawn
 * after the strip and so lie over the letters.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { BareText } from '@/ui/controls/BareText'
import { fonts } from '@/ui/theme/fonts'
import { avatarColor } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { rimTurning, spinning } from './searchMotion'

/**
 * The height of a face and the offset of the still strip both come from this size, so one step is
 * exactly one face.
 */
export const CHAIR_SIZE = 56

const REEL_FACES = [
  { color: 'bg-olive', letter: 'M' },
  { color: 'bg-red', letter: 'S' },
  { color: 'bg-blue', letter: 'A' },
  { color: 'bg-gold', letter: 'Y' },
  { color: 'bg-red', letter: 'N' },
  { color: 'bg-blue', letter: 'K' },
]

/** A free seat, animated as a reel of passing faces. `index` counts the open chairs. */
export function OpenChair({ index }: { index: number }) {
  const { reduceMotion } = useTheme()
  // Neighbouring chairs rest on different faces: index 2 shifts the strip up by 112 and shows 'A',
  // and index 6 wraps round to 'M'.
  const stillFace = { transform: [{ translateY: -(index % REEL_FACES.length) * CHAIR_SIZE }] }
  // The first face is repeated at the end: shifted by six faces, or 336, the strip looks just as
  // it does unshifted.
  return (
    <View aria-hidden style={styles.chair}>
      <Animated.View style={[styles.reel, reduceMotion ? stillFace : spinning(index)]}>
        {[...REEL_FACES, REEL_FACES[0]].map(({ color, letter }, place) => (
          <View key={place} style={[styles.face, { backgroundColor: avatarColor(color) }]}>
            <BareText allowFontScaling={false} style={styles.letter}>
              {letter}
            </BareText>
          </View>
        ))}
      </Animated.View>
      <View style={styles.shade} />
      <Animated.View style={[styles.rim, !reduceMotion && rimTurning]} />
    </View>
  )
}

const round = { position: 'absolute', inset: 0, borderRadius: CHAIR_SIZE / 2 } as const

const styles = StyleSheet.create({
  chair: {
    width: CHAIR_SIZE,
    height: CHAIR_SIZE,
    overflow: 'hidden',
    borderRadius: CHAIR_SIZE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  reel: { position: 'absolute', top: 0, left: 0, right: 0 },
  face: { height: CHAIR_SIZE, alignItems: 'center', justifyContent: 'center' },
  letter: { fontFamily: fonts.heading, fontSize: 20, lineHeight: 26, color: '#ffffff' },
  shade: { ...round, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  rim: { ...round, borderWidth: 2, borderStyle: 'dashed', borderColor: 'rgba(251, 243, 228, 0.55)' },
})
