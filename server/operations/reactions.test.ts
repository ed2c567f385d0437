/*
 * Plays reactions and gifts over HTTP at one belote table and checks the answers, the balances and
 * what the room's channel hears. Amira sits at the table and Youssef does not, which gives the
 * tests an outsider. The room lasts for the whole run, while balances and sent gifts are reset
 * before each test.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { openStandIn, type Phone, signedInPhone } from '../fixtures/phoneFixture'
import { fillWithBots, openRoom } from '../rooms/rooms'
import { perform } from '../state/perform'

const standIn = await openStandIn()
afterAll(() => standIn.close())

const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')

/** Amira's table, where bots sit at the other three seats. */
const room = perform({ ...standIn, player: null }, call => {
  // Whoever opens the room gets seat 0, so the bots have seats 1 to 3 and seat 4 does not exist.
  const opened = openRoom(call, amira.userId, {
    game_key: 'belote',
    name: 'Kahwet El Houma',
    target_players: 4,
    rules: {},
    stake_points: 0,
  })
  fillWithBots(call, opened)
  return opened
})

// Sent gifts must go too: one from the test before would still be within the two-second gap, and
// the next gift would be refused as `throttled` before its price is looked at.
beforeEach(() => {
  standIn.db.run('update game_points set balance = 1000')
  standIn.db.run('delete from sent_gifts')
})

/**
 * The room code is the same whatever `game` says, which is how a test can ask for the belote table
 * under the path of another game.
 */
async function ask(phone: Phone, action: 'react' | 'gift', body: object, game = 'belote') {
  const answer = await fetch(`${standIn.origin}/api/mobile/v1/games/${game}/${action}`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${phone.token}`, 'Content-Type': 'application/json' },
    body: JSON.stringify({ roomCode: room.code, ...body }),
  })
  return (await answer.json()).data
}

const balanceOf = async (phone: Phone) => (await phone.rpc('read_my_game_points')).data.balance

test('whoever sits at the table hears reactions and gifts, the sender included', async () => {
  await amira.realtime.setAuth(amira.token)
  const heard: unknown[] = []
  const channel = amira.channel(`room:${room.id}`, { config: { private: true } })
  channel.on('broadcast', { event: '*' }, ({ event, payload }) => heard.push([event, payload]))
  // The first status from the channel ends the wait, so that the reaction is not sent before the
  // phone has begun to subscribe.
  await new Promise(resolve => channel.subscribe(resolve))

  expect(await ask(amira, 'react', { emoji: 'sahha', id: 'loyw3v28-i00000' })).toEqual({ kind: 'sent' })
  const id = crypto.randomUUID()
  await ask(amira, 'gift', { gift: 'rose', id, toSeat: 2 })
  // Broadcasts travel apart from the HTTP answers and may arrive later, so the check is repeated
  // until both are there, in this order.
  await vi.waitFor(() =>
    expect(heard).toEqual([
      ['reaction', { emoji: 'sahha', id: 'loyw3v28-i00000', seatIndex: 0 }],
      ['gift', { fromSeat: 0, gift: 'rose', id, toSeat: 2 }],
    ]),
  )
})

test('a gift is paid once, however often the phone asks', async () => {
  const rose = { gift: 'rose', id: crypto.randomUUID(), toSeat: 1 }
  // A rose costs 100, which leaves 900 of the 1000 points. The retry must give the very same
  // answer.
  const paid = { kind: 'sent', balance: 900, fromSeat: 0, relayed: true }
  expect(await ask(amira, 'gift', rose)).toEqual(paid)
  expect(await ask(amira, 'gift', rose)).toEqual(paid)
  // A fresh id makes this a new gift instead of a retry, and it comes too soon after the first.
  expect(await ask(amira, 'gift', { ...rose, id: crypto.randomUUID() })).toEqual({
    kind: 'refused',
    reason: 'throttled',
  })
  expect(await balanceOf(amira)).toBe(900)
})

// Rows without `from` or `game` fall back to Amira and belote, so each one differs from a valid
// gift in a single respect.
test.each([
  { what: 'dearer than the purse', gift: 'crown', toSeat: 1, reason: 'insufficient' },
  { what: 'to oneself', gift: 'rose', toSeat: 0, reason: 'invalid' },
  { what: 'to a seat that is not there', gift: 'rose', toSeat: 4, reason: 'invalid' },
  { what: 'at the table of another game', gift: 'rose', toSeat: 1, game: 'rami', reason: 'invalid' },
  { what: 'from the street', gift: 'rose', toSeat: 1, from: youssef, reason: 'not_seated' },
])('a gift $what costs nothing: $reason', async ({ from = amira, game, reason, gift, toSeat }) => {
  expect(await ask(from, 'gift', { gift, toSeat, id: crypto.randomUUID() }, game)).toEqual({
    kind: 'refused',
    reason,
  })
  expect(await balanceOf(from)).toBe(1000)
})

test('a character is unlocked before it can be sent, and paid once', async () => {
  const barra = { emoji: 'barra', id: 'loyw3v28-i00001' }
  expect(await ask(amira, 'react', barra)).toEqual({ kind: 'refused', reason: 'not_owned' })
  const unlock = () => amira.rpc('purchase_table_reaction', { p_reaction: 'barra' })
  // The character costs 5000 points, and the balance here is 1000.
  expect((await unlock()).error?.message).toBe('INSUFFICIENT_GAME_POINTS')

  standIn.db.run('update game_points set balance = 6000')
  expect((await unlock()).data).toEqual({ reaction: 'barra', balance: 1000 })
  // A second payment would fail with 1000 points left, so the equal answer shows that an owned
  // character is not charged again.
  expect((await unlock()).data).toEqual({ reaction: 'barra', balance: 1000 })
  expect((await amira.rpc('read_my_reactions')).data).toContain('barra')
  expect(await ask(amira, 'react', barra)).toEqual({ kind: 'sent' })
})
