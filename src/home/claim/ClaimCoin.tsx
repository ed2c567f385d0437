/*
 * Draws the coin of the daily claim: a disc with a gradient, and over it either a trophy with the
 * range of points to win or, once claimed, a larger check mark.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { ZoomIn } from 'react-native-reanimated'
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg'
import { GAME_POINTS } from '@/model/points/economy'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useSvgId } from '@/ui/images/useSvgId'
import { useTheme } from '@/ui/theme/theme'

const INK = '#2f1f06'
const { min, max } = GAME_POINTS.dailyClaim

/**
 * The entering animation belongs to mounting, so a coin that is already claimed when the panel
 * opens zooms in as well. With reduced motion it just appears.
 */
export function ClaimCoin({ claimed }: { claimed: boolean }) {
  const { reduceMotion } = useTheme()
  // The same id goes into the gradient's definition and the circle's `fill`; if the two differed,
  // the disc would lose its colours.
  const gradient = useSvgId('coin')
  // The circle's radius of 46 and half its stroke of 4 make 48, exactly half of the 96 box, so the
  // rim is not cut off.
  return (
    <Animated.View
      // The key remounts the coin when it is claimed, which runs the entering animation.
      key={claimed ? 'claimed' : 'open'}
      aria-hidden
      entering={claimed && !reduceMotion ? ZoomIn.springify().damping(11) : undefined}
      style={styles.coin}
    >
      <Svg width={96} height={96}>
        <Defs>
          <RadialGradient id={gradient} cx="30%" cy="30%" fx="30%" fy="30%" r="78%">
            <Stop offset={0} stopColor="#f6d98a" />
            <Stop offset={0.58} stopColor="#c08a2d" />
            <Stop offset={1} stopColor="#7d5312" />
          </RadialGradient>
        </Defs>
        <Circle
          cx={48}
          cy={48}
          r={46}
          fill={`url(#${gradient})`}
          stroke="#fbf3e4"
          strokeOpacity={0.8}
          strokeWidth={4}
        />
      </Svg>
      <View style={styles.face}>
        <Icon name={claimed ? 'checkCircle' : 'trophy'} size={claimed ? 44 : 26} color={INK} />
        {!claimed && (
          <Text variant="heading" allowFontScaling={false} style={styles.range}>
            {`${min}-${max}`}
          </Text>
        )}
      </View>
    </Animated.View>
  )
}

/**
 * The radius of 48 makes the shadow round like the disc.
 */
const styles = StyleSheet.create({
  coin: { borderRadius: 48, boxShadow: '0px 14px 30px rgba(0, 0, 0, 0.4)' },
  face: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  range: { color: INK, fontSize: 17, lineHeight: 24 },
})
