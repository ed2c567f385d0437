import { fontOf } from './fonts'
import type { Props, ShadowNode, Size } from './view'

type Letter = { sign: string; width: number; lineHeight: number }

/** Of a letter that the font lacks, such as an Arabic one. */
const GUESSED_WIDTH = 0.7

/** Breaks a text into lines by its letters' widths. No kerning, no ligatures. */
export function measureText(text: ShadowNode, room: number): Size {
  const letters = lettersOf(text, {})
  let [lines, line, word, widest] = [1, 0, 0, 0]
  for (const { sign, width } of letters) {
    line += width
    word = sign === ' ' ? 0 : word + width
    if (sign === '\n') {
      lines++
      line = word = 0
    } else if (sign !== ' ' && line > room + 0.5) {
      lines++
      // A word goes to the next line as a whole, unless it is longer than any line.
      line = word = word > room ? width : word
      widest = room
    }
    widest = Math.max(widest, line)
  }
  const lineHeight = Math.max(0, ...letters.map(letter => letter.lineHeight))
  return {
    width: Math.min(room, Math.ceil(widest)),
    height: Math.min(lines, text.props.numberOfLines || Infinity) * lineHeight,
  }
}

function lettersOf(node: ShadowNode, inherited: Props): Letter[] {
  const own = Object.entries(node.props).filter(([, value]) => value !== null && value !== undefined)
  const style = { ...inherited, ...Object.fromEntries(own) }
  if (node.name !== 'RCTRawText') return node.children.flatMap(child => lettersOf(child, style))

  const { text, textTransform, fontFamily, fontSize = 14, letterSpacing = 0 } = style
  const font = fontOf(fontFamily)
  return Array.from<string, Letter>(textTransform === 'uppercase' ? text.toUpperCase() : text, sign => ({
    sign,
    width: (font.widths.get(sign.codePointAt(0)!) ?? GUESSED_WIDTH) * fontSize + letterSpacing,
    lineHeight: style.lineHeight ?? font.lineHeight * fontSize,
  }))
}
