import { setTimeout as sleep } from 'node:timers/promises'
import type { Browser, Page } from 'playwright-core'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { createPracticeRoom, PRACTICE_PLAYER_SEAT } from '@/practice/practiceRoom'
import { PRACTICE_STORAGE_VERSION, practiceGameKey } from '@/practice/practiceStorage'
import { type BenchedMatch, benchedGames } from './benchedGames'
import { PHONE, slowDown } from './slowPhone'

/** From one tap of the player's to the next, and between two reads of the saved match. */
const PACE_MS = 400
const TAP_TRIES = 10

const player = { id: 'player', displayName: 'Amira', avatarColor: '#a83e2c', avatarUrl: null }

type Table = { game: GameKey; seed: number; rules?: GameRuleSet }

/** Opens a game's fullest practice table on a slow phone of its own, with hard bots and the player to act. */
export async function sitDown(browser: Browser, origin: string, { game, seed, rules }: Table): Promise<Page> {
  const { players, start } = benchedGames[game]
  const setup = { difficulty: 'hard', players, rules: { ...defaultLaunchRules(game, players), ...rules } }
  const match = start(createPracticeRoom({ ...setup, game, player }), seed)
  const page = await browser.newPage(PHONE)
  await page.addInitScript(
    ([key, text]) => localStorage.setItem(key, text),
    [practiceGameKey(game), JSON.stringify({ match, setup, version: PRACTICE_STORAGE_VERSION })],
  )

  // The files that every start fetches in the background must be there before anything is measured.
  const files: string[] = await (await fetch(`${origin}/files.json`)).json()
  const fetched = page.waitForResponse(
    response => response.request().resourceType() === 'fetch' && response.url() === origin + files.at(-1),
  )
  await page.goto(`${origin}/practice/${game}`)
  await fetched
  if ((await readMatch(page, game)).updatedAt !== match.updatedAt) {
    throw new Error(`The ${game} table did not wait at the saved match.`)
  }
  await slowDown(page)
  return page
}

/** Plays the player's turns for so long, and counts the moves that were made. */
export async function play(page: Page, game: GameKey, lastingMs: number) {
  const moves = { own: 0, bots: 0 }
  const end = Date.now() + lastingMs
  let match = await readMatch(page, game)
  while (Date.now() < end) {
    const isOwn = match.turnSeat === PRACTICE_PLAYER_SEAT
    for (const label of isOwn ? benchedGames[game].taps(match) : []) await tap(page, label)
    await sleep(PACE_MS)
    const before = match
    match = await readMatch(page, game)
    if (match.updatedAt !== before.updatedAt) moves[isOwn ? 'own' : 'bots']++
  }
  return moves
}

const readMatch = async (page: Page, game: GameKey): Promise<BenchedMatch> =>
  JSON.parse(await page.evaluate(key => localStorage[key], practiceGameKey(game))).match

/** A real touch. Playwright's locators are not used: their search runs in the page, and would cost frames itself. */
export async function tap(page: Page, label: string) {
  for (let tries = 0; tries < TAP_TRIES; tries++) {
    await sleep(PACE_MS)
    const point = await page.evaluate(findFreePoint, label)
    if (point) return page.touchscreen.tap(point.x, point.y)
  }
  throw new Error(`There is no "${label}" to tap.`)
}

/** Runs in the page: a point at which nothing covers the button. Its label may go on after a comma. */
function findFreePoint(label: string) {
  const labelled = `:is([aria-label="${label}"], [aria-label^="${label},"])`
  for (const button of document.querySelectorAll(
    `${labelled}:is(button, [role=radio]):not([aria-disabled=true])`,
  )) {
    const { left, right, top, height } = button.getBoundingClientRect()
    const y = top + height / 2
    for (let x = left + 10; x < right; x += 10) {
      if ([x - 4, x + 4].every(near => button.contains(document.elementFromPoint(near, y)))) return { x, y }
    }
  }
  return null
}
