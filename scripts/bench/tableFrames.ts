import type { Browser, Page } from 'playwright-core'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { openSlowPage, PHONE, SLOWED } from './slowPhone'

const DEALS = 5
const PLAY_MS = 30_000
const IDLE_MS = 5000

/** Sits down at full practice tables: how evenly do frames come, and how much script runs while nothing happens? */
export async function benchTable(browser: Browser, origin: string) {
  async function atTable(game: GameKey, turnSeconds: number, measure: (page: Page) => Promise<void>) {
    const phone = await browser.newContext(PHONE)
    const setup = { difficulty: 'hard', players: 4, rules: { ...defaultLaunchRules(game, 4), turnSeconds } }
    await phone.addInitScript(
      ([key, text]) => localStorage.setItem(key, text),
      [`Tarvelo:practice-setup:${game}`, JSON.stringify(setup)],
    )
    const page = await openSlowPage(phone)
    // The work that follows every start must be over before anything is measured.
    const fetched = page.waitForRequest('**/files.json')
    await page.goto(`${origin}/games/${game}/practice`)
    await fetched
    await page.waitForTimeout(8000)
    await page.getByRole('button', { name: 'Start practice' }).click()
    await page.getByRole('button', { name: 'Leave table' }).waitFor()
    await measure(page)
    await phone.close()
  }

  console.log(`tables of four, processor slowed ${SLOWED} times:`)
  await atTable('belote', 30, page => measureDeals(page, 'belote'))
  await atTable('chkobba', 30, page => measureDeals(page, 'chkobba'))
  // The clock plays for the player, so that nothing but the table runs in the page.
  await atTable('chkobba', 5, async page => {
    await page.waitForTimeout(3000)
    reportFrames('chkobba, half a minute of play', await page.evaluate(frameTimes, PLAY_MS))
  })
  await atTable('chkobba', 0, async page => {
    await page.getByText('Your turn').waitFor()
    await page.waitForTimeout(4000)
    console.log(
      `  waiting for the player: ${(await scriptTime(page)).toFixed(1)} ms of script in ${IDLE_MS / 1000} s`,
    )
  })
}

function reportFrames(what: string, times: number[]) {
  const late = (100 * times.filter(ms => ms > 17).length) / times.length
  console.log(
    `  ${what}: ${times.length} frames, the longest ${Math.max(...times).toFixed(0)} ms (at most 33), ` +
      `${late.toFixed(1)} % over 17 ms (under 2)`,
  )
}

async function measureDeals(page: Page, game: GameKey) {
  const deals: Deal[] = []
  while (deals.length < DEALS) {
    await page.getByRole('button', { name: 'New game' }).click()
    await page.waitForTimeout(1000)
    deals.push(await page.getByRole('dialog').getByRole('button', { name: 'New game' }).evaluate(dealAnew))
  }
  const cards = deals.reduce((sum, deal) => sum + deal.cards, 0)
  reportFrames(
    `${game}, while ${cards} cards are dealt`,
    deals.flatMap(deal => deal.during),
  )
  const longest = Math.max(...deals.flatMap(deal => deal.before))
  console.log(`    from the tap until the first card moves: the longest ${longest.toFixed(0)} ms`)
}

type Deal = { cards: number; landed: number; before: number[]; during: number[] }

/** Runs in the page: presses the button, and times all frames until the last card of the hand has come to rest. */
async function dealAnew(button: HTMLElement): Promise<Deal> {
  const deal: Deal = { cards: 0, landed: 0, before: [], during: [] }
  const listening = new AbortController()
  for (const type of ['animationstart', 'animationend', 'animationcancel']) {
    document.addEventListener(
      type,
      ({ target }) => {
        // Of all that is animated, only a card of the hand is a button that shows a picture.
        if (!(target as Element).querySelector(':scope > button > [role=img]')) return
        if (type === 'animationstart') deal.cards++
        else deal.landed++
      },
      { signal: listening.signal },
    )
  }

  const begun = await new Promise(requestAnimationFrame)
  button.click()
  for (let last = begun; deal.landed < Math.max(1, deal.cards);) {
    if (last - begun > 15_000) throw new Error('No card was seen to be dealt.')
    const times = deal.cards > 0 ? deal.during : deal.before
    const now = await new Promise(requestAnimationFrame)
    times.push(now - last)
    last = now
  }
  listening.abort()
  return deal
}

/** Runs in the page: the time from each frame to the next. */
async function frameTimes(lasting: number): Promise<number[]> {
  const times: number[] = []
  let last = await new Promise(requestAnimationFrame)
  for (let left = lasting; left > 0; left -= times[times.length - 1]) {
    const now = await new Promise(requestAnimationFrame)
    times.push(now - last)
    last = now
  }
  return times
}

async function scriptTime(page: Page): Promise<number> {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Performance.enable')
  const read = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics')
    return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0)
  }
  const before = await read()
  await page.waitForTimeout(IDLE_MS)
  return (await read()) - before
}
