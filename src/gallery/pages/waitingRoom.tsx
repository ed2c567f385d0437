/*
 * Shows the waiting room view in one of six prepared situations, chosen with the control at the
 * bottom. The rooms are built once by `roomOf`, which seats the first few of the sample players
 * through `seatOf`. The page keeps only the name of the chosen situation in state and derives the
 * viewer, the presence and the errors from its entry. Choosing another name therefore changes all
 * of them together.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { WaitingRoomView } from '@/lobby/waiting/WaitingRoomView'
import { defaultLaunchRules } from '@/model/launchDefaults'
import type { GameKey } from '@/model/games'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import { teamForSeat } from '@/model/teams'
import { Segmented } from '@/ui/controls/Segmented'
import { AppHeader } from '@/ui/shell/AppHeader'

const nothing = () => {}

/**
 * Order matters: the index is the seat, and the first player is the host. Display names also serve
 * as user ids, so they must stay distinct.
 */
const players = [
  ['Amira Ben Salah', 'bg-red'],
  ['Mohamed Amine Ben Abdelkader', 'bg-blue'],
  ['خديجة', 'bg-olive'],
  ['Nour', 'bg-gold'],
]

/**
 * Seat 3 is the one waiting for a bot, so that state appears only in rooms with four seated
 * players.
 */
const seatOf = ([displayName, avatarColor]: string[], seatIndex: number): RoomSeat => ({
  id: displayName,
  roomId: 'room',
  userId: displayName,
  seatIndex,
  team: teamForSeat(seatIndex),
  ready: true,
  displayName,
  username: null,
  avatarColor,
  avatarUrl: null,
  controlMode: seatIndex === 3 ? 'bot_pending' : 'human',
  botReason: null,
  joinedAt: null,
  controlChangedAt: null,
})

/**
 * `seated` may be lower than `targetPlayers`, which leaves open seats: `roomOf('belote', 4, 2)` is
 * a table for four with two people. It cannot seat more than the four sample players.
 */
const roomOf = (game: GameKey, targetPlayers: number, seated: number): RoomSummary => ({
  id: 'room',
  code: 'KAHWA',
  name: 'Mohamed Amine Ben Abdelkader’s ' + game + ' game',
  game,
  hostId: players[0][0],
  status: 'waiting',
  endReason: null,
  mode: 'friends',
  visibility: 'private',
  minPlayers: targetPlayers,
  maxPlayers: targetPlayers,
  targetPlayers,
  rules: defaultLaunchRules(game, targetPlayers),
  stakePoints: 1000,
  fillAt: null,
  createdAt: '',
  updatedAt: '',
  seats: players.slice(0, seated).map(seatOf),
})

/**
 * `viewer` is a seat index; without it the viewer is a visitor who has no seat.
 */
type Sight = { room: RoomSummary; viewer?: number; poor?: boolean; error?: string; busy?: boolean }

/**
 * `satisfies` checks the entries but keeps their literal keys, from which the state and the
 * control take their type.
 */
const sights = {
  host: { room: roomOf('belote', 4, 2), viewer: 0 },
  full: { room: roomOf('belote', 4, 4), viewer: 0, busy: true },
  guest: { room: roomOf('chkobba', 2, 2), viewer: 1 },
  visitor: { room: roomOf('w7ayda', 10, 3), error: 'That seat was just taken.' },
  poor: { room: roomOf('rami', 3, 2), poor: true },
  live: { room: { ...roomOf('rami', 4, 4), status: 'playing' }, viewer: 2 },
} as const satisfies Record<string, Sight>

/** A private table as everybody sees it. */
export default function WaitingRoomPage() {
  const [shown, setShown] = useState<keyof typeof sights>('host')
  // Widened to `Sight` so that the optional fields can be read from an entry that does not have
  // them.
  const { room, viewer, poor, error, busy }: Sight = sights[shown]
  // Compared with `undefined` because seat 0, the host, is a valid viewer and would fail a plain
  // truth test.
  const id = viewer === undefined ? 'visitor' : players[viewer][0]
  return (
    <View style={{ flex: 1 }}>
      <WaitingRoomView
        header={<AppHeader title="Room KAHWA" subtitle={room.game} />}
        room={room}
        viewer={{ id, isHost: viewer === 0, isSeated: viewer !== undefined, canAffordSeat: !poor }}
        presence={{ onlineUserIds: new Set([players[0][0]]), presenceKnown: viewer !== undefined }}
        onSelectSeat={poor || room.status !== 'waiting' ? undefined : nothing}
        pendingSeatIndex={error ? 4 : null}
        seatError={error ?? null}
        onEditRules={nothing}
        invite={{ onShare: nothing, onCopyCode: nothing, onShowQr: nothing }}
        actions={{
          startPending: busy ?? false,
          exitPending: false,
          onStart: nothing,
          onClose: nothing,
          onLeave: nothing,
          onEnterTable: nothing,
        }}
      />
      <Segmented
        accessibilityLabel="State"
        value={shown}
        onChange={setShown}
        options={(Object.keys(sights) as (keyof typeof sights)[]).map(value => ({ value, label: value }))}
      />
    </View>
  )
}
