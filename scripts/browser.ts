import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']

/** The browser that drives the journeys: the one `BROWSER_PATH` names, else the first on the PATH. */
export function findBrowser(): string {
  const set = process.env.BROWSER_PATH
  if (set) return set
  const folders = (process.env.PATH ?? '').split(delimiter)
  const found = names.flatMap(name => folders.map(folder => join(folder, name))).find(existsSync)
  if (!found) throw new Error('No Chromium or Chrome found. Install one, or name it in BROWSER_PATH.')
  return found
}
