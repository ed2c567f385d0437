/*
 * Draws a bordered, rounded view whose fill, border and shadow follow from a tone and the theme,
 * and lets the caller's style override them.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import { withAlpha } from '@/ui/theme/colors'
import { type Palette, radii, type ThemeName } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { surfacePadding } from './surfacePadding'

export type SurfaceTone = 'card' | 'soft' | 'muted' | 'gold' | 'outline'

type Props = ViewProps & {
  tone?: SurfaceTone
  padding?: number
  radius?: number
  /** Casts the shadow of a raised card; left out, only the card tone does. */
  elevated?: boolean
}

/** The panel on which cards, lists, notices and forms stand. */
export function Surface({ tone = 'card', padding = 16, radius, elevated, style, ...rest }: Props) {
  const theme = useTheme()
  // The caller's style comes after the surface's own, so it wins. The padding comes last, with
  // each side already worked out from the flattened style: a padding of 16 with
  // `paddingHorizontal: 20` gives 16 above and below and 20 left and right. `elevated={false}`
  // takes the shadow from a card.
  return (
    <View
      {...rest}
      style={[
        { borderWidth: 1, borderRadius: radius ?? radii.xxl },
        toneColors(theme.colors)[tone],
        (elevated ?? tone === 'card') && { boxShadow: cardShadow(theme.name) },
        style,
        surfacePadding(StyleSheet.flatten(style) ?? {}, padding),
      ]}
    />
  )
}

export const cardShadow = (theme: ThemeName) =>
  theme === 'dark' ? '0px 12px 28px rgba(0, 0, 0, 0.4)' : '0px 10px 26px rgba(96, 64, 28, 0.12)'

/**
 * Each tone names a border colour because the border is 1 wide on all of them; on soft and muted
 * it equals the fill and cannot be seen.
 */
const toneColors = (colors: Palette) => ({
  card: { backgroundColor: colors.card, borderColor: colors.line },
  soft: { backgroundColor: colors.background2, borderColor: colors.background2 },
  muted: { backgroundColor: colors.muted, borderColor: colors.muted },
  gold: { backgroundColor: colors.goldSoft, borderColor: withAlpha(colors.gold, 0.35) },
  outline: { backgroundColor: 'transparent', borderColor: colors.line },
})
