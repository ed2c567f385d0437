import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useExpressPlacement } from '@/reactions/expressPlacement'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { useSteadyView } from '@/table/useSteadyView'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { useDropZones } from './dropZones'
import type { RamiMeldGroupView } from './meldView'
import { hiddenBelow, type MeldScroll, scrollToTargets } from './meldScroll'
import { RamiMeldChip } from './RamiMeldChip'

type Props = {
  groups: readonly RamiMeldGroupView[]
  /** Stands in for the melds while there are none. */
  openAtLabel: string | null
  cardWidth: number
  /** "flow" puts the groups side by side. */
  layout: 'stack' | 'flow'
  /** The viewer may lay out cards. */
  interactive: boolean
  onTapMeld: (meldId: string) => void
  style?: StyleProp<ViewStyle>
}

/** Free space under the last melds, so that the button for more never lies on them. */
const SPACE_BELOW = { stack: 56, flow: 12 }

/** All melds on the table, by the players who laid them. */
export function RamiMelds({ groups, openAtLabel, cardWidth, layout, interactive, onTapMeld, style }: Props) {
  const { meldFrameRef } = useDropZones()
  const spaceBelow = SPACE_BELOW[layout] + useExpressPlacement().stageInset
  const { list, scroll, more, measured } = useMeldScroll(groups, spaceBelow)

  return (
    <View ref={meldFrameRef} collapsable={false} style={[styles.frame, style]}>
      <ScrollView
        ref={list}
        indicatorStyle="white"
        scrollEventThrottle={64}
        onLayout={({ nativeEvent }) => measured({ viewport: nativeEvent.layout.height })}
        onContentSizeChange={(_width, content) => measured({ content })}
        onScroll={({ nativeEvent }) => measured({ offset: nativeEvent.contentOffset.y })}
        contentContainerStyle={[styles[layout], { paddingBottom: spaceBelow }]}
      >
        {groups.map(({ melds, seat, title }) => (
          <View
            key={seat.seatIndex}
            style={styles.group}
            onLayout={({ nativeEvent: { layout } }) => {
              scroll.current.groups.set(seat.seatIndex, { top: layout.y, height: layout.height })
            }}
          >
            <GroupTitle seat={seat} title={title} />
            <View style={styles.melds}>
              {melds.map(meld => (
                <RamiMeldChip
                  key={meld.id}
                  meld={meld}
                  cardWidth={cardWidth}
                  disabled={!interactive}
                  onPress={() => onTapMeld(meld.id)}
                />
              ))}
            </View>
          </View>
        ))}
        {groups.length === 0 && openAtLabel && <OpeningFloor label={openAtLabel} />}
      </ScrollView>
      {more && <MoreBelow onPress={more} />}
    </View>
  )
}

function GroupTitle({ seat, title }: Pick<RamiMeldGroupView, 'seat' | 'title'>) {
  return (
    <View style={styles.title}>
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <SeatAvatar seat={{ ...seat, isBot: false }} size={20} />
      </View>
      <Text
        variant="caption"
        tone={seat.isLocal ? 'table' : 'tableMuted'}
        numberOfLines={1}
        accessibilityRole="header"
        style={styles.name}
      >
        {title}
      </Text>
    </View>
  )
}

function OpeningFloor({ label }: { label: string }) {
  const { table } = useTheme()
  return (
    <View style={[styles.floor, { borderColor: table.line }]}>
      <Text variant="smallStrong" tone="tableMuted">
        {label}
      </Text>
    </View>
  )
}

function MoreBelow({ onPress }: { onPress: () => void }) {
  const { table } = useTheme()
  return (
    <Button
      size="sm"
      variant="felt"
      icon="arrowDown"
      haptics="selection"
      accessibilityLabel="More melds below"
      accessibilityHint="Scrolls down to them"
      onPress={onPress}
      style={[styles.more, { backgroundColor: table.panelStrong }]}
    />
  )
}

/** Keeps the melds in view that the selected cards could join, and knows when some lie below. */
function useMeldScroll(groups: readonly RamiMeldGroupView[], spaceBelow: number) {
  const { reduceMotion } = useTheme()
  const list = useRef<ScrollViewInstance>(null)
  const scroll = useRef<MeldScroll>({ content: 0, viewport: 0, offset: 0, groups: new Map() })
  const [hidden, setHidden] = useState(false)

  const scrollTo = (y: number) => list.current?.scrollTo({ y, animated: !reduceMotion })
  const measured = (change: Partial<MeldScroll>) => {
    Object.assign(scroll.current, change)
    setHidden(hiddenBelow(scroll.current, spaceBelow))
  }

  const targets = useSteadyView(
    groups
      .filter(({ melds }) => melds.some(({ target }) => target !== null))
      .map(({ seat }) => seat.seatIndex),
  )
  const showTargets = useEffectEvent((seats: readonly number[]) => {
    const offset = scrollToTargets(scroll.current, seats)
    if (offset !== null) scrollTo(offset)
  })
  useEffect(() => showTargets(targets), [targets])

  const showMore = () => scrollTo(scroll.current.offset + Math.max(48, 0.8 * scroll.current.viewport))
  return { list, scroll, measured, more: hidden ? showMore : null }
}

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 72 },
  stack: { gap: 10, paddingTop: 4 },
  flow: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  group: { gap: 4, maxWidth: '100%' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  melds: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  floor: {
    alignSelf: 'center',
    marginHorizontal: 'auto',
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 7,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radii.pill,
  },
  more: { position: 'absolute', right: 4, bottom: 4 },
})
