import sharp from 'sharp'
import { sheet, type Size } from '../../scripts/assets/draw'
import { DISH, dishes } from './art/dishes'
import { SCENE, scenes } from './art/scenes'
import { drawSign, SIGN } from './art/signs'
import { houses } from './houses'

const PUBLIC = '/storage/v1/object/public/'

type Drawing = { draw: () => string; units: Size; pixels: Size }

const square = (side: number): Size => ({ width: side, height: side })

/** The public storage's pictures by path. Each is rendered at its first request. */
const drawings = new Map<string, Drawing>()

for (const [name, draw] of Object.entries(dishes)) {
  drawings.set(`menu-images/${name}.webp`, { draw, units: DISH, pixels: square(800) })
  // One thumbnail is missing on purpose, to exercise the fallback to the full picture.
  if (name !== 'croissant')
    drawings.set(`menu-images/${name}.thumb.webp`, { draw, units: DISH, pixels: square(256) })
}
for (const { key, paint, sign, photos } of houses) {
  const path = (name: string) => `cafe-pictures/${key}/${name}.webp`
  if (sign)
    drawings.set(path('sign'), { draw: () => drawSign(sign, paint.accent), units: SIGN, pixels: square(256) })
  for (const scene of photos) {
    const pixels = { width: 1080, height: 810 }
    drawings.set(path(scene), { draw: () => scenes[scene](paint), units: SCENE, pixels })
  }
}

const drawn = new Map<string, Promise<Buffer>>()

export const pictureUrl = (origin: string, path: string) => origin + PUBLIC + path

/** A public file of the hosted backend's storage. Nobody needs to sign in for it. */
export async function answerStorage(request: Request): Promise<Response> {
  const path = new URL(request.url).pathname.replace(PUBLIC, '')
  const drawing = drawings.get(path)
  if (!drawing || request.method !== 'GET') return new Response('Not found', { status: 404 })
  const picture = drawn.get(path) ?? render(drawing)
  drawn.set(path, picture)
  return new Response(new Uint8Array(await picture), {
    headers: { 'Content-Type': 'image/webp', 'Cache-Control': 'max-age=3600' },
  })
}

const render = ({ draw, units, pixels }: Drawing) =>
  sharp(Buffer.from(sheet(draw(), units, pixels)))
    .webp({ quality: 84 })
    .toBuffer()
