/*
 * Plays whole matches against a running backend, over the same requests that phones send. Two
 * signed-in players and one in-memory database serve all the tests; before each test the balances
 * are reset and the tables removed. Time is moved by hand, and the server's own jobs are run by
 * calling them through perform, so nothing waits for a real turn to end. Most tests open a table,
 * deal by asking for "initialize", and then check both the answers and what the database holds.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { position } from '@/games/w7ayda/testPosition'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { openStandIn, type Phone, signedInPhone } from '../fixtures/phoneFixture'
import { chooseAction } from '../fixtures/playerFixture'
import { fillWithBots, findRoom, heldSeat, openRoom, startRoom, takeSeat } from '../rooms/rooms'
import { endSilentWatches } from '../social/spectators'
import { perform } from '../state/perform'
import { playUnattendedMatches } from './unattended'

type Room = ReturnType<typeof openTable>

// Bots take their time and turns run out, but no test waits for it.
vi.useFakeTimers({ toFake: ['Date'] })
/**
 * Only Date is faked. Real timers go on, so requests, broadcasts and vi.waitFor work as usual.
 */
const pass = (milliseconds: number) => vi.setSystemTime(Date.now() + milliseconds)

/**
 * The backend runs in this same process, so a shift of the faked Date moves its clock together
 * with the tests'.
 */
const standIn = await openStandIn()
afterAll(() => standIn.close())
const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')
/**
 * The index is the seat: Amira is 0 and Youssef 1. For a bot's seat, 2 or 3, the lookup gives
 * undefined, which the tests use to tell whose turn it is.
 */
const phones = [amira, youssef]

type Table = { game?: GameKey; players?: number; rules?: object }

/** A table in play. Amira sits first and Youssef second; bots have the other seats. */
function openTable({ game = 'chkobba', players = 2, rules = {} }: Table) {
  // Rooms are opened straight on the database, without a request. Rules given by a test win over
  // the defaults.
  return perform({ ...standIn, player: null }, call => {
    const room = openRoom(call, amira.userId, {
      game_key: game,
      name: 'Kahwet El Houma',
      rules: { ...defaultLaunchRules(game, players), ...rules },
      stake_points: 200,
      target_players: players,
    })
    takeSeat(call, room, youssef.userId)
    // Bots come after Youssef, so that he has seat 1; with two players there is no seat left for
    // them.
    fillWithBots(call, room)
    startRoom(call, room)
    return room
  })
}

/**
 * Sends one action and returns the data of the answer: a snapshot, an error, or serverNow alone.
 * No version is added here, so a call without matchVersion counts as up to date.
 */
async function ask(phone: Phone, { code, game_key }: Room, action: string, body = {}) {
  const { data } = await phone.auth.getSession()
  const answer = await fetch(`${standIn.origin}/api/mobile/v1/games/${game_key}/${action}`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${data.session!.access_token}` },
    body: JSON.stringify({ ...body, roomCode: code }),
  })
  return (await answer.json()).data
}

/** Dealing again changes nothing, and answers with the match as the player sees it. */
const look = async (phone: Phone, room: Room) => (await ask(phone, room, 'initialize')).snapshot

/**
 * Hands back the text of an error in place of the data, so a refusal can be compared like any
 * other answer.
 */
async function call(phone: Phone, procedure: string, args: object) {
  const { data, error } = await phone.rpc(procedure, args)
  return error?.message ?? data
}

/**
 * Reads the match by procedure and not by action, so its fields come in the wire form, such as
 * turn_seat.
 */
const read = (phone: Phone, { id, game_key }: Room) =>
  call(phone, `read_player_${game_key}`, { p_room_id: id })

/** The cards that a seat may not know: the others' hands and the stock. */
function secretCards(room: Room, seat: number): string[] {
  // Takes the state from the database, because no answer to a phone holds the hidden cards to
  // compare with.
  const { state } = standIn.db.get<{ state: any }>('select state from matches where room_id = $id', room)!
  // Keys of an object are strings, so "1" has to become 1 before it is compared with the seat.
  const others = Object.entries<object[]>(state.hands).filter(([other]) => Number(other) !== seat)
  // The stock is called deck in some games and drawPile in others; a game with neither adds
  // nothing.
  return [...others.flatMap(([, hand]) => hand), ...(state.deck ?? state.drawPile ?? [])].map(({ id }) => id)
}

/** Points tell of cards that were played in earlier rounds, and may be in anybody's hand now. */
const withoutHistory = (field: string, value: unknown) => (/^point_?events$/i.test(field) ? undefined : value)

// The tests share one database, so a balance or a table left by one would change the numbers of
// the next.
beforeEach(() => {
  standIn.db.run('update game_points set balance = 1000')
  standIn.db.run('delete from rooms')
  standIn.db.run('delete from room_players')
})

// One pass for each game, with bots on the seats beyond the first two. All four go through the
// same loop, so it may rely only on what the games have in common.
test.each<Table & { game: GameKey }>([
  { game: 'chkobba', players: 4 },
  { game: 'belote', players: 4, rules: { target: 'round' } },
  { game: 'rami', players: 3, rules: { target: 'round', firstMeld: 0 } },
  { game: 'w7ayda', players: 4, rules: { target: 'round', stacking: 'mixed', specialPack: true } },
])('two players and their bots play $game to its end', { timeout: 20_000 }, async table => {
  const room = openTable(table)
  await ask(amira, room, 'initialize')
  // Each step looks at the match and does one thing to bring it on: the next round, a player's
  // move or a timeout.
  for (let steps = 0; ; steps++) {
    // Even steps look through Amira's eyes and odd ones through Youssef's, so both views are
    // searched for secrets during the match.
    const viewer = steps % 2
    const match = await look(phones[viewer], room)
    // Chkobba tells its stage in status, belote in phase.
    const stage = match.status ?? match.phase
    if (stage === 'finished') break
    // A match that no longer moves on fails here with a clear count instead of running into the
    // time limit.
    expect(steps).toBeLessThan(1000)
    // Searches the action's snapshot and the procedure's answer together, because a card could
    // leak through either form.
    const seen = JSON.stringify([match, await read(phones[viewer], room)], withoutHistory)
    // The quotes around the id keep a short one from being found inside a longer one.
    expect(secretCards(room, viewer).filter(card => seen.includes(`"${card}"`))).toEqual([])

    // While a w7ayda call is missing, no seat is to move. Null finds no phone, so the step goes on
    // to the timeout, which closes the window.
    const seat = match.unoWindow ? null : match.turnSeat
    const phone = phones[seat]
    const { id, version: matchVersion } = match
    if (stage === 'round_complete') {
      await ask(amira, room, 'next-round', { roundNumber: match.roundNumber })
    } else if (phone) {
      // The match above may be the other player's view, in which this hand is hidden, so the one
      // to move looks again.
      const view = await look(phone, room)
      const [action, body] = chooseAction[table.game](view as never, seat)
      // Carries the version from the start of the step; had looking changed the match, this move
      // would be outdated and bring no snapshot.
      const answer = await ask(phone, room, action, { ...body, matchVersion })
      expect(answer, JSON.stringify([action, body])).toMatchObject({ snapshot: { id } })
    } else {
      // Jumps exactly to the end of the turn: one that ends at 12:00:15 when it is 12:00:03 takes
      // a step of 12 seconds.
      pass(Date.parse(match.turnExpiresAt) - Date.now())
      // Sent as text on purpose, since matchVersion is coerced to a number on arrival.
      await ask(youssef, room, 'timeout', { matchVersion: String(matchVersion) })
    }
  }

  for (const phone of phones) {
    const { data: results } = await phone.from('game_results').select('won').eq('room_id', room.id)
    // Exactly one row per player shows that the end of the match was booked once.
    expect(results).toHaveLength(1)
    const { data: points } = await phone.rpc('read_my_game_points')
    // Both start at 1000. A loser is down by the stake of 200, at 800, and a winner is up by 50,
    // at 1050.
    expect(points.balance).toBe(results![0].won ? 1050 : 800)
  }
})

test('a move counts once, for the seat whose turn it is, until its time is up', async () => {
  const room = openTable({})
  // The table plays already, but nobody has asked for the deal, so there is no match to read.
  expect(await read(amira, room)).toBeNull()
  const heard: any[] = []
  // The channel is private, so the token has to be set before subscribing.
  await youssef.realtime.setAuth(youssef.token)
  const channel = youssef.channel(`notifications:${youssef.userId}`, { config: { private: true } })
  channel.on('broadcast', { event: 'match_snapshot' }, ({ payload }) => heard.push(payload))
  // Waits for the subscription before the first deal; otherwise the broadcast of version 1 could
  // be missed.
  await new Promise(resolve => channel.subscribe(resolve))

  // Both phones ask for the deal at the same moment. The same id and version 1 show that one match
  // was dealt and the other phone got it too.
  const [first, second] = await Promise.all([look(amira, room), look(youssef, room)])
  expect(second).toMatchObject({ id: first.id, version: 1, turnSeat: 1 })
  expect(await ask(amira, room, 'opening', { decision: 'keep' })).toMatchObject({
    kind: 'error',
    message: 'Wait for your turn.',
  })
  // "steal" is no decision that the request's schema knows, so it is refused before the rules see
  // it.
  expect(await ask(youssef, room, 'opening', { decision: 'steal' })).toMatchObject({
    messageKey: 'error.playMove',
  })
  const { snapshot: opened } = await ask(youssef, room, 'opening', { decision: 'keep' })
  // Version 2 and not 3 or 4: the two refused requests before it left the match as it was.
  expect(opened.version).toBe(2)
  await vi.waitFor(() => expect(heard.map(({ version }) => version)).toEqual([1, 2]))
  // The broadcast must match what Youssef would read himself, so it can't show him more than his
  // own view.
  expect(heard[1]).toMatchObject({ game: 'chkobba', roomId: room.id, snapshot: await read(youssef, room) })

  // The server's clock decides, and only the first of the phones that ask.
  const timeout = { matchVersion: '2' }
  // The turn is still running, so the answer is null inside and only the server's time goes out.
  expect(Object.keys(await ask(amira, room, 'timeout', timeout))).toEqual(['serverNow'])
  pass(15_000)
  // Amira's phone reports the end of Youssef's turn. The move is booked for seat 1 and the turn
  // passes to her.
  const { snapshot: played } = await ask(amira, room, 'timeout', timeout)
  expect(played).toMatchObject({ version: 3, turnSeat: 0, lastMove: { seatIndex: 1 } })
  expect(played.lastMove.events).toContain('timeout')
  // The second report still names version 2. It gets the match at version 3 as it stands, so one
  // lapse doesn't cost two turns.
  expect((await ask(youssef, room, 'timeout', timeout)).snapshot.version).toBe(3)

  const salma = await signedInPhone(standIn.origin, 'salma_d')
  // The table exists but Salma has no seat there, so she is told to sit first and can't read the
  // match either.
  expect(await ask(salma, room, 'timeout', timeout)).toMatchObject({ messageKey: 'error.sitFirst' })
  expect(await read(salma, room)).toBeNull()
})

test('a bot plays for who leaves or is away, until they take their seat back', async () => {
  // With turnSeconds 0 a turn has no end, which the null in turnExpiresAt below confirms.
  const room = openTable({ rules: { turnSeconds: 0 } })
  await ask(amira, room, 'initialize')
  await ask(youssef, room, 'opening', { decision: 'keep' })
  expect((await look(amira, room)).turnExpiresAt).toBeNull()

  // Without a timer nobody could ask for the turn that Youssef leaves behind.
  await youssef.rpc('leave_room_by_code', { p_code: room.code })
  // A bot takes 2.5 seconds for its turn, and that gives even this table a turn that can run out.
  pass(2_500)
  // Reads the version after the leave, since a timeout on an older one would get the current match
  // back without a turn being played.
  const left = await look(amira, room)
  const { snapshot } = await ask(amira, room, 'timeout', { matchVersion: String(left.version) })
  expect(snapshot).toMatchObject({ turnSeat: 0, turnExpiresAt: null })

  const [action, body] = chooseAction.chkobba(snapshot as never, 0)
  const { snapshot: botTurn } = await ask(amira, room, action, body)
  // The timer is back for the bot's turn alone; Amira's own turn had none.
  expect(Date.parse(botTurn.turnExpiresAt) - Date.parse(botTurn.updatedAt)).toBe(2_500)
  const early = { cardId: '7d', captureIds: [] }
  // It is seat 1's turn, yet the move is refused, because a bot holds the seat until its player
  // takes it back.
  expect(await ask(youssef, room, 'move', early)).toMatchObject({ messageKey: 'table.botTakeControlFirst' })

  await youssef.rpc('reclaim_room_seat_control', { p_code: room.code })
  const back = await look(youssef, room)
  // Taking the seat back also takes away the bot's timer, and Youssef has as long as he likes.
  expect(back).toMatchObject({ turnSeat: 1, turnExpiresAt: null })
  expect(await ask(youssef, room, ...chooseAction.chkobba(back as never, 1))).toHaveProperty('snapshot')
})

/** Lets the running turns run out until bots hold both seats. */
async function bothStayAway(room: Room) {
  await ask(amira, room, 'initialize')
  for (let turns = 0; turns < 5; turns++) {
    // 20 seconds is longer than the 15 that end a turn in the test above, so each pass finds a
    // turn to play.
    pass(20_000)
    perform({ ...standIn, player: null }, playUnattendedMatches)
  }
}

test('who comes back to a deserted table is its host, and only a second leave gives up a seat', async () => {
  const room = openTable({})
  await bothStayAway(room)
  // A function and not a value, because the host changes in the course of the test and has to be
  // read again.
  const hostId = () => findRoom(standIn.db, 'id', room.id).host_id
  // Picks as "back" the player who isn't host at the moment, so that the check after it proves a
  // change of host.
  const [away, back] = hostId() === amira.userId ? [amira, youssef] : [youssef, amira]
  await back.rpc('reclaim_room_seat_control', { p_code: room.code })
  expect(hostId()).toBe(back.userId)

  // A browser sends a request again by itself when its connection breaks.
  for (const wait of [0, 10_000]) {
    pass(wait)
    await away.rpc('leave_room_by_code', { p_code: room.code })
    expect(heldSeat(standIn.db, room, away.userId)).toMatchObject({ control_mode: 'bot' })
  }
  // Another 30 seconds later it is no repetition any more, and this leave gives up the seat.
  pass(30_000)
  await away.rpc('leave_room_by_code', { p_code: room.code })
  expect(heldSeat(standIn.db, room, away.userId)).toBeUndefined()
})

test('a belote call on an old version is refused', async () => {
  const room = openTable({ game: 'belote', players: 4 })
  // Keeps the version from before Youssef's bid. Amira's call then names a match that has moved
  // on, and belote refuses that openly where other games send only the time.
  const seen = { matchVersion: (await look(youssef, room)).version }
  await ask(youssef, room, 'auction', { ...seen, action: 'bid', bid: 90, suit: 's' })
  expect(await ask(amira, room, 'auction', { ...seen, action: 'contre' })).toMatchObject({
    kind: 'error',
    messageKey: 'error.playMove',
  })
})

test('a friend may watch with consent, sees no hand, and is gone after a minute of silence', async () => {
  const nour = await signedInPhone(standIn.origin, 'nour_ch')
  const room = openTable({})
  await ask(amira, room, 'initialize')
  const request = (target: Phone) =>
    call(nour, 'request_spectate', { p_target_user_id: target.userId, p_room_id: room.id })
  // Youssef sits at the same table, but only a friend can be asked.
  expect(await request(youssef)).toBe('NOT_FRIENDS')
  await request(amira)
  // Asking twice must leave one request; the empty "others" below shows it.
  await request(amira)

  const [asked, ...others] = await call(amira, 'room_spectator_snapshot', { p_room_id: room.id })
  expect(others).toEqual([])
  expect(asked).toMatchObject({ status: 'pending', direction: 'incoming', spectator: { id: nour.userId } })
  const watch = { p_request_id: asked.id }
  // A pending request opens nothing yet.
  expect(await call(nour, 'read_spectator_chkobba', watch)).toBeNull()
  // Youssef plays at the table too, but the request went to Amira, so his approval has no effect.
  expect(await call(youssef, 'respond_spectate', { ...watch, p_approve: true })).toBe(false)
  expect(await call(amira, 'respond_spectate', { ...watch, p_approve: true })).toBe(true)

  // The hands are gone while their sizes stay: before the opening decision seat 1 holds one card
  // and seat 0 none.
  expect(await call(nour, 'read_spectator_chkobba', watch)).toMatchObject({
    hands: {},
    hand_counts: { 0: 0, 1: 1 },
  })
  expect(await call(nour, 'my_spectate_requests', {})).toMatchObject([
    { status: 'approved', roomCode: room.code, seats: [{ displayName: 'Amira Ben Salah' }, {}] },
  ])
  // 50 seconds are within the minute, and the heartbeat starts it anew. The 61 seconds that follow
  // are counted from there, not from the approval.
  pass(50_000)
  expect(await call(nour, 'heartbeat_spectator', watch)).toBe(true)
  pass(61_000)
  // Silence ends a watch when this job runs, so the test calls it before it looks.
  perform({ ...standIn, player: null }, endSilentWatches)
  expect(await call(nour, 'heartbeat_spectator', watch)).toBe(false)
  expect(await call(nour, 'read_spectator_chkobba', watch)).toBeNull()
})

/** A w7ayda table at version 3, at which Amira has come down to one card without a call. */
async function missCall() {
  const room = openTable({ game: 'w7ayda' })
  await ask(amira, room, 'initialize')
  // Amira holds two red cards and red lies on top, so she can play the 5 and is left with one
  // card.
  const lastCards = position({ hands: ['red-5 red-6', 'gold-1 gold-2'], top: 'red-9' })
  // The prepared position replaces the dealt match, so it needs an id, its room and a version;
  // from 2 the next move leads to 3.
  const state = { ...lastCards, id: crypto.randomUUID(), roomId: room.id, version: 2 }
  standIn.db.run('update matches set state = $state where room_id = $id', { id: room.id, state })

  // Without the declaration the play is still accepted, but it opens the window in which the
  // others can catch her.
  const payload = { cardId: 'red-number-5-0', declaredUno: false }
  const { snapshot } = await ask(amira, room, 'play', { matchVersion: 2, payload })
  expect(snapshot).toMatchObject({ version: 3, turnStep: 'w7ayda_window', unoWindow: { playerSeat: 0 } })
  return room
}

test('in w7ayda a missed call waits for the first player who catches it', async () => {
  const room = await missCall()
  const seen = { matchVersion: 3 }
  // The window's time isn't up yet, so a timeout changes nothing.
  expect(Object.keys(await ask(amira, room, 'timeout', seen))).toEqual(['serverNow'])
  expect(await ask(amira, room, 'catch-as-bot', seen)).toMatchObject({ kind: 'error' })
  // Amira's one card becomes three by the two she has to draw, and the turn goes on to Youssef,
  // whose two cards stay.
  expect(await ask(youssef, room, 'catch', seen)).toMatchObject({
    snapshot: { turnSeat: 1, turnStep: 'act', handCounts: { 0: 3, 1: 2 }, lastAction: { kind: 'catch' } },
  })
  // The first catch has moved the match past version 3, so the same request is now outdated and is
  // passed over in silence.
  expect(Object.keys(await ask(youssef, room, 'catch', seen))).toEqual(['serverNow'])
})

test('in w7ayda a missed call that nobody catches is over after three seconds', async () => {
  const room = await missCall()
  pass(3_000)
  // Nobody caught her in time: the window closes, she keeps her single card and Youssef is to
  // move.
  expect(await ask(youssef, room, 'timeout', { matchVersion: 3 })).toMatchObject({
    snapshot: { turnSeat: 1, turnStep: 'act', unoWindow: null, handCounts: { 0: 1, 1: 2 } },
  })
})

test('a table whose players are away is played on by the server, and paid', async () => {
  const room = openTable({ rules: { turnSeconds: 5 } })
  await ask(amira, room, 'initialize')
  // At most 600 steps of 2.5 seconds, or 25 minutes of match time. Neither player sends a move, so
  // the server's job alone has to reach the end.
  for (let turns = 0; turns < 600; turns++) {
    pass(2_500)
    perform({ ...standIn, player: null }, playUnattendedMatches)
  }
  const final = await read(youssef, room)
  expect(final).toMatchObject({ status: 'finished', turn_seat: null })
  // Looks up the result by the match, and its score has to be the one in the final state.
  const { data } = await youssef.from('game_results').select('team, team_score').eq('match_id', final.id)
  expect(data).toEqual([{ team: 'houma', team_score: final.scores.houma }])
})

test('players have time to read a result, but nobody waits for ever for one who is gone', async () => {
  const room = openTable({ rules: { target: 31, turnSeconds: 0 } })
  // Plays the first round with both players present, until its result is on the table.
  for (let view = await look(amira, room); view.status === 'playing'; view = await look(amira, room)) {
    const phone = phones[view.turnSeat]
    // Amira's view tells whose turn it is, but the move is chosen from the view of the one who
    // plays, since only that one shows the hand.
    await ask(phone, room, ...chooseAction.chkobba((await look(phone, room)) as never, view.turnSeat))
  }
  // After one minute the result of round 1 still stands; after the second minute the server has
  // dealt round 2 without being asked by a player.
  for (const round of [1, 2]) {
    pass(60_000)
    perform({ ...standIn, player: null }, playUnattendedMatches)
    expect(await read(amira, room)).toHaveProperty('round_number', round)
  }
})
