import type { Page } from 'playwright-core'
import { beforeEach, expect } from 'vitest'
import { queueTimes } from '../server/matchmaking'
import type { StandIn } from '../server/standIn'
import { journey, newPlayer } from './journey'

beforeEach(() => {
  queueTimes.fill = 60_000
})

function newRichPlayer(standIn: StandIn) {
  const player = newPlayer(standIn)
  standIn.db.run('update game_points set balance = 1000 where user_id = $id', player)
  return player
}

const balanceOf = ({ db }: StandIn, player: { id: string }) =>
  db.get<{ balance: number }>('select balance from game_points where user_id = $id', player)?.balance

/** Opens the sheet of a game, by its place on the home tab, and puts down the lowest stake. */
async function lookForPlayers(phone: Page, game: number) {
  await phone.getByRole('button', { name: 'Play', exact: true }).nth(game).click()
  await phone.getByRole('button', { name: /^Play Beginners/ }).click()
}

const sees = (phone: Page, text: string) => phone.getByText(text).first().waitFor()
const tableOf = async (phone: Page) => {
  await phone.waitForURL(/\/table\//)
  return new URL(phone.url()).pathname
}

journey('two players with the same wish sit down at one table', async ({ standIn, openPhone }) => {
  const [one, other] = await Promise.all([1, 2].map(() => openPhone(newRichPlayer(standIn))))
  await lookForPlayers(one, 0)
  await sees(one, '1 of 2 seated')
  await lookForPlayers(other, 0)
  await sees(one, '2 of 2 seated')
  const table = await tableOf(one)
  expect(table).toMatch(/^\/table\/chkobba\/\w{5}$/)
  expect(await tableOf(other)).toBe(table)
})

journey('nobody else comes: the café fills the chairs one by one', async ({ standIn, openPhone }) => {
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
    await lookForPlayers(phone, 0)
    await sees(phone, '1 of 2 seated')
    expect(balanceOf(standIn, player)).toBe(800)
    await close()
    await expect.poll(() => balanceOf(standIn, player)).toBe(1000)

    let stakes = 0
    await phone.route('**/rpc/join_matchmaking', async route => {
      const response = await route.fetch()
      stakes = balanceOf(standIn, player)!
      await close()
      await route.fulfill({ response })
    })
    await lookForPlayers(phone, 0)
    await expect.poll(() => stakes).toBe(800)
    await expect.poll(() => balanceOf(standIn, player)).toBe(1000)
  },
)
