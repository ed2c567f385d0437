import type { Browser, Page } from 'playwright-core'
import type { GameKey } from '@/model/games'
import { benchedGames } from './benchedGames'
import { play, sitDown, tap } from './practiceTable'
import { SLOWED } from './slowPhone'

const SEEDS = [1, 2, 3]
const DEALS = 3
const PLAY_MS = 30_000
const IDLE_MS = 5000

/** A bot moves every two seconds, so a table that has played for half a minute has seen at least this. */
const FEWEST_MOVES = { own: 1, bots: 5 }

/** Two frames of a 60 Hz screen, and six. */
const PLAY_LIMIT_MS = 33
const TAP_LIMIT_MS = 100

/** Sits down at full practice tables: how evenly do frames come, and how much script runs while nothing happens? */
export async function benchTables(browser: Browser, origin: string, games: GameKey[]) {
  console.log(`tables, processor slowed ${SLOWED} times, middle of ${SEEDS.length} runs:`)
  for (const game of games) {
    const runs: Run[] = []
    for (const seed of SEEDS) {
      const page = await sitDown(browser, origin, { game, seed })
      runs.push(await measureRun(page, game))
      await page.close()
    }
    console.log(
      `  ${game}, ${benchedGames[game].players} seats, ${middle(runs.map(run => run.moves))} moves:`,
    )
    report('half a minute of play', runs, 'inPlay', PLAY_LIMIT_MS)
    report('from the tap until the first card moves', runs, 'afterTap', TAP_LIMIT_MS)
    report('while the cards are dealt', runs, 'inDeal', PLAY_LIMIT_MS)
  }

  if (!games.includes('chkobba')) return
  const page = await sitDown(browser, origin, { game: 'chkobba', seed: SEEDS[0], rules: { turnSeconds: 0 } })
  const idle = await scriptTime(page)
  console.log(`  chkobba, waiting for the player: ${idle.toFixed(1)} ms of script in ${IDLE_MS / 1000} s`)
  await page.close()
}

/** The time from each frame to the next, in milliseconds. */
type Frames = Record<'inPlay' | 'afterTap' | 'inDeal', number[]>
type Run = Frames & { moves: number }

async function measureRun(page: Page, game: GameKey): Promise<Run> {
  const [inPlay, { own, bots }] = await Promise.all([
    page.evaluate(frameTimes, PLAY_MS),
    play(page, game, PLAY_MS),
  ])
  if (own < FEWEST_MOVES.own || bots < FEWEST_MOVES.bots) {
    throw new Error(`Hardly any ${game} was played: ${own} moves by the player, ${bots} by the bots.`)
  }

  const deals: Deal[] = []
  while (deals.length < DEALS) {
    await tap(page, 'New game')
    await page.waitForTimeout(1000)
    deals.push(await page.locator('[role=dialog] [aria-label="New game"]').evaluate(dealAnew))
  }
  return {
    moves: own + bots,
    inPlay,
    afterTap: deals.flatMap(deal => deal.before),
    inDeal: deals.flatMap(deal => deal.during),
  }
}

function report(what: string, runs: Run[], phase: keyof Frames, limitMs: number) {
  const times = runs.map(run => run[phase].map(Math.round))
  const longest = times.map(frames => Math.max(...frames))
  const over = middle(times.map(frames => frames.filter(ms => ms > limitMs).length))
  const count = middle(times.map(frames => frames.length))
  if (over > 0) process.exitCode = 1
  console.log(
    `    ${what}: the longest frame ${middle(longest)} ms (${longest.join(', ')}), ` +
      `${over} of ${count} over ${limitMs} ms${over > 0 ? '  TOO SLOW' : ''}`,
  )
}

const middle = (figures: number[]) => figures.toSorted((a, b) => a - b)[Math.floor(figures.length / 2)]

type Deal = { cards: number; landed: number; before: number[]; during: number[] }

/** Runs in the page: presses the button, and times all frames until the last card of the hand has come to rest. */
async function dealAnew(button: HTMLElement): Promise<Deal> {
  const deal: Deal = { cards: 0, landed: 0, before: [], during: [] }
  const listening = new AbortController()
  for (const type of ['animationstart', 'animationend', 'animationcancel']) {
    document.addEventListener(
      type,
      ({ target }) => {
        // Of all that is animated, only a card of the hand is a button that shows a picture or lies in a group.
        if (!(target as Element).matches(':has(> button > [role=img]), [role=group] :has(button)')) return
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
