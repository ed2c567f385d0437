/*
 * Searches for a public table and tests what becomes of the seat and its stake when answers are
 * late, lost or refused. Joining takes 200 of a player's 1000 points, so a balance of 800 means
 * one seat and 1000 means none. Browser routes hold up what the phone may learn, while leaveRoom,
 * takeSeat and startRoom change the room directly on the server. The rule behind most journeys: a
 * seat that is given up returns its stake, but a match that has begun is not left by mistake.
 */
import type { Page, Route } from 'playwright-core'
import { beforeEach, expect } from 'vitest'
import { queueTimes } from '../server/rooms/matchmaking'
import { fillWithBots, leaveRoom, liveRoomOf, startRoom, takeSeat } from '../server/rooms/rooms'
import type { Call } from '../server/state/call'
import { perform } from '../server/state/perform'
import { layoutFaults } from './inSight'
import { journey, newRichPlayer, pressBack } from './journey'
import { balanceOf, button, choose, press, sees } from './onlineTable'

// The time is shared by the whole module and some journeys change it. A minute keeps the bots away
// from journeys that need an empty chair.
beforeEach(() => {
  queueTimes.fill = 60_000
})

/** Opens the sheet of a game, by its place on the home tab, and puts down the lowest stake. */
async function lookForPlayers(phone: Page, game: number) {
  // The place decides the game and its chairs: 0 leads to chkobba for two, 2 to belote for four.
  await phone.getByRole('button', { name: 'Play', exact: true }).nth(game).click()
  await phone.getByRole('button', { name: /^Play Beginners/ }).click()
}

/**
 * The request with which a phone looks up the room of its own seat. Journeys block or slow down
 * this one to leave the phone unsure of where it sits.
 */
const ownSeatReads = /room_players\?select=room_id/

const tableOf = async (phone: Page) => {
  await phone.waitForURL(/\/table\//)
  return new URL(phone.url()).pathname
}

journey('from the lobby and from home, two players meet at one table', async ({ standIn, openPhone }) => {
  const players = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const [one, other] = await Promise.all(players.map(player => openPhone(player)))
  await one.goto('/lobby')
  await press(one, 'Play now')
  await press(one, /^Play Beginners/)
  // Behind the sheet, the notice of the held seat has replaced the button that opened it.
  await one.getByText('Play now').first().waitFor({ state: 'detached' })
  await sees(one, '1 of 2 seated')
  await lookForPlayers(other, 0)
  await sees(one, '2 of 2 seated')
  const table = await tableOf(one)
  expect(table).toMatch(/^\/table\/chkobba\/\w{5}$/)
  expect(await tableOf(other)).toBe(table)
  await Promise.all([one, other].map(phone => sees(phone, 'Round 1')))
  expect(players.map(player => balanceOf(standIn, player))).toEqual([800, 800])
})

journey(
  'a lost seat is taken again at the same table, in the sheet and on its own screen',
  async ({ standIn, openPhone }) => {
    const [player, other] = [newRichPlayer(standIn), newRichPlayer(standIn)]
    const phone = await openPhone(player)
    // Changes the server's state in the name of no player, as if the news came from elsewhere.
    const serve = (work: (call: Call) => void) => perform({ ...standIn, player: null }, work)
    const room = () => liveRoomOf(standIn.db, player.id)!
    const loseSeatAndSearchAgain = () => {
      serve(call => leaveRoom(call, room(), player.id))
      return press(phone, 'Search again')
    }
    // Longer than usual, because this journey needs its free chairs through several searches.
    queueTimes.fill = 180_000
    await lookForPlayers(phone, 3)
    await sees(phone, '1 of 4 seated')
    // The other player keeps the room alive when the first one leaves, so that a new search finds
    // the same table.
    serve(call => takeSeat(call, room(), other.id))
    await sees(phone, '2 of 4 seated')

    // While the room can't be read, only its record from before the join is at hand.
    await loseSeatAndSearchAgain()
    await phone.route('**/rest/v1/rooms?*', () => {})
    await press(phone, /^Play Beginners/)
    await sees(phone, 'Finding a table...')
    await phone.getByRole('button', { name: 'Close' }).last().click()
    await expect.poll(() => balanceOf(standIn, player)).toBe(1000)
    await phone.unrouteAll()

    await lookForPlayers(phone, 3)
    await sees(phone, '2 of 4 seated')
    await phone.goto(`/match/${room().code}`)
    await sees(phone, '2 of 4 seated')

    // The room is read, with the new seat in it, before the join's own answer arrives.
    const { promise: answerJoin, resolve: releaseAnswer } = Promise.withResolvers<void>()
    // The server carries out the join at once, in route.fetch, and only the answer is kept back
    // until releaseAnswer.
    await phone.route('**/rpc/join_matchmaking', async route => {
      const response = await route.fetch()
      await answerJoin
      await route.fulfill({ response })
    })
    // On the room's own screen 'Search again' joins at once, while in the sheet above a stake had
    // to be chosen first.
    await loseSeatAndSearchAgain()
    await sees(phone, '2 of 4 seated')
    const answered = phone.waitForResponse(/join_matchmaking/)
    releaseAnswer()
    await answered
    // One more poll after the late answer gives it time to do harm. The balance then shows that
    // the seat is still held and was paid for once.
    await phone.waitForResponse(/poll_matchmaking/)
    expect(balanceOf(standIn, player)).toBe(800)
    await phone.unrouteAll()

    // No answer tells of the new seat, and nothing can be read for a while.
    standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/join_matchmaking' })
    // Both ways to learn of the seat are cut, so the phone reports a failure although the server
    // has seated the player. Once the routes are gone it must find the seat without another press.
    for (const reads of ['**/rest/v1/rooms?*', ownSeatReads]) await phone.route(reads, route => route.abort())
    await loseSeatAndSearchAgain()
    await sees(phone, 'Could not find a table. Try again.')
    await phone.unrouteAll()
    await sees(phone, '2 of 4 seated')

    // The table starts without the player.
    const table = room()
    // The room is kept in a constant because room() finds it through the player's seat, which the
    // first of these calls removes.
    serve(call => {
      leaveRoom(call, table, player.id)
      fillWithBots(call, table)
      startRoom(call, table)
    })
    await sees(phone, 'You lost your seat')
    // The button must still work after further reads of rooms. The old table is already playing,
    // so the search ends at a new one with a single player.
    for (const _ of [1, 2]) await phone.waitForResponse(/rest\/v1\/rooms\?/)
    await press(phone, 'Search again')
    await sees(phone, '1 of 4 seated')
  },
)

journey('nobody else comes: the café fills the chairs one by one', async ({ standIn, openPhone }) => {
  // Short enough to watch the chairs fill. The loop waits for the counts in order, so a jump from
  // 1 to 4 would fail.
  queueTimes.fill = 2_000
  const phone = await openPhone(newRichPlayer(standIn))
  await lookForPlayers(phone, 2)
  for (const seated of [1, 2, 3, 4]) await sees(phone, `${seated} of 4 seated`)
  await sees(phone, 'Table ready')
  expect(await tableOf(phone)).toMatch(/^\/table\/belote\//)
})

journey(
  'closing the sheet gives up the seat, even one that is not there yet',
  async ({ standIn, openPhone }) => {
    const player = newRichPlayer(standIn)
    const phone = await openPhone(player)
    const close = () => phone.getByRole('button', { name: 'Close' }).last().click()
    // On a screen this low, with six chairs, the button to leave is the first to slip out of
    // sight.
    await phone.setViewportSize({ width: 360, height: 568 })
    await button(phone, 'Play').nth(3).click()
    await choose(phone, '6')
    // The stake is taken, and for a moment nothing can be read: the search must show all the same.
    standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/join_matchmaking' })
    await phone.route(ownSeatReads, route => route.abort(), { times: 2 })
    await press(phone, /^Play Beginners/)
    await sees(phone, '1 of 6 seated')
    standIn.faults.switchOff('answer-lost')
    await expect.poll(() => layoutFaults({ controls: [button(phone, 'Leave the queue')] })).toEqual([])
    expect(balanceOf(standIn, player)).toBe(800)
    // Going back must count as closing the sheet, and so return the stake.
    pressBack(phone)
    await expect.poll(() => balanceOf(standIn, player)).toBe(1000)

    let stakes = 0
    let joins = 0
    // Closes the sheet at the worst moment: the server has seated the player, but the phone has
    // not heard of it. The balance is noted before the close, so the 800 proves that there was a
    // seat to give up, and the 1000 at the end that it was.
    await phone.route('**/rpc/join_matchmaking', async route => {
      joins += 1
      const response = await route.fetch()
      stakes = balanceOf(standIn, player)!
      await close()
      await route.fulfill({ response })
    })
    await button(phone, 'Play').first().click()
    // Two taps that queued up on a busy phone.
    await button(phone, /^Play Beginners/).evaluate((play: HTMLElement) => [1, 2].forEach(() => play.click()))
    await expect.poll(() => stakes).toBe(800)
    expect(joins).toBe(1)
    await expect.poll(() => balanceOf(standIn, player)).toBe(1000)
  },
)

journey('a seat that can not be looked up is given up all the same', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newRichPlayer(standIn))
  // The first look fails at once and the second never ends. In both cases the phone must go on to
  // send the leave request, and the long timeout below leaves it time to stop waiting for the
  // second.
  for (const look of [(route: Route) => route.abort(), () => {}]) {
    await lookForPlayers(phone, 1)
    await sees(phone, '1 of 2 seated')
    await phone.route(ownSeatReads, look)
    await Promise.all([
      phone.waitForResponse(/leave_room_by_code/, { timeout: 20_000 }),
      phone.getByRole('button', { name: 'Close' }).last().click(),
    ])
    await phone.unrouteAll()
  }
})

journey(
  'a stake comes back before the bots come, though every answer takes 4.4 s',
  async ({ standIn, openPhone }) => {
    const player = newRichPlayer(standIn)
    const phone = await openPhone(player)
    await lookForPlayers(phone, 1)
    await sees(phone, '1 of 2 seated')
    // The server acts at once and the phone learns of it 4.4 s later. Two answers in a row take
    // 8.8 s, so the limit of 9 s below allows no third one before the stake is returned.
    await phone.route('**/rest/v1/**', async route => {
      const response = await route.fetch()
      await new Promise(resolve => setTimeout(resolve, 4_400))
      await route.fulfill({ response })
    })
    await press(phone, 'Leave the queue')
    await expect.poll(() => balanceOf(standIn, player), { timeout: 9_000 }).toBe(1000)
    // Some answers may still be waiting out their delay, and their handlers may fail once the
    // journey is over.
    await phone.unrouteAll({ behavior: 'ignoreErrors' })
  },
)

journey('without a network, a press to leave the queue fails at once', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newRichPlayer(standIn))
  await lookForPlayers(phone, 1)
  await sees(phone, '1 of 2 seated')
  await phone.context().setOffline(true)
  // The press comes only after the phone knows that it is offline. It must then fail within 3 s,
  // without waiting for a request to time out.
  await sees(phone, 'You are offline')
  await press(phone, 'Leave the queue')
  await phone.getByText('The table could not be ended.').waitFor({ timeout: 3_000 })
})

journey('a table that opens while the seat can not be looked up is kept', async ({ standIn, openPhone }) => {
  const [player, other] = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const phone = await openPhone(player)
  // Installed before the search, so that the phone's later attempts to leave can be brought
  // forward.
  await phone.clock.install()
  await lookForPlayers(phone, 0)
  await sees(phone, '1 of 2 seated')
  await phone.route(ownSeatReads, route => route.abort())
  await press(phone, 'Leave the queue')
  const room = liveRoomOf(standIn.db, player.id)!
  // The second player fills the table and the match starts, while the wish to leave is still
  // waiting for a look at the seat.
  perform({ ...standIn, player: null }, call => takeSeat(call, room, other.id))
  await sees(phone, 'Round 1')
  const left = phone.waitForRequest(/leave_room_by_code/, { timeout: 5_000 })
  // Moves the phone's clock on by 12 s in all, with half a second of real time after each jump for
  // requests to go out. That takes about 1.5 s, well within the 5 s for which a leave request is
  // watched.
  for (const _ of [1, 2, 3]) await Promise.all([phone.clock.fastForward(4_000), phone.waitForTimeout(500)])
  await expect(left).rejects.toThrow()
})

journey('a seat that is given up slowly does not take the next one along', async ({ standIn, openPhone }) => {
  const player = newRichPlayer(standIn)
  const phone = await openPhone(player)
  await lookForPlayers(phone, 1)
  await sees(phone, '1 of 2 seated')
  // Each look at the seat takes 2 s, so the new search below starts before the old seat has been
  // left.
  await phone.route(ownSeatReads, async route => {
    await new Promise(resolve => setTimeout(resolve, 2_000))
    await route.continue()
  })
  const left = phone.waitForResponse(/leave_room_by_code/)
  await phone.getByRole('button', { name: 'Close' }).last().click()
  await lookForPlayers(phone, 1)
  await left
  // One stake came back and one was taken, 1000 - 200 + 200 - 200. A balance of 1000 would mean
  // that the late leave took the new seat too.
  await expect.poll(() => balanceOf(standIn, player)).toBe(800)
  await sees(phone, '1 of 2 seated')
})

journey(
  'a join that seemed to fail leads to its table as soon as the seat is known',
  async ({ standIn, openPhone }) => {
    const [player, other] = [newRichPlayer(standIn), newRichPlayer(standIn)]
    const phone = await openPhone(player)
    standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/join_matchmaking' })
    await phone.route(ownSeatReads, route => route.abort())
    await lookForPlayers(phone, 0)
    await sees(phone, 'Could not find a table. Try again.')
    const room = liveRoomOf(standIn.db, player.id)!
    // The table is now full and starts, but the phone can't know while its looks are refused.
    // Ending the route is the only change before it must open the table by itself.
    perform({ ...standIn, player: null }, call => takeSeat(call, room, other.id))
    await phone.unroute(ownSeatReads)
    expect(await tableOf(phone)).toBe(`/table/chkobba/${room.code}`)
  },
)

journey.for(['Leave the queue', 'Close'])(
  '“%s” does not give up a match that has begun unnoticed',
  async (name, { standIn, openPhone }) => {
    const [player, other] = [newRichPlayer(standIn), newRichPlayer(standIn)]
    const phone = await openPhone(player)
    standIn.faults.switchOn('realtime-refused')
    await lookForPlayers(phone, 0)
    await sees(phone, '1 of 2 seated')
    // With realtime refused as well, the phone has no way left to hear that the match has begun,
    // and still shows the queue.
    for (const news of ['**/rpc/poll_matchmaking', '**/rest/v1/rooms?*']) {
      await phone.route(news, route => route.abort())
    }
    const room = () => liveRoomOf(standIn.db, player.id)!
    perform({ ...standIn, player: null }, call => takeSeat(call, room(), other.id))
    await expect.poll(() => room().status).toBe('playing')
    const { promise: failedLook, resolve: lookFails } = Promise.withResolvers<void>()
    // Tells when a first look at the seat has failed. Lifting the routes earlier could let that
    // look succeed, and the case of a failed one would not be tested.
    await phone.route(ownSeatReads, route => route.abort().then(lookFails))
    await button(phone, name).last().click()
    await failedLook
    // From here a new look can succeed. It must find the match playing and open it, where a blind
    // leave would have given it up.
    await phone.unrouteAll()
    expect(await tableOf(phone)).toBe(`/table/chkobba/${room().code}`)
  },
)
