import { globSync, readFileSync } from 'node:fs'
import { fonts } from '@/ui/theme/fonts'

/** In units of the font's size. */
export type Font = { widths: Map<number, number>; lineHeight: number }

const read = new Map<string, Font>()

export const isInstalledFont = (face: string) => Object.values<string>(fonts).includes(face)

/** The measures of one of the application's faces. The system's font is taken to be as wide as the plain one. */
export function fontOf(face: string): Font {
  if (!read.has(face)) {
    const [family, weight] = (isInstalledFont(face) ? face : 'Geist-Regular').split('-')
    const [file] = globSync(`node_modules/@expo-google-fonts/*/*/${family}_???${weight}.ttf`)
    read.set(face, readTrueType(readFileSync(file)))
  }
  return read.get(face)!
}

/** The tables are described at https://learn.microsoft.com/typography/opentype/spec/otff. */
function readTrueType(file: Buffer): Font {
  const tables: Record<string, Buffer> = {}
  for (let entry = 12; entry < 12 + 16 * file.readUInt16BE(4); entry += 16) {
    tables[file.toString('latin1', entry, entry + 4)] = file.subarray(file.readUInt32BE(entry + 8))
  }
  const { head, hhea, hmtx, cmap } = tables
  const em = head.readUInt16BE(18)
  const [ascent, descent, widthCount] = [hhea.readInt16BE(4), hhea.readInt16BE(6), hhea.readUInt16BE(34)]
  const widths = new Map<number, number>()
  for (const [letter, glyph] of readGlyphs(cmap)) {
    widths.set(letter, hmtx.readUInt16BE(4 * Math.min(glyph, widthCount - 1)) / em)
  }
  return { widths, lineHeight: (ascent - descent) / em }
}

/** Each letter with its glyph, from the subtable of format 4: four lists, with an entry for each run of letters. */
function* readGlyphs(cmap: Buffer) {
  const table = Array.from({ length: cmap.readUInt16BE(2) }, (_, index) =>
    cmap.subarray(cmap.readUInt32BE(8 + 8 * index)),
  ).find(subtable => subtable.readUInt16BE(0) === 4)!
  const listSize = table.readUInt16BE(6)
  for (let run = 0; run < listSize - 2; run += 2) {
    const places = [14, 16 + listSize, 16 + 2 * listSize, 16 + 3 * listSize].map(list => list + run)
    const [last, first, shift, glyphList] = places.map(place => table.readUInt16BE(place))
    for (let letter = first; letter <= last; letter++) {
      const glyph = glyphList ? table.readUInt16BE(places[3] + glyphList + 2 * (letter - first)) : letter
      yield [letter, (glyph + shift) & 0xffff]
    }
  }
}
