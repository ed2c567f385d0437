/*
 * Draws a Chkobba table from a position made up out of the address, without a running game. All of
 * it is built once, when the module loads: first the match, then its captured cards and the room,
 * and last the view that is made from them. The component only hands over that view with empty
 * actions, so a change of position needs a new load of the page.
 */
import { analyzeCapture } from '@/games/chkobba/captures'
import { cards, position } from '@/games/chkobba/testPosition'
import { ChkobbaTable } from '@/games/chkobba/table/ChkobbaTable'
import { buildChkobbaTableView } from '@/games/chkobba/table/tableView'
import { createPracticeRoom } from '@/practice/practiceRoom'

const asked = new URLSearchParams(window.location.search)
/**
 * Also cuts the list of hands below: with `players=2` the first two hands are dealt and the others
 * left out.
 */
const players = Number(asked.get('players') ?? 4)

const table = asked.get('table') ?? '2c 3s 5d Kh Ac 4d Qs 6h Jc 7c 3d 2h Qd'
const sweeps = cards('7d Kc 6s')
const match = position({
  hands: ['5h Ks As', '4h 4s 5s', '6d 6c 7h', 'Jd Jh Js'].slice(0, players),
  table,
  captured: { nous: sweeps, houma: cards('Kd 2d') },
})
const { presentation } = match.stats
// Changes the match in place, so it has to come before the view is built. Seat 0 gets the ids of
// the same three cards that its side has captured.
presentation.captureCardIdsBySeat = { 0: sweeps.map(({ id }) => id), 1: ['Kd', '2d'], 2: ['Kd'], 3: ['Kd'] }
presentation.chkobbaMarkerCardIdsBySeat = { 0: sweeps.map(({ id }) => id), 1: ['2d'] }

const room = createPracticeRoom({
  game: 'chkobba',
  players,
  rules: {},
  player: { id: 'me', displayName: 'Abdelmajid Ben Romdhane', avatarColor: 'bg-red', avatarUrl: null },
})
// Lengthens the name at the seat halfway round: seat 1 of 2, or seat 2 of 4. The player count must
// be even for this to be a seat.
if (asked.has('long')) room.seats[players / 2].displayName = 'Mohamed Amine Ben Abdallah El Kefi'

/**
 * Only the first hand is searched. With `card=5h` its captures are analysed and it is shown as
 * selected; a card from another hand, or none, leaves both null.
 */
const card = match.hands[0].find(({ id }) => id === asked.get('card'))
/**
 * `localUserId` must equal the id given to the player of the practice room.
 */
const view = buildChkobbaTableView({
  match,
  room,
  localUserId: 'me',
  analysis: card ? analyzeCapture(card, match.tableCards, []) : null,
  selectedCardId: card?.id ?? null,
  selectedTableIds: [],
  pending: false,
  notice: asked.get('notice'),
  cheer: null,
  celebrating: false,
  subtitle: 'Café El Medina',
})

const nothing = () => {}

/** A crowded table: `?page=chkobba&players=2&table=2c 3s 5d&card=5h`. Add `long` for a long name, or `notice`. */
export default function Chkobba() {
  return (
    <ChkobbaTable
      chrome={{ title: 'Chkobba', onExit: nothing, onRules: nothing, unavailable: null }}
      controller={{
        view,
        pending: false,
        error: null,
        actions: {
          selectHandCard: nothing,
          toggleTableCard: nothing,
          decideOpening: nothing,
          nextRound: nothing,
          dismissError: nothing,
        },
      }}
    />
  )
}
