/*
 * Puts the belote table together: top bar, dock, result sheet and a stage with three seats around
 * the mat. The controller first goes through `useDrawnController`, and its view then flows down
 * into every part. Without a view, `UnlaidStage` takes the place of the stage, and dock and result
 * sheet are left out. On a short table the heading and the notices give up their room to the mat.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ExpressDock } from '@/reactions/ExpressDock'
import { GameTopBar } from '@/table/GameTopBar'
import { TableNotice } from '@/table/notices/TableNotice'
import { TableNoticeRegion } from '@/table/notices/TableNoticeRegion'
import { TurnHeading } from '@/table/notices/TurnHeading'
import { ScoreChip } from '@/table/results/ScoreChip'
import type { TableChrome } from '@/table/tableController'
import { TableLayout } from '@/table/TableLayout'
import { tableColumn } from '@/table/tableShape'
import { UnlaidStage } from '@/table/UnlaidStage'
import { useDrawnController } from '@/table/useDrawnController'
import { useTableShape } from '@/table/useTableShape'
import { BeloteContractChip } from './BeloteContractChip'
import { BeloteDock } from './BeloteDock'
import { BeloteLastTrickButton } from './BeloteLastTrickButton'
import { BeloteMat } from './BeloteMat'
import { BeloteResultSheet } from './BeloteResultSheet'
import { BeloteRoundChip } from './BeloteRoundChip'
import { BeloteSeat } from './BeloteSeat'
import { DeclarationBanner } from './DeclarationBanner'
import type { BeloteTableActions, BeloteTableController } from './tableActions'
import type { BeloteTableView } from './tableView'

type Props = { chrome: TableChrome; controller: BeloteTableController }

/** The table at which belote is played, online and against bots. */
export function BeloteTable({ chrome, controller }: Props) {
  // Pass on `drawn` from here, not `controller`. Otherwise bar, mat, dock and result sheet could
  // show different states of the game.
  const drawn = useDrawnController(controller)
  const { actions, error, view } = drawn
  return (
    <TableLayout
      game="belote"
      catchUp={drawn.catchUp}
      players={4}
      topBar={<TopBar actions={actions} chrome={chrome} view={view} />}
      express={<ExpressDock />}
      dock={view && <BeloteDock actions={actions} error={error} view={view} />}
      overlay={view && <BeloteResultSheet chrome={chrome} controller={drawn} view={view} />}
    >
      {view ? (
        <LaidStage controller={drawn} view={view} />
      ) : (
        <UnlaidStage controller={drawn} unavailable={chrome.unavailable} />
      )}
    </TableLayout>
  )
}

/**
 * The bar is there before the table is laid, so its `view` may be null, unlike that of the stage.
 */
type TopBarProps = { actions: BeloteTableActions; chrome: TableChrome; view: BeloteTableView | null }

/**
 * Subtitle, restart and standing all wait for the view. Until then `onRestart` is undefined, even
 * if the actions already have a restart.
 */
function TopBar({ actions, chrome, view }: TopBarProps) {
  return (
    <GameTopBar
      chrome={chrome}
      subtitle={view?.subtitle}
      onRestart={view ? actions.restart : undefined}
      info={view && <Standing view={view} />}
    />
  )
}

/**
 * The three chips share one row. The contract's chip is there only with a contract, and the
 * round's chip can shrink to make room for it.
 */
function Standing({ view: { contract, round, score } }: { view: BeloteTableView }) {
  return (
    <View style={styles.infoRow}>
      <BeloteRoundChip round={round} />
      {contract && <BeloteContractChip contract={contract} />}
      <ScoreChip own={score.own} other={score.other} />
    </View>
  )
}

/** Beside the partner's plate, however long the name on it. */
const CALL_ROOM = 84

type LaidProps = { controller: BeloteTableController; view: BeloteTableView }

/**
 * The partner's plate sits between two corners of equal width, so it stays centred whether or not
 * the last trick's button is there. The mat sits in the same way between two equal side columns.
 */
function LaidStage({ controller, view }: LaidProps) {
  // Limits the partner's plate: in a window 390 wide it gets at most 390 - 2 × 84 = 222, which
  // keeps 84 free on either side for the call that opens after it.
  const { width } = useWindowDimensions()
  const { short } = useTableShape()
  const { error } = controller
  // Below 380 each side column gives up 8, so the mat gains 16. On a short table the bottom
  // padding of 48 lifts the centred seat by 24.
  const side = [styles.side, { width: width < 380 ? 54 : 62 }, short && styles.raisedSide]
  // A short table keeps only a gap of 12 where the heading would be. An error takes precedence
  // over the view's notice in the region below; it also reaches the dock, which doesn't depend on
  // this region.
  return (
    <>
      <View style={styles.stage}>
        <View style={styles.topRow}>
          <View style={styles.corner} />
          <View style={{ maxWidth: width - 2 * CALL_ROOM }}>
            <SeatAt view={view} position="top" />
          </View>
          <View style={[styles.corner, styles.endCorner]}>
            {view.lastTrick && <BeloteLastTrickButton lastTrick={view.lastTrick} />}
          </View>
        </View>
        <View style={short ? styles.noHeading : styles.heading}>
          {!short && <TurnHeading text={view.heading} />}
        </View>
        <View style={styles.middleRow}>
          <View style={side}>
            <SeatAt view={view} position="left" />
          </View>
          <BeloteMat controller={controller} view={view} />
          <View style={side}>
            <SeatAt view={view} position="right" />
          </View>
        </View>
      </View>
      {!short && (
        <TableNoticeRegion placement="bottom">
          {error ? (
            <TableNotice tone="error" message={error} />
          ) : (
            view.notice && <TableNotice message={view.notice} />
          )}
        </TableNoticeRegion>
      )}
      <DeclarationBanner declaration={view.declaration} />
    </>
  )
}

/**
 * Each bubble opens towards free room: after the plate at the top, inwards from the two sides.
 * There is no entry for the bottom, so the player's own seat isn't drawn from here. `as const`
 * keeps the literal types that the props of `BeloteSeat` ask for.
 */
const places = {
  top: { layout: 'row', bubble: 'after' },
  left: { layout: 'column', bubble: 'belowStart' },
  right: { layout: 'column', bubble: 'belowEnd' },
} as const

function SeatAt({ position, view }: { position: keyof typeof places; view: BeloteTableView }) {
  // A position without a seat draws nothing.
  const seat = view.seats.find(one => one.position === position)
  if (!seat) return null
  // Only the seat whose index matches gets the timer. Without a timer the optional chain gives
  // undefined, which matches no seat, so each one gets null.
  return (
    <BeloteSeat
      seat={seat}
      timer={view.timer?.seatIndex === seat.seatIndex ? view.timer : null}
      {...places[position]}
    />
  )
}

/**
 * Top row and side columns are raised above the heading and the mat, because the bubbles of their
 * seats reach over both.
 */
const styles = StyleSheet.create({
  infoRow: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  stage: { ...tableColumn, flex: 1, paddingHorizontal: 6, paddingTop: 8, paddingBottom: 8 },
  topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', zIndex: 2 },
  corner: { width: 50 },
  endCorner: { alignItems: 'flex-end' },
  // Like a plate on the rim of the mat, which reaches above the cards.
  heading: { marginTop: 8, marginBottom: -2, zIndex: 1 },
  noHeading: { height: 12 },
  middleRow: { flex: 1, flexDirection: 'row', gap: 6 },
  side: { alignItems: 'center', justifyContent: 'center', zIndex: 2 },
  // Leaves room for the calls under these seats, and for the player's own below them.
  raisedSide: { paddingBottom: 48 },
})
