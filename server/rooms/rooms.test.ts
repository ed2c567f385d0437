import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { fetchGamePoints } from '@/model/points/gamePoints'
import { fetchActiveRoom } from '@/model/rooms/activeRoom'
import {
  closeRoomByCode,
  heartbeatRoomHost,
  joinRoomByCode,
  joinRoomSeat,
  leaveRoomByCode,
  startRoomByCode,
} from '@/model/rooms/roomOperations'
import { fetchRoomByCode } from '@/model/rooms/roomReads'
import { on } from '../fixtures/clientFixture'
import { openStandIn, type Phone, signedInPhone } from '../fixtures/phoneFixture'
import { perform } from '../state/perform'
import { fillWithBots, findRoom, finishRoom, openRoom, startRoom } from './rooms'

vi.mock('@/core/backendClient', () => import('../fixtures/clientFixture'))

/**
 * The room reads ask for a signal; this one is never aborted.
 */
const { signal } = new AbortController()

const standIn = await openStandIn()
afterAll(() => standIn.close())

const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')
const mehdi = await signedInPhone(standIn.origin, 'mehdi')

const balanceOf = async (phone: Phone) => (await on(phone, fetchGamePoints)).balance
const readRoom = (phone: Phone, code: string) => on(phone, () => fetchRoomByCode(code, signal))
const activeRoomOf = (phone: Phone) => on(phone, () => fetchActiveRoom(phone.userId, signal))

/**
 * Returns the answer with its error instead of throwing, so that refusals and repeated requests
 * can be inspected. `choices` override the defaults, and an explicit `undefined` removes one.
 */
const launch = (phone: Phone, choices: object = {}, requestId: string = crypto.randomUUID()) =>
  phone.rpc('launch_room', {
    p_input: {
      game: 'chkobba',
      mode: 'friends',
      name: 'Kahwet El Houma',
      rules: defaultLaunchRules('chkobba', 2),
      stake: 200,
      targetPlayers: 2,
      visibility: 'private',
      ...choices,
    },
    p_request_id: requestId,
  })

async function launched(phone: Phone, choices?: object): Promise<string> {
  const { data, error } = await launch(phone, choices)
  if (error) throw error
  return data[0].code
}

/**
 * Returns a live array that goes on filling after the function has returned. The handler is
 * attached before subscribing, so no event slips through in between, and any first status other
 * than SUBSCRIBED fails the test.
 */
async function listen(phone: Phone, topic: string) {
  await phone.realtime.setAuth(phone.token)
  const heard: unknown[] = []
  const channel = phone.channel(topic, { config: { private: true } })
  channel.on('broadcast', { event: 'app' }, ({ payload }) => heard.push(payload))
  expect(await new Promise(resolve => channel.subscribe(resolve))).toBe('SUBSCRIBED')
  return heard
}

/** Removes all rooms and resets the balances. */
beforeEach(() => {
  standIn.db.run('delete from rooms')
  standIn.db.run('delete from room_players')
  standIn.db.run('update game_points set balance = 1000')
  // Less than the default stake of 200, so mehdi cannot pay for a seat. It has to follow the
  // update that gives everybody 1000.
  standIn.db.run('update game_points set balance = 150 where user_id = $id', { id: mehdi.userId })
})

test('two friends meet at a table, play, and the winner takes the payout', async () => {
  const request = crypto.randomUUID()
  // The same request id twice stands for a retry: the second answer repeats the first, and the
  // stake is paid once, 1000 - 200 = 800.
  const [first, again] = [await launch(amira, {}, request), await launch(amira, {}, request)]
  const { code } = first.data[0]
  expect(again.data).toEqual(first.data)
  expect(await balanceOf(amira)).toBe(800)
  const room = (await readRoom(youssef, code))!
  expect(room).toMatchObject({ status: 'waiting', fillAt: null, stakePoints: 200, hostId: amira.userId })

  const heard = await listen(amira, `room:${room.id}`)
  const heardFromFriends = await listen(amira, `notifications:${amira.userId}`)
  // Spaces and lower case in a typed code do no harm.
  await on(youssef, () => joinRoomByCode(` ${code.toLowerCase()} `))
  // A second join finds the seat already held and returns early, so the balance stays at 800
  // instead of falling to 600.
  await on(youssef, () => joinRoomByCode(code))
  expect(await balanceOf(youssef)).toBe(800)
  await vi.waitFor(() => expect(heard).toContainEqual({ entity: 'room', action: 'update', roomId: room.id }))
  await vi.waitFor(() => expect(heardFromFriends).toContainEqual({ entity: 'social', action: 'update' }))
  expect((await readRoom(amira, code))?.seats).toMatchObject([
    { displayName: 'Amira Ben Salah', team: 'nous', stakePoints: 200 },
    { displayName: 'Youssef Trabelsi', team: 'houma', controlMode: 'human' },
  ])

  await expect(on(youssef, () => startRoomByCode(code))).rejects.toMatchObject({ message: 'NOT_ROOM_OWNER' })
  expect(await on(amira, () => startRoomByCode(code))).toMatchObject({ code, game_key: 'chkobba' })
  await expect(on(amira, () => closeRoomByCode(code))).rejects.toMatchObject({
    message: 'ROOM_ALREADY_STARTED',
  })

  // The room has no `fill_at` and this is the first leave, so the bot reason stays null. The seat
  // therefore still counts as held, which keeps the room active for youssef and lets the seat be
  // reclaimed.
  await on(youssef, () => leaveRoomByCode(code))
  expect((await readRoom(amira, code))?.seats[1]).toMatchObject({
    controlMode: 'bot_pending',
    botReason: null,
  })
  expect(await activeRoomOf(youssef)).toMatchObject({ code, status: 'playing', stakePoints: 200 })
  await youssef.rpc('reclaim_room_seat_control', { p_code: code })
  expect((await readRoom(amira, code))?.seats[1].controlMode).toBe('human')

  // Ends the match on the server without a calling player. `finishRoom` reads the status afresh,
  // so a second run throws and cannot pay twice.
  const finish = () =>
    perform({ ...standIn, player: null }, call =>
      finishRoom(call, findRoom(call.db, 'code', code), [youssef.userId]),
    )
  const wonThisWeek = () =>
    standIn.db.get<{ points: number }>('select points from week_points where user_id = $id', {
      id: youssef.userId,
    })!.points
  // The reset before each test does not touch the week's points, so only the difference counts.
  const wonBefore = wonThisWeek()
  finish()
  expect(finish).toThrow('ROOM_NOT_PLAYING')
  expect(wonThisWeek() - wonBefore).toBe(250)
  // The stake of 200 pays out 250, so youssef has 800 + 250 = 1050, while amira's stake stays
  // lost.
  expect([await balanceOf(amira), await balanceOf(youssef)]).toEqual([800, 1050])
  expect(await readRoom(youssef, code)).toMatchObject({ status: 'finished', endReason: 'completed' })
  expect(await activeRoomOf(youssef)).toBeNull()
})

test('before the cards are dealt, everybody who gets up takes the stake along', async () => {
  const code = await launched(amira, {
    targetPlayers: 4,
    stake: 500,
    rules: defaultLaunchRules('chkobba', 4),
  })
  await on(youssef, () => joinRoomSeat({ code, seatIndex: 3 }))
  // Moving updates the seat that is held and takes no second stake: 1000 - 500 = 500. The team
  // follows the new seat.
  await on(youssef, () => joinRoomSeat({ code, seatIndex: 2 }))
  expect(await balanceOf(youssef)).toBe(500)
  expect((await readRoom(amira, code))?.seats).toMatchObject([
    { seatIndex: 0 },
    { seatIndex: 2, team: 'nous' },
  ])
  await on(youssef, () => leaveRoomByCode(code))
  // The first answer may have been lost.
  await on(youssef, () => leaveRoomByCode(code))
  // One refund for two leaves: 500 + 500 = 1000.
  expect(await balanceOf(youssef)).toBe(1000)
  expect((await readRoom(amira, code))?.seats).toHaveLength(1)

  await on(youssef, () => joinRoomByCode(code))
  const heard = await listen(youssef, `room:${(await readRoom(youssef, code))!.id}`)
  // The room has not started, so ending it refunds everybody who is seated.
  expect(await on(amira, () => closeRoomByCode(code))).toMatchObject({ code, reason: 'host_closed' })
  await vi.waitFor(() =>
    expect(heard).toContainEqual(
      expect.objectContaining({ action: 'delete', endReason: 'host_closed', status: 'cancelled' }),
    ),
  )
  expect([await balanceOf(amira), await balanceOf(youssef)]).toEqual([1000, 1000])
  // Closing again returns early because the room is over. The reason can still be read, and amira
  // does not get another 500.
  expect(await on(amira, () => closeRoomByCode(code))).toMatchObject({ reason: 'host_closed' })
  expect(await balanceOf(amira)).toBe(1000)
  // Leaving a room that does not exist resolves as finished instead of being refused.
  expect(await on(youssef, () => leaveRoomByCode('GONE1'))).toEqual({
    code: 'GONE1',
    reason: null,
    status: 'finished',
  })
})

test('a quick match is left for good, and ends with its last player', async () => {
  // Builds a quick match directly, without the queue: `fill_at` is what makes it one. The bots
  // must sit down before `startRoom`, which refuses a table with free seats.
  const code = perform({ ...standIn, player: null }, call => {
    const room = openRoom(call, amira.userId, {
      game_key: 'belote',
      name: 'Belote',
      rules: defaultLaunchRules('belote', 4),
      stake_points: 200,
      target_players: 4,
      fill_at: new Date().toISOString(),
    })
    fillWithBots(call, room)
    startRoom(call, room)
    return room.code
  })
  const seats = (await readRoom(amira, code))!.seats
  // Bots draw their names without replacement, so no two at a table share one.
  expect(new Set(seats.map(seat => seat.displayName)).size).toBe(4)
  expect(seats[3]).toMatchObject({ userId: null, botReason: 'fill', controlMode: 'bot' })
  await expect(on(youssef, () => joinRoomByCode(code))).rejects.toMatchObject({ message: 'ROOM_NOT_WAITING' })

  // No human is left once amira's seat goes to a bot, so the room ends. It was already playing,
  // hence no refund and a balance of 800.
  expect(await on(amira, () => leaveRoomByCode(code))).toMatchObject({
    status: 'cancelled',
    reason: 'abandoned',
  })
  expect(await balanceOf(amira)).toBe(800)
})

test('a table closes when its host is away for a minute', async () => {
  const [left, kept] = [await launched(amira), await launched(youssef)]
  // Two seconds short of the limit of 60, so a table without a fresh heartbeat expires during the
  // wait below.
  const almostAMinuteAgo = new Date(Date.now() - 58_000).toISOString()
  standIn.db.run('update rooms set host_seen_at = $almostAMinuteAgo', { almostAMinuteAgo })
  for (const code of [left, kept]) {
    const room = await readRoom(youssef, code)
    // Youssef sends a heartbeat for both rooms, but it only counts where the sender is the host,
    // so amira's table still runs out.
    await on(youssef, () => heartbeatRoomHost(room!.id))
  }
  await vi.waitFor(async () => expect((await readRoom(amira, left))?.status).toBe('cancelled'), 4_500)
  expect((await readRoom(amira, kept))?.status).toBe('waiting')
  expect(await balanceOf(amira)).toBe(1000)
})

test('a restart of the server loses no room, however long it took', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tarvelo-'))
  const before = await openStandIn(join(folder, 'state.db'))
  const code = await launched(await signedInPhone(before.origin, 'amira'))
  // Far past the limit: the room survives only if the hosts' timeouts restart with the server.
  before.db.run(`update rooms set host_seen_at = '2026-01-01T00:00:00.000Z'`)
  await before.close()

  // Opens the same file after the first server has closed, so the room found below was read back
  // from disk.
  const after = await openStandIn(join(folder, 'state.db'))
  const phone = await signedInPhone(after.origin, 'amira')
  // Leaves time for a check on silent hosts to close the room, if its timeout had not been
  // renewed.
  await new Promise(resolve => setTimeout(resolve, 1_200))
  expect(await activeRoomOf(phone)).toMatchObject({ code, status: 'waiting', matchmade: false })
  await after.close()
  rmSync(folder, { recursive: true })
})

// Each row changes one choice of a valid launch. With `targetPlayers: 4` the rules are still those
// for two players, so they are refused and not the size.
test.each([
  { choice: { game: 'chess' }, code: 'GAME_UNAVAILABLE' },
  { choice: { name: 'Table #1' }, code: 'INVALID_ROOM_NAME' },
  { choice: { targetPlayers: 3 }, code: 'INVALID_PLAYER_COUNT' },
  { choice: { rules: { target: 12 } }, code: 'INVALID_RULES' },
  { choice: { targetPlayers: 4 }, code: 'INVALID_RULES' },
  { choice: { stake: 300 }, code: 'INVALID_STAKE' },
  { choice: { stake: undefined }, code: 'STAKE_REQUIRED' },
])('no table opens with $choice: $code', async ({ choice, code }) => {
  expect((await launch(amira, choice)).error?.message).toBe(code)
  expect(await activeRoomOf(amira)).toBeNull()
})

test('a table that is opened from a café counts for it, unless there is no such café', async () => {
  const { id: cafeId } = standIn.db.get<{ id: string }>('select id from cafes')!
  const cafeOf = (code: string) =>
    standIn.db.get('select cafe_id from cafe_rooms join rooms on rooms.id = room_id where code = $code', {
      code,
    })
  expect(cafeOf(await launched(amira, { cafeId }))).toEqual({ cafe_id: cafeId })
  // An unknown café does not stop the launch; the room just gets no row in `cafe_rooms`.
  expect(cafeOf(await launched(youssef, { cafeId: 'nowhere' }))).toBeUndefined()
})

test('a room of a size that its game does not have is unreadable', async () => {
  const code = await launched(amira)
  expect(await readRoom(amira, code)).toMatchObject({ targetPlayers: 2 })
  // Written straight into the database, to show that the app's reader rejects such a row rather
  // than passing it on.
  standIn.db.run('update rooms set target_players = 7')
  await expect(readRoom(amira, code)).rejects.toThrow()
})

test('a seat is refused with the reason, and costs nothing then', async () => {
  const code = await launched(amira)
  const sit = (phone: Phone, seatIndex?: number) =>
    on(phone, () => (seatIndex === undefined ? joinRoomByCode(code) : joinRoomSeat({ code, seatIndex })))
  // The stake is taken after the seat checks and before the seat is inserted, so this refusal
  // leaves the seat free for youssef.
  await expect(sit(mehdi)).rejects.toMatchObject({ message: 'INSUFFICIENT_GAME_POINTS' })
  await expect(sit(youssef, 0)).rejects.toMatchObject({ message: 'SEAT_TAKEN' })
  // Two seats have the indexes 0 and 1, so 2 is out of range rather than taken.
  await expect(sit(youssef, 2)).rejects.toMatchObject({ message: 'INVALID_SEAT' })
  expect((await launch(amira)).error?.message).toBe('ALREADY_IN_ROOM')
  await expect(on(amira, () => startRoomByCode(code))).rejects.toMatchObject({ message: 'ROOM_NOT_FULL' })

  await sit(youssef)
  // Mehdi still cannot pay, but a full table is noticed before any points are moved.
  await expect(sit(mehdi)).rejects.toMatchObject({ message: 'ROOM_FULL' })
  // Called directly to see the refusal: through `leaveRoomByCode` a repeated leave resolves, as an
  // earlier test expects, although the seat is gone by then.
  const { error } = await mehdi.rpc('leave_room_by_code', { p_code: code })
  expect(error?.message).toBe('NOT_ROOM_MEMBER')
  await expect(on(mehdi, () => joinRoomByCode('NONE1'))).rejects.toMatchObject({ message: 'ROOM_NOT_FOUND' })
  expect([await balanceOf(mehdi), await balanceOf(youssef)]).toEqual([150, 800])
})

test('only the host of a waiting room changes its rules', async () => {
  const code = await launched(amira)
  const { id } = (await readRoom(amira, code))!
  const rules = { ...defaultLaunchRules('chkobba', 2), target: 21 }
  const change = (phone: Phone, p_rules: object) =>
    phone.rpc('update_waiting_room_rules', { p_room_id: id, p_rules })
  expect((await change(youssef, rules)).error?.message).toBe('NOT_ROOM_OWNER')
  // The rules name four players but the table has two seats, and the two must agree.
  expect((await change(amira, { ...rules, players: 4 })).error?.message).toBe('INVALID_RULES')
  expect((await change(amira, rules)).error).toBeNull()
  expect((await readRoom(youssef, code))?.rules).toEqual(rules)
})
