import type { Page, Route } from 'playwright-core'
import { expect } from 'vitest'
import { position } from '@/games/chkobba/testPosition'
import { payoutForStake } from '@/model/points/economy'
import { movePoints } from '../server/progress/gamePoints'
import { tellPlayer } from '../server/realtime/appEvents'
import { leaveRoom } from '../server/rooms/rooms'
import type { StandIn } from '../server/standIn'
import { layoutFaults } from './inSight'
import { journey, newPlayer, type Player } from './journey'
import {
  answer,
  balanceOf,
  button,
  openTable,
  press,
  returnToFront,
  sees,
  setBalance,
  STAKE,
} from './onlineTable'

type Tools = { standIn: StandIn; openPhone: (player: Player) => Promise<Page> }

/**
 * Keeps the server from playing for a slow test. A journey that needs a deadline sets one over
 * this.
 */
const untimed = { turnDurationSeconds: null, turnExpiresAt: null }
const midRound = position({
  hands: ['5h Kc Qs Jc', 'As 4s Qh Jd'],
  table: '5d 7c 6s',
  deck: 'Kd Kh Ks Qd Jh Js',
  ...untimed,
})

/** Two phones at one table. */
async function sitDown({ standIn, openPhone }: Tools, quick = false) {
  const players = [newPlayer(standIn), newPlayer(standIn)]
  const table = openTable(standIn, { game: 'chkobba', players, quick })
  const phones = await Promise.all(players.map(player => openPhone(player)))
  await Promise.all(phones.map(phone => phone.goto(table.path)))
  // A change made before the live connection stands might pass a phone by, so both have to report
  // it before anything is laid.
  await Promise.all(phones.map(phone => sees(phone, /^Live$/)))
  return { players, phones, table }
}

journey(
  'strangers play to the end, the winner is paid, and the loser looks for another table',
  async ({ standIn, openPhone }) => {
    const { players, phones, table } = await sitDown({ standIn, openPhone }, true)
    const [one, other] = phones
    // The points in the cache must not be read again just because they have grown old.
    await one.clock.setFixedTime(Date.now())
    await sees(one, 'Round 1')
    table.lay(position({ hands: ['7d', 'Kc'], table: '7h 2s', scores: { nous: 10, houma: 4 }, ...untimed }))

    // Two presses make one move: the card from the hand, then the card it takes. The other
    // player's last card ends the match.
    await press(one, '7 of diamonds')
    await press(one, '7 of hearts')
    await press(other, 'King of clubs')
    await Promise.all(phones.map(phone => sees(phone, 'won the match')))
    // Both have paid the stake out of 1000, and the winner alone gets the payout on top.
    expect(players.map(player => balanceOf(standIn, player))).toEqual([
      1000 - STAKE + payoutForStake(STAKE),
      1000 - STAKE,
    ])

    // The phone's clock stands still, so its cached points never grow old. The new sum of 1050
    // shows only if the end of the match itself has them read again.
    await answer(one, 'Home')
    await one
      .getByLabel(/1,?050/)
      .first()
      .waitFor()
    await answer(other, 'Play again')
    await sees(other, '1 of 2 seated')

    // Opened again, the table waits for its match before it sends anybody home.
    const read = Promise.withResolvers<Route>()
    await one.route('**/rpc/read_player_chkobba', read.resolve, { times: 1 })
    await one.goto(table.path)
    // With the request held, the phone knows nothing yet of its match, which is the moment when it
    // might wrongly call the game over.
    const heldBack = await read.promise
    expect(await one.getByText('The game is over').count()).toBe(0)
    await heldBack.continue()
    await sees(one, 'won the match')
  },
)

journey(
  'a bot plays for who is away or has left, and gives the seat back',
  async ({ standIn, openPhone }) => {
    const { phones, table } = await sitDown({ standIn, openPhone })
    const [host, guest] = phones
    await press(guest, 'Start Chkobba')
    // The label is read before the card is thrown, to recognise the same card on the host's phone
    // afterwards.
    const firstCard = await button(guest, / of /).getAttribute('aria-label')
    await press(guest, 'Throw it')
    await button(host, firstCard!).waitFor()

    // The deadline is already reached when the position arrives, so the host's turn runs out at
    // once.
    table.lay({ ...midRound, turnExpiresAt: new Date().toISOString() })
    await sees(host, 'Time expired, a legal card was played automatically.')
    await press(guest, 'Ace of spades')
    await sees(host, 'Your turn')
    // The host misses another turn, and now has to ask for the seat back.
    table.runOut()
    await press(host, 'Take control')
    await button(host, 'Take control').waitFor({ state: 'detached' })

    await press(guest, 'Leave table')
    // The first press only opens a question; this one confirms it.
    await answer(guest, 'Leave table')
    await guest.waitForURL('**/home')
    // Leaving has not given the seat away: the same address brings the guest back to it.
    await guest.goto(table.path)
    await sees(guest, 'A bot is holding your seat until you return')

    await press(host, 'Leave table')
    // For the host the same question offers to close the table, which ends the game for the guest
    // too.
    await answer(host, 'Close table')
    await sees(guest, 'The host closed the table')
    await Promise.all(phones.map(phone => phone.waitForURL('**/home')))
  },
)

journey(
  'between rounds one player takes control and deals, and the other leaves',
  async ({ standIn, openPhone }) => {
    const { players, phones, table } = await sitDown({ standIn, openPhone })
    const [one, other] = phones
    // Starts from the same position each time, so it can end a second round as well. No seat has
    // the turn between rounds.
    const endRound = () => table.lay({ ...midRound, status: 'round_complete', turnSeat: null })
    table.lay(midRound)
    await press(one, 'Rules')
    await one.waitForURL('**/rules/chkobba')
    // The server takes the player out while their phone shows the rules, so the phone finds on its
    // return that the seat is no longer its own.
    table.serve(call => leaveRoom(call, table.room(), players[0].id))
    endRound()
    await button(other, 'Next round').waitFor()
    // The result waits behind the rules.
    await press(one, 'Back')

    await answer(one, 'Take control')
    // Aborted once, before it reaches the server: nothing has been dealt, the dialog stays open
    // with the error, and the next press can deal.
    await one.route('**/games/chkobba/next-round', route => route.abort(), { times: 1 })
    await answer(one, 'Next round')
    await one.getByRole('dialog').getByText('No connection to Tarvelo.').waitFor()
    await answer(one, 'Next round')
    await sees(other, 'Round 2')

    endRound()
    await answer(other, 'Leave table')
    // The result and the question both offer a button of this name, so the dialog is named to
    // press the right one.
    await other
      .getByRole('dialog', { name: 'Leave this live game?' })
      .getByRole('button', { name: 'Leave table' })
      .click()
    await other.waitForURL('**/home')
  },
)

journey(
  'a move whose answer is lost counts once, without live updates too',
  async ({ standIn, openPhone }) => {
    const { phones, table } = await sitDown({ standIn, openPhone })
    const [one, other] = phones
    table.lay(midRound)
    await sees(one, 'Your turn')
    // No event tells of this, and in their own turn a player's phone polls only every half minute.
    const state = { ...table.match(), roundNumber: 2, version: 2 }
    standIn.db.run('update matches set state = $state where room_id = $id', { id: table.room().id, state })
    await returnToFront(one)
    // Fifteen seconds are less than the half minute between polls, so only the return to the front
    // can have brought the new round in time.
    await one.getByText('Round 2').waitFor({ timeout: 15_000 })

    // Connections are refused before the old ones are cut; the other way round, a phone could slip
    // back in between.
    standIn.faults.switchOn('realtime-refused')
    standIn.realtime.cutConnections()
    await sees(other, /^Offline$/)

    // The server receives and plays the move, and only its answer is thrown away. The phone sees a
    // failed request for a move that counts.
    await one.route('**/games/chkobba/move', route => route.fetch().then(() => route.abort()), { times: 1 })
    await press(one, 'King of clubs')
    await sees(one, 'No connection to Tarvelo.')
    await sees(other, 'Your turn')
    // Version 2 was written above, so one move gives 3. A move that was sent again and counted
    // twice would give 4.
    expect(table.match()).toMatchObject({ version: 3 })

    standIn.faults.switchOff('realtime-refused')
    await other.reload()
    await press(other, 'Ace of spades')
    await sees(one, 'Your turn')
  },
)

journey('a friend is let in, and sees reactions and gifts but no hand', async ({ standIn, openPhone }) => {
  const { players, phones, table } = await sitDown({ standIn, openPhone })
  const [one, other] = phones
  // A sheet that was opened over the bare table stays open when the cards come.
  await press(other, 'Reactions and gifts')
  table.lay(midRound)
  await sees(other, 'Round 1')
  await other.getByRole('dialog').getByText('Gifts', { exact: true }).click()
  await other.keyboard.press('Escape')
  const friend = newPlayer(standIn)
  // Written straight into the database as accepted, which spares both phones the way through a
  // request.
  const friendship = { requester_id: friend.id, addressee_id: players[0].id, status: 'accepted' }
  standIn.db.insert('friendships', { id: crypto.randomUUID(), ...friendship })
  const watcher = await openPhone(friend)
  await watcher.goto('/friends')
  await press(watcher, /^Watch: /)
  await press(one, 'Approve')
  await sees(watcher, `Watching ${players[0].username}`)
  await sees(watcher, /^Live$/)
  await other.getByLabel(`${friend.username} is watching`).waitFor()
  // The King of clubs is in the hand of the player being watched. The table is live by now, so a
  // card that leaked would already be drawn.
  expect(await button(watcher, 'King of clubs').count()).toBe(0)

  // Looks on the other player's phone and the friend's at once. It is started before the press, as
  // a reaction does not stay.
  const allSee = (find: (phone: Page) => ReturnType<Page['locator']>) =>
    Promise.all([other, watcher].map(phone => find(phone).first().waitFor()))
  await press(one, 'Reactions and gifts')
  await Promise.all([allSee(phone => phone.getByLabel('Well played')), press(one, 'Well played')])
  await one.getByRole('dialog').waitFor({ state: 'detached' })
  await press(one, 'Reactions and gifts')
  await one.getByText('Gifts', { exact: true }).click()
  // The rose takes nearly the last points, and nothing is heard of it: it alone can be sent again, and is paid once.
  setBalance(standIn, players[0], 105)
  // The rose costs 100 of the 105 points. The server takes them, but neither the answer nor a live
  // event tells the phone, which cannot know whether it has paid.
  standIn.faults.switchOn('answer-lost', { path: '/api/mobile/v1/games/chkobba/gift' })
  standIn.faults.switchOn('realtime-silent')
  await press(one, 'Send Rose for 100 points')
  await sees(one, 'it is never paid twice')
  standIn.faults.switchOff('answer-lost')
  standIn.faults.switchOff('realtime-silent')
  await one.setViewportSize({ width: 360, height: 568 })
  const noAnswer = one.getByText('it is never paid twice')
  // Polled, because the sheet needs a moment to settle into the smaller screen, where the long
  // message still has to fit.
  await expect.poll(() => layoutFaults({ controls: [], shown: [noAnswer] })).toEqual([])
  // Makes the phone read its balance of 5, too little for another rose. The unanswered one can be
  // sent all the same.
  table.serve(call => tellPlayer(call, players[0].id, 'balance'))
  await sees(one, 'You have 5 game points.')
  await Promise.all([sees(one, `Rose from ${players[0].username}`), press(one, 'Send Rose for 100 points')])
  await one.getByRole('dialog').waitFor({ state: 'detached' })
  // The rose arrived on the second press, and the points are still 105 less 100: it was paid once.
  expect(balanceOf(standIn, players[0])).toBe(5)

  // Enough for two bouquets, of which one is paid.
  table.serve(call => movePoints(call, players[0].id, 20_000))
  await press(one, 'Reactions and gifts')
  const caption = `Flowers from ${players[0].username} to ${players[1].username}`
  // Outside the root, the screen reader's copy stays.
  const scene = (phone: Page) => phone.locator('#root').getByText(caption)
  await Promise.all([allSee(scene), press(one, 'Send Bouquet for 10,000 points')])

  await press(watcher, 'Stop watching')
  await watcher.waitForURL('**/friends')
  await other.getByLabel('is watching').waitFor({ state: 'detached' })
  await scene(other).waitFor({ state: 'detached' })
  // The 5 points and the 20,000 make 20,005, and one bouquet leaves 10,005. A second payment would
  // have left 5.
  expect(balanceOf(standIn, players[0])).toBe(10_005)
})

journey(
  'a late answer to a leave does not take the player out of the next game',
  async ({ standIn, openPhone }) => {
    const players = [newPlayer(standIn), newPlayer(standIn)]
    openTable(standIn, { game: 'chkobba', players })
    const phone = await openPhone(players[0])
    await press(phone, 'Resume')
    await sees(phone, /^Live$/)
    const { promise: answered, resolve: release } = Promise.withResolvers<void>()
    // The server carries out the leave at once, and only the phone's answer is kept until it is
    // released below.
    await phone.route('**/rpc/leave_room_by_code', async route => {
      const response = await route.fetch()
      await answered
      await route.fulfill({ response })
    })
    await press(phone, 'Leave table')
    await answer(phone, 'Leave table')
    // The player does not wait for the answer, and is in a practice game by the time it comes.
    await phone.goBack()
    await phone.waitForURL('**/home')
    await button(phone, 'Practice').first().click()
    await phone.waitForURL('**/games/chkobba/practice')
    // Reading the points shows that the phone has dealt with the late answer. Only then does an
    // unchanged path mean that it led nowhere.
    await Promise.all([phone.waitForResponse(/read_my_game_points/), release()])
    expect(new URL(phone.url()).pathname).toBe('/games/chkobba/practice')
  },
)
