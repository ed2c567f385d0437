/*
 * Buys characters with game points and looks at the gifts, checking the screen against the balance
 * the server holds. The buying journeys set a balance before the phone opens, then let taps or a
 * changed balance compete with the purchase. The last one is a guest's, and ends at the sign-in
 * page.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { journey, newPlayer } from './journey'
import { balanceOf, button, press, sees, setBalance } from './onlineTable'

const unlock = (name: string) => `Unlock ${name} for 5,000 game points`
const openTab = (phone: Page, name: string) => phone.getByRole('tab', { name, exact: true }).click()
/**
 * Gives undefined when there is no Gifts panel and a number when there is one. A poll for 0
 * therefore asks for a panel that is still in the document but stands still.
 */
const movingParts = (phone: Page) =>
  phone.evaluate(
    () =>
      document
        .querySelector('[role=tabpanel][aria-label=Gifts]')
        ?.getAnimations({ subtree: true })
        .filter(({ playState }) => playState === 'running').length,
  )

journey('a character is unlocked, and what is left does not buy a second', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  setBalance(standIn, player, 7000)
  const phone = await openPhone(player)
  await openTab(phone, 'Store')
  let purchases = 0
  phone.on('request', request => request.url().endsWith('purchase_table_reaction') && purchases++)
  // Taps that queued up on a busy phone arrive together, before anything is drawn again.
  await button(phone, unlock('Yalla!')).click({ trial: true })
  // All the clicks happen in one call inside the page. That call does not wait for buttons, so the
  // trial click above does. Of 7,000 points one purchase leaves 2,000, too few for another at
  // 5,000.
  await button(phone, /^Unlock (Yalla|Ya latif|Barra aad)!/).evaluateAll((buttons: HTMLElement[]) => {
    for (const queued of buttons) queued.click()
  })
  await sees(phone, 'In your reaction menu')
  expect([purchases, balanceOf(standIn, player)]).toEqual([1, 2000])
  await button(phone, unlock('Sahha!')).getByText('Not enough game points').waitFor()
  expect(await button(phone, unlock('Sahha!')).isDisabled()).toBe(true)
})

journey('points that were spent meanwhile buy nothing', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  setBalance(standIn, player, 5000)
  const phone = await openPhone(player)
  await openTab(phone, 'Store')
  // The balance falls after the tap but before the request goes on. The button was open at 5,000
  // points, and the server has to refuse at 4,800.
  await phone.route('**/rpc/purchase_table_reaction', route => {
    setBalance(standIn, player, 4800)
    return route.continue()
  })
  await press(phone, unlock('Sahha!'))
  await button(phone, unlock('Yalla!')).getByText('Not enough game points').waitFor()
  expect(balanceOf(standIn, player)).toBe(4800)
  expect(await button(phone, 'In your reaction menu').count()).toBe(0)
})

journey('a guest follows a link to the gifts, which move only while they are seen', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.goto('/store?tab=gifts')
  await expect.poll(() => movingParts(phone)).toBeGreaterThan(0)
  await phone.waitForURL(url => !url.searchParams.get('tab'))
  await openTab(phone, 'Game points')
  // A trial click checks that the offer can be tapped, without starting a payment.
  await phone.getByLabel('Chicha Love, 2,100 game points, 20 TND, +5% bonus').click({ trial: true })
  await openTab(phone, 'Characters')
  await expect.poll(() => movingParts(phone)).toBe(0)
  await button(phone, 'Sign in to unlock').first().click()
  await phone.waitForURL('**/sign-in')
})
