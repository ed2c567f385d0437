import { mkdir, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import sharp from 'sharp'
import { sheet } from './draw'
import type { Picture } from './pictures'

/** Draws one picture into its file. */
export async function renderPicture({ draw, units, pixels, soft }: Picture, file: string) {
  const drawing = sharp(Buffer.from(sheet(draw(), units, pixels)))
  await mkdir(dirname(file), { recursive: true })
  if (soft) {
    await drawing.webp({ quality: 60, alphaQuality: 60, effort: 6 }).toFile(file)
    return
  }
  // Flat art needs few colours: a palette keeps its edges clean at a third of the size.
  const flat = await drawing.png({ palette: true, quality: 70, dither: 0, effort: 10 }).toBuffer()
  if (file.endsWith('.png')) await writeFile(file, flat)
  else await sharp(flat).webp({ lossless: true, effort: 6 }).toFile(file)
}
