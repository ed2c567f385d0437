/*
 * Shows a taste of a café's menu: a count, a strip of pictures, links to categories and a button
 * for the whole. The items are first built into sections, and both the pictures and the links are
 * derived from those. Every press ends in onOpen with a section's index, so these indices must
 * agree with the sections that the opened menu builds from the same items.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import type { MenuItem } from '@/cafes/menuItem'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { menuCountLabel, sectionTitle } from '../menu/menuLabels'
import { buildMenuSections } from '../menu/menuSections'
import { MenuThumb } from '../menu/MenuThumb'
import { monogramTone } from '../menu/monogram'
import { type CategoryLinkView, previewCategories, previewPhotos } from './menuGlimpse'

type Props = { items: readonly MenuItem[]; onOpen: (sectionIndex: number) => void }

/** A preview of the menu. Each picture and category opens the menu at its section. */
export function MenuPreview({ items, onOpen }: Props) {
  const sections = buildMenuSections(items)
  // Items that yield no section give no card at all, rather than one with a count of nothing and a
  // button to an empty menu.
  if (sections.length === 0) return null
  // Can be empty while there are sections; the strip is then left out and the links remain.
  const photos = previewPhotos(sections)
  return (
    <Surface padding={PADDING} style={styles.card}>
      <Text variant="small" tone="subtle">
        {menuCountLabel(items.length, sections.length)}
      </Text>
      {photos.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.photos}
        >
          {photos.map(({ item, section }) => (
            <Pressable
              key={item.id}
              accessibilityRole="button"
              accessibilityLabel={`${item.name}, ${sectionTitle(section)}`}
              onPress={() => onOpen(section.index)}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <MenuThumb
                uri={item.imageUrl}
                name={item.name}
                tone={monogramTone(section.key)}
                size={64}
                radius={14}
              />
            </Pressable>
          ))}
        </ScrollView>
      )}
      <View style={styles.links}>
        {previewCategories(sections).map(({ sectionIndex, ...link }) => (
          <CategoryLink key={sectionIndex} {...link} onPress={() => onOpen(sectionIndex)} />
        ))}
      </View>
      <Button block variant="outline" icon="menu" label="See the full menu" onPress={() => onOpen(0)} />
    </Surface>
  )
}

/**
 * The index is taken out because the parent has already bound it into onPress and uses it as the
 * key.
 */
type LinkProps = Omit<CategoryLinkView, 'sectionIndex'> & { onPress: () => void }

/**
 * A pill with a category's title and, if it has one, its count. The label is read out in place of
 * the two separate texts.
 */
function CategoryLink({ title, count, label, onPress }: LinkProps) {
  const { colors } = useTheme()
  const look = { borderColor: colors.line, backgroundColor: colors.background }
  // The slop adds 4 above and below, so a pill of the minimum height 36 can be touched over 44.
  // With gaps of 8 between pills, neighbouring touch areas meet but do not overlap.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.link, look, pressed && styles.pressed]}
    >
      <Text variant="label" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.title}>
        {title}
      </Text>
      {count && (
        <Text variant="caption" tone="subtle" maxFontSizeMultiplier={1.2} style={styles.count}>
          {count}
        </Text>
      )}
    </Pressable>
  )
}

/**
 * Shared by the card and the strip, which has to undo exactly this much. It may stand below the
 * component because it is read only on rendering, after the module has run.
 */
const PADDING = 16

/**
 * The strip's margin of -16 cancels the card's padding, so pictures slide to the card's edges. The
 * same 16 inside the strip puts the first picture back in line with the text. The title may
 * shrink, so a long one is cut within the 224 limit and the count stays visible.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  strip: { marginHorizontal: -PADDING },
  photos: { gap: 8, paddingHorizontal: PADDING },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    maxWidth: 224,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  pressed: { opacity: 0.8 },
  title: { flexShrink: 1 },
  count: { fontVariant: ['tabular-nums'] },
})
