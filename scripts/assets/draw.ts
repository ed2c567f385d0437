/**
 * The drawing helpers: every picture is SVG text made with them. Lines share one ink and one width,
 * which is what makes a king, a coffee cup and a tile look drawn by the same hand.
 */
import { colours } from './colours'

/** Width of the outline, in units of a card that is 630 wide. */
export const OUTLINE = 9

type Attributes = Record<string, string | number | undefined>

export const tag = (name: string, attributes: Attributes, content = '') => {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${value}"`)
    .join('')
  return `<${name}${written}>${content}</${name}>`
}

/** A filled shape with the outline around it. */
export const inked = (d: string, fill: string, width = OUTLINE) =>
  tag('path', {
    d,
    fill,
    'fill-rule': 'evenodd',
    stroke: colours.ink,
    'stroke-width': width,
    'stroke-linejoin': 'round',
  })

/** A filled shape without an outline: shade, pattern, a far wall. */
export const flat = (d: string, fill: string, opacity?: number) => tag('path', { d, fill, opacity })

/** A stroke with round ends. */
export const line = (d: string, stroke: string = colours.ink, width = OUTLINE, dashes?: string) =>
  tag('path', {
    d,
    fill: 'none',
    stroke,
    'stroke-width': width,
    'stroke-linejoin': 'round',
    'stroke-linecap': dashes ? 'butt' : 'round',
    'stroke-dasharray': dashes,
  })

export const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0Z`

export const box = (x: number, y: number, width: number, height: number, radius = 0) => {
  const r = Math.min(radius, width / 2, height / 2)
  if (r === 0) return `M${x} ${y}h${width}v${height}h${-width}Z`
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}`
  const [across, down] = [width - 2 * r, height - 2 * r]
  return `M${x + r} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`
}

export const polygon = (...points: [x: number, y: number][]) =>
  `M${points.map(point => point.join(' ')).join('L')}Z`

/** The eight-pointed star of the tiles: two squares, one turned by half a quarter. */
export const star = (x: number, y: number, radius: number, points = 8, waist = 0.765) =>
  polygon(
    ...Array.from({ length: points * 2 }, (_, index): [number, number] => {
      const angle = (index * Math.PI) / points - Math.PI / 2
      const reach = index % 2 ? radius * waist : radius
      return [round(x + reach * Math.cos(angle)), round(y + reach * Math.sin(angle))]
    }),
  )

export const round = (value: number) => Math.round(value * 100) / 100

export const group = (content: string, transform?: string, opacity?: number) =>
  tag('g', { transform, opacity }, content)

export const moved = (content: string, x: number, y: number, scale = 1) =>
  group(content, `translate(${x} ${y})${scale === 1 ? '' : ` scale(${scale})`}`)

export const turned = (content: string, degrees: number, x = 0, y = 0) =>
  group(content, `rotate(${degrees} ${x} ${y})`)

/** The part and its mirror image about x = 0, so that pairs can't drift apart. */
export const pair = (content: string) => content + group(content, 'scale(-1 1)')

/** Only what lies inside the outline stays. */
export function inside(outline: string, content: string) {
  const id = `clip-${fingerprint(outline)}`
  return (
    tag('clipPath', { id }, tag('path', { d: outline })) + tag('g', { 'clip-path': `url(#${id})` }, content)
  )
}

export type Size = { width: number; height: number }

/** A whole drawing as a vector file, its units scaled to the pixels it is rendered at. */
export const sheet = (content: string, units: Size, pixels: Size = units) =>
  tag(
    'svg',
    {
      xmlns: 'http://www.w3.org/2000/svg',
      width: pixels.width,
      height: pixels.height,
      viewBox: `0 0 ${units.width} ${units.height}`,
      preserveAspectRatio: 'none',
    },
    content,
  )

function fingerprint(text: string) {
  let hash = 5381
  for (const letter of text) hash = (hash * 33 + letter.charCodeAt(0)) >>> 0
  return hash.toString(36)
}
