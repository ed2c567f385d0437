import { withAlpha } from '@/ui/theme/colors'
import type { Palette } from '@/ui/theme/palettes'
import type { MonogramTone } from './monogram'

const bucketPicture = /^https?:\/\/[^/?#]+\/storage\/v1\/object\/public\/menu-images\/[^?#]+\.webp$/

/** The servers keep a small copy beside each picture of their own; others are loaded as they are. */
export function menuThumbUrl(picture: string | null): string | null {
  if (!picture) return null
  if (!bucketPicture.test(picture) || picture.endsWith('.thumb.webp')) return picture
  return picture.replace(/\.webp$/, '.thumb.webp')
}

/** The colours of the tile that stands for a missing picture. */
export function monogramLook(colors: Palette, tone: MonogramTone) {
  if (tone === 'gold') return { background: colors.goldSoft, foreground: colors.goldForeground }
  const tint = { olive: 0.15, blue: 0.12, red: 0.1 }[tone]
  return { background: withAlpha(colors[tone], tint), foreground: colors[tone] }
}
