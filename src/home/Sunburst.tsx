/*
 * Draws sixteen wedges of golden light over a weaker round glow, both filled with one radial
 * gradient that fades out at the rim. The wedges are worked out once, as a single path, in a view
 * box centred on the origin, so the size given only scales them.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Defs, Path, RadialGradient, Stop } from 'react-native-svg'
import { FELT_GOLD } from '@/ui/felt/feltColors'
import { useSvgId } from '@/ui/images/useSvgId'

const RAYS = 16

/**
 * Counts in turns from straight down, towards the right: a quarter turn gives 100.0 0.0.
 */
const onRim = (turns: number) =>
  [Math.sin, Math.cos].map(axis => (100 * axis(2 * Math.PI * turns)).toFixed(1)).join(' ')

/**
 * A wedge fills 0.44 of its sixteenth, 9.9 of 22.5 degrees, and the gap fills the rest.
 */
const rays = Array.from(
  { length: RAYS },
  (_, ray) => `M0 0L${onRim((ray - 0.22) / RAYS)}L${onRim((ray + 0.22) / RAYS)}Z`,
).join('')

/** Golden rays from behind a prize. It takes no room: its parent centres it. */
export function Sunburst({ size }: { size: number }) {
  const gradient = useSvgId('sunburst')
  const light = `url(#${gradient})`
  return (
    <View aria-hidden style={styles.behind}>
      <Svg width={size} height={size} viewBox="-100 -100 200 200">
        <Defs>
          <RadialGradient id={gradient} cx={0} cy={0} r={100} gradientUnits="userSpaceOnUse">
            <Stop offset={0.25} stopColor={FELT_GOLD} stopOpacity={0.34} />
            <Stop offset={0.6} stopColor={FELT_GOLD} stopOpacity={0.1} />
            <Stop offset={1} stopColor={FELT_GOLD} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle r={100} fill={light} opacity={0.6} />
        <Path d={rays} fill={light} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({ behind: { position: 'absolute', pointerEvents: 'none' } })
