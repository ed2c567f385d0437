/*
 * Draws a small pill that labels something and takes no presses, with an optional icon before the
 * text. The tone picks a function from the looks table, and that function turns the current theme
 * into a fill, a content and a border colour. Icon and text share the content colour, so the two
 * always match. The caller's style is applied last and wins over the badge's own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { type Theme, useTheme } from '@/ui/theme/theme'
import { BareText } from './BareText'
import { Icon, type IconName } from './Icon'

export type BadgeTone =
  | 'default'
  | 'outline'
  | 'red'
  | 'gold'
  | 'olive'
  | 'blue'
  | 'ranked'
  | 'table'
  | 'success'

type Props = { label: string; tone?: BadgeTone; icon?: IconName; style?: StyleProp<ViewStyle> }

export function Badge({ label, tone = 'default', icon, style }: Props) {
  // The table holds functions, not colours, so a change of theme gives new colours at the next
  // render.
  const { fill, content, border } = looks[tone](useTheme())
  return (
    <View style={[styles.badge, { backgroundColor: fill, borderColor: border }, style]}>
      {icon && <Icon name={icon} size={12} strokeWidth={2.2} color={content} />}
      <BareText numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.label, { color: content }]}>
        {label}
      </BareText>
    </View>
  )
}

type Look = { fill: string; content: string; border: string }

/**
 * One colour makes the whole look: as it is for the content, at 0.16 alpha for the fill and at
 * 0.35 for the border, which therefore stands out from the fill.
 */
const tinted = (color: string): Look => ({
  fill: withAlpha(color, 0.16),
  content: color,
  border: withAlpha(color, 0.35),
})

/**
 * The Record type makes the compiler ask for an entry here whenever a tone is added to BadgeTone.
 */
const looks: Record<BadgeTone, (theme: Theme) => Look> = {
  // The border repeats the fill: it can't be told apart, yet keeps its width, so the badge is as
  // large as an outlined one.
  default: ({ colors }) => ({
    fill: colors.secondary,
    content: colors.secondaryForeground,
    border: colors.secondary,
  }),
  outline: ({ colors }) => ({ fill: 'transparent', content: colors.subtle, border: colors.line }),
  red: ({ colors }) => ({ fill: colors.primaryButton, content: colors.cream, border: colors.red }),
  gold: ({ colors }) => ({
    fill: colors.goldSoft,
    content: colors.goldForeground,
    border: withAlpha(colors.gold, 0.4),
  }),
  olive: ({ colors }) => tinted(colors.olive),
  blue: ({ colors }) => tinted(colors.blue),
  // Ignores the theme, so it looks the same in light and dark.
  ranked: () => ({ fill: '#c08a2d', content: '#2b1d10', border: '#e4b45e' }),
  table: ({ table }) => ({ fill: table.chip, content: table.text, border: table.line }),
  success: ({ colors }) => tinted(colors.success),
}

/**
 * alignSelf stops a column from stretching the badge. A long label shrinks and is cut within
 * maxWidth instead of pushing the badge out of its container.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 9,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: radii.pill,
    maxWidth: '100%',
  },
  label: { flexShrink: 1, fontFamily: fonts.bodyBold, fontSize: 11, lineHeight: 15 },
})
