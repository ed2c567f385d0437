/*
 * Plays requests that stall and a disk that takes no more data, and checks that the player can go
 * on. hurry and letTimePass change the clock functions of the phone's own realm, so they need a
 * phone that has started. Each fault is switched on before the step that is to meet it.
 */
import { expect } from 'vitest'
import { tableTokenOf } from '../../server/cafes/seedCafes'
import { newPlayer } from '../journey'
import { journey, reviewAnExpress, signIn } from './journey'
import type { Phone } from './played/phone'

const TIME_LIMIT_MS = 20_000

/** From now on requests are given up on after 4 s. */
function hurry({ device }: Phone) {
  const { realm } = device.thread
  // The original is kept first, as the replacement calls it. Only a delay of exactly 20,000 ms
  // becomes 4,000; a timer of 300 ms stays as it is, and so do timers already running.
  const { setTimeout } = realm
  realm.setTimeout = ((work: () => void, ms: number, ...rest: []) =>
    setTimeout(work, ms === TIME_LIMIT_MS ? 4_000 : ms, ...rest)) as typeof setTimeout
}

/** The phone's access token runs out. */
function letTimePass({ device }: Phone) {
  const { Date } = device.thread.realm
  const { now } = Date
  // Moves Date.now two hours ahead, by 7,200,000 ms. A second call would add two more, and new
  // Date() without arguments does not follow.
  Date.now = () => now() + 2 * 3_600_000
}

async function findHatem(phone: Phone) {
  await phone.open('/friends')
  await phone.type('Exact username', 'hatem')
  await phone.tap('Search')
  await phone.sees(/^Hatem/)
}

journey(
  'a renewal that stalls holds the player up no longer than its time limit',
  async ({ standIn, startPhone }) => {
    const phone = await startPhone({ player: newPlayer(standIn) })
    hurry(phone)
    // Only one renewal stalls, so the next attempt can succeed. The fault must be in place before
    // the token runs out.
    standIn.faults.switchOn('answer-stalls', { path: '/auth/v1/token', times: 1 })
    letTimePass(phone)
    await findHatem(phone)
  },
)

journey(
  'an order whose answer stalls can be sent again, and is placed once',
  async ({ standIn, startPhone }) => {
    const phone = await startPhone({ path: `/order/${tableTokenOf('rokn', '3')}` })
    await reviewAnExpress(phone)
    hurry(phone)
    standIn.faults.switchOn('answer-stalls', { path: '/rest/v1/rpc/place_', times: 1 })
    await phone.tap(/^Place order/)
    await phone.tap('Send again')
    await phone.tap('Maybe later')
    await phone.sees('Cancel order')
    // An order can have several lines, hence distinct. The count may be absolute because no other
    // journey in this file places an order.
    expect(standIn.db.all('select distinct order_id from order_lines')).toHaveLength(1)
  },
)

journey('a full disk signs nobody out', async ({ standIn, startPhone }) => {
  const player = newPlayer(standIn)
  const phone = await startPhone({ player })
  // The disk stays full to the end, so the renewal, the logout and the new sign-in all have to
  // manage without room.
  phone.device.disk.full = true
  letTimePass(phone)
  await findHatem(phone)
  await phone.open('/profile')
  await phone.tap('Log out')
  await phone.sees('Welcome, Guest')
  await phone.open('/sign-in')
  await signIn(phone, player)
})
