/*
 * Draws a cut slab of cake on a glass stand, in a slanted projection that one function computes.
 * Side faces, cream bands, top, crumbs and cut lines all take their corners from that function, so
 * they stay aligned when the slab's size or tilt changes. Shapes are painted from back to front:
 * stand, sides, top, then what lies on the top.
 */
import { Path } from 'react-native-svg'
import { Layer } from '@/reactions/art/Layer'
import { disc, ellipse } from '@/reactions/art/pen'
import { Made } from './Made'
import { glassEdge, GroundShadow, Shine, Sparkle, stroke } from './pieces'

/**
 * The depth of the side faces in canvas units. The cream bands, at 3.6 to 6.2 and 9.4 to 12, have
 * to stay within it. The nearest bottom corner, on(1, 1, 15), comes to (97, 76).
 */
const THICKNESS = 15

/** A point of the slab: along its long and its short edge from 0 to 1, and so far below its top. */
const on = (along: number, across: number, below = 0) =>
  [23 + 52 * along + 22 * across, 55 - 12 * along + 18 * across + below] as const

/**
 * The path stays open. A fill closes it by itself, but a stroke does not, so the outlined top face
 * adds its own Z.
 */
const through = (...points: (readonly [number, number])[]) => `M${points.join('L')}`

/** The two near sides, between two depths. */
const sides = (from: number, to: number) =>
  through(on(0, 0, from), on(0, 1, from), on(1, 1, from), on(1, 1, to), on(0, 1, to), on(0, 0, to))

/**
 * Each position gives one line across and one along, four in all, which split the top into nine
 * pieces. The lines stop a little short of the edges, so that their round caps don't stick out.
 */
const cuts = [1 / 3, 2 / 3]
  .map(at => through(on(at, 0.05), on(at, 0.95)) + through(on(0.03, at), on(0.97, at)))
  .join('')

/** Strewn evenly but in no visible order, by steps of irrational length. */
const crumbs = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    // Keeps the fraction of a growing product and squeezes it into 0.05 up to 0.95, away from the
    // slab's edges. For number 1 and stride 0.7549 that is 0.05 + 0.9 * 0.7549, about 0.73. The
    // result is the same on each render, so crumbs don't jump.
    const share = (stride: number) => 0.05 + 0.9 * (((first + index) * stride) % 1)
    // Different strides for the two directions keep the crumbs off a single line. The radius runs
    // from 0.43 to just under 0.97. Batches start where the last one ended (0, 22, 48), as a
    // repeated number would put two crumbs on the same spot.
    return disc(...on(share(0.7549), share(0.5698)), 0.4 + 0.6 * share(0.618))
  }).join('')

/** Layers of cream and semolina under crushed nuts, on a glass stand. */
export const Libanaise = () => (
  <>
    <Sparkle x={98} y={32} size={4.4} />
    <Sparkle x={20} y={40} size={3.6} slot={1} />
    <Layer>
      <GroundShadow y={101.5} reach={24} />
      <Made of="glass" d="M54 92Q55 98 43 100.4Q60 105.6 77 100.4Q65 98 66 92Z" {...glassEdge} />
      <Path d={ellipse(60, 75, 50, 19.5)} fill="#5f8a88" />
      <Made of="glass" d={ellipse(60, 75, 50, 19.5)} {...glassEdge} />
      <Path d={ellipse(60, 75, 44, 16)} {...stroke('#fff', 0.8)} opacity={0.45} />
      <Path d={sides(10, THICKNESS + 2.4)} transform="translate(1.5 0)" fill="#0c2220" opacity={0.3} />
      <Path d={sides(0, THICKNESS)} {...stroke('#dda75c', 1.4)} fill="#dda75c" />
      <Path d={sides(3.6, 6.2) + sides(9.4, 12)} fill="#fff3d9" />
      <Path
        d={through(on(0, 0), on(0, 1), on(0, 1, THICKNESS), on(0, 0, THICKNESS))}
        fill="#6b3a10"
        opacity={0.22}
      />
      <Path
        d={`${through(on(0, 0), on(1, 0), on(1, 1), on(0, 1))}Z`}
        {...stroke('#f0dfbc', 1.4)}
        fill="#f0dfbc"
      />
      <Path d={crumbs(0, 22)} fill="#fffaf0" />
      <Path d={crumbs(22, 26)} fill="#d9b57a" />
      <Path d={crumbs(48, 18)} fill="#b9864a" />
      <Path d={cuts} {...stroke('#86b847', 3.4)} />
      <Path
        d={cuts}
        {...stroke('#b9dc7a', 1.8)}
        strokeDasharray="0.1 2.4 0.1 3.6 0.1 2.9"
        transform="translate(0 -0.7)"
      />
      <Path
        d={cuts}
        {...stroke('#55842a', 1.3)}
        strokeDasharray="0.1 3.4 0.1 4.7"
        transform="translate(0.6 0.7)"
      />
    </Layer>
    <Shine d="M15.5 80Q22 88 38 90.6" rest={0.6} />
  </>
)
