import { Path } from 'react-native-svg'
import { line } from '../pen'

/** A curl that reads on light and on dark grounds. */
export function Steam({ x, top }: { x: number; top: number }) {
  const d = `M${x} ${top + 11}C${x - 5} ${top + 7.5} ${x + 5} ${top + 4} ${x} ${top}`
  return (
    <>
      <Path d={d} {...line} stroke="#b9a68a" strokeWidth={4.2} />
      <Path d={d} {...line} stroke="#fff" strokeWidth={2.4} />
    </>
  )
}
