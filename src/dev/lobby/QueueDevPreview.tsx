/*
 * Walks through a quick match: choosing a stake, searching, being seated, and losing the place.
 * Each variant turns a fixture room into the props of a search through `searchOf`, then shows them
 * in the play sheet or on the full screen. In two variants a timer adds and removes a third
 * player, so that the change of seats can be watched.
 */
import { type ReactElement, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PlaySheetView } from '@/matchmaking/playSheet/PlaySheetView'
import { SearchPanel, type SearchPanelProps } from '@/matchmaking/search/SearchPanel'
import { leaveQueueConfirm, type SearchPhase } from '@/matchmaking/search/searchPhase'
import { SearchTableView } from '@/matchmaking/search/SearchTableView'
import { t } from '@/messages'
import { viewerStake } from '@/model/points/tableStake'
import type { RoomSummary } from '@/model/roomSummary'
import { Screen } from '@/ui/shell/Screen'
import { mixedStakesRoom, previewGuestId, queueRoom, seatedQueueRoom } from './fixtures'

const ARRIVAL_MS = 4_000

/**
 * These entries are spread into the lobby preview's list, whose chips show the labels and whose
 * default case hands the ids back here.
 */
export const queuePreviewVariants = [
  { id: 'play', label: 'Play sheet' },
  { id: 'broke', label: 'No table in reach' },
  { id: 'sheet', label: 'Search in the sheet' },
  { id: 'search', label: t('matchmaking.searching') },
  { id: 'seating', label: 'Seating' },
  { id: 'lost', label: t('matchmaking.evictedTitle') },
  { id: 'mixed', label: 'Mixed stakes' },
  { id: 'tables', label: "Every game's table" },
] as const

export type QueueVariant = (typeof queuePreviewVariants)[number]['id']

type Frame = { header: ReactElement; onExit: () => void }

/** A quick match from the stake to the table, as the guest sees it. */
export function QueueDevPreview({ variant, ...frame }: Frame & { variant: QueueVariant }) {
  // Called before the switch because hooks must run in the same order on each render; the flag,
  // not a condition around the call, keeps the timer off elsewhere.
  const arrived = useComingAndGoing(variant === 'sheet' || variant === 'search')
  const threeSeats = seatedQueueRoom.seats.slice(0, 3)
  // Adds a seat without touching the status, so the room goes on searching: two seats while the
  // player is away, three while there.
  const filling = searchOf(arrived ? { ...queueRoom, seats: threeSeats } : queueRoom)
  switch (variant) {
    case 'play':
      return <StakeSheet {...frame} balance={700} />
    case 'broke':
      return <StakeSheet {...frame} balance={150} />
    case 'sheet':
      return <StakeSheet {...frame} balance={700} search={<SearchPanel compact {...filling} />} />
    case 'search':
      return <FullSearch {...frame} {...filling} />
    case 'seating':
      // `visibleSeats` follows the spread on purpose, as it replaces the value from `searchOf`:
      // the room has four seats, and three of them are shown so far.
      return <FullSearch {...frame} {...searchOf(seatedQueueRoom, 'seating')} visibleSeats={threeSeats} />
    case 'lost':
      return <FullSearch {...frame} {...searchOf(queueRoom, 'lost')} />
    case 'mixed':
      return <FullSearch {...frame} {...searchOf(mixedStakesRoom)} />
    case 'tables':
      // Only `game` changes between the four panels; seats, stake and rules are those of the one
      // queue room.
      return (
        <Screen header={frame.header}>
          {(['chkobba', 'belote', 'rami', 'w7ayda'] as const).map(game => (
            <SearchPanel key={game} compact {...searchOf({ ...queueRoom, game })} />
          ))}
        </Screen>
      )
  }
}

/** Whether a third player, who cannot make up their mind, is at the table right now. */
function useComingAndGoing(running: boolean) {
  const [there, setThere] = useState(false)
  useEffect(() => {
    if (!running) return
    // Starting from false, the player is away for 4 seconds, there until 8, away until 12, and so
    // on. The updater form reads the current value, so the effect need not depend on it.
    const timer = setInterval(() => setThere(was => !was), ARRIVAL_MS)
    // Without this the interval would go on setting state after the preview is left.
    return () => clearInterval(timer)
  }, [running])
  return there
}

const nothing = () => {}

/**
 * The viewer is the guest, so the stake is worked out for that seat; in the mixed room it carries
 * its own 1000 points.
 */
const searchOf = (room: RoomSummary, phase: SearchPhase = 'searching'): SearchPanelProps => ({
  room,
  phase,
  visibleSeats: room.seats,
  currentUserId: previewGuestId,
  stake: viewerStake(room, previewGuestId),
  leaving: false,
  onLeave: nothing,
  onSearchAgain: nothing,
})

/**
 * The player count is live, starting at 2, while balance and search come from the variant. A
 * passed `search` puts the panel into the sheet; otherwise it is undefined.
 */
function StakeSheet({ header, onExit, balance, search }: Frame & { balance: number; search?: ReactNode }) {
  const [players, setPlayers] = useState(2)
  return (
    <Screen header={header}>
      <PlaySheetView
        visible
        game="rami"
        balance={balance}
        players={players}
        onPlayersChange={setPlayers}
        pending={false}
        error={null}
        search={search}
        onPlay={nothing}
        onEarnMore={nothing}
        onClose={onExit}
      />
    </Screen>
  )
}

/**
 * A lost place has no queue left to leave, so the exit then gets no confirmation; in the other
 * phases it gets one.
 */
const FullSearch = ({ header, onExit, ...search }: Frame & SearchPanelProps) => (
  <View style={styles.fill}>
    {header}
    <SearchTableView
      {...search}
      onExit={onExit}
      exitConfirm={search.phase === 'lost' ? undefined : leaveQueueConfirm()}
      onRules={nothing}
    />
  </View>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
