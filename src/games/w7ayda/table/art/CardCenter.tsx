/*
 * Draws the middle of a card's face in SVG: an oval with a sign or text for coloured cards, a
 * four-coloured diamond for cards without a colour. Both are built around the point 45, 63, so
 * moving the centre means changing the paths, the rotation and the text together.
 */
import { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg'
import type { UnoCard, UnoCardKind } from '@/games/w7ayda/cards'
import { fonts } from '@/ui/theme/fonts'
import { starPath } from './CardMark'
import { w7aydaCardLabel } from './cardNames'
import { w7aydaPalette } from './palette'

type Face = Pick<UnoCard, 'kind' | 'number'>

/** The oval of a coloured card with its number or sign. */
export function ColoredCenter({ face, ink }: { face: Face; ink: string }) {
  return (
    <>
      <Ellipse
        cx={45}
        cy={63}
        rx={27}
        ry={38}
        transform="rotate(24 45 63)"
        fill="#111814"
        fillOpacity={0.14}
        stroke={ink}
        strokeWidth={1.7}
      />
      <Sign face={face} ink={ink} />
    </>
  )
}

function Sign({ face, ink }: { face: Face; ink: string }) {
  switch (face.kind) {
    case 'skip':
      return (
        <G fill="none" stroke={ink} strokeWidth={4}>
          <Circle cx={45} cy={63} r={13} />
          <Path d="M36 72L54 54" />
        </G>
      )
    case 'reverse':
      return (
        <Path
          d="M31 57H57M51 51L57 57L51 63M59 69H33M39 63L33 69L39 75"
          fill="none"
          stroke={ink}
          strokeWidth={3.4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )
    // Numbers and the remaining kinds are written out as their label. The label of draw2 is set at
    // 27 instead of 49 to fit the oval.
    default:
      return <CenterText text={w7aydaCardLabel(face)} size={face.kind === 'draw2' ? 27 : 49} ink={ink} />
  }
}

/**
 * Four triangles that meet at the centre. They are keyed by their fill when drawn, so the four
 * colours must differ.
 */
const diamond = [
  { fill: w7aydaPalette.red.fill, d: 'M45 63V38L64 63Z' },
  { fill: w7aydaPalette.gold.fill, d: 'M45 63H64L45 88Z' },
  { fill: w7aydaPalette.green.fill, d: 'M45 63V88L26 63Z' },
  { fill: w7aydaPalette.blue.fill, d: 'M45 63H26L45 38Z' },
]

const star = starPath(45, 63, 9)
const wildInk = '#fff3dc'

/** All four colours, for a card that has none. */
export function WildCenter({ kind }: { kind: UnoCardKind }) {
  // Only the plain wild gets a star. The wild4 label stands at 22 directly on the colours; other
  // kinds get theirs at 10.5 on a dark band, which keeps the small letters readable.
  return (
    <>
      <Path d="M45 35L67 63L45 91L23 63Z" fill="#0c1718" stroke="#ead7ad" />
      {diamond.map(quarter => (
        <Path key={quarter.fill} {...quarter} />
      ))}
      {kind === 'wild' ? (
        <Path d={star} fill={wildInk} />
      ) : (
        <>
          {kind !== 'wild4' && (
            <Rect x={22} y={55} width={46} height={16} rx={8} fill="#0c1718" stroke="#ead7ad" />
          )}
          <CenterText text={w7aydaCardLabel({ kind })} size={kind === 'wild4' ? 22 : 10.5} ink={wildInk} />
        </>
      )}
    </>
  )
}

function CenterText({ text, size, ink }: { text: string; size: number; ink: string }) {
  // SVG places text by its baseline, so y is lowered by about half the height of a capital to
  // centre it: a size of 22 gives 63 + 7.7 = 70.7.
  return (
    <Text
      x={45}
      y={63 + 0.35 * size}
      textAnchor="middle"
      fontFamily={fonts.heading}
      fontWeight="900"
      fontSize={size}
      fill={ink}
    >
      {text}
    </Text>
  )
}
