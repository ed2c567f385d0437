import { setTimeout as pause } from 'node:timers/promises'
import { expect, onTestFinished, vi } from 'vitest'
import { tableTokenOf } from '../../server/cafes/seedCafes'
import type { StandIn } from '../../server/standIn'
import { newPlayer } from '../journey'
import { journey, reviewAnExpress, seesHome, signIn, system } from './journey'
import { cutTexts } from './played/cutTexts'
import type { Phone } from './played/phone'

journey('a guest scans a table and places an order', async ({ standIn, startPhone }) => {
  // Counts orders and not lines, since one order can have several lines.
  const countOrders = () => standIn.db.all('select distinct order_id from order_lines').length
  const before = countOrders()
  const phone = await startPhone({ path: '/scan' })
  await phone.scan(`https://tarvelo.tn/order/${tableTokenOf('rokn', '2')}`)
  await reviewAnExpress(phone)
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
    await reviewAnExpress(phone)
    await phone.sees('Order instructions')
    // The notification arrives over the open review. Closing its page must uncover the same
    // review, not the menu or home.
    phone.tapNotification({ kind: 'daily_ready' })
    await phone.sees(/^Come back after midnight/)
    await phone.tap('Close')
    await phone.sees('Order instructions')
  },
)

journey('the camera rests while another screen covers the scanner', async ({ startPhone }) => {
  const phone = await startPhone({ path: '/scan' })
  await phone.sees('Camera viewfinder')
  await phone.open('/settings')
  await phone.sees('Larger cards')
  // Looks through every mounted view and not just the visible ones: a viewfinder that is merely
  // covered would still be in the tree, and would fail the check.
  const views = [...phone.device.tree.views.values()]
  expect(views.some(({ props }) => props.accessibilityLabel === 'Camera viewfinder')).toBe(false)
  await phone.back()
  await phone.sees('Camera viewfinder')
})

if (system === 'android') {
  journey('who has closed the question for the camera is asked again', async ({ startPhone }) => {
    const phone = await startPhone({ path: '/settings' })
    await phone.sees('Larger cards')
    // Must be set before the scanner opens, as the question for the camera comes with it.
    phone.device.state.closesQuestion = true
    await phone.open('/scan')
    await phone.sees('Open settings')
    // From here on the question is no longer closed, so the next tap can end with the camera
    // running.
    phone.device.state.closesQuestion = false
    await phone.tap('Open settings')
    await phone.sees('Camera viewfinder')
  })

  journey('"Back" closes the search of a menu, also after another screen', async ({ startPhone }) => {
    const phone = await startPhone({ path: `/order/${tableTokenOf('zohra', '4')}` })
    await phone.tap(/^Add .*Express/)
    await phone.tap('Search menu items')
    await phone.open('/settings')
    await phone.sees('Larger cards')
    // Three presses undo three things in turn. The first leaves the settings and finds the search
    // still open, the second closes the search but keeps the menu and its chosen item, and the
    // third goes home.
    await phone.back()
    await phone.sees('Close search')
    await phone.back()
    await phone.sees('Search menu items')
    await phone.sees(/^Review order/)
    await phone.back()
    await seesHome(phone)
  })

  journey("a café finds its guest on a phone without Google's services", async ({ startPhone }) => {
    // A tap on an item is enough: it needs the menu of the café to have loaded without those
    // services.
    const phone = await startPhone({ path: `/order/${tableTokenOf('rokn', '1')}`, hasGoogle: false })
    await phone.tap(/^Add .*Express/)
  })
}

/** The café takes these steps with the latest order. */
async function atCounter({ db, origin }: StandIn, ...steps: string[]) {
  // The highest rowid is the order inserted last. The exclamation mark takes for granted that
  // there is one.
  const { id: order } = db.get<{ id: string }>('select id from table_orders order by rowid desc')!
  // Each step is awaited before the next is sent, so confirm reaches the counter before ready.
  for (const step of steps) {
    await fetch(`${origin}/counter/orders`, { method: 'POST', body: new URLSearchParams({ order, step }) })
  }
}

journey(
  'a guest whose application was ended while waiting hears once that the order is ready',
  async ({ standIn, startPhone }) => {
    const phone = await startPhone({ path: `/order/${tableTokenOf('zohra', '3')}` })
    await reviewAnExpress(phone)
    await phone.tap(/^Place order/)
    await phone.tap('Maybe later')
    await phone.sees('Cancel order')
    phone.device.thread.stop()

    // Both steps happen while no application is running, so the news can only be learned at the
    // next start.
    await atCounter(standIn, 'confirm', 'ready')
    const { disk } = phone.device
    const restarted = await startPhone({ disk })
    await restarted.sees('Your order is ready!')
    restarted.device.thread.stop()

    // The same disk is used a third time, as it has to remember that this news was already told.
    const again = await startPhone({ disk })
    await again.sees('Continue as guest')
    // find looks once and does not wait. Without the pause it could find nothing merely because
    // the message had not come up yet.
    await pause(2_000)
    expect(again.find('Your order is ready!')).toEqual([])
  },
)

journey('news of an order stays while the guest signs in', async ({ standIn, startPhone }) => {
  const phone = await startPhone({ path: `/order/${tableTokenOf('zohra', '2')}` })
  await reviewAnExpress(phone)
  await phone.tap(/^Place order/)
  await phone.tap('Start a game')
  await phone.open('/sign-in')
  await phone.sees('Log in')
  // The sign-in screen is already in front, so the news has to appear there. The tap at the end
  // shows that it is still present after signIn has reached home.
  await atCounter(standIn, 'confirm')
  await phone.sees(/Open my order$/)
  await signIn(phone, newPlayer(standIn))
  await phone.tap(/Open my order$/)
})

journey('an order that fails beneath another screen is told there', async ({ startPhone }) => {
  const phone = await startPhone({ path: `/order/${tableTokenOf('zohra', '4')}` })
  await reviewAnExpress(phone)
  // The promise stays open until the journey rejects it, so the order fails at a chosen moment:
  // after the settings have covered the review.
  const answer = Promise.withResolvers<Response>()
  // Taken before the spy is set, as the mock passes other requests on to it and would otherwise
  // call itself.
  const { fetch } = globalThis
  const holding = vi.spyOn(globalThis, 'fetch').mockImplementation((address, request) => {
    return String(address).includes('/rpc/place_') ? answer.promise : fetch(address, request)
  })
  // Restores fetch even if a later step fails, so that the following journeys are not left with
  // the mock.
  onTestFinished(() => holding.mockRestore())
  await phone.tap(/^Place order/)
  await phone.open('/settings')
  await phone.sees('Larger cards')
  answer.reject(new Error('Connection reset'))
  await phone.sees(/^We could not confirm your order. Check the table's orders/)
  await phone.back()
  await phone.sees('Send again')
})

async function canBeRead(phone: Phone) {
  // The layout must have come to rest, or texts would be measured while they still move.
  await phone.rests()
  expect(cutTexts(phone.device)).toEqual([])
}

journey('in large letters a menu and the review of an order can be read', async ({ standIn, startPhone }) => {
  // Letters twice as large on a screen of 320 by 568, smaller than the default of 390 by 844,
  // leave texts the least room.
  const phone = await startPhone({
    player: newPlayer(standIn),
    textScale: 2,
    screen: { width: 320, height: 568 },
  })
  await phone.open(`/order/${tableTokenOf('zohra', '4')}`)
  await phone.tap(/^Add .*Express/)
  await phone.sees(/^Review order/)
  await canBeRead(phone)
  // Text that a scroller hides does not count as cut, so the menu is checked at its start and
  // again at its end.
  await phone.scrollToEnd()
  await canBeRead(phone)
  await phone.tap(/^Review order/)
  await phone.sees('Order instructions')
  await canBeRead(phone)
})
