import type { Page } from 'playwright-core'
import type { GameKey } from '@/model/games'

type Setup = { difficulty?: string; players?: number; rules?: object }

export const practiceKey = (game: GameKey) => `Tarvelo:practice:${game}`

/** A practice game as the device stores it. */
export const savedGame = (match: object, setup: Setup = {}) => ({
  match,
  setup: { difficulty: 'easy', players: 2, rules: {}, ...setup },
  version: 1,
})

/** Stores a practice game in the browser, as if it had been left there. */
export async function saveGame(phone: Page, game: GameKey, match: object, setup?: Setup) {
  await phone.goto('/home')
  await phone.evaluate(
    ([key, text]) => localStorage.setItem(key, text),
    [practiceKey(game), JSON.stringify(savedGame(match, setup))],
  )
}

export const readSavedGame = (phone: Page, game: GameKey) =>
  phone.evaluate(key => localStorage.getItem(key), practiceKey(game))
