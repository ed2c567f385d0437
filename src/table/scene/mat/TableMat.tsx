/*
 * Builds the mat in layers, and their order is what makes it look padded. Gradients and the
 * cloth's nap come first, then motif, sheen and the dark theme's shade, then the inner shadow, and
 * last hem, stitching and corner ornaments. Because the inner shadow is a view between two
 * drawings, the lines on top are neither shaded nor darkened by what comes before them.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Rect as Box } from 'react-native-svg'
import type { Rect } from '@/ui/rect'
import feltNap from '@assets/textures/felt-nap.webp'
import { EllipseGradient } from '../EllipseGradient'
import { GradientLayer } from '../GradientLayer'
import { matBody, SCENE_SHADE } from '../sceneBackgrounds'
import { type CornerRadii, fitCorners, insetCorners, insetRect, sizedEllipse } from '../sceneGeometry'
import type { MatDesign } from '../tableDesigns'
import { TextureTiles } from '../TextureTiles'
import { CornerMotifs } from './CornerMotifs'
import { Hem } from './Hem'
import { MotifLayer } from './MotifLayer'
import { Stitching } from './Stitching'

/**
 * Counted from the felt's edge, not the mat's, so a wider hem pushes the stitching inwards.
 */
const STITCH_INSET = 8
const NAP_TILE = 176

type Props = { design: MatDesign; frame: Rect; dark: boolean }

/** The padded cloth on the table, from its shadow on the wood up to the hem and the stitching. */
export function TableMat({ design, frame, dark }: Props) {
  if (frame.width <= 0 || frame.height <= 0) return null
  const { border, center, corner, edge, pattern, sheen, stitch, trim } = design
  // Without a border the hem is 0, and the felt takes up the whole mat.
  const hem = border?.width ?? 0
  // The outer view already stands at the frame's position, so everything inside counts from 0, 0.
  const box = { x: 0, y: 0, width: frame.width, height: frame.height }
  // Fitted once and shared by the mat, the cloth and the hem. The inner shadow takes the same
  // corners drawn in by the hem, to keep its curve in line with theirs.
  const corners = fitCorners(box.width, box.height, design.radius)
  const felt = insetRect(box, hem)

  return (
    <View
      style={[
        styles.mat,
        placed(frame),
        rounded(corners),
        { backgroundColor: edge, boxShadow: design.shadow },
      ]}
    >
      <View style={[styles.cloth, rounded(corners), { backgroundColor: edge }]}>
        <GradientLayer background={matBody({ center, edge, inner: felt })} />
        <View style={[styles.nap, { left: hem, top: hem }]}>
          <TextureTiles
            source={feltNap}
            width={felt.width}
            height={felt.height}
            tile={NAP_TILE}
            align="start"
          />
        </View>
        <Drawing box={box}>
          <MotifLayer box={felt} pattern={pattern} />
          <Sheen felt={felt} color={sheen} />
          {dark && <Box {...box} fill={SCENE_SHADE} />}
        </Drawing>
        <View
          style={[
            styles.hollow,
            placed(felt),
            rounded(insetCorners(corners, hem)),
            { boxShadow: design.insetShadow },
          ]}
        />
        <Drawing box={box}>
          {border && <Hem border={border} box={box} radius={corners} />}
          <Stitching box={insetRect(felt, STITCH_INSET)} stitch={stitch} trim={trim} />
          {corner && <CornerMotifs inner={felt} kind={corner} />}
        </Drawing>
      </View>
    </View>
  )
}

/**
 * Light on the felt that is strongest in the middle of its ellipse and gone at 0.66 of the way to
 * the rim. At 0.33 half of the colour's opacity is left.
 */
function Sheen({ felt, color }: { felt: Rect; color: string }) {
  // The ellipse is worked out from the size alone, so the felt's own corner is added when it is
  // drawn.
  const { cx, cy, rx, ry } = sizedEllipse(felt.width, felt.height, [0.5, 0.36], [0.8, 0.7])
  return (
    <EllipseGradient
      ellipse={{ cx: felt.x + cx, cy: felt.y + cy, rx, ry }}
      stops={[
        { offset: 0, color },
        { offset: 0.66, color, opacity: 0 },
      ]}
    />
  )
}

/**
 * As large as the mat, with its origin at the mat's corner, so shapes in both drawings share the
 * coordinates of `box` and `felt`.
 */
function Drawing({ box: { width, height }, children }: { box: Rect; children: ReactNode }) {
  return (
    <Svg width={width} height={height} style={styles.drawing}>
      {children}
    </Svg>
  )
}

const placed = ({ x, y, width, height }: Rect): ViewStyle => ({ left: x, top: y, width, height })

/**
 * Corners run clockwise from the top left, and the order must match that of `CornerRadii`.
 */
const rounded = ([topLeft, topRight, bottomRight, bottomLeft]: CornerRadii): ViewStyle => ({
  borderTopLeftRadius: topLeft,
  borderTopRightRadius: topRight,
  borderBottomRightRadius: bottomRight,
  borderBottomLeftRadius: bottomLeft,
})

/**
 * The mat itself doesn't clip, which leaves room for its shadow on the wood. The cloth does, to
 * cut the tiles and gradients at the round corners.
 */
const styles = StyleSheet.create({
  mat: { position: 'absolute', pointerEvents: 'none' },
  cloth: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  nap: { position: 'absolute', right: 0, bottom: 0 },
  drawing: { position: 'absolute', left: 0, top: 0 },
  hollow: { position: 'absolute' },
})
