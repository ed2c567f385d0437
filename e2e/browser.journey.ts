import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { journey, newPlayer, pressBack } from './journey'
import { press, sees, setBalance } from './onlineTable'

const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name }).first()

async function pullWithMouse(phone: Page, { x, y }: { x: number; y: number }) {
  // The way down is split into steps, so that the page sees a drag and not a single jump.
  await phone.mouse.move(x, y)
  await phone.mouse.down()
  await phone.mouse.move(x, y + 130, { steps: 5 })
  await phone.mouse.up()
}

async function pullWithFinger(phone: Page, { x, y }: { x: number; y: number }) {
  // Playwright's own touchscreen only taps, so the drag is sent as raw touch events, which needs
  // Chromium.
  const screen = await phone.context().newCDPSession(phone)
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] })
  for (const down of [40, 80, 130]) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: y + down }] })
  }
  // The list names the fingers still on the screen, so it has to be empty when the last one lifts.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

journey('mouse and finger pull a screen down to refresh it', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  const phone = await openPhone(player)
  // The points have been read, and nothing but a pull reads them again.
  await phone.getByText('Claimed today').waitFor()

  for (const [pull, balance] of [
    [pullWithMouse, 731],
    [pullWithFinger, 842],
  ] as const) {
    // Changes the database only. The two amounts differ, so the second pull cannot pass on what
    // the first one brought.
    setBalance(standIn, player, balance)
    await pull(phone, { x: 200, y: 150 })
    await phone.getByText(String(balance)).first().waitFor({ state: 'attached' })
    // The next pull must not begin while this refresh is still running.
    await phone.getByRole('progressbar', { name: 'Refreshing' }).waitFor({ state: 'detached' })
  }
})

journey(
  'the keyboard reaches the settings, and Back closes a sheet first',
  async ({ standIn, openPhone }) => {
    const phone = await openPhone(newPlayer(standIn))
    await button(phone, 'Settings').waitFor()
    expect(await phone.locator('img:not([alt])').count()).toBe(0)

    // Matches only while the button has the focus, so its visibility tells the loop when to stop
    // tabbing. If five presses do not get there, Enter goes elsewhere and the wait for the address
    // fails.
    const settings = button(phone, 'Settings').and(phone.locator(':focus'))
    for (let presses = 0; presses < 5 && !(await settings.isVisible()); presses += 1) {
      await phone.keyboard.press('Tab')
    }
    await phone.keyboard.press('Enter')
    await phone.waitForURL('**/settings')

    const sound = phone.getByRole('switch', { name: /sound/i }).first()
    await sound.press('Space')
    await expect.poll(() => sound.isChecked()).toBe(false)
    await phone.getByRole('tab', { name: 'Dark' }).press('Enter')
    await phone.getByRole('tab', { name: 'Dark', selected: true }).waitFor()

    const sheet = phone.getByRole('dialog', { name: 'Phone settings' })
    await button(phone, /Choose which kinds/).click()
    await sheet.waitFor()
    pressBack(phone)
    await sheet.waitFor({ state: 'detached' })
    // Had Back also left the screen, the sheet would be gone just the same; the path tells the two
    // apart.
    expect(new URL(phone.url()).pathname).toBe('/settings')
  },
)

journey('a screen whose code was out of reach comes when the network is back', async ({ openPhone }) => {
  const phone = await openPhone()
  // No code is fetched ahead.
  await phone.route('**/files.json', route => route.fulfill({ json: [] }))
  await phone.goto('/home')

  // Locators are resolved when used, so the second pair can name buttons of a screen that is not
  // open yet. What the first round shows is what the second one presses.
  for (const [opens, shown] of [
    [button(phone, /^Practice/), button(phone, 'Start practice')],
    [button(phone, 'Start practice'), button(phone, 'Rules')],
  ]) {
    await opens.waitFor()
    await phone.context().setOffline(true)
    // The network may return only after a script has really failed; otherwise the code would
    // simply load. There is no second click: the screen has to come by itself.
    const failed = phone.waitForEvent('requestfailed', request => request.resourceType() === 'script')
    await opens.click()
    await failed
    await phone.context().setOffline(false)
    await shown.waitFor()
  }
  await phone.waitForURL('**/practice/chkobba')
})

journey('a keyboard that composes words can type a room code', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  await phone.goto('/lobby')
  await phone.getByRole('textbox', { name: 'Room code' }).focus()
  const keyboard = await phone.context().newCDPSession(phone)
  // Each message replaces the text being composed, with the caret at its end. The composition is
  // never committed, so the form has to take the value while it is still open.
  for (const text of ['k', 'ka', 'kah', 'kahw', 'kahwa']) {
    const caret = { selectionStart: text.length, selectionEnd: text.length }
    await keyboard.send('Input.imeSetComposition', { text, ...caret })
  }
  await press(phone, 'Join table')
  await sees(phone, 'Room KAHWA was not found')
})
