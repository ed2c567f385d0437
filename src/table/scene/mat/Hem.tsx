/*
 * Draws the felt's border as one line, two lines, or a band with a colour for each side. All three
 * are outlines along the inside of the same rounded box, so the hem never reaches beyond the mat.
 */
import { ClipPath, Defs, Polygon } from 'react-native-svg'
import { useSvgId } from '@/ui/images/useSvgId'
import type { Rect } from '@/ui/rect'
import { type CornerRadii, doubleLines } from '../sceneGeometry'
import type { MatBorder } from '../tableDesigns'
import { Outline } from './Outline'

type Props = { border: MatBorder; box: Rect; radius: CornerRadii }

/** The band sewn around the felt. */
export function Hem({ border, box, radius }: Props) {
  const line = { box, radii: radius }
  switch (border.style) {
    case 'solid':
      return <Outline {...line} width={border.width} color={border.color} />
    case 'double': {
      // Both parts carry the width and offset that an outline needs, worked out from the full
      // width of the hem.
      const { outer, inner } = doubleLines(border.width)
      return (
        <>
          <Outline {...line} {...outer} color={border.color} />
          <Outline {...line} {...inner} color={border.color} />
        </>
      )
    }
    case 'sides':
      return <FourColorHem {...line} width={border.width} colors={border.colors} />
  }
}

/**
 * `colors` must follow the order of `sidePolygons`: top, right, bottom, left. The index alone ties
 * a colour to its side, and a fifth colour would have no clip path.
 */
type FourColorProps = { box: Rect; radii: CornerRadii; width: number; colors: readonly string[] }

/** Neighbouring colours meet on the diagonals of the box's corners. */
function FourColorHem({ box, radii, width, colors }: FourColorProps) {
  const id = useSvgId('mh')
  // Each colour is drawn as a whole outline and then clipped to its side, so the rounded corners
  // need no arcs of their own.
  const sides = sidePolygons(box)
  return (
    <>
      <Defs>
        {sides.map((points, side) => (
          <ClipPath key={side} id={`${id}${side}`}>
            <Polygon points={points} />
          </ClipPath>
        ))}
      </Defs>
      {colors.map((color, side) => (
        <Outline
          key={side}
          box={box}
          radii={radii}
          width={width}
          color={color}
          clipPath={`url(#${id}${side})`}
        />
      ))}
    </>
  )
}

/**
 * Cuts the box along lines of 45 degrees from its corners. In a box of 200 by 100 half is 50: the
 * top is a trapezium from 0,0 and 200,0 down to 150,50 and 50,50, and the right side is a triangle
 * with its tip at 150,50.
 */
function sidePolygons({ x, y, width, height }: Rect): string[] {
  const half = Math.min(width, height) / 2
  const right = x + width
  const bottom = y + height
  return [
    `${x},${y} ${right},${y} ${right - half},${y + half} ${x + half},${y + half}`,
    `${right},${y} ${right},${bottom} ${right - half},${bottom - half} ${right - half},${y + half}`,
    `${x},${bottom} ${right},${bottom} ${right - half},${bottom - half} ${x + half},${bottom - half}`,
    `${x},${y} ${x},${bottom} ${x + half},${bottom - half} ${x + half},${y + half}`,
  ]
}
