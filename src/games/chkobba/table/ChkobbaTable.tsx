import { useState } from 'react'
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native'
import { t } from '@/messages'
import type { TableChrome } from '@/online/tableController'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { ExpressDock } from '@/reactions/ExpressDock'
import { HandFan } from '@/table/cards/HandFan'
import { TableBanner } from '@/table/notices/TableBanner'
import { TableNotice } from '@/table/notices/TableNotice'
import { TableNoticeRegion } from '@/table/notices/TableNoticeRegion'
import { TurnHeading } from '@/table/notices/TurnHeading'
import { ScoreChip } from '@/table/results/ScoreChip'
import { feltAccents } from '@/table/scene/feltAccents'
import { chkobbaMatFrame, type MatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { SeatStation } from '@/table/seats/SeatStation'
import { TableLayout } from '@/table/TableLayout'
import { TableTopBar } from '@/table/TableTopBar'
import { useSteadyView } from '@/table/useSteadyView'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import { CardPile } from './CardPile'
import { ChkobbaOpeningPrompt } from './ChkobbaOpeningPrompt'
import { ChkobbaOpponentSeat } from './ChkobbaOpponentSeat'
import { ChkobbaResultSheet } from './ChkobbaResultSheet'
import { ChkobbaTableGrid } from './ChkobbaTableGrid'
import type { ChkobbaFlightPlan } from './flightPlan'
import { LastDealBanner } from './LastDealBanner'
import { MoveFlights } from './MoveFlights'
import type { ChkobbaTableController } from './tableActions'
import { createTablePieces, type TablePieces } from './tablePieces'
import type { ChkobbaSeatPosition, ChkobbaTableView } from './tableView'

type Props = { chrome: TableChrome; controller: ChkobbaTableController }

/** The table at which chkobba is played, online and against bots. */
export function ChkobbaTable({ chrome, controller }: Props) {
  const view = useSteadyView(controller.view)
  return view ? (
    <LaidTable chrome={chrome} controller={controller} view={view} />
  ) : (
    <TableLayout game="chkobba" express={<ExpressDock />} topBar={<TopBar chrome={chrome} />}>
      {controller.pending ? (
        <View style={styles.loading}>
          <ActivityIndicator accessibilityRole="progressbar" size="large" color={feltAccents.gold} />
        </View>
      ) : (
        chrome.unavailable
      )}
    </TableLayout>
  )
}

type LaidProps = Props & { view: ChkobbaTableView }

function LaidTable({ chrome, controller, view }: LaidProps) {
  const [pieces] = useState(createTablePieces)
  const [plan, setPlan] = useState<ChkobbaFlightPlan | null>(null)
  const { actions, error } = controller
  const { cheer, notice, playerCount } = view
  const place = { view, pieces }

  return (
    <TableLayout
      game="chkobba"
      players={playerCount}
      topBar={<TopBar chrome={chrome} view={view} onRestart={actions.restart} />}
      express={<ExpressDock />}
      dock={<Dock controller={controller} pieces={pieces} view={view} />}
      overlay={
        <>
          <MoveFlights move={view.move} pieces={pieces} plan={plan} onPlan={setPlan} />
          {view.result && <ChkobbaResultSheet chrome={chrome} controller={controller} result={view.result} />}
        </>
      }
    >
      <View style={styles.stage}>
        <View style={styles.topRow}>
          <View style={styles.corner}>
            <PileAt {...place} position="top" />
          </View>
          <OpponentAt {...place} position="top" />
          <View style={styles.corner} />
        </View>
        <View style={styles.heading}>
          <TurnHeading text={view.heading} />
        </View>
        <View style={styles.middleRow}>
          {playerCount === 4 && (
            <View style={styles.side}>
              <OpponentAt {...place} position="left" />
              <PileAt {...place} position="left" />
            </View>
          )}
          <TableMatAnchor frame={playerCount === 4 ? matForFour : matForTwo} style={styles.mat}>
            <ChkobbaTableGrid
              cards={view.tableCards}
              slotCapacity={view.slotCapacity}
              maxCardWidth={playerCount === 4 ? 58 : 68}
              emptyMessage={plan ? null : view.tableEmptyMessage}
              landingCardId={plan?.kind === 'drop' ? plan.flights[0].card.id : null}
              cardRef={pieces.cardRef}
              onToggleCard={actions.toggleTableCard}
            />
          </TableMatAnchor>
          {playerCount === 4 && (
            <View style={styles.side}>
              <PileAt {...place} position="right" />
              <OpponentAt {...place} position="right" />
            </View>
          )}
        </View>
      </View>
      <TableNoticeRegion placement="bottom">
        {error ? <TableNotice tone="error" message={error} /> : notice && <TableNotice message={notice} />}
      </TableNoticeRegion>
      {cheer && <TableBanner key={cheer.id} title={cheer.title} message={cheer.message} />}
      <LastDealBanner dealKey={view.lastDealKey} />
    </TableLayout>
  )
}

const matForTwo: MatFrame = (content, frames) => chkobbaMatFrame(content, frames, 2)
const matForFour: MatFrame = (content, frames) => chkobbaMatFrame(content, frames, 4)

type TopBarProps = { chrome: TableChrome; view?: ChkobbaTableView; onRestart?: () => void }

function TopBar({ chrome, view, onRestart }: TopBarProps) {
  return (
    <TableTopBar
      title={chrome.title}
      subtitle={view?.subtitle}
      onExit={chrome.onExit}
      exitLabel={chrome.exitLabel}
      exitConfirm={chrome.exitConfirm}
      onRules={chrome.onRules}
      onRestart={chrome.canRestart ? onRestart : undefined}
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

type PlaceProps = { view: ChkobbaTableView; pieces: TablePieces; position: ChkobbaSeatPosition }

function OpponentAt({ view, pieces, position }: PlaceProps) {
  const seat = view.seats.find(one => one.position === position)
  if (!seat) return null
  return (
    <View ref={pieces.seatRef(seat.seatIndex)} collapsable={false} style={styles.seat}>
      <ChkobbaOpponentSeat
        seat={seat}
        timer={view.timer?.seatIndex === seat.seatIndex ? view.timer : null}
        layout={position === 'top' ? 'row' : 'column'}
      />
    </View>
  )
}

function PileAt({ view, pieces, position }: PlaceProps) {
  const pile = view.piles.find(one => one.position === position)
  if (!pile) return null
  return (
    <View ref={pieces.pileRef(pile.seatIndex)} collapsable={false}>
      <CardPile pile={pile} compact={position !== 'bottom'} />
    </View>
  )
}

type DockProps = { controller: ChkobbaTableController; pieces: TablePieces; view: ChkobbaTableView }

function Dock({ controller: { actions, pending }, pieces, view }: DockProps) {
  const { width } = useWindowDimensions()
  return (
    <>
      <View style={styles.localRow}>
        <ExpressAvoid style={styles.seat}>
          <LocalSeat view={view} pieces={pieces} onExpire={actions.expireTurn} />
        </ExpressAvoid>
        <ExpressAvoid>
          <PileAt view={view} pieces={pieces} position="bottom" />
        </ExpressAvoid>
      </View>
      <ExpressAvoid>
        {view.decisionPending ? (
          <ChkobbaOpeningPrompt pending={pending} onDecide={actions.decideOpening} />
        ) : (
          <Text
            variant="smallStrong"
            tone="table"
            align="center"
            numberOfLines={1}
            accessibilityLiveRegion="polite"
          >
            {view.instruction ?? '\u00a0'}
          </Text>
        )}
      </ExpressAvoid>
      <ExpressAvoid>
        <HandFan
          deck="chkobba"
          deal="drop"
          cards={view.hand}
          locked={view.handLocked}
          onPressCard={view.handLocked ? undefined : actions.selectHandCard}
          accessibilityHint={t('chkobba.chooseHand')}
          maxWidth={width - 32}
          cardRef={pieces.cardRef}
        />
      </ExpressAvoid>
    </>
  )
}

type LocalSeatProps = { view: ChkobbaTableView; pieces: TablePieces; onExpire?: () => void }

function LocalSeat({ view: { seats, timer }, pieces, onExpire }: LocalSeatProps) {
  const seat = seats.find(one => one.isLocal)
  if (!seat) return null
  return (
    <View ref={pieces.seatRef(seat.seatIndex)} collapsable={false} style={styles.seat}>
      <SeatStation
        seat={seat}
        avatarSize={32}
        showCount={false}
        timer={timer?.seatIndex === seat.seatIndex ? { ...timer, onExpire } : null}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  stage: { flex: 1, paddingHorizontal: 10, paddingTop: 8, paddingBottom: 10 },
  // Like a plate on the rim of the mat, which reaches above the cards.
  heading: { marginTop: 10, marginBottom: -4, zIndex: 1 },
  topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  corner: { width: 56, alignItems: 'flex-start' },
  middleRow: { flex: 1, flexDirection: 'row', gap: 14 },
  // Long names give way to the piles.
  seat: { flexShrink: 1, minWidth: 0 },
  side: { width: 56, alignItems: 'center', justifyContent: 'center', gap: 10 },
  mat: { flex: 1 },
  localRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
})
