/*
 * Shows a bar of fixed height that holds either a search button with the category strip, or the
 * search field. The `search` object owns the open state and the text; the bar reads them and calls
 * its methods. Swapping the two unmounts the strip, so its chips are measured anew when the search
 * closes.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Field } from '@/ui/controls/Field'
import { Icon } from '@/ui/controls/Icon'
import { useEdgeGutter } from '@/ui/shell/edgeGutter'
import { useTheme } from '@/ui/theme/theme'
import { CategoryStrip } from './CategoryStrip'
import type { MenuSection } from './menuSections'
import type { MenuSpy } from './menuSpy'
import { RoundButton } from './RoundButton'
import type { MenuSearch } from './useMenuSearch'

/**
 * The same height in both states keeps the menu below from moving when the search opens.
 */
const MENU_BAR_HEIGHT = 56
const SEARCH_MAX_LENGTH = 80
const ROOM = 8

type Props = {
  /**
   * The same list that `onJump` counts in: a chip passes its position here as the section index.
   */
  sections: readonly MenuSection[]
  spy: MenuSpy
  onJump: (sectionIndex: number) => void
  search: MenuSearch
}

/** Above the menu: its categories, or the search in their place. */
export function MenuCategoryBar({ sections, spy, onJump, search }: Props) {
  const { colors } = useTheme()
  const gutter = useEdgeGutter()
  // The start keeps at least 8 while the end takes the bare gutter: a gutter of 0 gives 8 and 0,
  // one of 20 gives 20 on both sides. The strip can thus run up to the edge, and the search field
  // brings its own margin there.
  const look = {
    paddingStart: Math.max(ROOM, gutter),
    paddingEnd: gutter,
    backgroundColor: colors.background,
    borderBottomColor: colors.line,
  }
  return (
    <View style={[styles.bar, look]}>
      {search.open ? (
        <SearchField search={search} />
      ) : (
        <>
          <RoundButton icon="search" label={t('cafe.searchMenuItems')} onPress={search.openSearch} />
          <CategoryStrip sections={sections} spy={spy} onJump={onJump} />
        </>
      )}
    </View>
  )
}

/**
 * Mounted when the search opens, which is why `autoFocus` is enough to focus the field each time.
 * The arrow calls `close`, whereas the cross calls `clear` and appears once there is text to
 * remove. The cross is drawn at 16, so `hitSlop` widens its touch area by 14 on every side, to 44.
 */
function SearchField({ search }: { search: MenuSearch }) {
  const { colors } = useTheme()
  return (
    <>
      <RoundButton icon="arrowLeft" label={t('cafe.searchClose')} onPress={search.close} />
      <View style={styles.field}>
        <Field
          icon="search"
          autoFocus
          accessibilityLabel={t('cafe.searchMenuItems')}
          placeholder="Search the menu…"
          value={search.text}
          onChangeText={search.setText}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          maxLength={SEARCH_MAX_LENGTH}
          trailing={
            search.text ? (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Clear the search"
                hitSlop={14}
                onPress={search.clear}
              >
                <Icon name="close" size={16} color={colors.subtle} />
              </Pressable>
            ) : null
          }
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: MENU_BAR_HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  field: { flex: 1, minWidth: 0, marginEnd: ROOM },
})
