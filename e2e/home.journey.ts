import type { Locator } from 'playwright-core'
import { expect } from 'vitest'
import { readGamePoints } from '../server/progress/gamePoints'
import { countWinnings } from '../server/progress/weeks'
import { journey, newPlayer } from './journey'
import { button, sees } from './onlineTable'

/**
 * Without a box the result is NaN, which fails a comparison, so a poll goes on until the element
 * has a place.
 */
const leftOf = async (element: Locator) => (await element.boundingBox())?.x ?? NaN

journey(
  'the daily claim comes up by itself, survives a failure, pays and leaves',
  async ({ standIn, openPhone }) => {
    const player = newPlayer(standIn, { claimedToday: false })
    // Read before the claim, since it is the amount of the next claim and paying this one may
    // change it.
    const { nextClaimPoints } = readGamePoints(standIn.db, player.id)
    const phone = await openPhone(player)
    const claim = button(phone, 'Claim 100 to 200 points')

    // The fault lasts for one request: the first press fails and the second is paid.
    standIn.faults.switchOn('backend-down', { path: '/rest/v1/rpc/claim_daily', times: 1 })
    await claim.click()
    await sees(phone, "Could not claim today's points. Try again.")
    await claim.click()
    await sees(phone, `+${nextClaimPoints} game points`)
    await phone.waitForURL('**/home')
    await button(phone, 'Daily points: Claimed today').waitFor()
    // A dismissal is kept under a key containing 'daily-claim', as the next journey shows. A paid
    // claim must leave no such key behind.
    expect(await phone.evaluate(() => Object.keys(localStorage).join())).not.toContain('daily-claim')
  },
)

journey('"Later" holds for the day, also after a restart', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn, { claimedToday: false }))
  await button(phone, 'Later').click()
  await phone.waitForURL('**/home')

  // The prompt has decided once it has read the storage.
  await phone.addInitScript(`
    const read = Storage.prototype.getItem
    Storage.prototype.getItem = function (key) {
      if (key.startsWith('Tarvelo-daily-claim:')) window.dismissal = read.call(this, key)
      return read.call(this, key)
    }`)
  // The script above works from this load on and notes what the page reads under the dismissal
  // key.
  await phone.reload()
  await phone.waitForFunction('window.dismissal === "dismissed"')
  // The dismissal keeps the prompt from coming up by itself; the button on home still leads to the
  // claim.
  await button(phone, 'Daily points: Claim now').click()
  await phone.waitForURL('**/daily-claim')
})

journey('after failed requests, home shows only what is known', async ({ standIn, openPhone }) => {
  standIn.faults.switchOn('realtime-refused')
  standIn.faults.switchOn('backend-down', { path: '/rest/v1/rpc/read_my_loyalty_balances', times: 3 })
  standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/claim_daily' })
  const phone = await openPhone(newPlayer(standIn, { claimedToday: false }))
  // The fault goes off after three failed requests, so this waits until they have been used up
  // before the page is judged.
  await expect.poll(() => standIn.faults.isOn('backend-down')).toBe(false)

  // The claim is paid, and neither its answer nor an event says so.
  await button(phone, 'Claim 100 to 200 points').click()
  await button(phone, 'Claimed today').waitFor()
  await button(phone, 'Close').last().click()
  // The balance was never received, so an ellipsis stands in its place and not a number such as 0.
  await button(phone, 'Fidelity points: …').waitFor()
})

journey('a win puts a player on the podium, under the name they choose', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  const phone = await openPhone(player)
  await button(phone, 'Champions').click()
  await button(phone, 'Your rank: not ranked yet. Play now').click()
  await phone.waitForURL('**/home')
  // Books the winnings straight on the server, after the page has shown the player without a rank.
  // The podium must take them in when it is opened again.
  countWinnings(standIn.db, player.id, 13_000)
  await button(phone, 'Champions').click()
  await phone.getByLabel(`First place: ${player.username}, You, 13,000 game points`).waitFor()

  await button(phone, 'Profile').last().click()
  await button(phone, 'Edit profile').click()
  await phone.getByLabel('Display name').fill('  Lella Zohra ')
  await phone.getByLabel('Username').fill('Amira')
  await button(phone, 'Save profile').click()
  await sees(phone, 'That username is already taken.')
  await phone.getByLabel('Username').fill('Zohra')
  let saves = 0
  await phone.route('**/rpc/update_own_profile', async route => {
    // Presses Enter again while the first save is held here on its way out. A second request would
    // come through this route too and raise the count to 2.
    if (++saves === 1) await phone.getByLabel('Username').press('Enter')
    await route.continue()
  })
  await phone.getByLabel('Username').press('Enter')
  await phone.getByText('@zohra').waitFor()
  expect(saves).toBe(1)
  await button(phone, 'Back').click()
  await phone.getByLabel('First place: Lella Zohra, You').waitFor()
})

journey('a player leafs through their matches and logs out', async ({ openPhone }) => {
  const phone = await openPhone({ username: 'amira' })
  await button(phone, 'Profile').click()
  await phone.getByLabel('Member of the week: earned. Top 3 of the week 4 times.').waitFor()
  // The matches come in tens. `nth` counts from 0, so `nth(10)` below is the eleventh, which needs
  // the next ten to be loaded.
  await button(phone, 'Load 10 more').click()
  await phone
    .getByLabel(/^(Won|Lost): /)
    .nth(10)
    .waitFor()
  await button(phone, 'Log out').click()
  await sees(phone, 'Welcome, Guest')
})

journey(
  'a wide window keeps a column, the head folds, an Arabic name is an island',
  async ({ openPhone }) => {
    const phone = await openPhone({ username: 'khadija' })
    await phone.setViewportSize({ width: 1440, height: 568 })
    await button(phone, 'Daily points: Claimed today').waitFor()
    // In a window 1440 wide, a first tab more than 300 from the left shows that the content keeps
    // to a column and does not stretch to the edges.
    await expect.poll(() => leftOf(phone.getByRole('tab', { name: 'Home' }))).toBeGreaterThan(300)

    // The sheet's first button stands 22 below its edge, and the head bar is 64 high.
    const { y } = (await button(phone, 'Play online').boundingBox())!
    await phone.mouse.move(720, y)
    // Scrolls until the sheet's edge meets the lower side of the head bar. With the button at y
    // 400, the edge is at 378 and the distance is 378 - 64 = 314.
    await phone.mouse.wheel(0, y - 22 - 64)
    const pointsPill = button(phone, /3,620/).first().locator('..')
    await expect
      .poll(() => pointsPill.evaluate(pill => Number(getComputedStyle(pill).opacity)))
      .toBeGreaterThan(0.95)

    await button(phone, 'With friends: Chkobba').click()
    await button(phone, 'Start now').click()
    await button(phone, 'Close table').waitFor()
    const title = phone.getByText('خديجة بن عمار’s Chkobba game').last()
    // The name is set apart in a `bdi` and must begin exactly where the title begins. If its
    // direction spread to the whole line, the name would move away from the left edge.
    await expect.poll(async () => (await leftOf(title.locator('bdi'))) - (await leftOf(title))).toBe(0)
  },
)

journey(
  'a backend without weeks shows a guest the board of all time alone',
  async ({ standIn, openPhone }) => {
    standIn.faults.switchOn('weekly-board-missing')
    const phone = await openPhone()
    await phone.goto('/champs')
    await phone.getByLabel('First place: Nour Chebbi, 6,120 game points').waitFor()
    await phone.getByLabel(/^Rank 50: /).waitFor()
    // Counted after rank 50 is there, so the tab is missing from a loaded board and not from one
    // still loading.
    expect(await phone.getByRole('tab', { name: 'This week' }).count()).toBe(0)
    standIn.faults.switchOff('weekly-board-missing')
  },
)
