/*
 * Checks the frame around the games: how much script the home tab needs, when its colours turn
 * dark, and where a development route ends. The colour check reads the tab bar as painted, under a
 * clock that the journey moves itself.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { FIRST_SCREEN_BUDGET_KB, measureFirstScreen } from '../scripts/bench/firstScreen'
import { journey, newPlayer } from './journey'

journey('the home tab stands before most of the script is loaded', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  const { scriptKb } = await measureFirstScreen(phone, '/home', 'Chkobba')
  expect(scriptKb).toBeGreaterThan(0)
  expect(scriptKb).toBeLessThanOrEqual(FIRST_SCREEN_BUDGET_KB)
})

const isDark = (phone: Page) =>
  phone.getByRole('tablist').evaluate(bar => {
    // The first number of the computed colour is its red part: rgb(20, 30, 40) gives 20, which is
    // below 128 and counts as dark.
    const [red] = getComputedStyle(bar).backgroundColor.match(/\d+/)!
    return Number(red) < 128
  })

journey('the lights go down at six, without a touch', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.clock.install({ time: new Date('2026-03-20T17:50:00') })
  await phone.goto('/home')
  await phone.getByRole('tablist').waitFor()
  await phone.clock.pauseAt(new Date('2026-03-20T17:59:00'))
  expect(await isDark(phone)).toBe(false)
  // From the pause at 17:59:00 this reaches 18:00:01 and fires the timers on the way.
  await phone.clock.runFor(61_000)
  await expect.poll(() => isDark(phone)).toBe(true)
})

journey('a development route leads home', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.goto('/dev/online-rami?variant=draw')
  await phone.waitForURL('**/home')
})
