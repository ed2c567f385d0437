import type { Rect } from '@/ui/rect'
import { type LayerBackground, linearGradient, radialGradient } from './gradients'
import { lampGeometry, roundTo } from './sceneGeometry'
import type { MatDesign, WoodDesign } from './tableDesigns'

/** The café around a wooden table: its darkness, and the warm light in it. */
export const TABLE_ROOM = { color: '#100a06', glow: 'rgba(78, 48, 22, 0.5)' }

/** In the dark theme this lies over wood and felt. */
export const SCENE_SHADE = 'rgba(6, 3, 1, 0.24)'

export const LAMP_LIGHT = 'rgba(255, 226, 170, 0.3)'

export const CAFE_ROOM: LayerBackground = {
  color: TABLE_ROOM.color,
  image: radialGradient({ at: [0.5, 0.4], size: [0.9, 0.7], stops: fading(TABLE_ROOM.glow, 0.75) }),
}

export const W7AYDA_ROOM: LayerBackground = {
  color: '#0a0d1d',
  image: [
    radialGradient({ at: [0.2, 0.5], stops: fading('rgba(190, 65, 103, 0.125)', 0.5) }),
    radialGradient({ at: [0.85, 0.3], stops: fading('rgba(54, 159, 165, 0.17)', 0.5) }),
    linearGradient(180, [
      { at: 0, color: '#0a0d1d' },
      { at: 1, color: '#171426' },
    ]),
  ].join(', '),
}

type Layer = LayerBackground & { image: string }

const SHADE: Layer = {
  image: linearGradient(180, [
    { at: 0, color: SCENE_SHADE },
    { at: 1, color: SCENE_SHADE },
  ]),
}

const VIGNETTE: Layer = {
  image: radialGradient({
    at: [0.5, 0.44],
    size: [1.2, 1],
    stops: [
      { at: 0.46, color: 'rgb(12, 6, 2)', opacity: 0 },
      { at: 1, color: 'rgba(12, 6, 2, 0.62)' },
    ],
  }),
}

const PAINTS: Record<NonNullable<WoodDesign['paint']>, Layer[]> = {
  belote: [
    { image: radialGradient({ at: [0.5, 0.2], stops: fading('rgba(71, 113, 139, 0.4)', 0.65) }) },
    pinstripes('rgba(175, 194, 211, 0.031)'),
    {
      image: linearGradient(135, [
        { at: 0, color: '#172e42' },
        { at: 1, color: '#071422' },
      ]),
    },
  ],
  w7ayda: [
    {
      color: '#101221',
      image: radialGradient({
        at: [0.5, 0.3],
        stops: [
          { at: 0, color: '#36354f' },
          { at: 1, color: '#101221' },
        ],
      }),
    },
  ],
}

/** What lies over the wood colour and its planks; null where they show as they are. */
export function topBackground(top: WoodDesign, dark: boolean): LayerBackground | null {
  const layers = [
    ...(top.shade && dark ? [SHADE] : []),
    ...(top.vignette ? [VIGNETTE] : []),
    ...(top.paint ? PAINTS[top.paint] : []),
  ]
  if (layers.length === 0) return null

  const list = (entry: (layer: Layer) => string) => layers.map(entry).join(', ')
  const placed = layers.some(layer => layer.position ?? layer.size)
  return {
    color: layers.find(layer => layer.color)?.color,
    image: list(layer => layer.image),
    ...(placed && {
      position: list(layer => layer.position ?? '0% 0%'),
      repeat: list(layer => layer.repeat ?? 'no-repeat'),
      size: list(layer => layer.size ?? '100% 100%'),
    }),
  }
}

/** The pool of light under the lamp, at any table size. */
export function lampBackground(opacity: number): LayerBackground {
  const { cx, cy, rx, ry } = lampGeometry(1, 1).pool
  const stops = [
    { at: 0, color: LAMP_LIGHT, opacity },
    { at: 0.7, color: LAMP_LIGHT, opacity: 0 },
  ]
  return { image: radialGradient({ at: [cx, cy], size: [rx, ry], stops }) }
}

/** The felt inside the hem: lightest a little above its middle, its edge colour just inside the rim. */
export function matBody({ center, edge, inner }: Pick<MatDesign, 'center' | 'edge'> & { inner: Rect }) {
  const { x, y, width, height } = inner
  return {
    color: edge,
    image: radialGradient({
      units: 'px',
      at: [x + 0.5 * width, y + 0.42 * height],
      size: [0.9 * width, 0.9 * height],
      stops: [
        { at: 0, color: center },
        { at: 0.96, color: edge },
      ],
    }),
  } satisfies LayerBackground
}

function fading(color: string, end: number) {
  return [
    { at: 0, color },
    { at: end, color, opacity: 0 },
  ]
}

/** Diagonal hairlines: one square tile holds one stripe and its continuation from the neighbouring tile. */
function pinstripes(color: string): Layer {
  const side = `${roundTo(3, 16 * Math.SQRT2)}px`
  const line = 0.03125
  return {
    image: linearGradient(45, [
      { at: 0, color },
      { at: line, color },
      { at: line, color, opacity: 0 },
      { at: 0.5, color, opacity: 0 },
      { at: 0.5, color },
      { at: 0.5 + line, color },
      { at: 0.5 + line, color, opacity: 0 },
      { at: 1, color, opacity: 0 },
    ]),
    position: 'left bottom',
    repeat: 'repeat',
    size: `${side} ${side}`,
  }
}
