/*
 * Draws the same small ornament in the four corners of the felt, at a fixed distance from its
 * sides. The corner positions are worked out first, and each ornament is then moved and scaled
 * into place, so the shapes themselves know nothing of the felt.
 */
import { Circle, Defs, G, Path, RadialGradient, Rect as Box, Stop } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import type { Rect } from '@/ui/rect'
import type { CornerKind } from '../tableDesigns'

const CORNER_INSET = 15.2
const CORNER_SIZE = 18.4
const CORNER_GOLD = '#e3b664'

/** The side of the square in which an ornament is drawn. */
const ART_SIZE = 24

/** An ornament in each corner of the felt, if the felt is large enough to part them. */
export function CornerMotifs({ inner, kind }: { inner: Rect; kind: CornerKind }) {
  // Called before the early return, as hooks must be.
  const id = useSvgId('mc')
  // These are the top left corners of the ornaments, so right and bottom also take off the
  // ornament's own size. On felt 300 wide that starts at 0, left is 15.2 and right is 266.4. Below
  // a width or height of 48.8 the pairs would cross, and nothing is drawn.
  const left = inner.x + CORNER_INSET
  const top = inner.y + CORNER_INSET
  const right = inner.x + inner.width - CORNER_INSET - CORNER_SIZE
  const bottom = inner.y + inner.height - CORNER_INSET - CORNER_SIZE
  if (right < left || bottom < top) return null

  const corners = [
    [left, top],
    [right, top],
    [left, bottom],
    [right, bottom],
  ]
  // The rounded position goes into each id, to keep the gradients of the four studs apart.
  return (
    <G opacity={0.75}>
      {corners.map(([x, y], corner) => (
        <G key={corner} transform={`translate(${x} ${y}) scale(${CORNER_SIZE / ART_SIZE})`}>
          <CornerArt kind={kind} id={`${id}${Math.round(x)}${Math.round(y)}`} />
        </G>
      ))}
    </G>
  )
}

/**
 * Each kind is drawn around 12, 12, the middle of the art square. Only the stud needs the id, for
 * its gradient.
 */
function CornerArt({ kind, id }: { kind: CornerKind; id: string }) {
  switch (kind) {
    case 'stud':
      return (
        <>
          <Defs>
            <RadialGradient id={id} cx="38%" cy="32%" fx="38%" fy="32%" r="70%">
              <Stop offset={0} stopColor="#fff1c9" />
              <Stop offset={0.45} stopColor="#d9a94e" />
              <Stop offset={1} stopColor="#6e4a1c" />
            </RadialGradient>
          </Defs>
          <Circle cx={12} cy={12} r={8} fill={`url(#${id})`} />
        </>
      )
    case 'lozenge':
      return (
        <>
          <Path d="M12 3L20 12L12 21L4 12Z" fill="none" stroke={CORNER_GOLD} strokeWidth={1.4} />
          <Path d="M12 8.5L15.5 12L12 15.5L8.5 12Z" fill={CORNER_GOLD} />
        </>
      )
    // Two equal squares, one turned by 45 degrees, make a star of eight points. These reach about
    // 9.9 from the middle, so they stay inside the art square.
    case 'star':
      return (
        <>
          <G fill="none" stroke={CORNER_GOLD} strokeWidth={1.3} strokeLinejoin="round">
            <Box x={5} y={5} width={14} height={14} />
            <Box x={5} y={5} width={14} height={14} transform="rotate(45 12 12)" />
          </G>
          <Circle cx={12} cy={12} r={1.6} fill={CORNER_GOLD} />
        </>
      )
  }
}
