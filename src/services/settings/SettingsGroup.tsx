/*
 * Frames a block of settings with a heading and a surface, and provides the thin line that
 * separates entries. The surface's own padding is zero, so the spacing comes from the chosen
 * layout alone.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Surface } from '@/ui/controls/Surface'
import { useTheme } from '@/ui/theme/theme'

type Props = {
  title: string
  /** "list" is for rows, which bring their own height. */
  layout?: 'stack' | 'list'
  children: ReactNode
}

export function SettingsGroup({ title, layout = 'stack', children }: Props) {
  return (
    <View style={styles.group}>
      <SectionHeading label={title} />
      <Surface padding={0}>
        <View style={styles[layout]}>{children}</View>
      </Surface>
    </View>
  )
}

export function SettingsDivider() {
  const { colors } = useTheme()
  return <View style={{ height: 1, backgroundColor: colors.line }} />
}

/**
 * `stack` and `list` are looked up by the `layout` prop, so their names must match its values.
 * Only `stack` puts a gap between children.
 */
const styles = StyleSheet.create({
  group: { gap: 10 },
  stack: { padding: 14, gap: 16 },
  list: { paddingHorizontal: 14, paddingVertical: 4 },
})
