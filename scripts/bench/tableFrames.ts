import type { Browser, Page } from 'playwright-core'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { openSlowPage, PHONE, SLOWED } from './slowPhone'

const DEALS = 5
/** Until the last of eight cards has come to rest. */
const DEAL_MS = 1150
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
  await atTable('belote', 30, async page => {
    const times: number[] = []
    for (let deal = 0; deal < DEALS; deal++) times.push(...(await dealAnew(page)))
    reportFrames('belote, while the hand is dealt', times)
  })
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

async function dealAnew(page: Page) {
  await page.getByRole('button', { name: 'New game' }).click()
  await page.waitForTimeout(1000)
  await page
    .getByRole('dialog')
    .getByRole('button', { name: 'New game' })
    .evaluate(async button => {
      const begun = new Promise(resolve =>
        document.addEventListener('animationstart', resolve, { once: true }),
      )
      ;(button as HTMLElement).click()
      await begun
    })
  return page.evaluate(frameTimes, DEAL_MS)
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
