import type { TextStyle } from 'react-native'
import { fonts } from './fonts'

/** The height of Baloo's own line, in em. */
const OWN_LINE = 1.602

/**
 * In a line lower than the font's own, iOS takes all that is missing from above the letters, where Android and
 * browsers take half from each side. This lowers them by that half, and leaves the room that the text takes as it was.
 */
export function centredOnIos(style: TextStyle): TextStyle | undefined {
  const { fontFamily, fontSize, lineHeight } = style
  if ((fontFamily !== fonts.heading && fontFamily !== fonts.headingBold) || !fontSize || !lineHeight) return
  const drop = (OWN_LINE * fontSize - lineHeight) / 2
  if (drop <= 0) return

  const above = Number(style.paddingTop ?? style.paddingVertical ?? style.padding ?? 0)
  const below = Number(style.paddingBottom ?? style.paddingVertical ?? style.padding ?? 0)
  const margin = Number(style.marginBottom ?? style.marginVertical ?? style.margin ?? 0)
  // Padding and not a transform: what stands out of the text's box is cut off.
  return {
    paddingTop: above + drop,
    paddingBottom: Math.max(0, below - drop),
    marginBottom: margin - Math.max(0, drop - below),
  }
}
