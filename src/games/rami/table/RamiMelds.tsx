/*
 * Shows the melds grouped by player in a scrolling list, sizes their cards to the free space and
 * brings into view the groups that the selected cards could join. The list reports its viewport,
 * content height and offset separately; these meet in one ref, from which the button for more
 * melds is switched on or off. Card width depends on the measured frame in a stack and is fixed in
 * a flow. Each group registers its view by seat, so that its position can be measured when a
 * scroll is due.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  type HostInstance,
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
import { useRamiDropZones } from './dropZones'
import { MELD_GAP, meldCardWidth } from './meldGeometry'
import { hiddenBelow, type MeldScroll, scrollToTargets } from './meldScroll'
import type { RamiMeldGroupView } from './meldView'
import { MeldsInteractive, RamiMeldChip } from './RamiMeldChip'

type Props = {
  groups: readonly RamiMeldGroupView[]
  /** Stands in for the melds while there are none. */
  openAtLabel: string | null
  /** In a stack the cards are larger while there is room. */
  smallestCard: number
  /** "flow" is for little room: groups stand side by side, each behind its player's portrait alone. */
  layout: 'stack' | 'flow'
  /** The viewer may lay out cards. */
  interactive: boolean
  /**
   * Called with the id of the tapped meld, whichever player's group it stands in.
   */
  onTapMeld: (meldId: string) => void
  style?: StyleProp<ViewStyle>
}

/** Free space under the last melds, so that the button for more never lies on them. */
const SPACE_BELOW = { stack: 56, flow: 4 }

/** All melds on the table, by the players who laid them. */
export function RamiMelds({
  groups,
  openAtLabel,
  smallestCard,
  layout,
  interactive,
  onTapMeld,
  style,
}: Props) {
  const { meldFrameRef } = useRamiDropZones()
  const { stageInset } = useExpressPlacement()
  // Used twice, and both must agree: as padding under the content, and subtracted from the
  // reported content height. With a stage inset of 20 a stack pads by 76, so a content height of
  // 500 counts as 424.
  const spaceBelow = SPACE_BELOW[layout] + stageInset
  const { list, groupRef, more, measured } = useMeldScroll(groups)
  // Zero until the first layout, so the first card width of a stack is planned without a real
  // frame.
  const [frame, setFrame] = useState({ width: 0, height: 0 })
  // The planner needs only card counts by group: one player with melds of 3 and 4 cards and
  // another with a single meld of 3 give [[3, 4], [3]]. The stage inset comes off the height, as
  // cards there would be covered.
  const cardWidth =
    layout === 'flow'
      ? smallestCard
      : meldCardWidth({
          frame: { width: frame.width, height: frame.height - stageInset },
          groups: groups.map(({ melds }) => melds.map(({ cards }) => cards.length)),
          smallest: smallestCard,
        })

  return (
    <View
      ref={meldFrameRef}
      collapsable={false}
      onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
      style={[styles.frame, style]}
    >
      <ScrollView
        ref={list}
        indicatorStyle="white"
        scrollEventThrottle={64}
        onLayout={({ nativeEvent }) => measured({ viewport: nativeEvent.layout.height })}
        // Without its padding: a browser does not tell when that alone changes.
        onContentSizeChange={(_width, height) => measured({ content: height - spaceBelow })}
        onScroll={({ nativeEvent }) => measured({ offset: nativeEvent.contentOffset.y })}
        contentContainerStyle={[styles[layout], { paddingBottom: spaceBelow }]}
      >
        <MeldsInteractive value={interactive}>
          {groups.map(({ melds, seat, title }) => (
            <View
              key={seat.seatIndex}
              style={[styles.group, layout === 'flow' && styles.inLine]}
              ref={groupRef(seat.seatIndex)}
              collapsable={false}
            >
              <GroupTitle seat={seat} title={title} named={layout === 'stack'} />
              <View style={[styles.melds, layout === 'stack' && styles.centred]}>
                {melds.map(meld => (
                  <RamiMeldChip key={meld.id} meld={meld} cardWidth={cardWidth} onTap={onTapMeld} />
                ))}
              </View>
            </View>
          ))}
        </MeldsInteractive>
        {groups.length === 0 && openAtLabel && <OpeningFloor label={openAtLabel} />}
      </ScrollView>
      {more && <MoreBelow layout={layout} onPress={more} />}
    </View>
  )
}

/**
 * The title is always read out, even in a flow, where only the portrait shows. The portrait is
 * hidden from screen readers so that the header is announced once.
 */
function GroupTitle({ seat, title, named }: Pick<RamiMeldGroupView, 'seat' | 'title'> & { named: boolean }) {
  return (
    <View
      accessible
      accessibilityRole="header"
      accessibilityLabel={title}
      style={[styles.title, !named && styles.besideFirstRow]}
    >
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <SeatAvatar seat={{ ...seat, isBot: false }} size={20} />
      </View>
      {named && (
        <Text
          variant="caption"
          tone={seat.isLocal ? 'table' : 'tableMuted'}
          numberOfLines={1}
          style={styles.name}
        >
          {title}
        </Text>
      )}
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

/**
 * In a flow the button is moved 20 below the frame's bottom edge, off the melds in the corner.
 */
function MoreBelow({ layout, onPress }: Pick<Props, 'layout'> & { onPress: () => void }) {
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
      style={[styles.more, layout === 'flow' && styles.onSeam, { backgroundColor: table.panelStrong }]}
    />
  )
}

/** Keeps the melds in view that the selected cards could join, and knows when some lie below. */
function useMeldScroll(groups: readonly RamiMeldGroupView[]) {
  const { reduceMotion } = useTheme()
  const list = useRef<ScrollViewInstance>(null)
  // A ref, not state: scrolling updates it often, and only a change of the hidden flag below needs
  // a render.
  const scroll = useRef<MeldScroll>({ content: 0, viewport: 0, offset: 0 })
  // Created once and then changed in place. Nothing is drawn from it, so changes need no render.
  const [groupViews] = useState(() => new Map<number, HostInstance>())
  const [hidden, setHidden] = useState(false)

  // Makes a ref callback for one seat. React calls it with null when the group goes away, and the
  // entry is dropped so that no stale view is measured.
  const groupRef = (seat: number) => (view: HostInstance | null) => {
    if (view) groupViews.set(seat, view)
    else groupViews.delete(seat)
  }
  const scrollTo = (y: number) => list.current?.scrollTo({ y, animated: !reduceMotion })
  // Takes any part of the measurements and keeps the rest. Viewport, content and offset arrive
  // from separate events in no fixed order, so the flag is worked out again after each.
  const measured = (change: Partial<MeldScroll>) => {
    Object.assign(scroll.current, change)
    setHidden(hiddenBelow(scroll.current))
  }

  // Seats of the groups with at least one target. Filtering builds a new array in every render,
  // and the effect below compares by identity, hence the detour through the steady view.
  const targets = useSteadyView(
    groups
      .filter(({ melds }) => melds.some(({ target }) => target !== null))
      .map(({ seat }) => seat.seatIndex),
  )
  // An effect event sees the latest groups without making them a dependency, so a change in the
  // melds alone does not scroll the list.
  const showTargets = useEffectEvent((seats: readonly number[]) => {
    // Measured on demand: in a browser `onLayout` fires for a group that grows, but not for those that it pushes down.
    const boxOf = (seat: number) => groupViews.get(seat)?.getBoundingClientRect()
    // The first group's top serves as the origin of the content. Boxes are measured in the window
    // and move with the scroll, but their distance does not: a first group at -120 and a target at
    // 200 put the target at 320, however far the list is scrolled.
    const listTop = seats.length > 0 ? boxOf(groups[0].seat.seatIndex)?.top : undefined
    // Without targets, or before the first group has a view, there is nothing to scroll to.
    if (listTop === undefined) return
    // A seat whose view is not registered is left out.
    const boxes = seats.flatMap(seat => boxOf(seat) ?? [])
    const offset = scrollToTargets(
      scroll.current,
      boxes.map(({ height, top }) => ({ height, top: top - listTop })),
    )
    // Null means that the list stays where it is. Zero is a real offset, so a plain truth test
    // would lose a scroll to the top.
    if (offset !== null) scrollTo(offset)
  })
  useEffect(() => showTargets(targets), [targets])

  // Moves on by most of a viewport, so that some melds stay in sight as a guide: 240 for a
  // viewport of 300. In a very low one, such as 50, the step is 48 and not 40.
  const showMore = () => scrollTo(scroll.current.offset + Math.max(48, 0.8 * scroll.current.viewport))
  // The handler doubles as the flag: null when nothing is hidden below, and then no button is
  // drawn.
  return { list, groupRef, measured, more: hidden ? showMore : null }
}

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 60 },
  stack: { gap: 10 },
  flow: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 10, rowGap: 4 },
  group: { alignItems: 'center', gap: 4, maxWidth: '100%' },
  inLine: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  besideFirstRow: { marginTop: 13 },
  name: { flexShrink: 1 },
  melds: {
    maxWidth: '100%',
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: MELD_GAP,
  },
  centred: { justifyContent: 'center' },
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
  // With little room every corner of the list holds a meld.
  onSeam: { bottom: -20, minWidth: 48, minHeight: 20 },
})
