/*
 * Frames its children as one bordered row, in a plain or a gold look.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'

type Props = { tone?: 'default' | 'gold'; children: ReactNode }

export function SocialRow({ tone = 'default', children }: Props) {
  const { colors } = useTheme()
  // Each look has to bring a border colour, as the static style sets only the width. The plain one
  // sets no background, so what lies behind shows through.
  const look =
    tone === 'gold'
      ? { borderColor: withAlpha(colors.gold, 0.4), backgroundColor: withAlpha(colors.goldSoft, 0.45) }
      : { borderColor: colors.line }
  return <View style={[styles.row, look]}>{children}</View>
}

const styles = StyleSheet.create({ row: { gap: 10, padding: 12, borderRadius: 14, borderWidth: 1 } })
