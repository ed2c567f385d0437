import { StyleSheet, View } from 'react-native'
import Svg, { G, Path } from 'react-native-svg'

/** A leaf grows upwards from its stalk at the origin. */
const LEAF = 'M0 0Q5.4 -8 0 -18Q-5.4 -8 0 0Z'

/** Where pairs of leaves sit on a branch, in degrees from the bottom of the wreath. */
const NODES = [38, 55, 72, 88, 103, 117]

const MARGIN = 24

/** Two olive branches around the winner's portrait. It takes no room: its parent centres it. */
export function OliveWreath({ around, color }: { around: number; color: string }) {
  const half = around / 2 + MARGIN
  return (
    <View aria-hidden style={styles.behind}>
      <Svg width={2 * half} height={2 * half} viewBox={`${-half} ${-half} ${2 * half} ${2 * half}`}>
        {[1, -1].map(side => (
          <G key={side} transform={`scale(${side} 1)`} fill={color}>
            {NODES.map((degrees, index) => (
              <G
                key={degrees}
                transform={`rotate(${degrees}) translate(0 ${around / 2 + 7}) rotate(-90) scale(${1 - index * 0.05})`}
              >
                <Path d={LEAF} transform="rotate(-32)" />
                <Path d={LEAF} transform="rotate(18)" opacity={0.65} />
              </G>
            ))}
          </G>
        ))}
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({ behind: { position: 'absolute', pointerEvents: 'none' } })
