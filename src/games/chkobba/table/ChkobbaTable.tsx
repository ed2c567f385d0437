/*
 * Lays out the whole table from one drawn controller: top bar, dock, stage and overlay all take
 * their state from it. While its view is null there is no dock or overlay, and `UnlaidStage` fills
 * the middle; after that `LaidStage` sets out seats, piles and mat. One `TablePieces` object runs
 * through all of it: the places and the grid register their views there, and `MoveFlights`
 * measures them when a move arrives and publishes the flight plan that the grid reads.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ExpressDock } from '@/reactions/ExpressDock'
import { GameTopBar } from '@/table/GameTopBar'
import { TableBanner } from '@/table/notices/TableBanner'
import { TableNotice } from '@/table/notices/TableNotice'
import { TableNoticeRegion } from '@/table/notices/TableNoticeRegion'
import { TurnHeading } from '@/table/notices/TurnHeading'
import { ScoreChip } from '@/table/results/ScoreChip'
import { chkobbaMatFrame, type MatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import type { TableChrome } from '@/table/tableController'
import { TableLayout } from '@/table/TableLayout'
import { tableColumn } from '@/table/tableShape'
import { UnlaidStage } from '@/table/UnlaidStage'
import { useDrawnController } from '@/table/useDrawnController'
import { useTableShape } from '@/table/useTableShape'
import { Badge } from '@/ui/controls/Badge'
import { pileHeight } from './CardPile'
import { ChkobbaDock } from './ChkobbaDock'
import { OpponentAt, PileAt } from './ChkobbaPlaces'
import { ChkobbaResultSheet } from './ChkobbaResultSheet'
import { ChkobbaTableGrid } from './ChkobbaTableGrid'
import { LastDealBanner } from './LastDealBanner'
import { MoveFlights } from './MoveFlights'
import type { ChkobbaTableController } from './tableActions'
import { createTablePieces, type TablePieces } from './tablePieces'
import type { ChkobbaTableView } from './tableView'

type Props = { chrome: TableChrome; controller: ChkobbaTableController }

/** The table at which chkobba is played, online and against bots. */
export function ChkobbaTable({ chrome, controller }: Props) {
  // The parts below take their state from `drawn`, the result sheet and the unlaid stage included,
  // so that one render shows one state of the match. Reading `controller` directly for one of them
  // could set it apart from the rest.
  const drawn = useDrawnController(controller)
  const { actions, error, pending, view } = drawn
  // The function is passed without being called, so React runs it once, on mount. A new object on
  // each render would lose the registered views and the plan that is in the air.
  const [pieces] = useState(createTablePieces)
  // `error` goes to the dock as well as to the stage, because on a short table the stage shows no
  // notices outside the opening decision.
  return (
    <TableLayout
      game="chkobba"
      catchUp={drawn.catchUp}
      players={view?.playerCount}
      topBar={<TopBar chrome={chrome} view={view} onRestart={view ? actions.restart : undefined} />}
      express={<ExpressDock />}
      dock={
        view && <ChkobbaDock actions={actions} error={error} pending={pending} pieces={pieces} view={view} />
      }
      overlay={
        view && (
          <>
            <MoveFlights move={view.move} pieces={pieces} likelyWidth={widestTableCard(view)} />
            {view.result && <ChkobbaResultSheet chrome={chrome} controller={drawn} result={view.result} />}
          </>
        )
      }
    >
      {view ? (
        <LaidStage actions={actions} error={error} pieces={pieces} view={view} />
      ) : (
        <UnlaidStage controller={drawn} unavailable={chrome.unavailable} />
      )}
    </TableLayout>
  )
}

/**
 * With four players the two side columns of 56 and the gaps of 2 take 116 from the middle row, so
 * cards are held to a smaller width. The grid uses this as its upper limit and `MoveFlights` as
 * its guess for unmeasured cards, so both must keep reading the same value.
 */
const widestTableCard = ({ playerCount }: ChkobbaTableView) => (playerCount === 4 ? 58 : 68)

type LaidProps = Pick<ChkobbaTableController, 'actions' | 'error'> & {
  pieces: TablePieces
  /**
   * Not null here: `ChkobbaTable` renders this stage only once there is a view.
   */
  view: ChkobbaTableView
}

function LaidStage({ actions, error, pieces, view }: LaidProps) {
  const { short } = useTableShape()
  const { cheer, notice, playerCount } = view
  const place = { view, pieces }
  // On a small table a pile may reach a little past the mat, so that the two seats still face each other.
  const pilePlace = [styles.freePlace, !view.decisionPending && { minHeight: pileHeight(short) - 4 }]
  // The line over the hand tells a short phone's notices, unless the opening prompt stands in its place.
  const noticesOnStage = !short || view.decisionPending

  // The left side has its pile below the seat and the right side above it, each balanced by a free
  // place with `flex: 1` at the other end, which keeps the seat in the middle. An error takes
  // precedence over a notice. The cheer's id is its key, so the next cheer mounts a new banner
  // instead of changing the text of the old one. `LastDealBanner` stays mounted even when its key
  // is null, because it remembers which deal it has announced; mounted anew with the same key, it
  // would announce that deal again.
  return (
    <>
      <View style={[styles.stage, short && styles.shortStage]}>
        <View style={[styles.topRow, { minHeight: pileHeight(short) }]}>
          <View style={styles.pileCorner}>
            <PileAt {...place} position="top" />
          </View>
          <OpponentAt {...place} position="top" />
          <View style={styles.emptyCorner} />
        </View>
        <View style={short ? styles.noHeading : styles.heading}>
          {!short && <TurnHeading text={view.heading} />}
        </View>
        <View style={styles.middleRow}>
          {playerCount === 4 && (
            <View style={styles.side}>
              <View style={styles.freePlace} />
              <OpponentAt {...place} position="left" />
              <View style={pilePlace}>
                <PileAt {...place} position="left" />
              </View>
            </View>
          )}
          <TableMatAnchor
            frame={playerCount === 4 ? matForFour : matForTwo}
            style={[styles.mat, playerCount === 2 && styles.wholeMat]}
          >
            <ChkobbaTableGrid
              cards={view.tableCards}
              slotCapacity={view.slotCapacity}
              maxCardWidth={widestTableCard(view)}
              emptyMessage={view.tableEmptyMessage}
              pieces={pieces}
              onToggleCard={actions.toggleTableCard}
            />
          </TableMatAnchor>
          {playerCount === 4 && (
            <View style={styles.side}>
              <View style={[pilePlace, styles.overSeat]}>
                <PileAt {...place} position="right" />
              </View>
              <OpponentAt {...place} position="right" />
              <View style={styles.freePlace} />
            </View>
          )}
        </View>
      </View>
      {noticesOnStage && (
        <TableNoticeRegion placement="bottom">
          {error ? <TableNotice tone="error" message={error} /> : notice && <TableNotice message={notice} />}
        </TableNoticeRegion>
      )}
      {cheer && <TableBanner key={cheer.id} title={cheer.title} message={cheer.message} />}
      <LastDealBanner dealKey={view.lastDealKey} />
    </>
  )
}

/**
 * These two live outside the component so that the mat gets the same function on every render; an
 * arrow written in the JSX would be a new `frame` each time.
 */
const matForTwo: MatFrame = (content, frames) => chkobbaMatFrame(content, frames, 2)
const matForFour: MatFrame = (content, frames) => chkobbaMatFrame(content, frames, 4)

type TopBarProps = { chrome: TableChrome; view: ChkobbaTableView | null; onRestart?: () => void }

/**
 * Without a view the bar still stands, with the chrome alone: subtitle, badges and score wait for
 * the match, and `onRestart` is undefined until then too.
 */
function TopBar({ chrome, view, onRestart }: TopBarProps) {
  return (
    <GameTopBar
      chrome={chrome}
      subtitle={view?.subtitle}
      onRestart={onRestart}
      info={
        view && (
          <>
            <Badge tone="table" label={view.roundLabel} />
            <Badge tone="gold" icon="cards" label={view.deckLabel} />
            <ScoreChip own={view.score.own} other={view.score.other} />
          </>
        )
      }
    />
  )
}

/**
 * In the top row both corners start at 60, which centres the seat. What overflows is shared out by
 * shrink factor times width, so the empty corner with its 1000 gives way long before the seat with
 * its 1: if a seat of 250 is 20 too wide, the corner gives up about 19.9. Once it is down to 4,
 * the seat itself narrows. The corner with the pile has no shrink factor and keeps its 60.
 */
const styles = StyleSheet.create({
  stage: { ...tableColumn, flex: 1, paddingHorizontal: 6, paddingTop: 8, paddingBottom: 12 },
  shortStage: { paddingTop: 6, paddingBottom: 8 },
  topRow: { zIndex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pileCorner: { width: 60, paddingLeft: 4, alignItems: 'flex-start' },
  // Keeps the seat in the middle, until a long name needs the room.
  emptyCorner: { width: 60, minWidth: 4, flexShrink: 1000 },
  // Like a plate on the rim of the mat, which reaches above the cards.
  heading: { marginTop: 6, marginBottom: -2, zIndex: 1 },
  noHeading: { height: 10 },
  middleRow: { flex: 1, flexDirection: 'row', gap: 2 },
  // These players sit on the rim of the mat as well, which leaves its whole width to the cards.
  side: { width: 56, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  freePlace: { flex: 1, paddingVertical: 6 },
  overSeat: { justifyContent: 'flex-end' },
  mat: { flex: 1 },
  wholeMat: { marginHorizontal: 4 },
})
