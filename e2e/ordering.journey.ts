import type { Page } from 'playwright-core'
import { encode } from 'uqr'
import { expect } from 'vitest'
import { cafeIdOf, tableTokenOf } from '../server/cafes/seedCafes'
import { journey, newPlayer } from './journey'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

async function reviewAnExpress(phone: Page) {
  await button(phone, /^Add .*Express/).click()
  await button(phone, 'Review order').click()
}

/** Gives the phone a camera that sees this QR code and nothing else. */
const holdBeforeCamera = (phone: Page, text: string) =>
  phone.addInitScript(
    modules => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 480 })
      const picture = canvas.getContext('2d')!
      const side = Math.floor(480 / modules.length)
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
    const hosts = new Set<string>()
    phone.on('request', request => hosts.add(new URL(request.url()).hostname))
    await phone.context().grantPermissions(['camera'])
    await holdBeforeCamera(phone, `https://tarvelo.tn/order/${tableTokenOf('zohra', '4')}`)
    await phone.goto('/scan')
    await reviewAnExpress(phone)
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

    await button(phone, 'Start a game').click()
    await phone.waitForURL(/\/home\?cafeId=/)
    await button(counter, 'Confirm').click()
    await button(phone, /Your order is being prepared\. Open my order/).click()
    await button(counter, 'Ready').click()
    await phone.getByText('Your order is ready!').waitFor()
  },
)

journey(
  'an order whose answer was lost is sent again, and costs its points once',
  async ({ openPhone, standIn }) => {
    const player = newPlayer(standIn)
    standIn.db.insert('loyalty_balances', { user_id: player.id, cafe_id: cafeIdOf('zohra'), points: 40 })
    const phone = await openPhone(player)
    await phone.goto(`/order/${tableTokenOf('zohra', '1')}`)
    await reviewAnExpress(phone)
    await phone.getByRole('switch', { name: 'Pay with points, 16 pts' }).click()

    standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/place_' })
    await button(phone, 'Place order').click()
    await button(phone, 'Send again').waitFor()
    standIn.faults.switchOff('answer-lost')
    await button(phone, 'Send again').click()
    await button(phone, 'Maybe later').click()
    await phone.getByText('24 points at Kahwet Ommi Zohra').waitFor()

    await button(phone, 'Cancel order').click()
    await phone.getByRole('dialog').getByRole('button', { name: 'Cancel order' }).click()
    await phone.getByText('Order cancelled.').waitFor()
    await phone.getByText('40 points at Kahwet Ommi Zohra').waitFor()
  },
)

journey(
  'a café takes orders from those who are there, and the cart waits for who has left',
  async ({ openPhone }) => {
    const phone = await openPhone()
    const goTo = (latitude: number) =>
      phone.context().setGeolocation({ latitude, longitude: 10.1934, accuracy: 10 })
    const [atCafe, downTheRoad] = [36.8631, 36.87]
    await phone.context().grantPermissions(['geolocation'])
    await goTo(atCafe)
    await phone.goto(`/order/${tableTokenOf('rokn', '2')}`)
    await reviewAnExpress(phone)

    await goTo(downTheRoad)
    await button(phone, 'Place order').click()
    await phone.getByText('You can order once you are at Rokn El Karta').waitFor()
    expect(await button(phone, 'Review order').count()).toBe(0)

    await goTo(atCafe)
    await button(phone, 'Check again').click()
    await button(phone, 'Review order').click()
    await button(phone, 'Place order').click()
    await phone.getByText('Order sent. Now play while you wait').waitFor()
  },
)
