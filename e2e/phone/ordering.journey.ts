import { expect } from 'vitest'
import { tableTokenOf } from '../../server/cafes/seedCafes'
import { newPlayer } from '../journey'
import { journey } from './journey'

journey('a guest scans a table and places an order', async ({ standIn, startPhone }) => {
  const countOrders = () => standIn.db.all('select distinct order_id from order_lines').length
  const before = countOrders()
  const phone = await startPhone({ path: '/scan' })
  await phone.scan(`https://tarvelo.tn/order/${tableTokenOf('rokn', '2')}`)
  await phone.tap(/^Add .*Express/)
  await phone.tap(/^Review order/)
  await phone.tap(/^Place order/)
  await phone.tap('Maybe later')
  await phone.sees('Cancel order')
  expect(countOrders()).toBe(before + 1)
})

journey(
  'a notification leads past the review of an order, and back to it',
  async ({ standIn, startPhone }) => {
    const phone = await startPhone({ player: newPlayer(standIn) })
    await phone.open(`/order/${tableTokenOf('zohra', '4')}`)
    await phone.tap(/^Add .*Express/)
    await phone.tap(/^Review order/)
    await phone.sees('Order instructions')
    phone.tapNotification({ kind: 'daily_ready' })
    await phone.sees(/^Come back after midnight/)
    await phone.tap('Close')
    await phone.sees('Order instructions')
  },
)
