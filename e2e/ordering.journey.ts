import type { Page } from 'playwright-core'
import { encode } from 'uqr'
import { expect } from 'vitest'
import { cafeIdOf, tableTokenOf } from '../server/cafes/seedCafes'
import { journey, newPlayer } from './journey'
import { returnToFront } from './onlineTable'

/**
 * Unlike the one in `onlineTable`, a string here matches any part of the name, in either case.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

/**
 * Adds one more each time: called with an Express already in the cart, it reviews two.
 */
async function reviewAnExpress(phone: Page) {
  await button(phone, /^Add .*Express/).click()
  await button(phone, 'Review order').click()
}

const review = (phone: Page) => phone.getByRole('dialog')
/**
 * More than one element of the sheet may be called "Close", and a click needs exactly one.
 */
const closeReview = (phone: Page) => review(phone).getByRole('button', { name: 'Close' }).last().click()

/** The guest returns to the application a minute later, which reads the menu again. */
async function comeBackLater(phone: Page) {
  // Starts listening before the return, or a quick answer could pass unseen.
  const reread = phone.waitForResponse('**/rpc/read_cafe_menu_by_qr')
  // Counted from the real time of the test and not from the phone's clock, so a second call would
  // not add another minute.
  await phone.clock.setSystemTime(Date.now() + 60_000)
  await returnToFront(phone)
  await reread
}

/** The card of a table's order on the café's side, freshly loaded. */
async function atCounter(counter: Page, table: string) {
  // Loads the page once. Later calls of `press` work on that same page, so several steps can
  // follow each other. The text must fit one card only.
  await counter.goto('/counter')
  const card = counter.locator('#orders form', { hasText: table })
  // The first paragraph holds one line for each item, so "2× Verbena" and "2× Express" come back
  // as two entries.
  const lines = (await card.locator('p').first().innerText()).trim().split('\n')
  return { lines, press: (name: string) => card.getByRole('button', { name }).click() }
}

/** Gives the phone a camera that sees this QR code and nothing else. */
const holdBeforeCamera = (phone: Page, text: string) =>
  phone.addInitScript(
    modules => {
      // This function runs in the page, before its own scripts, and sees only the `modules` handed
      // to it.
      const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 480 })
      const picture = canvas.getContext('2d')!
      // Whole pixels keep the squares sharp. With 45 modules a side is 10 pixels, the code fills
      // 450, and the last 30 stay unpainted.
      const side = Math.floor(480 / modules.length)
      // Painted over and over, because a captured canvas sends a frame only when something is
      // drawn on it.
      setInterval(() => {
        for (const [y, row] of modules.entries()) {
          for (const [x, dark] of row.entries()) {
            picture.fillStyle = dark ? 'black' : 'white'
            picture.fillRect(x * side, y * side, side, side)
          }
        }
      }, 100)
      navigator.mediaDevices.getUserMedia = async () => canvas.captureStream()
    },
    encode(text, { border: 4 }).data,
  )

journey(
  'a guest scans a table, orders, and hears from the counter on another screen',
  async ({ openPhone }) => {
    const phone = await openPhone()
    // Collects where requests go from before the first page on. The scanned link names another
    // host, yet the order has to open in the application under test.
    const hosts = new Set<string>()
    phone.on('request', request => hosts.add(new URL(request.url()).hostname))
    await phone.context().grantPermissions(['camera'])
    await holdBeforeCamera(phone, `https://tarvelo.tn/order/${tableTokenOf('zohra', '4')}`)
    await phone.goto('/scan')
    await reviewAnExpress(phone)
    // `data:` and `blob:` addresses have an empty host name, which the filter drops.
    expect([...hosts].filter(Boolean)).toEqual(['localhost'])
    await button(phone, 'Place order').click()
    await button(phone, 'Maybe later').click()

    const counter = await openPhone()
    await counter.goto('/counter')
    await counter.getByPlaceholder('A message').fill('Short or long?')
    await button(counter, 'Write to the table').click()
    await button(phone, 'Like').click()
    await button(phone, 'Remove Like').waitFor()
    await phone.getByLabel('Write a comment…').fill('Short, please')
    await button(phone, 'Comment').click()
    await counter.getByText('Short, please').waitFor()

    // Leaves the order's page, so that the news of the order has to reach the guest on another
    // screen.
    await button(phone, 'Start a game').click()
    await phone.waitForURL(/\/home\?cafeId=/)
    await button(counter, 'Confirm').click()
    await button(phone, /Your order is being prepared\. Open my order/).click()
    await button(counter, 'Ready').click()
    await phone.getByText('Your order is ready!').waitFor()
  },
)

journey(
  'an order whose answer was lost is sent again as it was, though it used up stock and points',
  async ({ openPhone, standIn }) => {
    const player = newPlayer(standIn)
    // The order costs 32 of these 40 points, which leaves the 8 awaited below; cancelling brings
    // back the 40.
    standIn.db.insert('loyalty_balances', { user_id: player.id, cafe_id: cafeIdOf('zohra'), points: 40 })
    // Two of the three go into the order, so the menu read again offers only one.
    standIn.db.run(`update menu_items set stock_quantity = 3 where name = 'Verbena'`)
    const phone = await openPhone(player)
    await phone.goto(`/order/${tableTokenOf('zohra', '1')}`)
    // The plus keeps the focus while it grows into a stepper.
    await button(phone, /^Add .*Verbena/).press('Enter')
    await button(phone, /^Remove .*Verbena/).waitFor()
    // Goes to whatever has the focus, so the second Verbena is added only if the focus stayed on
    // the plus.
    await phone.keyboard.press('Enter')
    await button(phone, /^Add .*Express/).click()
    await reviewAnExpress(phone)
    await phone.getByRole('switch', { name: 'Pay with points, 32 pts' }).click()

    // The order is carried out but the phone never hears of it, as the points and the stock then
    // show.
    standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/place_' })
    await button(phone, 'Place order').click()
    await phone.getByText('8 points at Kahwet Ommi Zohra').waitFor()
    await comeBackLater(phone)
    await phone.getByLabel(/Verbena, Only 1 available/).waitFor()
    // The cart still holds two with one left in stock. It must not be cut down or refused, since
    // its own order took the rest.
    expect(await review(phone).innerText()).toMatch(/2×\s+Verbena/)
    expect(await review(phone).innerText()).not.toMatch(/Not enough points/)
    standIn.faults.switchOff('answer-lost')
    await button(phone, 'Send again').click()
    await button(phone, 'Maybe later').click()
    // Orders of one table share a card, so a second copy would show up here as further lines.
    expect((await atCounter(await openPhone(), 'Table 1')).lines).toEqual(['2× Verbena', '2× Express'])

    await button(phone, 'Cancel order').click()
    // The sheet that asks for confirmation has a button of the same name as the one that opened
    // it.
    await phone.getByRole('dialog').getByRole('button', { name: 'Cancel order' }).click()
    await phone.getByText('Order cancelled.').waitFor()
    await phone.getByText('40 points at Kahwet Ommi Zohra').waitFor()
  },
)

journey('a cart that was emptied or placed is a new order the next time', async ({ openPhone, standIn }) => {
  const phone = await openPhone()
  await phone.goto(`/order/${tableTokenOf('zohra', '2')}`)
  await reviewAnExpress(phone)

  // A gateway's empty 404 is no success.
  await phone.route('**/rpc/place_*', route => route.fulfill({ status: 404, body: '' }), { times: 1 })
  await button(phone, 'Place order').click()
  await button(phone, 'Send again').waitFor()
  const instructions = phone.getByLabel('Order instructions')
  // With new instructions this is no longer the order that may have arrived, so the guest is told
  // to look first. Emptying the field makes it the same order again.
  await instructions.fill('Short, please')
  await phone.getByText("Check the table's orders before sending it again.").waitFor()
  await instructions.fill('')

  standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/place_' })
  await button(phone, 'Send again').click()
  // The order shows up as placed, although its answer was lost.
  await phone.getByText('Cancel order').waitFor()
  await closeReview(phone)
  standIn.faults.switchOff('answer-lost')
  // Takes out the only Express, which empties the cart.
  await button(phone, /^Remove .*Express/).click()

  // The same cart twice over. Each must count as a new order and not as a repeat of the last.
  for (let round = 0; round < 2; round++) {
    await reviewAnExpress(phone)
    await button(phone, 'Add to table order').click()
    await button(phone, 'Maybe later').click()
  }
  // One order whose answer was lost and two from the loop make three separate lines.
  expect((await atCounter(await openPhone(), 'Table 2')).lines).toEqual(Array(3).fill('1× Express'))

  // An item that leaves the menu takes its open sheet along.
  await button(phone, /^Kahwa arbi/).click()
  // The sheet has to be open before the item goes, or its closing would prove nothing.
  await review(phone).getByText('Brewed in the zezwa').waitFor()
  standIn.db.run(`delete from menu_items where name = 'Kahwa arbi'`)
  await comeBackLater(phone)
  // With `last`, several matches are no error, and the wait ends only when no such text is left on
  // the page.
  await phone.getByText('Brewed in the zezwa').last().waitFor({ state: 'detached' })
})

journey('below many orders only the top of the menu is drawn, and found', async ({ openPhone, standIn }) => {
  const token = tableTokenOf('patio', '1')
  const table = standIn.db.get<{ id: string }>('select id from cafe_tables where qr_token = $token', {
    token,
  })
  // Eight orders of another guest push the menu down, out of the first view.
  for (let count = 0; count < 8; count++) {
    const order = { id: crypto.randomUUID(), table_id: table!.id, diner_token: 'of a friend' }
    standIn.db.insert('table_orders', order)
  }
  const phone = await openPhone()
  // A busy phone has no idle moments: what is in view must not wait for one.
  await phone.addInitScript(() => {
    // A callback with a timeout runs when that is up; one without never runs.
    window.requestIdleCallback = (work, options) =>
      options?.timeout ? window.setTimeout(work, options.timeout) : 0
  })
  await phone.setViewportSize({ width: 360, height: 568 })
  await phone.goto(`/order/${token}`)
  // Each drawn section of the menu has such a heading, so counting these tells how much is drawn.
  const sections = phone.getByRole('heading', { name: /, \d+ items$/ })
  // Takes no tap before the café's greeting has gone.
  await button(phone, /^Coffee, /).click({ trial: true })
  expect(await sections.count()).toBeLessThan(4)
  await button(phone, /^Coffee, /).click()
  // Measured from the top of the window, which is 568 high: below 568 the section has come up into
  // view. Without a heading the value is undefined and the poll tries again.
  const firstSection = async () => (await sections.first().boundingBox())?.y
  await expect.poll(firstSection).toBeLessThan(568)

  const pasta = phone.getByRole('heading', { name: /^Pasta, / })
  // Pasta need not be drawn yet; its button has to draw it and go there.
  await button(phone, /^Pasta, /).click()
  await pasta.waitFor()
  // The wheel turns whatever lies under the mouse, so the mouse is put over the page first.
  await phone.mouse.move(180, 400)
  await phone.mouse.wheel(0, -20_000)
  await expect.poll(firstSection).toBeGreaterThan(568)
  // Back at the top, the far section is taken out again, and the next press has to bring it back.
  await pasta.waitFor({ state: 'detached' })
  await button(phone, /^Pasta, /).click()
  await pasta.waitFor()
})

journey('the banner and signing in lead back to the cart', async ({ openPhone, standIn }) => {
  const phone = await openPhone()
  // The link stands in capitals.
  await phone.goto(`/order/${tableTokenOf('zohra', '3').toUpperCase()}`)
  await reviewAnExpress(phone)
  await button(phone, 'Place order').click()
  await button(phone, 'Maybe later').click()
  // Fills a new cart after the first order has gone, so there is something to lose on the way
  // through signing in.
  await button(phone, /^Add .*Express/).click()
  await button(phone, 'Sign in').click()
  await phone.waitForURL('**/sign-in')

  // Confirmed while the guest is on the sign-in page, so the banner appears there.
  await (await atCounter(await openPhone(), 'Table 3')).press('Confirm')
  await button(phone, /Open my order/).click()
  await button(phone, 'Review order').waitFor()

  const { email, password } = newPlayer(standIn)
  await button(phone, 'Sign in').click()
  await phone.getByRole('textbox').first().fill(email)
  // A password field has no textbox role, so it is found by its type.
  await phone.locator('input[type=password]').fill(password)
  await phone.keyboard.press('Enter')
  await phone.waitForURL('**/order/*')
  await button(phone, 'Review order').waitFor()
})

journey("a player's orders are no longer followed after logging out", async ({ openPhone, standIn }) => {
  const phone = await openPhone(newPlayer(standIn))
  // Serves both to get the token and to find the card at the counter, so it must be the table's
  // exact name.
  const table = 'Under the fig tree'
  await phone.goto(`/order/${tableTokenOf('zohra', table)}`)
  await reviewAnExpress(phone)
  await button(phone, 'Place order').click()
  await button(phone, 'Maybe later').click()
  // Set up before the page changes. Once this read has come, the profile page is known to follow
  // the order.
  const watched = phone.waitForResponse('**/rpc/read_guest_orders')
  await phone.goto('/profile')
  await watched
  const counter = await atCounter(await openPhone(), table)
  await counter.press('Confirm')
  // Shows that the orders were followed before logging out; without it the silence below would
  // prove nothing.
  await button(phone, /Open my order/).waitFor()

  await button(phone, 'Log out').click()
  await phone.getByText('Welcome, Guest').first().waitFor()
  await expect.poll(() => button(phone, /Open my order/).count(), { timeout: 3000 }).toBe(0)
  // Reads are gathered only from here, after the banner has gone, so those from before logging out
  // do not count.
  const reads: string[] = []
  phone.on('request', request => request.url().endsWith('read_guest_orders') && reads.push(request.url()))
  // Three changes at the counter, each of which would give a phone that still followed the order
  // cause to read it.
  await counter.press('Ready')
  await counter.press('Delivered')
  await counter.press('Paid')
  expect(reads).toEqual([])
})

journey(
  'a table goes on with its cart and the latest prices after a sign-out',
  async ({ openPhone, standIn }) => {
    const phone = await openPhone(newPlayer(standIn))
    await phone.goto(`/order/${tableTokenOf('zohra', '4')}`)
    await button(phone, /^Add .*Express/).click()
    // Changed after the phone has read the menu: 7700 millimes are the 7.700 TND awaited below.
    standIn.db.run(`update menu_items set price_millimes = 7700 where name = 'Express'`)
    // A page of the same context shares its storage and session, so logging out there also
    // concerns the first tab.
    const otherTab = await phone.context().newPage()
    await otherTab.goto('/profile')
    await button(otherTab, 'Log out').click()
    await button(phone, 'Review order').click()
    await review(phone).getByText('7.700 TND').first().waitFor()
  },
)

journey(
  'a café takes orders from those who are there, and the cart waits for who has left',
  async ({ openPhone }) => {
    const phone = await openPhone()
    // Moves the phone along one meridian only. The two latitudes lie 0.0069 degrees apart, about
    // 770 metres, far more than the accuracy of 10.
    const goTo = (latitude: number) =>
      phone.context().setGeolocation({ latitude, longitude: 10.1934, accuracy: 10 })
    const [atCafe, downTheRoad] = [36.8631, 36.87]
    await phone.context().grantPermissions(['geolocation'])
    await goTo(atCafe)
    await phone.goto(`/order/${tableTokenOf('rokn', '2')}`)
    await reviewAnExpress(phone)

    // The guest leaves with the cart already under review, so the place is checked when the order
    // is sent.
    await goTo(downTheRoad)
    await button(phone, 'Place order').click()
    await phone.getByText('You can order once you are at Rokn El Karta').waitFor()
    // While away there is no way to the review; the cart itself must still be there after checking
    // again.
    expect(await button(phone, 'Review order').count()).toBe(0)

    await goTo(atCafe)
    await button(phone, 'Check again').click()
    await button(phone, 'Review order').click()
    await button(phone, 'Place order').click()
    await phone.getByText('Order sent. Now play while you wait').waitFor()
  },
)
