/*
 * Draws text in one of a fixed set of type styles and in a colour of the current theme. The
 * variant picks font, size and line height; the tone picks a colour by name, either from the
 * palette or from the table's own colours. What the caller passes comes later and so wins over
 * both.
 */
import { StyleSheet } from 'react-native'
import { fonts } from '@/ui/theme/fonts'
import type { Palette } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { BareText, type BareTextProps } from './BareText'

/** Beyond this, large system text would break the layouts. */
const MAX_FONT_SCALE = 1.35

/**
 * The tones on the left are what callers write, the palette keys on the right are where the colour
 * is found. `satisfies` rejects a key that the palette lacks, yet keeps the exact names for
 * `TextTone`.
 */
const tones = {
  default: 'foreground',
  subtle: 'subtle',
  muted: 'mutedForeground',
  red: 'red',
  gold: 'gold',
  goldForeground: 'goldForeground',
  olive: 'olive',
  blue: 'blue',
  cream: 'cream',
  onPrimary: 'primaryForeground',
  danger: 'destructive',
  success: 'success',
} as const satisfies Record<string, keyof Palette>

/**
 * These are keys of `table`, not of the palette: `tableMuted` reads `table.muted`, while the tone
 * `muted` reads `colors.mutedForeground`.
 */
const tableTones = { table: 'text', tableMuted: 'muted' } as const

export type TextVariant = keyof typeof variants
export type TextTone = keyof typeof tones | keyof typeof tableTones

type Props = BareTextProps & {
  variant?: TextVariant
  tone?: TextTone
  align?: 'left' | 'center' | 'right' | 'justify'
}

export function Text({ variant = 'body', tone = 'default', align, style, ...rest }: Props) {
  const { colors, table } = useTheme()
  // Both table tones are tested by name so that TypeScript can tell which of the two maps `tone`
  // belongs to.
  const color = tone === 'table' || tone === 'tableMuted' ? table[tableTones[tone]] : colors[tones[tone]]
  return (
    <BareText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...rest}
      style={[variants[variant], { color }, align && { textAlign: align }, style]}
    />
  )
}

/**
 * Digits of equal width keep a `number` from shifting sideways as its value changes.
 */
const variants = StyleSheet.create({
  display: { fontFamily: fonts.heading, fontSize: 30, lineHeight: 38 },
  title: { fontFamily: fonts.heading, fontSize: 24, lineHeight: 31 },
  heading: { fontFamily: fonts.heading, fontSize: 19, lineHeight: 25 },
  subheading: { fontFamily: fonts.headingBold, fontSize: 16, lineHeight: 22 },
  label: { fontFamily: fonts.headingBold, fontSize: 14, lineHeight: 19 },
  body: { fontFamily: fonts.body, fontSize: 15, lineHeight: 22 },
  bodyMedium: { fontFamily: fonts.bodyMedium, fontSize: 15, lineHeight: 22 },
  bodyStrong: { fontFamily: fonts.bodySemi, fontSize: 15, lineHeight: 22 },
  small: { fontFamily: fonts.bodyMedium, fontSize: 13, lineHeight: 18 },
  smallStrong: { fontFamily: fonts.bodyBold, fontSize: 13, lineHeight: 18 },
  caption: { fontFamily: fonts.bodyMedium, fontSize: 12, lineHeight: 16 },
  eyebrow: {
    fontFamily: fonts.bodyHeavy,
    fontSize: 11,
    lineHeight: 14,
    letterSpacing: 1.6,
    textTransform: 'uppercase',
  },
  number: { fontFamily: fonts.heading, fontSize: 15, lineHeight: 20, fontVariant: ['tabular-nums'] },
})
