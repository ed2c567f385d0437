import type { ReactNode } from 'react'
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg'
import type { FeltMotif } from '@/ui/theme/palettes'

type Props = { motif: FeltMotif | 'diamonds'; opacity: number; stroke: string; strokeWidth: number }

/** One tile of the pattern on a cloth, from its top left corner, a unit to the point. */
export function FeltMotifTile({ motif, ...line }: Props) {
  return (
    <G fill="none" {...line}>
      {shapes[motif]}
    </G>
  )
}

const shapes: Record<Props['motif'], ReactNode> = {
  zellige: (
    <>
      <Rect x={24} y={24} width={20} height={20} />
      <Rect x={24} y={24} width={20} height={20} transform="rotate(45 34 34)" />
    </>
  ),
  // The corners' circles meet those of the neighbouring tiles.
  rings: (
    <>
      <Circle cx={28} cy={28} r={16} />
      <Circle cx={28} cy={28} r={6} />
      <Circle cx={0} cy={0} r={16} />
      <Circle cx={56} cy={0} r={16} />
      <Circle cx={0} cy={56} r={16} />
      <Circle cx={56} cy={56} r={16} />
    </>
  ),
  arches: <Path d="M18 56V34A14 14 0 0 1 46 34V56M32 10L37 15L32 20L27 15Z" />,
  grain: (
    <>
      <Path d="M0 22C30 14 60 32 90 26S130 16 140 18M0 62C34 70 66 50 100 56C120 60 130 62 140 60" />
      <Ellipse cx={72} cy={42} rx={10} ry={4} />
    </>
  ),
  diamonds: <Path d="M24 2L46 24L24 46L2 24ZM24 14L34 24L24 34L14 24Z" />,
}
