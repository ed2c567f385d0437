/*
 * Draws the menu's categories as a row of chips that scrolls sideways and follows the list below
 * it. The spy tells which section is active; the strip looks up that chip's measured centre and
 * scrolls to it. A press goes the other way, handing the section's index to `onJump`, and the
 * highlight changes when the spy reports a new section.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { type LayoutRectangle, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Chip } from '@/ui/controls/Chip'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { sectionLabel, sectionTitle } from './menuLabels'
import type { MenuSection } from './menuSections'
import type { MenuSpy } from './menuSpy'

type Props = { sections: readonly MenuSection[]; spy: MenuSpy; onJump: (sectionIndex: number) => void }

/** The menu's categories. The one at the top of the list is highlighted and scrolled to the middle. */
export function CategoryStrip({ sections, spy, onJump }: Props) {
  const { colors, reduceMotion } = useTheme()
  const strip = useRef<ScrollViewInstance>(null)
  // Stays 0 until the first layout, and the effect below waits for that.
  const [width, setWidth] = useState(0)
  // Horizontal centres by section key, filled in as the chips are laid out.
  const [centres, setCentres] = useState<ReadonlyMap<string, number>>(new Map())
  const active = useSyncExternalStore(spy.subscribe, spy.getActive, spy.getActive)
  // Undefined while no section is active or its chip hasn't been measured; the effect runs again
  // once the number is there.
  const centre = active === null ? undefined : centres.get(active)

  useEffect(() => {
    if (centre === undefined || width === 0) return
    // Puts the chip in the middle: a centre at 400 in a strip 300 wide scrolls to 250. A centre at
    // 100 would give -50, so it stops at 0.
    strip.current?.scrollTo({ x: Math.max(0, centre - width / 2), animated: !reduceMotion })
  }, [centre, width, reduceMotion])

  // Builds on the latest map, as several chips may report before the next render and none may
  // overwrite another. The copy is needed for React to see a change. A frame's `x` counts from the
  // start of the scrolled content, which is what `scrollTo` expects.
  const placeChip = (key: string, frame: LayoutRectangle) =>
    setCentres(known => new Map(known).set(key, frame.x + frame.width / 2))

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityLabel={t('cafe.menuCategories')}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        contentContainerStyle={styles.chips}
      >
        {sections.map((section, position) => (
          <CategoryChip
            key={section.key}
            section={section}
            position={position}
            selected={section.key === active}
            onJump={onJump}
            onPlaced={placeChip}
          />
        ))}
      </ScrollView>
      <Fade from={colors.background} to={withAlpha(colors.background, 0)} side="start" />
      <Fade from={withAlpha(colors.background, 0)} to={colors.background} side="end" />
    </View>
  )
}

type ChipProps = {
  section: MenuSection
  position: number
  selected: boolean
  onJump: (sectionIndex: number) => void
  onPlaced: (key: string, frame: LayoutRectangle) => void
}

function CategoryChip({ section, position, selected, onJump, onPlaced }: ChipProps) {
  // The wrapping view is what gets measured, and it also caps the width of a long title.
  return (
    <View style={styles.chip} onLayout={({ nativeEvent }) => onPlaced(section.key, nativeEvent.layout)}>
      <Chip
        label={sectionTitle(section)}
        accessibilityLabel={sectionLabel(section)}
        selected={selected}
        onPress={() => onJump(position)}
      />
    </View>
  )
}

/**
 * Runs from left to right, so the caller puts the solid colour first for the start edge and last
 * for the end edge. It lets touches through to the chips beneath.
 */
const Fade = ({ from, to, side }: { from: string; to: string; side: 'start' | 'end' }) => (
  <LinearGradient
    colors={[from, to]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={[styles.fade, { [side]: 0 }]}
  />
)

/**
 * Also the padding at both ends of the row, so that at rest the first chip begins clear of the
 * fade.
 */
const FADE = 12

const styles = StyleSheet.create({
  strip: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  chips: { alignItems: 'center', gap: 8, paddingHorizontal: FADE, minHeight: '100%' },
  chip: { maxWidth: 224 },
  fade: { position: 'absolute', top: 0, bottom: 0, width: FADE, pointerEvents: 'none' },
})
