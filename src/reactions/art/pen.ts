/** One ink and one width for all drawings, as on the cards and the portraits of the bots. */
export const INK = '#2b1d10'
export const OUTLINE = 2

/** The outline of a filled shape. */
export const outlined = { stroke: INK, strokeWidth: OUTLINE, strokeLinejoin: 'round' } as const

/** For what is drawn as a line. */
export const line = {
  fill: 'none',
  stroke: INK,
  strokeWidth: 2.2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const

export const disc = (x: number, y: number, radius: number) => ellipse(x, y, radius, radius)

export const ellipse = (x: number, y: number, across: number, down: number) =>
  `M${x - across} ${y}a${across} ${down} 0 1 0 ${across * 2} 0a${across} ${down} 0 1 0 ${-across * 2} 0Z`

/** The twinkle beside a cheerful thing. */
export const spark = (x: number, y: number, reach: number) => {
  const waist = reach * 0.24
  return `M${x} ${y - reach}L${x + waist} ${y - waist}L${x + reach} ${y}L${x + waist} ${y + waist}L${x} ${y + reach}L${x - waist} ${y + waist}L${x - reach} ${y}L${x - waist} ${y - waist}Z`
}
