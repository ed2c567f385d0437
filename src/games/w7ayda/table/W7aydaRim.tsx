/*
 * Paints the table under the game as one SVG drawing, derived from a single oval that runs along
 * the middle of the rail. The shadow, outlines, felt and inlay are that oval moved outwards or
 * inwards by some distance, so they follow it when the table changes shape. The order of drawing
 * is the order of depth: shadow, outer lines, felt, inner line, rail and, last, the inlay. The
 * gradients, clips and masks are found by id, so each part makes its ids through useSvgId.
 */
import { StyleSheet, View } from 'react-native'
import Svg, {
  ClipPath,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Mask,
  Path,
  Pattern,
  Rect,
  Stop,
} from 'react-native-svg'
import { ownLayer } from '@/platform/ownLayer'
import { EllipseGradient } from '@/table/scene/EllipseGradient'
import { type EllipseShape, farthestCornerEllipse } from '@/table/scene/sceneGeometry'
import { SoftShadow } from '@/table/scene/SoftShadow'
import { useSvgId } from '@/ui/images/useSvgId'
import { RAIL_WIDTH, type RailOval, type RailSegment, railSegments } from './rail'

/**
 * The oval is the centre line of the rail's stroke, so the rail reaches this far to either side of
 * it.
 */
const HALF_RAIL = RAIL_WIDTH / 2
/** How far the felt darkens towards the rail. */
const EDGE_SHADE = 40

type Props = { width: number; height: number; ring: RailOval }

/** The oval table: dark felt in a rail of four colours. */
export function W7aydaRim({ width, height, ring }: Props) {
  // At or below this size the felt would have a zero or negative radius, which is no ellipse and
  // would break the division in the edge shading.
  if (ring.radiusX <= HALF_RAIL || ring.radiusY <= HALF_RAIL) return null
  const felt = ellipse(ring, -HALF_RAIL)
  // Strokes lie half on each side of their ellipse, which explains the odd distances. The dark
  // outline at 2 with a width of 4 covers 0 to 4 beyond the rail, and the hairline at 4.5 with a
  // width of 1 covers 4 to 5, so they touch without overlapping. The shadow's cy must come after
  // the spread, or it would not drop by 16.
  return (
    // On its own layer, so that no move has its gradients and masks painted again.
    <View style={[styles.rim, ownLayer]}>
      <Svg width={width} height={height}>
        <SoftShadow
          {...ellipse(ring, HALF_RAIL)}
          cy={ring.center.y + 16}
          color="#000000"
          opacity={0.6}
          blur={17.5}
        />
        <Ellipse
          {...ellipse(ring, HALF_RAIL + 4.5)}
          fill="none"
          stroke="#8e87ba"
          strokeOpacity={0.33}
          strokeWidth={1}
        />
        <Ellipse {...ellipse(ring, HALF_RAIL + 2)} fill="none" stroke="#15172c" strokeWidth={4} />
        <FeltCloth felt={felt} />
        <Ellipse {...ellipse(ring, -HALF_RAIL - 1.5)} fill="none" stroke="#111629" strokeWidth={3} />
        <Rail ring={ring} />
        <Inlay inlay={ellipse(ring, -HALF_RAIL - 3)} width={width} />
      </Svg>
    </View>
  )
}

/** An ellipse beside the rail's own line: outside it, or inside with a negative distance. */
const ellipse = ({ center, radiusX, radiusY }: RailOval, distance: number): EllipseShape => ({
  cx: center.x,
  cy: center.y,
  rx: radiusX + distance,
  ry: radiusY + distance,
})

function FeltCloth({ felt }: { felt: EllipseShape }) {
  const clip = useSvgId('felt')
  const { cx, cy, rx, ry } = felt
  // The light is centred halfway across and 35% down the felt's bounding box, and is measured from
  // that box's corner. Adding cx - rx and cy - ry moves it into the drawing: for a felt at 200,
  // 150 with radii 150 and 100, the corner is 50, 50. It reaches past the felt's edge, hence the
  // clip.
  const light = farthestCornerEllipse(2 * rx, 2 * ry, [0.5, 0.35])
  // The shade begins where the shorter radius has EDGE_SHADE left: with 100 it starts at 1 - 40 /
  // 100 = 0.6. A radius under 40 would give a negative offset, so it is held at 0. The offset is
  // relative, so the band is wider along the longer radius.
  return (
    <>
      <Defs>
        <ClipPath id={clip}>
          <Ellipse {...felt} />
        </ClipPath>
      </Defs>
      <Ellipse {...felt} fill="#14172f" />
      <G clipPath={`url(#${clip})`}>
        <EllipseGradient
          ellipse={{ ...light, cx: cx - rx + light.cx, cy: cy - ry + light.cy }}
          stops={[
            { offset: 0, color: '#414373' },
            { offset: 0.8, color: '#14172f' },
          ]}
        />
      </G>
      <EllipseGradient
        ellipse={felt}
        stops={[
          { offset: Math.max(0, 1 - EDGE_SHADE / Math.min(rx, ry)), color: '#0b0e26', opacity: 0 },
          { offset: 1, color: '#0b0e26', opacity: 0.5 },
        ]}
      />
    </>
  )
}

function Rail({ ring }: { ring: RailOval }) {
  // Each blend appends its segment's key to this id; with a shared one, every blend would be
  // painted with the same gradient.
  const id = useSvgId('rail')
  const segments = railSegments(ring)
  return (
    <>
      {/* The round ends run on under the blends, so that no line shows where two strokes meet. */}
      {segments.map(
        segment =>
          'color' in segment && (
            <Path
              key={segment.key}
              d={segment.path}
              fill="none"
              stroke={segment.color}
              strokeWidth={RAIL_WIDTH}
              strokeLinecap="round"
            />
          ),
      )}
      {segments.map(
        segment => 'blend' in segment && <Blend key={segment.key} id={id + segment.key} segment={segment} />,
      )}
    </>
  )
}

type BlendProps = { id: string; segment: Extract<RailSegment, { blend: unknown }> }

/**
 * The gradient is set in the drawing's own coordinates, so from and to are points on the table.
 * The default units would stretch it over the path's bounding box instead.
 */
function Blend({ id, segment: { blend, from, path, to } }: BlendProps) {
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={from.x} y1={from.y} x2={to.x} y2={to.y}>
          <Stop offset={0} stopColor={blend[0]} />
          <Stop offset={1} stopColor={blend[1]} />
        </LinearGradient>
      </Defs>
      <Path d={path} fill="none" stroke={`url(#${id})`} strokeWidth={RAIL_WIDTH} />
    </>
  )
}

/** A lattice at both ends of the table; the middle stays plain for the cards. */
function Inlay({ inlay, width }: { inlay: EllipseShape; width: number }) {
  const id = useSvgId('inlay')
  // Spans the full width but only the inlay's height, because the fade is measured over it. The
  // mask and the pattern use the same box and so cannot drift apart.
  const box = { x: 0, y: inlay.cy - inlay.ry, width, height: 2 * inlay.ry }
  // The mask shows the lattice where the fade is opaque: full at the top and bottom edges, gone
  // from 18% to 82% of the height. On an inlay 200 high, that leaves 36 at each end. The tile's
  // diagonals run from corner to corner, so neighbouring tiles join into unbroken lines.
  return (
    <>
      <Defs>
        <Pattern id={`${id}tile`} width={30} height={30} patternUnits="userSpaceOnUse">
          <Path
            d="M0 0L30 30M30 0L0 30"
            fill="none"
            stroke="#b7abeb"
            strokeOpacity={0.078}
            strokeWidth={1.7}
          />
        </Pattern>
        <ClipPath id={`${id}clip`}>
          <Ellipse {...inlay} />
        </ClipPath>
        <LinearGradient id={`${id}fade`} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor="#ffffff" />
          <Stop offset={0.18} stopColor="#ffffff" stopOpacity={0} />
          <Stop offset={0.82} stopColor="#ffffff" stopOpacity={0} />
          <Stop offset={1} stopColor="#ffffff" />
        </LinearGradient>
        <Mask id={`${id}ends`} maskUnits="userSpaceOnUse" {...box}>
          <Rect {...box} fill={`url(#${id}fade)`} />
        </Mask>
      </Defs>
      <G clipPath={`url(#${id}clip)`}>
        <Rect {...box} fill={`url(#${id}tile)`} mask={`url(#${id}ends)`} />
      </G>
      <Ellipse {...inlay} fill="none" stroke="#b5adf3" strokeOpacity={0.23} strokeWidth={2} />
    </>
  )
}

/**
 * Touches pass through, so the drawing never takes a press meant for the table.
 */
const styles = StyleSheet.create({ rim: { position: 'absolute', left: 0, top: 0, pointerEvents: 'none' } })
