/** Arabic letters that people write one for the other. */
const letterVariants: Record<string, string> = { ة: 'ه', ى: 'ي', ٱ: 'ا', ڨ: 'ق', ـ: '' }

/** Texts that a guest would call the same read the same here, whatever their accents, vowel marks and case. */
export const normalizeSearchText = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/\p{M}/gu, '')
    .replace(/[ةىٱڨـ]/g, letter => letterVariants[letter])
    .toLocaleLowerCase()
    .trim()
