/*
 * Gives the gallery's pages a common frame: a scrolling page with a title and settings chips, and
 * named groups of samples inside it. The chips write to the settings store, and what they show is
 * read back through the theme and settings hooks, so no copy of a setting is kept here.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSettings } from '@/core/settings'
import { Chip } from '@/ui/controls/Chip'
import { Text } from '@/ui/controls/Text'
import { type FeltKey, feltNames, felts } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

/** A scrolling page of samples with the player's display settings on top. */
export function Samples({ title, children }: { title: string; children: ReactNode }) {
  // `name` is the theme in effect, not the stored setting. While it is "dark" the chip shows a
  // moon, and a press stores "light".
  const { name, colors } = useTheme()
  const { felt, reduceMotion } = useSettings(state => state)
  // Taken from the store itself, so handlers can write without a hook. Each chip passes just the
  // field that it changes.
  const set = useSettings.setState
  return (
    <ScrollView style={{ backgroundColor: colors.background }} contentContainerStyle={styles.page}>
      <Text variant="display">{title}</Text>
      <View style={styles.row}>
        <Chip
          icon={name === 'dark' ? 'moon' : 'sun'}
          label={name}
          onPress={() => set({ theme: name === 'dark' ? 'light' : 'dark' })}
        />
        {(Object.keys(felts) as FeltKey[]).map(key => (
          <Chip key={key} label={feltNames[key]} selected={key === felt} onPress={() => set({ felt: key })} />
        ))}
        <Chip label="still" selected={reduceMotion} onPress={() => set({ reduceMotion: !reduceMotion })} />
      </View>
      {children}
    </ScrollView>
  )
}

/**
 * Without `row` the children stand below one another; with it they run side by side and wrap, in
 * the same style as the settings chips.
 */
export function Sample({ name, row, children }: { name: string; row?: boolean; children: ReactNode }) {
  return (
    <View style={styles.sample}>
      <Text variant="eyebrow" tone="muted">
        {name}
      </Text>
      <View style={row ? styles.row : styles.column}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: 48, gap: 24 },
  sample: { gap: 10 },
  column: { gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
})
