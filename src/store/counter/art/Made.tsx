import { Defs, LinearGradient, Path, type PathProps, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'

type ColorStop = readonly [offset: number, color: string, opacity?: number]

/** Gradients, each from left to right across the shape that it fills. */
const materials = {
  ceramic: [
    [0, '#d7c3a6'],
    [0.22, '#fffaf0'],
    [0.6, '#fffdf7'],
    [1, '#bc9972'],
  ],
  brass: [
    [0, '#a16b28'],
    [0.3, '#ffdf86'],
    [0.5, '#fff4c0'],
    [0.75, '#dba442'],
    [1, '#865425'],
  ],
  silver: [
    [0, '#7d858e'],
    [0.3, '#e4e8ec'],
    [0.5, '#ffffff'],
    [0.75, '#b4bbc3'],
    [1, '#69717a'],
  ],
  glass: [
    [0, '#fff', 0.5],
    [0.24, '#fff', 0.08],
    [0.72, '#fff', 0.05],
    [1, '#fff', 0.36],
  ],
  /** Laid over a flat colour, to make it round. */
  shade: [
    [0, '#3a0d05', 0.25],
    [0.3, '#3a0d05', 0],
    [0.55, '#3a0d05', 0],
    [1, '#3a0d05', 0.45],
  ],
} satisfies Record<string, ColorStop[]>

export type Material = keyof typeof materials

/** A path filled with a material's gradient. */
export function Made({ of, ...path }: PathProps & { of: Material }) {
  const id = useSvgId(of)
  const stops: ColorStop[] = materials[of]
  return (
    <>
      <Defs>
        <LinearGradient id={id}>
          {stops.map(([offset, color, opacity = 1]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      <Path {...path} fill={`url(#${id})`} />
    </>
  )
}

/** A path of one colour, shaded to look round. */
export const Rounded = ({ d, color }: { d: string; color: string }) => (
  <>
    <Path d={d} fill={color} />
    <Made of="shade" d={d} />
  </>
)
