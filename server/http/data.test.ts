/*
 * Tests the data interface over HTTP, with the phones of two players and a guest against one
 * server. The server and its database are shared by the tests, so rows and sessions left by one
 * are there for the next. The phones hand back `data` and `error` instead of throwing, which is
 * why refusals are checked by their code. Some tests also reach into the server's database, to
 * prepare rows or to see what a call has stored.
 */
import { afterAll, expect, test } from 'vitest'
import { openPhone, openStandIn, signedInPhone } from '../fixtures/phoneFixture'

/**
 * Awaited at the top level, so that the server listens before the phones below sign in.
 */
const standIn = await openStandIn()
afterAll(() => standIn.close())

const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')
const guest = openPhone(standIn.origin)

const settings = (user_id: string) => ({ user_id, theme: 'dark', updated_at: '2026-11-13T20:00:00.000Z' })

test('players read their own rows, and everybody at the table', async () => {
  const { data } = await amira
    .from('game_stats')
    .select('user_id, game_key')
    .in('game_key', ['chkobba', 'belote'])
  // The query names two games and no player. Two rows, both hers, show that the server itself
  // narrows the table to the caller.
  expect(data).toHaveLength(2)
  expect(new Set(data!.map(row => row.user_id))).toEqual(new Set([amira.userId]))
  expect((await amira.from('profiles').select('username').eq('id', youssef.userId)).data).toEqual([
    { username: 'youssef' },
  ])
  // A guest gets an empty list here, not an error.
  expect((await guest.from('profiles').select('username')).data).toEqual([])
})

test('the table at which a player sits comes with its room, unless that is over', async () => {
  const seats = [
    { code: 'KAHWA', status: 'playing' },
    { code: 'SAHRA', status: 'finished' },
  ]
  for (const [index, { code, status }] of seats.entries()) {
    const id = `room-${index}`
    // Both rooms seat the same player and differ in their status, so only the filter on the room
    // can tell the seats apart.
    standIn.db.insert('rooms', {
      id,
      code,
      status,
      name: 'Dar',
      host_id: amira.userId,
      game_key: 'rami',
      target_players: 4,
      rules: { decks: 2 },
    })
    standIn.db.insert('room_players', {
      id: `seat-${index}`,
      room_id: id,
      user_id: amira.userId,
      seat_index: 0,
    })
  }
  // With `!inner` the filter on the room also drops the seat. Without it, the finished room's seat
  // would still come back, with null for its room.
  const { data } = await amira
    .from('room_players')
    .select('room_id, stake_points, rooms!inner(code, rules)')
    .eq('user_id', amira.userId)
    .in('rooms.status', ['waiting', 'playing'])
  expect(data).toEqual([
    { room_id: 'room-0', stake_points: null, rooms: { code: 'KAHWA', rules: { decks: 2 } } },
  ])
})

test('settings keep what a later write leaves out', async () => {
  await amira.from('user_settings').upsert(settings(amira.userId), { onConflict: 'user_id' })
  // The theme is left out here and must survive, while the sound and the time are written.
  const later = { user_id: amira.userId, sound: false, updated_at: '2026-11-13T21:00:00.000Z' }
  expect((await amira.from('user_settings').upsert(later, { onConflict: 'user_id' })).error).toBeNull()
  const { data } = await amira.from('user_settings').select('*').maybeSingle()
  expect(data).toMatchObject({ theme: 'dark', sound: false, updated_at: later.updated_at })
  expect(data!.created_at).not.toBe(data!.updated_at)
})

// `ask` is a function so that the request is made inside its own test, not while the cases are
// listed.
test.each([
  { what: 'a table of the server', ask: () => amira.from('accounts').select('email'), code: '0A000' },
  { what: 'an unknown column', ask: () => amira.from('profiles').select('id, password'), code: '0A000' },
  { what: 'a column that is SQL', ask: () => amira.from('profiles').select('(select(1))'), code: '0A000' },
  {
    what: "another player's row",
    // The caller is amira, but the row carries youssef's id.
    ask: () => amira.from('user_settings').upsert(settings(youssef.userId), { onConflict: 'user_id' }),
    code: 'P0001',
  },
  {
    what: 'a row of a table that only the server writes',
    ask: () =>
      amira.from('game_points').upsert({ user_id: amira.userId, balance: 1e6 }, { onConflict: 'user_id' }),
    code: '0A000',
  },
  { what: 'an unknown procedure', ask: () => amira.rpc('grant_points'), code: 'PGRST202' },
  {
    what: 'a procedure with another argument',
    // The procedure exists. It is the extra argument name that makes it count as unknown.
    ask: () => amira.rpc('read_my_game_points', { p_user: youssef.userId }),
    code: 'PGRST202',
  },
  {
    what: 'an argument of the wrong kind',
    // The argument names are right, so the procedure is found and the value is what fails. That
    // gives 22023 where a wrong name gives PGRST202.
    ask: () => amira.rpc('my_game_match_history', { p_game: 'chess', p_limit: 10 }),
    code: '22023',
  },
  {
    what: "a guest's call of a player's procedure",
    ask: () => guest.rpc('read_my_game_points'),
    code: 'P0001',
  },
])('refuses $what', async ({ ask, code }) => {
  expect((await ask()).error?.code).toBe(code)
})

test('an unknown token is refused, not taken for a guest', async () => {
  // Plain fetch is used to send a token of the usual length with a changed end. If it were taken
  // for a guest's, the answer would be an empty list with status 200.
  const headers = { apikey: 'client-key', Authorization: `Bearer ${amira.token.slice(0, -4)}AAAA` }
  expect((await fetch(`${standIn.origin}/rest/v1/profiles?select=id`, { headers })).status).toBe(401)
})

test('the history goes on where the last page ended', async () => {
  const pages: { completed_at: string; match_id: string }[][] = []
  let cursor = {}
  for (let page = 0; page < 2; page++) {
    const { data } = await amira.rpc('my_game_match_history', { p_game: 'chkobba', p_limit: 5, ...cursor })
    pages.push(data)
    const last = data.at(-1)
    // The time and id of the last match together mark where the next page starts.
    cursor = { p_before_completed_at: last.completed_at, p_before_match_id: last.match_id }
  }
  const times = pages.flat().map(match => match.completed_at)
  // Two pages of five give ten different times. A match repeated on the second page would leave
  // fewer.
  expect(new Set(times).size).toBe(10)
  // ISO times sort as text, so the reversed order is the newest first.
  expect(times).toEqual(times.toSorted().toReversed())
})

test('an account plays on the phone that signed in last', async () => {
  const claim = async (phone: typeof youssef, client: string, force: boolean) =>
    (await phone.rpc('claim_active_client', { p_app_scope: 'game', p_client_id: client, p_force: force }))
      .data
  const [oldClient, newClient] = [crypto.randomUUID(), crypto.randomUUID()]
  const newPhone = await signedInPhone(standIn.origin, 'youssef')

  expect(await claim(youssef, oldClient, true)).toEqual({ status: 'active' })
  expect(await claim(newPhone, newClient, true)).toEqual({ status: 'active' })
  // Without force, a claim does not take the account from the phone that holds it.
  expect(await claim(youssef, oldClient, false)).toEqual({ status: 'inactive' })
  // The release names no client, only the calling phone's session. Coming from the phone that has
  // lost the account, it must not free it, as the next claim shows.
  await youssef.rpc('release_active_client', { p_app_scope: 'game' })
  expect(await claim(youssef, oldClient, false)).toEqual({ status: 'inactive' })
  await newPhone.rpc('release_active_client', { p_app_scope: 'game' })
  // The holder has let go, so now the same unforced claim succeeds.
  expect(await claim(youssef, oldClient, false)).toEqual({ status: 'active' })
})

test('a lost answer loses no work', async () => {
  const deal = { p_difficulty: 'easy', p_game_key: 'rami', p_players: 2, p_rules: {} }
  // One hit only, so that the second try gets its answer.
  standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/record_practice_session', times: 1 })
  expect((await amira.rpc('record_practice_session', deal)).error?.code).toBe('')
  // The phone saw an error, yet the row is stored: the fault strikes after the work.
  expect(standIn.db.all('select game_key from practice_sessions')).toEqual([{ game_key: 'rami' }])
  expect((await amira.rpc('record_practice_session', deal)).error).toBeNull()
})
