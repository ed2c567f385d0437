/*
 * Compares the start of the home tab with that of a page holding little but libraries, both on a
 * slowed processor. The bare page is built and served on its own, then one signed-in browser
 * context opens the two by turns. The home tab fails if it loads too much script or stands too
 * late beside the bare page.
 */
import type { Browser, BrowserContext } from 'playwright-core'
import { startStandIn } from '../../server/standIn'
import { run } from '../command'
import { FIRST_SCREEN_BUDGET_KB, type FirstScreen, measureFirstScreen } from './firstScreen'
import { PHONE, SLOWED, slowDown } from './slowPhone'

const BARE_BUILD = 'dist/bare'
const TURNS = 7
/** How many times as late as the bare page the home tab may stand. */
const LATENESS_LIMIT = 1.3

/** Starts the home tab of a signed-in player and a bare page in turns, and prints the middle figures of each. */
export async function benchStart(browser: Browser, origin: string) {
  const { ok, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', BARE_BUILD], {
    ROUTES_FOLDER: './scripts/bench/barePage',
  })
  if (!ok) throw new Error(`The bare page could not be built.\n${output}`)
  const bareServer = await startStandIn({ port: 0, database: ':memory:', app: BARE_BUILD })

  const phone = await browser.newContext(PHONE)
  // Signs in on a page that is not measured; the session stays in the context for the pages opened
  // later.
  const signingIn = await phone.newPage()
  await signingIn.goto(`${origin}/phones/amira`)
  await signingIn.waitForURL('**/home')
  await signingIn.close()

  const bareStarts: FirstScreen[] = []
  const homeStarts: FirstScreen[] = []
  for (let turn = 0; turn < TURNS; turn++) {
    // Alternating spreads a slow spell of the machine over both pages.
    bareStarts.push(await start(phone, bareServer.origin, 'A bare page'))
    homeStarts.push(await start(phone, `${origin}/home`, 'Chkobba'))
  }
  await phone.close()
  await bareServer.close()

  const [bare, home] = [bareStarts, homeStarts].map(middle)
  // With 1000 ms for the bare page, 1250 ms gives 1.25 and passes, while 1350 ms gives 1.35 and
  // fails.
  const lateness = home.standsMs / bare.standsMs
  const slow = home.scriptKb > FIRST_SCREEN_BUDGET_KB || lateness > LATENESS_LIMIT
  if (slow) process.exitCode = 1
  console.log(`start, processor slowed ${SLOWED} times, middle of ${TURNS}:`)
  console.log(`  bare page: ${bare.scriptKb} kB of script, stands after ${bare.standsMs.toFixed(0)} ms`)
  console.log(
    `  home tab:  ${home.scriptKb} kB (at most ${FIRST_SCREEN_BUDGET_KB}), after ${home.standsMs.toFixed(0)} ms: ` +
      `${lateness.toFixed(2)} times as late (at most ${LATENESS_LIMIT})${slow ? '  TOO SLOW' : ''}`,
  )
}

async function start(phone: BrowserContext, address: string, text: string) {
  const page = await phone.newPage()
  // The slowing belongs to one page, so each new one needs it before it loads.
  await slowDown(page)
  const firstScreen = await measureFirstScreen(page, address, text)
  await page.close()
  return firstScreen
}

/**
 * Picks one whole start by its time, so both figures come from the same run: of seven, the fourth
 * fastest.
 */
const middle = (starts: FirstScreen[]) =>
  starts.toSorted((a, b) => a.standsMs - b.standsMs)[Math.floor(starts.length / 2)]
