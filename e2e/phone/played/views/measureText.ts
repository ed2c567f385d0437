import type { System } from '../../../../scripts/phoneBuild'
import { fontOf } from './fonts'
import type { Props, ShadowNode, Size } from './view'

/** How large the player wants all texts, which each system applies in its own way. */
export type TextSize = { system: System; scale: number }

type Letter = { sign: string; width: number; lineHeight: number }

/** Of a letter that the font lacks, such as an Arabic one. */
const GUESSED_WIDTH = 0.7

/** Breaks a text into lines by its letters' widths. No kerning, no ligatures. */
export function measureText(
  text: ShadowNode,
  room: number,
  textSize: TextSize,
): Size & { breaksWord: boolean } {
  const letters = lettersOf(text, {}, textSize)
  let [lines, line, word, widest] = [1, 0, 0, 0]
  let breaksWord = false
  for (const { sign, width } of letters) {
    line += width
    word = sign === ' ' ? 0 : word + width
    if (sign === '\n') {
      lines++
      line = word = 0
    } else if (sign !== ' ' && line > room + 0.5) {
      lines++
      // A word goes to the next line as a whole, unless it is longer than any line.
      breaksWord ||= word > room + 0.5
      line = word = word > room ? width : word
      widest = room
    }
    widest = Math.max(widest, line)
  }
  const lineHeight = Math.max(0, ...letters.map(letter => letter.lineHeight))
  return {
    width: Math.min(room, Math.ceil(widest)),
    height: Math.min(lines, text.props.numberOfLines || Infinity) * lineHeight,
    breaksWord,
  }
}

/** A text's cap holds only its letters on Android: its lines grow with the whole scale, and so do the gaps. */
export function scalesOf(
  { allowFontScaling = true, maxFontSizeMultiplier: most = 0 }: Props,
  textSize: TextSize,
) {
  const { system, scale } = allowFontScaling ? textSize : { ...textSize, scale: 1 }
  const letters = most >= 1 ? Math.min(scale, most) : scale
  return system === 'android'
    ? { letters, lines: scale, spacing: scale }
    : { letters, lines: letters, spacing: 1 }
}

function lettersOf(node: ShadowNode, inherited: Props, textSize: TextSize): Letter[] {
  const own = Object.entries(node.props).filter(([, value]) => value !== null && value !== undefined)
  const style = { ...inherited, ...Object.fromEntries(own) }
  if (node.name !== 'RCTRawText') return node.children.flatMap(child => lettersOf(child, style, textSize))

  const { text, textTransform, fontFamily, letterSpacing = 0 } = style
  const font = fontOf(fontFamily)
  const scales = scalesOf(style, textSize)
  const fontSize = scales.letters * (style.fontSize ?? 14)
  return Array.from<string, Letter>(textTransform === 'uppercase' ? text.toUpperCase() : text, sign => ({
    sign,
    width:
      (font.widths.get(sign.codePointAt(0)!) ?? GUESSED_WIDTH) * fontSize + scales.spacing * letterSpacing,
    lineHeight: style.lineHeight ? scales.lines * style.lineHeight : font.lineHeight * fontSize,
  }))
}
