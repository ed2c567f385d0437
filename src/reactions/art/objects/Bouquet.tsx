/*
 * Draws a wrapped bunch of flowers in three layers: leaves and paper, the blooming flowers, then
 * the ribbon. Only the middle layer moves. Petal outlines are computed from a centre and radius,
 * and Flower gets the same three numbers to fit the heart inside them.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Painted } from '../Painted'
import { disc, INK, line, outlined } from '../pen'

/**
 * List order is paint order, so the last flower lies on top. The petal colour also serves as React
 * key and must differ between entries.
 */
const flowers = [
  { x: 22, y: 24, radius: 8.5, petal: '#ff7bac', heart: '#ffd25e' },
  { x: 42, y: 24, radius: 8.5, petal: '#ffb23e', heart: '#fff1b8' },
  { x: 32, y: 30.5, radius: 7.5, petal: '#b388ff', heart: '#fff1b8' },
  { x: 32, y: 15, radius: 9, petal: '#d7263d', heart: '#ffd25e' },
]

/** Five round petals. */
function petals(x: number, y: number, radius: number) {
  return Array.from({ length: 5 }, (_, petal) => {
    // Starts at -90 degrees, so the first petal points straight up, and steps by 72.
    const angle = (petal * 2 * Math.PI) / 5 - Math.PI / 2
    // The factors 0.52 and 0.48 add up to 1, so a petal touches the given radius exactly. For the
    // flower at (32, 15) with radius 9, the top petal is centred at y 10.32 and reaches up to 6.
    const reach = radius * 0.52
    return disc(round(x + reach * Math.cos(angle)), round(y + reach * Math.sin(angle)), radius * 0.48)
  }).join('')
}

const round = (value: number) => Math.round(value * 100) / 100

export const Bouquet = () => (
  <>
    <Layer>
      <Path d="M23 33Q10 32 11 19Q21 21 25 30Z" fill="#3daa68" {...outlined} />
      <Path d="M41 33Q54 32 53 19Q43 21 39 30Z" fill="#2e8b57" {...outlined} />
      <Painted paint="porcelain" d="M16.5 32L24 35L32 32.5L40 35L47.5 32L34.5 60H29.5Z" {...outlined} />
      <Path d="M24 36L30.5 56M40 36L33.5 56" {...line} stroke="#c9a36b" strokeWidth={1.3} />
    </Layer>
    <Layer motion="bloom" box={[16, 6, 32, 31]}>
      {flowers.map(({ x, y, radius, petal, heart }) => (
        <Flower key={petal} d={petals(x, y, radius)} petal={petal} heart={heart} at={[x, y, radius]} />
      ))}
    </Layer>
    <Layer>
      <Path d="M32 49Q27 54 25 60M32 49Q37 54 39 60" {...line} strokeWidth={5} />
      <Path d="M32 49Q27 54 25 60M32 49Q37 54 39 60" {...line} stroke="#d7263d" strokeWidth={2} />
      <Painted
        paint="ruby"
        d="M32 48.5Q23 41 21.5 47Q21 54 32 48.5Q43 54 42.5 47Q41 41 32 48.5Z"
        {...outlined}
      />
      <Path d={disc(32, 48.5, 2.6)} fill="#d7263d" {...outlined} />
    </Layer>
  </>
)

type FlowerProps = { d: string; petal: string; heart: string; at: readonly [number, number, number] }

/** Outline first, so that the petals melt into one shape. */
function Flower({ d, petal, heart, at: [x, y, radius] }: FlowerProps) {
  // The ink copy's stroke of 3 shows 1.5 beyond the petals; the plain fill then hides the lines
  // between them. The added disc closes the small gap that the petals leave in the middle.
  return (
    <>
      <Path d={d} fill={INK} {...outlined} strokeWidth={3} />
      <Path d={d + disc(x, y, radius * 0.5)} fill={petal} />
      <Path d={disc(x, y, radius * 0.36)} fill={heart} {...outlined} strokeWidth={1.4} />
    </>
  )
}
