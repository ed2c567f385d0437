/**
 * Writes the faces for the browser to `public/fonts/`: `npx tsx scripts/fonts.ts`. They hold the Latin letters
 * and common signs, a tenth of the originals; phones carry the whole files.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { fonts } from '../src/ui/theme/fonts'

type Subset = (font: Buffer, text: string, options: { targetFormat: 'woff2' }) => Promise<Buffer>

const require = createRequire(import.meta.url)
const subsetFont: Subset = require('subset-font')
const folder = new URL('../public/fonts/', import.meta.url)
mkdirSync(folder, { recursive: true })

const letters = [
  [0x20, 0x24f],
  [0x300, 0x36f],
  [0x1e00, 0x1eff],
  [0x2000, 0x22ff],
  [0x25a0, 0x26ff],
]
const text = letters
  .flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, step) => String.fromCodePoint(first + step)),
  )
  .join('')

const weights: Record<string, string> = {
  Regular: '400Regular',
  Medium: '500Medium',
  SemiBold: '600SemiBold',
  Bold: '700Bold',
  ExtraBold: '800ExtraBold',
}

for (const face of Object.values(fonts)) {
  const [family, weight] = face.split('-')
  const name = `${weights[weight]}/${family}_${weights[weight]}.ttf`
  const source = require.resolve(`@expo-google-fonts/${family === 'Baloo2' ? 'baloo-2' : 'geist'}/${name}`)
  const file = await subsetFont(readFileSync(source), text, { targetFormat: 'woff2' })
  writeFileSync(new URL(`${face}.woff2`, folder), file)
  console.log(`${face}.woff2 ${Math.round(file.length / 1000)} kB`)
}
