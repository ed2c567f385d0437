/*
 * Builds a radar from layers in a fixed square, each drawn over the one before: rings, disc, beam,
 * blips and a hub with an icon. Without `searching` only the disc and the hub remain. Reduced
 * motion puts one faint ring in place of the three, holds the beam still and leaves out the blips.
 * The beam is a fan of SVG wedges, computed once when the module loads.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { feltAccents } from '@/table/scene/feltAccents'
import { Icon } from '@/ui/controls/Icon'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { blinking, sweeping, swelling } from './searchMotion'

const { gold } = feltAccents
const SIZE = 128
/**
 * SIZE less the inset of 12 on both sides. The 52 in the wedge paths is half of it, so these
 * numbers must change together.
 */
const DISC = 104

/** Each lights up, after its delay, just behind the beam. Places are shares of the radar. */
const BLIPS = [
  { delay: 350, x: 0.66, y: 0.24 },
  { delay: 950, x: 0.74, y: 0.6 },
  { delay: 1_600, x: 0.34, y: 0.72 },
  { delay: 2_200, x: 0.24, y: 0.34 },
]

/** The radar animation. It stops when the search is over. */
export function SearchRadar({ searching }: { searching: boolean }) {
  const still = useTheme().reduceMotion
  // A blip is 8 wide, so taking off 4 puts its centre on the given share: x 0.66 is 84.48, and its
  // left edge 80.48.
  return (
    <View aria-hidden style={styles.radar}>
      {searching && (still ? <View style={[styles.ring, styles.stillRing]} /> : <Sonar />)}
      <View style={styles.disc} />
      {searching && <Sweep still={still} />}
      {searching &&
        !still &&
        BLIPS.map(({ delay, x, y }) => (
          <Animated.View
            key={delay}
            style={[styles.blip, { left: SIZE * x - 4, top: SIZE * y - 4 }, blinking(delay)]}
          />
        ))}
      <View style={[styles.hub, { borderColor: searching ? withAlpha(gold, 0.6) : gold }]}>
        <Icon name={searching ? 'search' : 'users'} size={28} color={gold} />
      </View>
    </View>
  )
}

/**
 * The rings share one animation, started 800 ms apart. They are transparent by themselves, or a
 * ring could stand there fully drawn while it waits for its delay.
 */
const Sonar = () =>
  [0, 800, 1_600].map(delay => (
    <Animated.View key={delay} style={[styles.ring, styles.unseen, swelling(delay)]} />
  ))

/**
 * The opacity climbs with the index, from 0.0375 for the first wedge to 0.45 for the last.
 */
function Sweep({ still }: { still: boolean }) {
  return (
    <Animated.View style={[styles.beam, !still && sweeping]}>
      <Svg width={DISC} height={DISC}>
        {wedges.map((path, index) => (
          <Path key={path} d={path} fill={gold} fillOpacity={(0.45 * (index + 1)) / wedges.length} />
        ))}
      </Svg>
    </Animated.View>
  )
}

/** The beam is brightest at its leading edge, which starts at twelve o'clock. */
const wedges = Array.from({ length: 12 }, (_, index) => {
  const width = 115 / 12
  // The twelve wedges span 115 degrees: the first starts at -115, and the last at about -9.58 and
  // so ends at 0.
  const start = index * width - 115
  // Each reaches a little under the next one, or the seams would show.
  return `M52 52 L${rimPoint(start)} A52 52 0 0 1 ${rimPoint(start + width + 0.6)} Z`
})

/**
 * Degrees run clockwise from twelve o'clock: 0 gives "52.00 0.00", and -90 gives "0.00 52.00".
 * `wedges` calls this while the module loads, which works only because a function declaration is
 * hoisted.
 */
function rimPoint(degrees: number): string {
  const angle = (degrees * Math.PI) / 180
  return `${(52 + 52 * Math.sin(angle)).toFixed(2)} ${(52 - 52 * Math.cos(angle)).toFixed(2)}`
}

const styles = StyleSheet.create({
  radar: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: {
    position: 'absolute',
    inset: 20,
    borderWidth: 2,
    borderRadius: 44,
    borderColor: withAlpha(gold, 0.5),
  },
  stillRing: { opacity: 0.35 },
  unseen: { opacity: 0 },
  disc: {
    position: 'absolute',
    inset: 12,
    borderWidth: 1,
    borderRadius: DISC / 2,
    borderColor: 'rgba(251, 243, 228, 0.15)',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  beam: { position: 'absolute', inset: 12, borderRadius: DISC / 2, overflow: 'hidden' },
  blip: {
    position: 'absolute',
    width: 8,
    height: 8,
    opacity: 0,
    borderRadius: 4,
    backgroundColor: gold,
    boxShadow: `0px 0px 10px ${gold}`,
  },
  hub: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    boxShadow: '0px 10px 30px rgba(0, 0, 0, 0.28)',
  },
})
