/*
 * Draws one large picture on which the finished image files can be compared at their real sizes.
 * The list from cuts says which files are shown and how they are cropped, cutOut shapes a single
 * file, and page sets the results in rows on a felt colour. drawContactSheet does this for two
 * felts and stacks the pages. The files must already exist in the folder, since they are read from
 * there.
 */
import { mkdir } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import sharp, { type OverlayOptions } from 'sharp'
import { CARD_ASPECT, cardWidths, WIDEST_CARD_DP } from '@/ui/images/cardSizes'
import { cardStock, felts } from '@/ui/theme/palettes'
import { box, disc, flat, sheet, type Size } from './draw'
import { pictures } from './pictures'

/** Pixels to a point, as on a common phone. */
const DENSITY = 2
const WIDTH = 2900
const GAP = 16

type Cut = Size & { files: string[]; outline?: string; ground?: (file: string) => string }

const round = (side: number) => disc(side / 2, side / 2, side / 2)
const named = (folder: string) => pictures.map(({ file }) => file).filter(file => file.startsWith(folder))

const stock = (file: string) => (file.includes('belote') ? cardStock.face : cardStock.parchment)

const cards = (points: number): Cut => {
  // Only the height is rounded, so the points must give a whole number of pixels once doubled.
  const [width, height] = [points * DENSITY, Math.round(points * DENSITY * CARD_ASPECT)]
  return {
    files: named('cards/'),
    width,
    height,
    outline: box(0, 0, width, height, width * 0.12),
    ground: stock,
  }
}

/** Everything as the application crops it. */
const cuts = (): Cut[] => {
  const sides = [28, 36, 56].map(points => points * DENSITY)
  return [
    ...[cardWidths.xs, cardWidths.md, WIDEST_CARD_DP].map(cards),
    ...sides.map(side => ({ files: named('bots/'), width: side, height: side, outline: round(side) })),
    { files: named('banners/'), width: 700, height: 350 },
    { files: named('banners/'), width: 690, height: 230 },
    { files: named('banners/'), width: 150, height: 150, outline: box(0, 0, 150, 150, 24) },
    { files: ['brand/logo.png', 'icon.png', 'adaptive-icon.png', 'splash.png'], width: 160, height: 160 },
    { files: ['brand/logo.png', 'icon.png', 'favicon.png'], width: 60, height: 60 },
    { files: ['brand/wordmark.png'], width: 365, height: 95 },
    { files: named('textures/wood'), width: 576, height: 768 },
    { files: named('textures/felt'), width: 352, height: 352 },
  ]
}

async function cutOut(
  folder: string,
  file: string,
  { width, height, outline, ground }: Cut,
): Promise<Buffer> {
  const size = { width, height }
  // Without an outline the whole rectangle is kept.
  const shape = outline ?? box(0, 0, width, height)
  const picture = await sharp(join(folder, file))
    .resize({ ...size, fit: 'cover' })
    .png()
    .toBuffer()
  // The ground is filled in behind the picture and shows wherever the picture is transparent.
  const under = Buffer.from(sheet(ground ? flat(shape, ground(file)) : '', size))
  // The second layer is a stencil: dest-in keeps what lies beneath it only where the shape is
  // opaque, so the black itself never shows. It must come last to trim the ground along with the
  // picture.
  const layers: OverlayOptions[] = [
    { input: picture },
    { input: Buffer.from(sheet(flat(shape, '#000'), size)), blend: 'dest-in' },
  ]
  return sharp(under).composite(layers).png().toBuffer()
}

/** Lays the pictures out like words on a page; a new kind begins a new line. */
async function page(folder: string, cloth: string) {
  const layers: OverlayOptions[] = []
  let top = GAP
  for (const cut of cuts()) {
    // How many fit in a row, each with its gap: for a width of 700 that is 2884 / 716, so 4. A cut
    // wider than 2884 - 16 would give 0 and break the placing below.
    const across = Math.floor((WIDTH - GAP) / (cut.width + GAP))
    const inputs = await Promise.all(cut.files.map(file => cutOut(folder, file, cut)))
    inputs.forEach((input, index) =>
      layers.push({
        input,
        left: GAP + (index % across) * (cut.width + GAP),
        top: top + Math.floor(index / across) * (cut.height + GAP),
      }),
    )
    // Moves below the rows just filled, so the next cut starts at the left again. A cut without
    // files adds nothing, and after the last cut top is the height of the page, bottom gap
    // included.
    top += Math.ceil(inputs.length / across) * (cut.height + GAP)
  }
  const size = { width: WIDTH, height: top }
  return {
    image: await sharp({ create: { ...size, channels: 3, background: cloth } })
      .composite(layers)
      .png()
      .toBuffer(),
    ...size,
  }
}

/** All shipped pictures at the sizes they are drawn, once on light felt and once on dark. */
export async function drawContactSheet(folder: string, file: string) {
  const light = await page(folder, felts.olive.center)
  const dark = await page(folder, felts.sidibou.edge)
  // With recursive set, missing parent folders are made and an existing one is no error.
  await mkdir(dirname(file), { recursive: true })
  await sharp({
    create: { width: WIDTH, height: light.height + dark.height, channels: 3, background: felts.olive.edge },
  })
    .composite([
      { input: light.image, left: 0, top: 0 },
      { input: dark.image, left: 0, top: light.height },
    ])
    .png()
    .toFile(file)
}
