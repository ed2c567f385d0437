/** Arabic letters that people write one for the other. */
const letterVariants: Record<string, string> = { ة: 'ه', ى: 'ي', ٱ: 'ا', ڨ: 'ق', ـ: '' }

/** Drops accents, Arabic vowel marks and case, so that a search matches any spelling. */
export const normalizeSearchText = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/\p{M}/gu, '')
    .replace(/[ةىٱڨـ]/g, letter => letterVariants[letter])
    .toLocaleLowerCase()
    .trim()
