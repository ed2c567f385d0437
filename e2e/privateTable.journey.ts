import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { HOST_SILENCE, liveRoomOf, openRoom } from '../server/rooms/rooms'
import type { StandIn } from '../server/standIn'
import { perform } from '../server/state/perform'
import { journey, newPlayer } from './journey'
import { answer, balanceOf, button, press, sees, STAKE } from './onlineTable'

function setBalance({ db }: StandIn, { id }: { id: string }, balance: number) {
  db.run('update game_points set balance = $balance where user_id = $id', { id, balance })
}

function newRichPlayer(standIn: StandIn) {
  const player = newPlayer(standIn)
  setBalance(standIn, player, 1000)
  return player
}

/** A chkobba table at which only its host sits so far. */
const setTable = (standIn: StandIn, host: { id: string }, seats: number) =>
  perform({ ...standIn, player: null }, call =>
    openRoom(call, host.id, {
      game_key: 'chkobba',
      name: 'Kahwet El Houma',
      rules: defaultLaunchRules('chkobba', seats),
      stake_points: STAKE,
      target_players: seats,
    }),
  ).code

const choose = (phone: Page, name: string | RegExp) => phone.getByRole('radio', { name }).click()

async function join(phone: Page, code: string) {
  await phone.getByRole('textbox', { name: 'Room code' }).fill(code)
  await press(phone, 'Join table')
}

journey(
  'the wizard leads back to what is wrong, then opens the table as chosen',
  async ({ standIn, openPhone }) => {
    const player = newRichPlayer(standIn)
    const host = await openPhone(player)
    standIn.faults.switchOn('backend-down', { path: '/rest/v1/game_launch_preferences', times: 2 })
    await press(host, 'With friends: Chkobba')
    await sees(host, 'Could not load your house rules')
    await press(host, 'Try again')
    const name = host.getByRole('textbox', { name: 'Table name' })
    await name.fill('Table #1')
    await choose(host, /^1,000 game points/)
    await press(host, 'Next')
    await choose(host, '21 points')
    await choose(host, 'Turn timer: Off')
    await press(host, 'Start now')
    await sees(host, 'Use 2–48 Arabic or Latin letters')

    await name.fill('  Kahwet   El Houma ')
    setBalance(standIn, player, 600)
    await press(host, 'Start now')
    await sees(host, 'Not enough game points for that stake.')
    await sees(host, '400 short')

    await choose(host, /^500 game points/)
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

    // The host is heard again well before the server would close the table.
    await Promise.all([heartbeat(), host.clock.fastForward(HOST_SILENCE / 3)])
  },
)

journey('a friend types the code, hears of new rules, and is dealt in', async ({ standIn, openPhone }) => {
  const players = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const [host, friend] = await Promise.all(players.map(player => openPhone(player)))
  const code = setTable(standIn, players[0], 2)
  await Promise.all([host.goto(`/match/${code}`), friend.goto('/lobby')])
  await join(friend, 'NO0NE')
  await sees(friend, 'Room NO0NE was not found')
  await join(friend, code.toLowerCase())
  await sees(friend, '2/2 players seated')

  await press(host, 'Edit rules')
  await choose(host, '31 points')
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
    await Promise.all([host.goto(`/match/${code}`), friend.goto(`/lobby?room=${code}`)])
    await press(friend, 'Join table')
    const seatAmong = (team: string) => host.getByLabel(team, { exact: true }).getByText(players[1].username)
    await seatAmong('Houma').waitFor()
    await button(friend, 'Sit here').first().click()
    await seatAmong('A7na').waitFor()

    await press(friend, 'Leave table')
    await sees(host, '1/4 players seated')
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
