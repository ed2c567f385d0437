/*
 * Tests the realtime service through the real client library: who may join a topic, what reaches
 * them, and how closing and failures show on the phone. A shared helper joins a topic and collects
 * its broadcasts. Frames arrive in their own time, so the tests wait for a state instead of
 * reading it at once.
 */
import { once } from 'node:events'
import { afterAll, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { openStandIn, type Phone, signedInPhone } from '../fixtures/phoneFixture'

const standIn = await openStandIn()
afterAll(() => standIn.close())

async function join(phone: Phone, topic: string, announce?: object) {
  await phone.realtime.setAuth(phone.token)
  const events: unknown[] = []
  const channel = phone.channel(topic, { config: { private: true, presence: { key: phone.userId } } })
  channel.on('broadcast', { event: '*' }, ({ event, payload }) => events.push([event, payload]))
  // The empty listener has a purpose: with one in place the client library asks for presence when
  // it joins, and the server sends presence only to channels that asked.
  channel.on('presence', { event: 'sync' }, () => {})
  // Settles on the first status reported, be it a success or a refusal; later ones are ignored
  // here.
  const status = await new Promise<string>(resolve => channel.subscribe(resolve))
  if (announce) await channel.track(announce)
  return { channel, events, status }
}

const amira = await signedInPhone(standIn.origin, 'amira')
const youssef = await signedInPhone(standIn.origin, 'youssef')
const hatem = await signedInPhone(standIn.origin, 'hatem')

test('friends see who is there; strangers and guests hear nothing', async () => {
  const topic = `user:${amira.userId}`
  expect((await join(hatem, topic)).status).toBe('CHANNEL_ERROR')

  // Youssef joins before Amira announces herself, so he learns of her from a presence_diff, not
  // from the opening state.
  const { channel } = await join(youssef, topic)
  const own = await join(amira, topic, { displayName: 'Amira' })
  await vi.waitFor(() =>
    expect(channel.presenceState()).toMatchObject({ [amira.userId]: [{ displayName: 'Amira' }] }),
  )
  // A second track replaces the first: the server sends the old entry as a leave and the new one
  // as a join, so one entry remains.
  await own.channel.track({ displayName: 'Amira B.' })
  await vi.waitFor(() =>
    expect(channel.presenceState()[amira.userId]).toMatchObject([{ displayName: 'Amira B.' }]),
  )
  await amira.removeAllChannels()
  await vi.waitFor(() => expect(channel.presenceState()).toEqual({}))
})

test('a room speaks to those who sit in it', async () => {
  const seat = { id: 's', room_id: 'r', user_id: youssef.userId, seat_index: 0 }
  expect((await join(youssef, 'room:r')).status).toBe('CHANNEL_ERROR')
  await youssef.removeAllChannels()
  // The seat's row is what isSeated looks for, so the same join that was just refused now
  // succeeds.
  standIn.db.insert('room_players', seat)
  const { status, events } = await join(youssef, 'room:r')
  expect(status).toBe('SUBSCRIBED')
  standIn.realtime.send([{ topic: 'room:r', event: 'app', payload: { entity: 'room', action: 'update' } }])
  await vi.waitFor(() => expect(events).toEqual([['app', { entity: 'room', action: 'update' }]]))
})

test('a player who signs out stops hearing a private topic', async () => {
  const { channel } = await join(hatem, `notifications:${hatem.userId}`)
  // This token names no player, and a notifications topic is open to its owner alone, so the
  // server answers with phx_close.
  await hatem.realtime.setAuth('client-key')
  await vi.waitFor(() => expect(channel.state).toBe('closed'))
})

test('a WebSocket upgrade for an invalid path is cut, and the server lives on', async () => {
  // The path // can't be parsed as a URL, so accept destroys the socket before any handshake.
  const socket = new WebSocket(`ws://localhost:${standIn.port}//`)
  expect(await once(socket, 'error')).toMatchObject([{ code: 'ECONNRESET' }])
})

test('a refused join and a cut connection are reported to the phone', async () => {
  const topic = `notifications:${amira.userId}`
  standIn.faults.switchOn('realtime-refused')
  expect((await join(amira, topic)).status).toBe('CHANNEL_ERROR')
  // The fault must be off again, or the second join would be refused as well.
  standIn.faults.switchOff('realtime-refused')
  await amira.removeAllChannels()

  const { channel, status } = await join(amira, topic)
  expect(status).toBe('SUBSCRIBED')
  // Terminates the sockets without a phx_close, so the channel ends up errored, not closed.
  standIn.realtime.cutConnections()
  await vi.waitFor(() => expect(channel.state).toBe('errored'))
})
