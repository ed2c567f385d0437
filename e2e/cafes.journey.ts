/*
 * Visits the café pages as a guest and as a player: finding the nearest, searching a menu, rating,
 * sorting, drawing a long list, and following a dead link. The cafés come from the seed, and their
 * ids are derived from the seed's keys, so a page can be opened without looking it up. The map's
 * frame is answered locally, and one journey multiplies a real café to get a long list.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { cafeIdOf } from '../server/cafes/seedCafes'
import { DEMO_PASSWORD } from '../server/seed/seed'
import { journey, newPlayer } from './journey'

/** No journey leaves this machine. */
const drawStreets = (phone: Page) =>
  phone.route('**/export/embed.html?*', route => route.fulfill({ contentType: 'text/html', body: 'Streets' }))

journey('a visitor finds the nearest café and reads its menu', async ({ openPhone }) => {
  const phone = await openPhone()
  await drawStreets(phone)
  // Position and permission are in place before the page opens, so that the phone neither asks nor
  // finds itself nowhere.
  await phone.context().setGeolocation({ latitude: 36.799, longitude: 10.171 })
  await phone.context().grantPermissions(['geolocation'])
  await phone.goto('/cafes')
  await phone.getByText('Near you, around Tunis').click()
  await phone.getByText('1 within 5 km').waitFor()
  await phone.getByRole('button', { name: /^Kahwet Ommi Zohra\. Nearby/ }).click()

  await phone.frameLocator('iframe').getByText('Streets').waitFor()
  await phone.getByRole('button', { name: 'Tea, 4 items' }).click()
  // The chosen section is part of the address, and the menu has to open with that section pressed.
  await phone.waitForURL('**/menu?section=1')
  await phone.getByRole('button', { name: 'Tea, 4 items', pressed: true }).waitFor()

  await phone.getByRole('button', { name: 'Search menu items' }).click()
  // The item is listed as Express, in Latin letters, and is found by its Arabic spelling. The
  // heading then counts the hits and not the whole section.
  await phone.getByPlaceholder('Search the menu…').fill('اكسبراس')
  await phone.getByRole('heading', { name: 'Coffee, 1 item' }).waitFor()
  await phone.getByRole('button', { name: /^Express, .* TND/ }).click()
  await phone.getByText('16 points to redeem').waitFor()
})

journey(
  'a guest signs in from the page of a café and changes their rating',
  async ({ standIn, openPhone }) => {
    const phone = await openPhone()
    await drawStreets(phone)
    await phone.goto(`/cafe/${cafeIdOf('zohra')}`)
    await phone.getByRole('button', { name: 'Sign in' }).click()
    await phone.getByLabel('Email').fill('amira@example.test')
    await phone.getByLabel('Password', { exact: true }).fill(DEMO_PASSWORD)
    // No address is opened after this: signing in has to lead back to the café by itself.
    await phone.keyboard.press('Enter')

    const save = phone.getByRole('button', { name: 'Save rating' })
    await phone.getByRole('radio', { name: '2 stars' }).click()
    await phone.getByRole('textbox', { name: 'Your review (optional)' }).fill('  They ran out of mint. ')
    // Fails a single call to this one path, so signing in and reading still work. The second press
    // sends the same stars and text, which must have outlived the failure.
    standIn.faults.switchOn('backend-down', { path: '/rest/v1/rpc/rate_cafe', times: 1 })
    await save.click()
    await phone.getByText('We could not save your rating. Try again.').waitFor()

    await save.click()
    // Once the page shows the new count, the rating is stored, and the database can be read
    // without polling. The stored text has lost the spaces typed around it.
    await phone.getByLabel('2 people rated 2 stars').filter({ visible: true }).waitFor()
    expect(standIn.db.all('select body from cafe_ratings where stars = 2')).toContainEqual({
      body: 'They ran out of mint.',
    })
  },
)

journey('a mouse drags the sorting chips past their end', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  // Narrow enough that the chips do not fit side by side and there is something to scroll.
  await phone.setViewportSize({ width: 320, height: 640 })
  await phone.goto('/cafes')
  // The second drag finds nothing more to scroll, and must not turn the tab.
  for (let drag = 0; drag < 2; drag++) {
    await phone.getByText('Best rated').hover()
    await phone.mouse.down()
    await phone.mouse.move(0, 280, { steps: 8 })
    await phone.mouse.up()
  }
  // This button is within reach only if the drags have left the player on the list of cafés.
  await phone.getByRole('button', { name: /^Governorate/ }).click()
  await phone.getByRole('dialog').getByText('Tataouine').click()
  await phone.getByRole('button', { name: 'Governorate: Tataouine' }).waitFor()
})

journey('of many cafés only those near the player are drawn', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.route('**/rpc/read_partner_cafes', async route => {
    // One real café serves as the pattern for eighty, so the copies have the shape the page
    // expects. They need ids of their own to count as different cafés.
    const [cafe] = await (await route.fetch()).json()
    const cafes = Array.from({ length: 80 }, (_, index) => ({
      ...cafe,
      id: crypto.randomUUID(),
      name: `N${index}`,
    }))
    await route.fulfill({ json: cafes })
  })
  // Draws what it means to draw without waiting for idle moments.
  await phone.addInitScript(() => {
    window.requestIdleCallback = work => window.setTimeout(work)
  })
  await phone.goto('/cafes')
  const cards = phone.getByRole('button', { name: /^N\d/ })
  await cards.first().waitFor()
  let drawn = 0
  // Ends when two counts half a second apart agree: with 12, 20 and 20 cards it stops at 20. The
  // list has then settled, and a small number is not merely an early one.
  while (drawn < (await cards.count())) {
    drawn = await cards.count()
    await phone.waitForTimeout(500)
  }
  expect(drawn).toBeLessThan(40)
  // Reaching the last drawn card has to bring more, or the rest of the eighty could never be seen.
  await cards.last().scrollIntoViewIfNeeded()
  await expect.poll(() => cards.count()).toBeGreaterThan(drawn)
})

journey('an old link to a café leads on to those that are listed', async ({ openPhone }) => {
  const phone = await openPhone()
  // A well-formed id that belongs to no café, as an old link would carry.
  await phone.goto(`/cafe/${cafeIdOf('closed long ago')}/menu`)
  await phone.getByText('This café is not listed').waitFor()
  await phone.getByRole('button', { name: 'Cafés on Tarvelo' }).click()
  await phone.getByText('Dar Yasmine').waitFor()
})
