import { isAllArabic } from './arabicRuns'

export const avatarSizes = { xs: 26, sm: 34, md: 44, lg: 56, xl: 88 }

export type AvatarSize = keyof typeof avatarSizes

/** One character as a reader sees it: a flag, a letter with its accents, an emoji with all its joined parts. */
const WHOLE_CHARACTER =
  /^(?:[\u{1f1e6}-\u{1f1ff}]{2}|.(?:[\u0300-\u036f\u064b-\u065f\u0670\ufe0f\u20e3]|[\u{1f3fb}-\u{1f3ff}]|[\u{e0020}-\u{e007f}]|\u200d.)*)/u

const NARROW_SPACE = '\u202f'

export function initials(name: string): string {
  const words = name.split(/\s+/).filter(word => word !== '')
  const letters = words.slice(0, 2).map(word => WHOLE_CHARACTER.exec(word)?.[0].toUpperCase())
  // Side by side, two Arabic letters would join into a syllable.
  return letters.join(isAllArabic(letters.join('')) ? NARROW_SPACE : '')
}

/** A picture of the sign-in provider, whose link ends in the size that is wanted. */
const SIZED_PICTURE = /^(https:\/\/(?:[\w-]+\.)*googleusercontent\.com\/[^?#]*=s)\d+(?:-c)?$/

// A few fixed sizes, so that the picture cache is shared between screens.
const PICTURE_SIZES = [64, 128, 192, 256]

/** The link of a picture that is drawn `width` physical pixels wide. */
export function avatarPictureUri(link: string, width: number): string {
  const start = SIZED_PICTURE.exec(link)?.[1]
  return start ? `${start}${PICTURE_SIZES.find(size => size >= width) ?? 256}-c` : link
}
