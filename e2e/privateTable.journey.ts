/*
 * Follows a private table from the wizard to its start or its closing, with a host and mostly a
 * friend in browsers of their own. What the players see is held against the server's own records
 * of rooms and balances, because a stake is taken when a seat is and must come back when the seat
 * is given up. Faults switched on at the server, and requests that are held in the browser, show
 * how the phones recover when an answer fails or gets lost. A rich player starts with 1000 game
 * points.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { HOST_SILENCE, liveRoomOf } from '../server/rooms/rooms'
import type { StandIn } from '../server/standIn'
import { journey, newRichPlayer } from './journey'
import {
  answer,
  balanceOf,
  button,
  choose,
  openWaitingRoom,
  press,
  sees,
  setBalance,
  STAKE,
} from './onlineTable'

/**
 * Puts the room straight on the server and returns its code, for journeys that are not about the
 * wizard.
 */
const setTable = (standIn: StandIn, host: { id: string }, seats: number) =>
  openWaitingRoom(standIn, host, 'chkobba', seats).code

async function join(phone: Page, code: string) {
  await phone.getByRole('textbox', { name: 'Room code' }).fill(code)
  await press(phone, 'Join table')
}

journey(
  'the wizard leads back to what is wrong, then opens the table as chosen',
  async ({ standIn, openPhone }) => {
    const player = newRichPlayer(standIn)
    const host = await openPhone(player)
    // The fault is used up after two requests, so 'Try again' gets a real answer.
    standIn.faults.switchOn('backend-down', { path: '/rest/v1/game_launch_preferences', times: 2 })
    await press(host, 'With friends: Chkobba')
    await sees(host, 'Could not load your house rules')
    await press(host, 'Try again')
    const name = host.getByRole('textbox', { name: 'Table name' })
    // The name is refused for its '#', but only at 'Start now', two steps later. The wizard then
    // has to lead back to this field.
    await name.fill('Table #1')
    await choose(host, /^1,000 game points/)
    await press(host, 'Next')
    await choose(host, '21 points')
    await choose(host, 'Turn timer: Off')
    await press(host, 'Start now')
    await sees(host, 'Use 2–48 Arabic or Latin letters')

    // The spaces around the name and the double ones inside it must be gone in the room: 'Kahwet
    // El Houma'.
    await name.fill('  Kahwet   El Houma ')
    // The points drop behind the phone's back, after 1,000 was chosen: 1000 - 600 leaves the
    // player 400 short. With the stake of 500 chosen next, 100 remain.
    setBalance(standIn, player, 600)
    await press(host, 'Start now')
    await sees(host, 'Not enough game points for that stake.')
    await sees(host, '400 short')

    await choose(host, /^500 game points/)
    // The clock must be in place before the table opens, or the timer of its heartbeat would run
    // on real time and fastForward could not reach it.
    await host.clock.install()
    const heartbeat = () => host.waitForResponse(/heartbeat_room_host/)
    await Promise.all([heartbeat(), press(host, 'Start now')])
    await sees(host, '1/2 players seated')
    expect(await button(host, 'Start table').isDisabled()).toBe(true)
    expect(liveRoomOf(standIn.db, player.id)).toMatchObject({
      name: 'Kahwet El Houma',
      stake_points: 500,
      rules: { target: 21, turnSeconds: 0 },
    })
    expect(balanceOf(standIn, player)).toBe(100)

    // The next heartbeat comes well before the server would close the table.
    await Promise.all([heartbeat(), host.clock.fastForward(HOST_SILENCE / 3)])

    await press(host, 'Close table')
    await answer(host, 'Close table')
    await press(host, 'With friends')
    await press(host, 'Next')
    await host.getByRole('radio', { name: '21 points', checked: true }).waitFor()
  },
)

journey('a launch or a join whose answer is lost still shows its table', async ({ standIn, openPhone }) => {
  // No event tells the phones of their seats and stakes.
  standIn.faults.switchOn('realtime-refused')
  const players = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const [host, friend] = await Promise.all(players.map(player => openPhone(player)))
  await press(host, 'With friends: Chkobba')
  await press(host, 'Next')
  await choose(host, '21 points')
  await button(host, 'Back').last().click()
  // The request is never answered, and the launch must not wait for it. It stays that way to the
  // end, so the 21 points that the wizard still shows there do not depend on its answer.
  await host.route('**/game_launch_preferences?*', () => {})
  // The server opens the table and takes the stake, and only its answer is lost. The shortage
  // appears because the points that are left no longer cover the same stake again.
  standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/launch_room' })
  await press(host, 'Start now')
  await sees(host, `${STAKE} short`)
  await button(host, 'Return to table').waitFor()
  expect(await host.getByText('We could not save these choices').count()).toBe(0)

  await press(friend, 'Play online')
  standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/join_room' })
  // The wait begins before the join is sent, so that the reading of the points that follows it
  // can't be missed.
  await Promise.all([
    friend.waitForResponse(/read_my_game_points/),
    join(friend, liveRoomOf(standIn.db, players[0].id)!.code),
  ])
  await button(friend, 'Return to table').waitFor()

  await press(host, 'Return to table')
  await press(host, 'Close table')
  await answer(host, 'Close table')
  await press(host, 'With friends')
  await press(host, 'Next')
  await host.getByRole('radio', { name: '21 points', checked: true }).waitFor()
})

journey('a friend types the code, hears of new rules, and is dealt in', async ({ standIn, openPhone }) => {
  const players = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const [host, friend] = await Promise.all(players.map(player => openPhone(player)))
  const code = setTable(standIn, players[0], 2)
  await Promise.all([host.goto(`/match/${code}`), friend.goto('/lobby')])
  await join(friend, 'NO0NE')
  await sees(friend, 'Room NO0NE was not found')
  // Codes are accepted in small letters too.
  await join(friend, code.toLowerCase())
  await sees(friend, '2/2 players seated')

  await press(host, 'Edit rules')
  await choose(host, '31 points')
  // The friend's phone is watched from before the rules are saved, since a notice may be gone
  // again soon.
  await Promise.all([sees(friend, 'The host updated the house rules.'), answer(host, 'Save rules')])
  await sees(friend, '31 points')

  await press(host, 'Start table')
  await Promise.all([host, friend].map(phone => phone.waitForURL(`**/table/chkobba/${code}`)))
})

journey(
  'a friend comes by the link and changes sides; leaving and closing cost nothing',
  async ({ standIn, openPhone }) => {
    const players = [newRichPlayer(standIn), newRichPlayer(standIn)]
    const balances = () => players.map(player => balanceOf(standIn, player))
    const [host, friend] = await Promise.all(players.map(player => openPhone(player)))
    const code = setTable(standIn, players[0], 4)
    // The invite link is read back from the clipboard, which the browser allows only with these
    // permissions.
    await host.context().grantPermissions(['clipboard-read', 'clipboard-write'])
    await host.goto(`/match/${code}`)
    await press(host, 'Show the invite QR code')
    await answer(host, 'Copy invite link')
    await sees(host, 'Link copied')
    await host.keyboard.press('Escape')
    await friend.goto(await host.evaluate(() => navigator.clipboard.readText()))
    await press(friend, 'Join table')
    // Looks at the host's screen, so the friend's change of sides must have travelled through the
    // server.
    const seatAmong = (team: string) => host.getByLabel(team, { exact: true }).getByText(players[1].username)
    await seatAmong('Houma').waitFor()
    await button(friend, 'Sit here').first().click()
    await seatAmong('A7na').waitFor()

    await press(friend, 'Leave table')
    await sees(host, '1/4 players seated')
    // Only the friend has left: that stake is back, while the host's stays with the open table
    // until it is closed.
    expect(balances()).toEqual([1000 - STAKE, 1000])

    await friend.waitForURL('**/lobby')
    await join(friend, code)
    await sees(friend, '2/4 players seated')
    await press(host, 'Close table')
    await Promise.all([sees(friend, 'The host closed the table'), answer(host, 'Close table')])
    await Promise.all([host, friend].map(phone => button(phone, 'With friends').waitFor()))
    expect(balances()).toEqual([1000, 1000])
  },
)
