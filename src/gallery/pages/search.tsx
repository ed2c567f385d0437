/*
 * Shows the quick match screen in five states, chosen with the switch below it. Each state names a
 * room status, a number of seats taken and, where needed, a search phase, and the page turns these
 * into the props of `SearchTableView`. The handlers do nothing, so only the switch moves the
 * search along.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { SearchPhase } from '@/matchmaking/search/searchPhase'
import { SearchTableView } from '@/matchmaking/search/SearchTableView'
import { type GameKey, isGameKey } from '@/model/games'
import type { RoomSeat } from '@/model/roomSummary'
import { Segmented } from '@/ui/controls/Segmented'

const nothing = () => {}

const players = [
  ['Amira Ben Salah', 'bg-red'],
  ['Youssef', 'bg-blue'],
  ['Mohamed Amine Ben Abdelkader', 'bg-olive'],
  ['Khadija', 'bg-gold'],
  ['Nour', 'bg-olive'],
  ['Slim', 'bg-red'],
]

/**
 * The display name also serves as seat id and user id, so names must be unique. Teams alternate:
 * seat 0 is nous, seat 1 houma, seat 2 nous.
 */
const seats = players.map(([displayName, avatarColor], seatIndex): RoomSeat => ({
  id: displayName,
  roomId: 'room',
  userId: displayName,
  seatIndex,
  team: seatIndex % 2 ? 'houma' : 'nous',
  ready: true,
  displayName,
  username: null,
  avatarColor,
  avatarUrl: null,
  controlMode: 'human',
  botReason: null,
  joinedAt: null,
  controlChangedAt: null,
}))

/**
 * A state without its own `phase` uses its key as the phase. `joined` is not a phase name, so it
 * carries `searching` itself; a new state must do one or the other.
 */
const states = {
  searching: { seated: 1, status: 'matchmaking' },
  joined: { phase: 'searching', seated: 2, status: 'matchmaking' },
  seating: { seated: 3, status: 'playing' },
  ready: { seated: 6, status: 'playing' },
  lost: { seated: 0, status: 'matchmaking' },
} as const satisfies Record<string, { phase?: SearchPhase; seated: number; status: string }>

const { searchParams } = new URL(window.location.href)
/**
 * `find` with the type guard narrows the text to a `GameKey`, or gives undefined, which falls back
 * to chkobba.
 */
const game: GameKey = [searchParams.get('game') ?? ''].find(isGameKey) ?? 'chkobba'
const target = Number(searchParams.get('players') ?? 4)

/** A quick match from the queue to the table: `?page=search&game=w7ayda&players=6`. */
export default function SearchPage() {
  const [shown, setShown] = useState<keyof typeof states>('searching')
  // `seated` is capped by the target below: `ready` asks for 6 seats, but a table for 4 shows 4.
  // `searching` shows only the first player, whose name is also the current user id.
  const { seated, status, ...state } = states[shown]
  return (
    <View style={{ flex: 1 }}>
      <SearchTableView
        room={{ game, status, targetPlayers: target }}
        phase={'phase' in state ? state.phase : (shown as SearchPhase)}
        visibleSeats={seats.slice(0, Math.min(seated, target))}
        currentUserId={players[0][0]}
        stake={1000}
        onExit={nothing}
        onRules={nothing}
        onLeave={nothing}
        leaving={false}
        onSearchAgain={nothing}
        searchAgainError="Could not find a table. Try again."
      />
      <Segmented
        accessibilityLabel="State"
        value={shown}
        onChange={setShown}
        options={(Object.keys(states) as (keyof typeof states)[]).map(value => ({ value, label: value }))}
      />
    </View>
  )
}
