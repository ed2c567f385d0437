import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { parseJoinRow, parsePollRow } from '@/matchmaking/queue/queueRequests'
import { openStandIn, type Phone, signedInPhone } from '../fixtures/phoneFixture'
import { queueTimes } from './matchmaking'

// Only the application's readers of the answers are needed here, not its client.
vi.mock('@/core/backendClient', () => ({}))

const standIn = await openStandIn()
afterAll(() => standIn.close())
const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')
const nour = await signedInPhone(standIn.origin, 'nour_ch')

/**
 * Turns the error in an answer into a rejection, so that tests can match a refusal by its message.
 */
async function call(phone: Phone, name: string, args?: object) {
  const { data, error } = await phone.rpc(name, args)
  if (error) throw error
  return data
}

type Wish = { game?: string; players?: number; stake?: number }
const join = async (phone: Phone, { game = 'chkobba', players = 2, stake = 500 }: Wish = {}) =>
  parseJoinRow(await call(phone, 'join_matchmaking', { p_game: game, p_players: players, p_stake: stake }))
const poll = async (phone: Phone, code: string) =>
  parsePollRow(await call(phone, 'poll_matchmaking', { p_code: code }))
const balanceOf = async (phone: Phone) => (await call(phone, 'read_my_game_points')).balance

beforeEach(() => {
  // Tests overwrite these times, and the object outlives them.
  Object.assign(queueTimes, { fill: 15_000, silence: 12_000 })
  standIn.db.run('delete from rooms')
  standIn.db.run('delete from room_players')
  standIn.db.run('update game_points set balance = 1000')
})

test('two players who want the same meet, and find their cards dealt', async () => {
  const first = await join(amira)
  expect(first).toMatchObject({ status: 'matchmaking', seat_index: 0 })
  expect(await join(amira)).toMatchObject({ code: first.code, seat_index: 0 })
  // Another stake means another table, although amira's still has a free seat.
  expect((await join(nour, { stake: 200 })).code).not.toBe(first.code)
  expect(await poll(amira, first.code)).toMatchObject({ seated_players: 1, fill_at: first.fill_at })

  expect(await join(youssef)).toMatchObject({ code: first.code, seat_index: 1, fill_at: first.fill_at })
  // With 2 of 2 seats taken the table is ready long before `fill_at`, so this poll finds it
  // playing.
  expect(await poll(youssef, first.code)).toMatchObject({ status: 'playing', seated_players: 2 })
  const match = await call(youssef, 'read_player_chkobba', { p_room_id: first.room_id })
  expect(match).toMatchObject({ version: 1 })
  expect([await balanceOf(amira), await balanceOf(youssef)]).toEqual([500, 500])
})

test('bots sit down with whoever has waited long enough', async () => {
  queueTimes.fill = 0
  const { code } = await join(amira, { game: 'w7ayda', players: 5 })
  expect(await poll(amira, code)).toMatchObject({ status: 'playing', seated_players: 5 })
  // A table that is due takes nobody else.
  expect((await join(youssef, { game: 'w7ayda', players: 5 })).code).not.toBe(code)
})

test('who is silent for too long gets the stake back, and the others wait on', async () => {
  const { code } = await join(amira, { players: 4 })
  await join(youssef, { players: 4 })
  queueTimes.silence = 1_500
  // Each poll renews youssef's `heard_at` well within the 1.5 seconds, while amira sends nothing
  // more.
  const kept = setInterval(() => void poll(youssef, code), 300)
  await vi.waitFor(async () => expect(await balanceOf(amira)).toBe(1000), 4_500)
  clearInterval(kept)
  // Only the seat is gone. The room lives on with youssef in it, hence not ROOM_NOT_FOUND.
  await expect(poll(amira, code)).rejects.toMatchObject({ message: 'NOT_ROOM_MEMBER' })
  expect(await poll(youssef, code)).toMatchObject({ status: 'matchmaking', seated_players: 1 })

  // The last player to leave ends the room, which pays the stake back.
  await call(youssef, 'leave_room_by_code', { p_code: code })
  expect(await balanceOf(youssef)).toBe(1000)
  await expect(poll(youssef, code)).rejects.toMatchObject({ message: 'ROOM_NOT_FOUND' })
})

test.each([
  { wish: { game: 'chess' }, code: 'GAME_UNAVAILABLE' },
  { wish: { game: 'belote', players: 2 }, code: 'INVALID_PLAYER_COUNT' },
  { wish: { stake: 100 }, code: 'INVALID_STAKE' },
  { wish: { stake: 1000 }, code: 'INSUFFICIENT_GAME_POINTS' },
])('nobody is seated for $wish: $code', async ({ wish, code }) => {
  standIn.db.run('update game_points set balance = 999')
  await expect(join(amira, wish)).rejects.toMatchObject({ message: code })
  // `openRoom` inserts the room before the stake is taken, so a refusal at that point has to undo
  // the insert too.
  expect(standIn.db.all('select 1 from rooms')).toEqual([])
})

test('a player at another table stays there', async () => {
  await join(amira)
  // The other stake matters: the same wish again would count as a retry and return the seat
  // already held.
  await expect(join(amira, { stake: 200 })).rejects.toMatchObject({ message: 'ALREADY_IN_ROOM' })
})
