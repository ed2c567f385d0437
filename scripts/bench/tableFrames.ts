/**
 * Measures a full card table on a slow processor: how evenly frames come while cards are dealt, and how much
 * script runs while the table waits for its player. `npm run bench:table -- http://localhost:8081` asks the
 * gallery of another server.
 */
import { chromium, type Page } from 'playwright-core'
import { findBrowser } from '../browser'

const SLOWED = 4
const DEALS = 5
const DEAL_EVERY_MS = 3000
/** Until the last of eight cards has come to rest. */
const DEAL_MS = 1150
const IDLE_MS = 5000
/** The server builds the page when it is first asked for. */
const BUILD_MS = 300_000

const origin = process.argv[2] ?? 'http://localhost:8081'
const table = (query: string) => `${origin}/gallery?page=tables&game=belote&players=4&${query}`

const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: ['--disable-gpu', '--disable-quic'],
})

const dealt = await onSlowTable(`deal=${DEAL_EVERY_MS}`, frameTimes)
const late = dealt.filter(ms => ms > 17).length
console.log(`dealing, processor slowed ${SLOWED} times: ${dealt.length} frames`)
console.log(`  longest ${Math.max(...dealt).toFixed(1)} ms (at most 33)`)
console.log(`  over 17 ms: ${((100 * late) / dealt.length).toFixed(1)} % (under 2)`)

const idle = await onSlowTable('left=12000', scriptTime)
console.log(`waiting for the player, clock still: ${idle.toFixed(1)} ms of script in ${IDLE_MS / 1000} s`)

await browser.close()

async function onSlowTable<Figure>(query: string, measure: (page: Page) => Promise<Figure>): Promise<Figure> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  // Built as players get it, without the checks of development.
  await page.route('**/entry.bundle?*', route =>
    route.continue({
      url: route.request().url().replace('dev=true&hot=true&lazy=true', 'dev=false&lazy=false'),
    }),
  )
  const built = page.waitForResponse(/entry\.bundle/, { timeout: BUILD_MS })
  await page.goto(table(query), { timeout: BUILD_MS })
  const answer = await built
  if (!answer.ok()) throw new Error(`The gallery can't be built: ${(await answer.text()).slice(0, 500)}`)
  await page.getByLabel('Leave table').waitFor()
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED })
  await page.waitForTimeout(DEAL_EVERY_MS)
  const figure = await measure(page)
  await page.close()
  return figure
}

/** The time from each frame to the next, over a few deals. */
async function frameTimes(page: Page): Promise<number[]> {
  const times: number[] = []
  for (let deal = 0; deal < DEALS; deal++) times.push(...(await page.evaluate(oneDeal, DEAL_MS)))
  return times
}

async function oneDeal(lasting: number): Promise<number[]> {
  await new Promise(begun => document.addEventListener('animationstart', begun, { once: true }))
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
