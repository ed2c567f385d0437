/* oxlint-disable no-empty-pattern -- Vitest reads from this pattern what a fixture needs. */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { launchBrowser } from '../scripts/browser'
import { WEB_BUILD } from '../scripts/webBuild'
import { createAccount } from '../server/accounts/accounts'
import { faultNames } from '../server/http/faults'
import { dayInTunis } from '../server/progress/gamePoints'
import { DEMO_PASSWORD } from '../server/seed/seed'
import { type StandIn, startStandIn } from '../server/standIn'
import { setBalance } from './onlineTable'

export type Player = { id: string; email: string; username: string; password: string }

const MARK_CLAIMED = 'update game_points set claimed_on = $today'

let playerCount = 0

/** An account that no other journey knows. Unless it has claimed today, the daily claim opens by itself at home. */
export function newPlayer({ db }: StandIn, { claimedToday = true } = {}): Player {
  const username = `guest${++playerCount}`
  const account = { username, email: `${username}@example.test`, password: DEMO_PASSWORD }
  const { id } = createAccount(db, { ...account, confirmed: true })
  if (claimedToday) db.run(`${MARK_CLAIMED} where user_id = $id`, { id, ...dayInTunis(new Date()) })
  return { ...account, id }
}

/** A new player who can afford every stake. */
export function newRichPlayer(standIn: StandIn): Player {
  const player = newPlayer(standIn)
  setBalance(standIn, player, 1000)
  return player
}

/** A journey clicks faster than a hand, which would pass for a double tap. So each click says that it came a second later. */
function takeTimeBetweenClicks() {
  let clicks = 0
  const delay = (click: Event) => {
    if (click.isTrusted)
      Object.defineProperty(click, 'timeStamp', { value: performance.now() + 1000 * ++clicks })
  }
  addEventListener('click', delay, { capture: true })
}

/** The browser's back button, for a press that the application takes over: there is no navigation to wait for. */
export const pressBack = (phone: Page) => void phone.goBack().catch(() => {})

/**
 * A test in the browser, against the built application.
 *
 * Each file has its own `standIn`, whose faults are switched off after each journey. `openPhone` gives a new phone
 * with nothing stored on it, or with the given player signed in. An error that the application throws or logs
 * fails the journey, also where an error boundary has caught it.
 */
export const journey = test
  .extend('browser', { scope: 'file' }, async ({}, { onCleanup }) => {
    const browser = await launchBrowser()
    onCleanup(() => browser.close())
    return browser
  })
  .extend('standIn', { scope: 'file' }, async ({}, { onCleanup }) => {
    const standIn = await startStandIn({ port: 0, database: ':memory:', app: WEB_BUILD })
    onCleanup(() => standIn.close())
    // The demo players have claimed too.
    standIn.db.run(MARK_CLAIMED, dayInTunis(new Date()))
    return standIn
  })
  .extend('openPhone', async ({ browser, standIn }, { onCleanup }) => {
    const phones: Page[] = []
    const errors: string[] = []
    onCleanup(async () => {
      await Promise.all(phones.map(phone => phone.context().close()))
      for (const fault of faultNames) standIn.faults.switchOff(fault)
      expect(errors).toEqual([])
    })
    return async (player?: Pick<Player, 'username'>) => {
      const context = await browser.newContext({
        baseURL: standIn.origin,
        viewport: { width: 390, height: 844 },
        hasTouch: true,
      })
      await context.addInitScript(takeTimeBetweenClicks)
      const phone = await context.newPage()
      phones.push(phone)
      phone.setDefaultTimeout(30_000)
      const report = (error: string) => errors.push(`${phone.url()}: ${error}`)
      phone.on('pageerror', error => report(error.message))
      phone.on('console', message => {
        const { url } = message.location()
        // The browser also logs each refusal of a server, and whatever it can't load while a journey has cut the
        // network. Those are the application's to handle.
        const isRefusal =
          /\/(auth|rest|realtime|api)\//.test(url) || message.text().includes('ERR_INTERNET_DISCONNECTED')
        if (message.type() === 'error' && !isRefusal) report(`${message.text()} ${url}`)
      })
      if (player) {
        await phone.goto(`/phones/${player.username}`)
        await phone.waitForURL(url => !url.pathname.startsWith('/phones'))
      }
      return phone
    }
  })
