export const cardWidths = { xs: 34, sm: 48, md: 62, lg: 76, xl: 92 }

export type CardSize = keyof typeof cardWidths

/** Height over width. */
export const CARD_ASPECT = 88 / 63

/** Applied to the widths above while the large-cards setting is on. */
export const LARGE_CARD_SCALE = 1.15

export const WIDEST_CARD_DP = Math.ceil(cardWidths.xl * LARGE_CARD_SCALE)

type PixelSize = { width: number; height: number }

/** The size at which to decode a picture: never more pixels than the widest card on this screen needs. */
export function cardDecodeSize(picture: PixelSize, pixelRatio: number): PixelSize {
  if (!(Number.isFinite(pixelRatio) && pixelRatio > 0)) return picture
  const width = Math.min(picture.width, Math.ceil(WIDEST_CARD_DP * pixelRatio))
  return { width, height: Math.round((width * picture.height) / picture.width) }
}
