/*
 * Lays out the local player's seat, score, opening meter, controls and cards, in one of three
 * arrangements chosen by window shape and by whether reactions can be sent. State comes in through
 * the table view and taps go out through the table actions, so the dock itself holds no game
 * state. The pieces are built once as elements and then placed, which keeps their props the same
 * in every arrangement. The room for the hand is worked out here and passed down, and the hand
 * plans its cards from it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { EXPRESS_BUTTON, EXPRESS_GAP, EXPRESS_SIDE_ROOM } from '@/reactions/expressGeometry'
import { useTableReactions } from '@/reactions/useTableReactions'
import { SeatStation } from '@/table/seats/SeatStation'
import { useTableShape } from '@/table/useTableShape'
import { Text } from '@/ui/controls/Text'
import { useEdgeGutter, widthWithinGutter } from '@/ui/shell/edgeGutter'
import { useTheme } from '@/ui/theme/theme'
import type { RamiControlKey } from './controls'
import { RamiActionBar } from './RamiActionBar'
import { RamiHand } from './RamiHand'
import { RamiOpeningMeter } from './RamiOpeningMeter'
import { RamiScoreTag } from './RamiScoreTag'
import { RamiSortToggle } from './RamiSortToggle'
import type { RamiTableActions } from './tableActions'
import type { RamiTableView } from './tableView'
import { useWindowShape } from './windowShape'

type Props = {
  actions: RamiTableActions
  /** The button for reactions stands beside the hand. */
  expressAside: boolean
  /** Stands in the place of the instruction. */
  notice: ReactNode
  /**
   * Passed on to the action bar alone; the hand goes by its own flags in the view.
   */
  pending: boolean
  view: RamiTableView
}

/** In a narrower window the buttons would take a second row, and that from the felt. */
const ROOM_FOR_LABELS = 390

/** The player's own side of the table: plate, controls and hand. */
export function RamiDock({ actions, expressAside, notice, pending, view }: Props) {
  const { cramped, short, wide } = useWindowShape()
  const { width } = useWindowDimensions()
  const { canSend } = useTableReactions()
  // Spread into the hand below as its usable width and its largest card width.
  const hand = useHandRoom(expressAside)
  // The first row makes way for the button for reactions, which would otherwise lie on the melds.
  const parted = canSend && !wide

  const plate = <LocalSeat view={view} showName={wide && !cramped} onExpire={actions.expireTurn} />
  const meter = <RamiOpeningMeter opening={view.opening} tierceMet={view.tierceMet} />
  // Labels give way to the compact form in a wide window, where the bar shares the first row, in
  // one narrower than 390, or with more than three controls. At a width of 400 three controls keep
  // the full form and a fourth makes all of them compact.
  const bar = (
    <RamiActionBar
      controls={view.controls}
      compact={wide || width < ROOM_FOR_LABELS || view.controls.length > 3}
      pending={pending}
      onControl={key => pressControl(actions, key)}
    />
  )
  // Stands at the end of the first row, or in the right half of the instruction row when the first
  // row is parted.
  const sort = <RamiSortToggle mode={view.sortMode} compact={!wide || cramped} onChange={actions.sortHand} />

  // The notice and the instruction are drawn here only when the window is not wide. The two equal
  // halves beside the instruction keep it centred, whether or not the right one holds the sort
  // toggle. The hand is keyed by the deal, so a new deal mounts it afresh: drag state is dropped
  // and each card takes a new entrance.
  return (
    <>
      {parted ? (
        <View style={[styles.row, styles.parted]}>
          <View style={styles.half}>{plate}</View>
          <View style={styles.half}>{meter}</View>
        </View>
      ) : (
        <ExpressAvoid style={styles.row}>
          {plate}
          {meter}
          {wide && bar}
          {sort}
        </ExpressAvoid>
      )}
      {!wide && (
        <ExpressAvoid style={!short && styles.controls}>
          <View style={[styles.instructionRow, short && styles.tightRow]}>
            <View style={styles.half} />
            {notice || (
              <Text
                variant="smallStrong"
                tone="table"
                align="center"
                numberOfLines={2}
                accessibilityLiveRegion="polite"
                style={styles.instruction}
              >
                {view.instruction || (short && view.recentMove) || '\u00a0'}
              </Text>
            )}
            <View style={[styles.half, parted && styles.sortPlace]}>{parted && sort}</View>
          </View>
          <View style={styles.bar}>{bar}</View>
        </ExpressAvoid>
      )}
      <ExpressAvoid>
        <RamiHand
          key={view.dealKey}
          cards={view.hand}
          label={view.handLabel}
          dealing={view.dealing}
          draggable={view.handDraggable}
          locked={!view.arranging}
          {...hand}
          onToggle={actions.toggleCard}
          onLift={actions.liftCard}
          onMove={actions.moveCard}
          onDrop={actions.dropCard}
        />
      </ExpressAvoid>
    </>
  )
}

/**
 * Every control key but "clear" is also the name of the action it runs, so a new key needs an
 * action of the same name or a branch here.
 */
function pressControl(actions: RamiTableActions, key: RamiControlKey) {
  if (key === 'clear') actions.clearSelection()
  else actions[key]()
}

/**
 * Counted once for each side of the window in the sum below.
 */
const DOCK_PADDING = 10

/**
 * Gives the limits within which the hand may plan its cards: the width left between the edges and
 * the widest a card may be.
 */
function useHandRoom(expressAside: boolean) {
  const { largeCards } = useTheme()
  const { height, width } = useWindowDimensions()
  const { widestHandCard } = useTableShape()
  const insets = useSafeAreaInsets()
  const gutter = useEdgeGutter()
  // The hand is centred, so room for the button beside it is taken from both sides, though the
  // button needs only one.
  const besides = insets.left + insets.right + 2 * DOCK_PADDING + (expressAside ? 2 * EXPRESS_SIDE_ROOM : 0)
  // In a window wider than high the height sets the limit. A height of 400 gives 58, or 64 with
  // large cards; a height of 600 would give 87, is held at 72, and large cards raise that to 79.
  const lowCard = Math.round(Math.min(72, 0.145 * height) * (largeCards ? 1.1 : 1))
  return {
    usableWidth: widthWithinGutter(width - besides, width, gutter),
    maxCardWidth: width > height ? lowCard : Math.min(84, widestHandCard),
  }
}

type LocalSeatProps = { view: RamiTableView; showName: boolean; onExpire?: () => void }

/**
 * Draws the viewer's own seat, and nothing when no seat is local. The timer and its expiry handler
 * are handed on only while the timer belongs to this seat, so another player's clock cannot end
 * the viewer's turn from here.
 */
function LocalSeat({ view: { seats, timer }, showName, onExpire }: LocalSeatProps) {
  const seat = seats.find(one => one.isLocal)
  if (!seat) return null
  return (
    <SeatStation
      seat={seat}
      avatarSize={28}
      showCount={false}
      showName={showName}
      timer={timer?.seatIndex === seat.seatIndex ? { ...timer, onExpire } : null}
    >
      <RamiScoreTag score={seat.score} />
    </SeatStation>
  )
}

const styles = StyleSheet.create({
  // These keep their height whatever they hold, or the felt would jump with every tap.
  row: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 8 },
  controls: { gap: 6 },
  parted: { gap: EXPRESS_BUTTON + 2 * EXPRESS_GAP },
  half: { flex: 1, flexDirection: 'row' },
  instructionRow: { minHeight: 36, flexDirection: 'row', alignItems: 'center' },
  tightRow: { minHeight: 40 },
  instruction: { flexShrink: 1, maxWidth: 310 },
  sortPlace: { minWidth: 42, justifyContent: 'flex-end' },
  bar: { minHeight: 36, justifyContent: 'center' },
})
