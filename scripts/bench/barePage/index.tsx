import { createClient } from '@supabase/supabase-js'
import Animated from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'
import { z } from 'zod'

createClient('http://localhost', 'none')
const title = z.string().parse('A bare page')

/** The application's libraries and nothing of the application, built as the tools build it by themselves. */
export default function BarePage() {
  return (
    <Animated.View>
      <Svg width={24} height={24}>
        <Circle cx={12} cy={12} r={10} />
      </Svg>
      <Animated.Text>{title}</Animated.Text>
    </Animated.View>
  )
}
