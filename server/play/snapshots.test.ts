/*
 * Checks that a damaged snapshot never reaches the screen as a crash, NaN or undefined. Bots play
 * one round of each game on the server's rules, and a few of its moments are turned into what seat
 * 0 would receive. Every such snapshot must first arrive intact through the client's adapter; then
 * copies with one damaged field go the same way, and each must be refused or give a table view
 * without faults. Reads and answers to moves are tried separately, as they differ in form.
 */
import { expect, test } from 'vitest'
import { beloteOnlineAdapter } from '@/games/belote/online/beloteOnlineAdapter'
import { buildBeloteTableView } from '@/games/belote/table/tableView'
import { chkobbaOnlineAdapter } from '@/games/chkobba/online/chkobbaOnlineAdapter'
import { buildChkobbaTableView } from '@/games/chkobba/table/tableView'
import { emptyRamiDraft, ramiDraftBasis } from '@/games/rami/draft/draft'
import { ramiOnlineAdapter } from '@/games/rami/online/ramiOnlineAdapter'
import { buildRamiTableView } from '@/games/rami/table/tableView'
import { seededRandom } from '@/games/seededRandom'
import { w7aydaOnlineAdapter } from '@/games/w7ayda/online/w7aydaOnlineAdapter'
import { buildW7aydaTableView } from '@/games/w7ayda/table/tableView'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules } from '@/model/launchDefaults'
import type { RoomSummary } from '@/model/roomSummary'
import { readActionState } from '@/online/actions/gameAction'
import type { MatchSnapshot, OnlineAdapter } from '@/online/adapter'
import { createPracticeRoom } from '@/practice/practiceRoom'
import type { ServedMatch } from './onlineGame'
import { onlineGames } from './onlineGames'

const now = '2026-03-20T12:00:00.000Z'
const player = { id: 'amira', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }
const seen = { localUserId: player.id, notice: null, pending: false, subtitle: '' }

/**
 * Each adapter has its own snapshot type. The cast to the common one lets a single test run over
 * them all, while the view passed in is still checked against its adapter.
 */
const table = <Snapshot extends MatchSnapshot>(
  adapter: OnlineAdapter<Snapshot>,
  view: (match: Snapshot, room: RoomSummary) => object,
) => ({ game: adapter.game, adapter: adapter as unknown as OnlineAdapter<MatchSnapshot>, view })

const tables = [
  table(beloteOnlineAdapter, (match, room) =>
    buildBeloteTableView({ ...seen, match, room, auction: { call: 90, suit: 'h' }, heldTrick: null }),
  ),
  table(chkobbaOnlineAdapter, (match, room) => {
    const nothingChosen = { analysis: null, selectedCardId: null, selectedTableIds: [] }
    return buildChkobbaTableView({ ...seen, ...nothingChosen, match, room, cheer: null, celebrating: false })
  }),
  table(ramiOnlineAdapter, (match, room) => {
    // Seat 0 is Amira's, the same seat that the snapshots are made for.
    const draft = emptyRamiDraft(ramiDraftBasis({ match, seatIndex: 0 }))
    const hand = { draft, handOrder: [], sortMode: 'suit', tafdhil: null } as const
    return buildRamiTableView({ ...seen, ...hand, match, room, winnerSeat: match.winnerSeat })
  }),
  table(w7aydaOnlineAdapter, (snapshot, room) => {
    const idle = { armed: false, busy: false, celebrating: false, choice: null }
    return buildW7aydaTableView({ ...seen, ...idle, snapshot, room })
  }),
]

/** Amira at seat 0 of a quick match that bots have filled. */
function roomOf(game: GameKey): RoomSummary {
  const room = createPracticeRoom({ game, player, players: 4, rules: defaultLaunchRules(game, 4) })
  // Seats without a user are marked as filled by bots; Amira's is left as it is.
  return { ...room, seats: room.seats.map(seat => (seat.userId ? seat : { ...seat, botReason: 'fill' })) }
}

/** Of a round that bots play: Amira's last turn, the last turn of another seat, and the result. */
function momentsOfRound(room: RoomSummary): ServedMatch[] {
  const game = onlineGames[room.game]
  // The fixed seed makes the bots' round the same in each run, so a reported fault can be found
  // again.
  const turn = { room, random: seededRandom(1), now }
  // The key says whether the turn is Amira's. Each turn overwrites the one before under its key,
  // so at most two are left at the end. A wait in which no seat acts counts as another seat's.
  const last = new Map<boolean, ServedMatch>()
  let step = game.deal({ ...turn, id: 'match' })
  // The version is set here because the rules are called directly, without takeStep. A refused
  // step ends the loop and becomes the error below it.
  for (let version = 1; step.ok; version++) {
    const match = { ...step.match, version }
    if (game.stage(match) !== 'playing') return [...last.values(), match]
    const seatIndex = game.actingSeat(match)
    last.set(seatIndex === 0, match)
    // A wait is ended at its own deadline, so that its time has run out by the clock the rules are
    // given.
    step =
      seatIndex === null
        ? game.endWait!({ ...turn, match, now: match.turnExpiresAt! })
        : game.playBotTurn({ ...turn, match, seatIndex })!
  }
  throw new Error(step.message)
}

/** Copies of a JSON value, each with one field at any depth dropped, null, or of another type. */
function* damaged(whole: object): Generator<{ damage: string; copy: unknown }> {
  // The items of a list are all of one kind, so its last stands for the others.
  for (const [name, value] of Object.entries(whole).slice(Array.isArray(whole) ? -1 : 0)) {
    // A list keeps its length: undefined in it would become null in JSON anyway, so null is put
    // there at once. Both branches copy, which leaves the original whole for the next damage.
    const put = (other: unknown) =>
      Array.isArray(whole) ? whole.with(Number(name), other ?? null) : { ...whole, [name]: other }
    // A field that holds 3 is tried as undefined, null and 'odd'; one that holds text gets 7 in
    // place of 'odd', to be sure that the type changes.
    for (const odd of [undefined, null, typeof value === 'string' ? 7 : 'odd']) {
      yield { damage: `${name} = ${odd}`, copy: put(odd) }
    }
    if (typeof value !== 'object' || value === null) continue
    // put wraps the damaged part in its parent again, so every copy is a complete snapshot. The
    // names add up on the way, as in 'scores.0 = null'.
    for (const { damage, copy } of damaged(value)) yield { damage: `${name}.${damage}`, copy: put(copy) }
  }
}

/**
 * JSON leaves out fields that are undefined, which is how a dropped field really goes missing.
 */
const overTheWire = (value: unknown) => JSON.parse(JSON.stringify(value))
/**
 * JSON would write NaN as null and hide the fault, so it is turned into text first.
 */
const withNaN = (_name: string, value: unknown) => (Number.isNaN(value) ? 'NaN' : value)

test.each(tables)(
  'a $game snapshot with any one field damaged is refused, or can be shown',
  { timeout: 60_000 },
  async ({ game, adapter, view }) => {
    const room = roomOf(game)
    const source = { roomId: room.id, viewerId: player.id, signal: new AbortController().signal }
    const fetched = (raw: unknown) => adapter.fetchSnapshot({ ...source, callProcedure: async () => raw })
    const answered = (snapshot: unknown) => {
      const state = readActionState({ snapshot }, adapter)
      // An answer of any other kind gives undefined, which is kept apart from the null of a
      // refused snapshot.
      return state.kind === 'applied' ? state.snapshot : undefined
    }

    /** What is wrong with the table that shows it. */
    function faultOf(snapshot: MatchSnapshot | null | undefined) {
      try {
        // Finds the words inside texts too, such as a label built from a missing name, and returns
        // up to 30 characters before them to show where. Fields that are merely undefined are left
        // out by JSON and do not count.
        return JSON.stringify(view(snapshot as never, room), withNaN).match(/.{0,30}(NaN|undefined)/)?.[0]
      } catch (error) {
        return String(error)
      }
    }

    // Faults are collected and compared at the end, so one run lists them all.
    const faults: string[] = []
    for (const match of momentsOfRound(room)) {
      const raw = overTheWire(onlineGames[game].wireView(match, 0))
      const inAnswer = overTheWire(onlineGames[game].view(match, 0))
      // In w7ayda only the answers to moves hold the other hands, face down.
      const hands = game === 'w7ayda' ? { 0: inAnswer.hands[0] } : inAnswer.hands
      // The intact snapshot has to pass first; otherwise an adapter that refuses everything would
      // seem to handle all damage well.
      expect(await fetched(raw)).toEqual({ ...inAnswer, hands })
      expect(answered(inAnswer)).toEqual(inAnswer)

      // A read that is refused fails: null would say that there is no match, and offer the deal.
      for (const { damage, copy } of damaged(raw)) {
        // Only a rejected read passes as a refusal. One that resolves is shown, even if it
        // resolves to null.
        const fault = await fetched(overTheWire(copy)).then(faultOf, () => undefined)
        if (fault) faults.push(`read, ${damage}: ${fault}`)
      }
      // An answer that is refused still counts as applied, without a snapshot.
      for (const { damage, copy } of damaged(inAnswer)) {
        const snapshot = answered(overTheWire(copy))
        // Null alone is skipped; undefined goes on to the view like a snapshot.
        const fault = snapshot !== null && faultOf(snapshot)
        if (fault) faults.push(`answer, ${damage}: ${fault}`)
      }
    }
    expect(faults).toEqual([])
    // An empty read is no damage: it has to come back as null, not fail.
    expect(await fetched(null)).toBeNull()
  },
)
