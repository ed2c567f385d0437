import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from 'playwright-core'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']

/** The browser that drives the journeys: the one `BROWSER_PATH` names, else the first on the PATH. */
export function findBrowser(): string {
  const found = browserPath()
  if (!found) throw new Error('No Chromium or Chrome found. Install one, or name it in BROWSER_PATH.')
  return found
}

export const launchBrowser = () =>
  chromium.launch({
    executablePath: findBrowser(),
    args: ['--disable-gpu', '--disable-quic', '--no-first-run', '--disable-background-networking'],
  })

/** Installs the browser where that needs no question: as root on a system with apt. */
export function provideBrowser() {
  const canInstall = process.getuid?.() === 0 && findCommand('apt-get')
  if (browserPath() || !canInstall) return void findBrowser()
  console.log('Installing Chromium for the browser journeys.')
  execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' })
  execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  })
}

const browserPath = () => process.env.BROWSER_PATH ?? names.map(findCommand).find(Boolean)

function findCommand(name: string): string | undefined {
  const folders: string[] = (process.env.PATH ?? '').split(delimiter)
  return folders.map(folder => join(folder, name)).find(path => existsSync(path))
}
