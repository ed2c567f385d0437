const tones = ['gold', 'olive', 'blue', 'red'] as const

export type MonogramTone = (typeof tones)[number]

// The article would give half the Arabic menu the same letter.
const arabicArticle = /^ال(?=\S{2})/u

/** The letter on the tile of an item without a picture. */
export function itemMonogram(name: string): string {
  const [first = '•'] =
    name
      .trim()
      .replace(arabicArticle, '')
      .match(/[\p{L}\p{N}]/u) ?? []
  return first.toLocaleUpperCase()
}

/** Hashed from the section's key, so that a section keeps one colour. */
export function monogramTone(sectionKey: string): MonogramTone {
  let hash = 0
  for (const character of sectionKey) hash = (Math.imul(hash, 31) + character.codePointAt(0)!) >>> 0
  return tones[hash % tones.length]
}
