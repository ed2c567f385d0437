/*
 * Builds one fixed moment of a W7ayda table from the page's query string and draws it with the
 * real table component. The module turns the query into a match, pairs it with a practice room,
 * reduces the match to what seat 0 may see, and passes both to the view builder. All of this runs
 * once, when the module loads, so rendering only reads the finished view. The actions are empty
 * functions, so the table stays in the state that was asked for. With `cards` in the query the
 * page lists card faces instead.
 */
import { ScrollView, Text, View } from 'react-native'
import { W7AYDA_CAFE_FACES, W7AYDA_COLOR_FACE_ROWS, W7AYDA_WILD_FACES } from '@/games/w7ayda/art/cardFaces'
import { W7aydaCard } from '@/games/w7ayda/art/W7aydaCard'
import { W7aydaCardBack } from '@/games/w7ayda/art/W7aydaCardBack'
import { UNO_COLORS } from '@/games/w7ayda/cards'
import { toUnoPlayerSnapshot } from '@/games/w7ayda/playerSnapshot'
import { W7aydaTable } from '@/games/w7ayda/table/W7aydaTable'
import { position } from '@/games/w7ayda/testPosition'
import { buildW7aydaTableView } from '@/games/w7ayda/view/tableView'
import { createPracticeRoom } from '@/practice/practiceRoom'

/**
 * Read once at load: a changed query takes effect only when the page is loaded again.
 */
const asked = new URLSearchParams(window.location.search)
const players = Number(asked.get('players') ?? 4)
const others = Array.from({ length: players - 1 }, (_, index) => ['red-1 red-2 red-8', 'blue-1'][index % 2])
const soon = new Date(Date.now() + 3000).toISOString()

/**
 * Each entry holds just the match fields that differ from the ordinary turn set up below. The
 * viewer is seat 0, so `catch` puts seat 1 in the window and `exposed` puts the viewer there. In
 * `finished`, seat 1's 505 lies past the target of 500 in the rules.
 */
const windows = {
  catch: {
    turnStep: 'w7ayda_window',
    unoWindow: { playerSeat: 1, nextSeat: 0, nextStep: 'act', expiresAt: soon },
  },
  exposed: {
    turnStep: 'w7ayda_window',
    unoWindow: { playerSeat: 0, nextSeat: 1, nextStep: 'act', expiresAt: soon },
  },
  draw4: {
    turnStep: 'draw4_response',
    pendingDraw: 4,
    pendingDrawFour: { actorSeat: 1, challengerSeat: 0, wasLegal: true },
  },
  penalty: { pendingDraw: 4, pendingDrawKind: 'draw2' },
  finished: {
    status: 'finished',
    winnerSeat: 1,
    scores: { 0: 120, 1: 505, 2: 90 },
    roundResult: { winnerSeat: 1, points: 84, scores: {} },
  },
} as const
/**
 * A missing or unknown `moment` finds no entry and falls back to an empty object, which leaves the
 * ordinary turn as it is.
 */
const moment = windows[asked.get('moment') as keyof typeof windows] ?? {}

/**
 * Only seats 0 and 1 get cards; the other seats get empty hands, and their counts are made up
 * further down. The moment is spread last so that its fields win over the defaults above it.
 */
const match = position({
  hands: [
    asked.get('hand') ?? 'red-5 blue-6 gold-skip wild green-7 red-draw2 wild4',
    ...others.slice(0, 1),
    ...others.slice(1).map(() => ''),
  ],
  top: asked.get('top') ?? 'blue-3 red-9',
  turnSeat: Number(asked.get('turn') ?? 0),
  turnExpiresAt: new Date(Date.now() + 18_000).toISOString(),
  direction: asked.has('back') ? -1 : 1,
  rules: { stacking: 'mixed', jumpIn: true, specialPack: true, target: 500, turnSeconds: 20 },
  ...(moment as object),
})

const room = createPracticeRoom({
  game: 'w7ayda',
  players,
  rules: {},
  player: { id: 'me', displayName: 'Abdelmajid Ben Romdhane', avatarColor: 'bg-red', avatarUrl: null },
})
if (asked.has('long')) room.seats[1].displayName = 'Mohamed Amine Ben Abdallah El Kefi'

const snapshot = toUnoPlayerSnapshot(match, 0)
// Seats from 2 on hold no cards in the match, so the snapshot gets varied counts instead: seat 2
// shows 1 + 6 % 8 = 7, seat 3 shows 1 + 9 % 8 = 2. The match itself is not touched.
for (const seat of match.seats.slice(2)) snapshot.handCounts[seat] = 1 + ((seat * 3) % 8)

/**
 * The choice needs a real card of the viewer's hand: the first one of the asked kind. If the hand
 * has none, no choice is open.
 */
const card = match.hands[0].find(({ kind }) => kind === asked.get('choose'))
const view = buildW7aydaTableView({
  armed: asked.has('armed'),
  busy: false,
  canAdvanceRound: true,
  celebrating: false,
  choice: card ? { cardId: card.id, color: 'green', targetSeat: null } : null,
  localUserId: 'me',
  notice: asked.get('notice'),
  room,
  snapshot,
  subtitle: 'Café El Medina',
})

const nothing = () => {}

/**
 * The table in a state of one's own: `?page=w7ayda&players=6&moment=catch`, with `hand`, `top`, `turn`, `back`,
 * `armed`, `choose=wild`, `notice` and `long`. With `cards`, the whole pack.
 */
export default function W7ayda() {
  if (asked.has('cards')) return <Pack />
  return (
    <W7aydaTable
      chrome={{ title: 'W7ayda', onExit: nothing, onRules: nothing, unavailable: null }}
      controller={{
        view,
        pending: false,
        error: asked.get('error'),
        actions: {
          playCard: nothing,
          toggleCall: nothing,
          chooseColor: nothing,
          chooseRandomColor: nothing,
          chooseTarget: nothing,
          confirmChoice: nothing,
          cancelChoice: nothing,
          draw: nothing,
          pass: nothing,
          respondDrawFour: nothing,
          catchCall: nothing,
          nextRound: nothing,
          dismissError: nothing,
        },
      }}
    />
  )
}

function Pack() {
  // An empty or non-numeric `cards` gives 0 or NaN, and both fall back to 64; `cards=100` draws
  // the cards 100 wide.
  const width = Number(asked.get('cards')) || 64
  const rows = [
    ...UNO_COLORS.map(color => W7AYDA_COLOR_FACE_ROWS[color]),
    W7AYDA_WILD_FACES,
    W7AYDA_CAFE_FACES,
  ]
  return (
    <ScrollView contentContainerStyle={{ gap: 10, padding: 12, backgroundColor: '#14172f' }}>
      {rows.map((faces, row) => (
        <View key={row} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }}>
          {faces.map(face => (
            <W7aydaCard key={face.id} card={face} width={width} />
          ))}
        </View>
      ))}
      <W7aydaCardBack width={width} />
      <Text style={{ color: 'white' }}>{rows.flat().length} faces</Text>
    </ScrollView>
  )
}
