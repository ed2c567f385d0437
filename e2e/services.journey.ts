/*
 * Checks what reaches a phone from outside the screen it shows: saved settings, notifications,
 * rooms that fill, start or close, and new releases. Journeys act on two sides, through the page
 * and directly on the server, and then wait until the other side has followed. Notification
 * journeys first set the permission and most wait for the phone's row among the push devices.
 * Where something must not happen, the journey moves the page's clock on or waits for a response
 * before it looks.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { position } from '@/games/chkobba/testPosition'
import type { RoomRow } from '@/model/rooms/roomRecord'
import type { PushKind } from '@/services/push/pushKinds'
import { signedInPhone } from '../server/fixtures/phoneFixture'
import { endRoom, liveRoomOf, startRoom, takeSeat } from '../server/rooms/rooms'
import type { StandIn } from '../server/standIn'
import type { Call } from '../server/state/call'
import { perform } from '../server/state/perform'
import { journey, newPlayer, newRichPlayer, type Player } from './journey'
import { openTable, openWaitingRoom } from './onlineTable'
import { saveGame } from './practiceGame'

/**
 * A text matches any part of a name, whatever its case. Where this finds several buttons, callers
 * take the last one or ask for the exact name.
 */
const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name })

const devicesOf = ({ db }: StandIn, player: { id: string }) =>
  db.all('select token from push_devices where user_id = $id', { id: player.id })

/**
 * Leaves the phone on the settings page, so each journey goes on to its own page afterwards.
 */
async function setPermission(phone: Page, permission: 'Allowed' | 'Ask') {
  await phone.goto('/settings')
  await button(phone, 'Choose which kinds').click()
  await phone.getByRole('tab', { name: permission }).click()
  await button(phone, 'Close').last().click()
}

/**
 * Serves two wishes: a player and a kind send a notification, a release publishes a version. The
 * parameters travel as a form, and the answer is not checked.
 */
const workbench = ({ origin }: StandIn, wish: Record<string, string>) =>
  fetch(`${origin}/workbench/pushes`, { method: 'POST', body: new URLSearchParams(wish) })

/**
 * Sends a notification until the phone listens, and taps it. A phone's system shows them over every window. The player
 * is in another application meanwhile: at a table, most would wait in the system's list.
 */
async function tapNotification(phone: Page, standIn: StandIn, { id }: Player, kind: PushKind, title: string) {
  const banner = button(phone, title)
  const send = () => workbench(standIn, { player: id, kind }).then(() => banner.count())
  // An own property hides the document's real one. It is configurable so that it can be deleted
  // again, and void keeps the document itself from being the result of the call.
  await phone.evaluate(`void Object.defineProperty(document, 'hidden', { value: true, configurable: true })`)
  // Each attempt sends the notification anew, since one sent before the phone listens would not be
  // shown.
  await expect.poll(send, { interval: 500 }).toBe(1)
  // With the own property gone, the real value shows again: the player is back in the app before
  // the tap.
  await phone.evaluate('delete document.hidden')
  // The event goes straight to the banner, so a dialog over the page or a banner in motion cannot
  // hold it up.
  await banner.dispatchEvent('click')
}

const publish = (standIn: StandIn, release: 'optional' | 'required') => workbench(standIn, { release })

journey(
  'settings follow the account to a second phone, even after a refused save',
  async ({ standIn, openPhone }) => {
    const player = newPlayer(standIn)
    const saved = () => standIn.db.get('select * from user_settings where user_id = $id', { id: player.id })
    const first = await openPhone(player)
    await first.goto('/settings')
    // The visit alone must create the row, before anything has been changed.
    await expect.poll(saved).toBeDefined()

    const savedToAccount = first.getByText('Saved to your Tarvelo account')
    await savedToAccount.waitFor()

    standIn.faults.switchOn('settings-refused')
    await first.getByRole('radio', { name: 'Sidi Bou' }).click()
    await first.getByText('This phone keeps them.').waitFor()
    // While the save is refused, the page must not claim that the account has the settings.
    expect(await savedToAccount.count()).toBe(0)
    standIn.faults.switchOff('settings-refused')
    await first.getByRole('switch', { name: 'Larger cards' }).click()
    // Only the card size was changed after the fault ended, yet the felt must arrive too: the next
    // save carries what was refused before.
    await expect.poll(saved).toMatchObject({ felt: 'sidibou', large_cards: true })
    await savedToAccount.waitFor()
    await first.close()

    const second = await openPhone(player)
    await second.goto('/settings')
    await second.getByRole('radio', { name: 'Sidi Bou', checked: true }).waitFor()
    await second.getByRole('switch', { name: 'Larger cards', checked: true }).waitFor()
  },
)

journey(
  'a player who allows notifications is led to a friend request by a tap',
  async ({ standIn, openPhone }) => {
    const player = newPlayer(standIn)
    const phone = await openPhone(player)
    await setPermission(phone, 'Ask')
    await phone.goto('/home')
    await button(phone, 'Allow').click()
    // One row means that the permission was granted and the phone's token has reached the server.
    await expect.poll(() => devicesOf(standIn, player)).toHaveLength(1)

    const hatem = await signedInPhone(standIn.origin, 'hatem')
    await hatem.rpc('request_friend', { p_addressee_id: player.id })
    const toast = phone.getByText('sent you a friend request.')
    await toast.waitFor()
    await button(phone, 'New friend request').click()
    await phone.getByRole('tab', { name: 'Requests', selected: true }).waitFor()
    await phone.getByText('@hatem').waitFor()
    // The player is looking at the request by now, so the toast has to go soon. The short limit is
    // part of the check.
    await toast.waitFor({ state: 'hidden', timeout: 1500 })

    await phone.goto('/settings')
    await phone.getByRole('switch', { name: 'Notifications', checked: true }).click()
    await expect.poll(() => devicesOf(standIn, player)).toEqual([])
    await phone.getByRole('switch', { name: 'Notifications', checked: false }).click()
    await expect.poll(() => devicesOf(standIn, player)).toHaveLength(1)

    // If unregistering the push token fails at the sign-out, it is retried at the next start.
    await phone.goto('/profile')
    // The fault strikes a single call, so the retry after the reload gets through.
    standIn.faults.switchOn('backend-down', { path: '/rest/v1/rpc/unregister_push_device', times: 1 })
    await button(phone, 'Log out').click()
    await phone.getByText('Welcome, Guest').waitFor()
    await phone.reload()
    // Nobody is signed in any more, yet the token left from the last account must be removed.
    await expect.poll(() => devicesOf(standIn, player)).toEqual([])
  },
)

journey('what comes up by itself waits until the stakes are closed', async ({ standIn, openPhone }) => {
  // Points that are still unclaimed give the app something to bring up by itself; the permission
  // set below adds its question.
  const phone = await openPhone(newPlayer(standIn, { claimedToday: false }))
  await setPermission(phone, 'Ask')
  await phone.clock.install()
  await phone.goto('/home')
  const lookAtStakes = async () => {
    await phone.getByRole('button', { name: 'Play', exact: true }).first().click()
    const stakes = phone.getByRole('dialog', { name: 'Play Chkobba' })
    await stakes.waitFor()
    // Ten seconds are enough for anything that would come up over the stakes to do so. It would
    // then be in the way of the Close button.
    await phone.clock.fastForward(10_000)
    await stakes.getByRole('button', { name: 'Close' }).last().click()
  }
  await lookAtStakes()
  expect(phone.url()).toMatch(/home$/)
  // The first thing that waited comes up once the stakes are closed. It is a screen of its own,
  // hence the way back to the home page.
  await button(phone, 'Later').click()
  await phone.waitForURL('**/home')

  await lookAtStakes()
  await phone.clock.fastForward(10_000)
  // The second one has waited as well, through another look at the stakes.
  await button(phone, 'Not now').click()
})

journey('a notification leads to a table that nothing else covers', async ({ standIn, openPhone }) => {
  const players = [newPlayer(standIn), newPlayer(standIn)]
  const [player] = players
  const phone = await openPhone(player)
  await setPermission(phone, 'Allowed')
  await expect.poll(() => devicesOf(standIn, player)).toHaveLength(1)
  const tap = () => tapNotification(phone, standIn, player, 'match_ready', 'Your table is ready')

  const cards = { hands: ['5h Kc', 'As 4s'], table: '2c 3s Jd', deck: 'Kd Kh' }
  await saveGame(phone, 'chkobba', position(cards))
  await phone.goto('/practice/chkobba')
  await button(phone, 'Leave table').click()
  // The question about leaving stays open on purpose. It must not lie over the online table that
  // the notification leads to.
  await phone.getByRole('dialog').waitFor()
  const table = openTable(standIn, { game: 'chkobba', players })
  table.lay({ ...position(cards), status: 'round_complete', turnSeat: null })
  await tap()
  await button(phone, 'Next round').waitFor()

  await phone.goto('/home')
  await phone.getByRole('button', { name: 'Play', exact: true }).first().click()
  await phone.getByRole('dialog').waitFor()
  table.lay(position(cards))
  await tap()
  // A click needs a card that nothing covers, so it fails if the stakes are still open above the
  // table.
  await button(phone, '5 of hearts').click()
})

journey('a search goes on wherever a notification leads', async ({ standIn, openPhone }) => {
  const [player, other] = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const phone = await openPhone(player)
  await setPermission(phone, 'Allowed')
  await phone.goto('/home')
  await phone.getByRole('button', { name: 'Play', exact: true }).first().click()
  await button(phone, /^Play Beginners/).click()
  await phone.getByText('1 of 2 seated').waitFor()
  await tapNotification(phone, standIn, player, 'friend_request', 'New friend request')
  await phone.waitForURL('**/friends?*')
  // The room is looked up through the player, so the seat must have outlived the visit to the
  // friends page. The second player fills the room, and the phone is expected to go to the table
  // without a touch.
  perform({ ...standIn, player: null }, call => takeSeat(call, liveRoomOf(call.db, player.id)!, other.id))
  await phone.waitForURL('**/table/chkobba/*')
})

journey('a table that closes calls nobody back from another screen', async ({ standIn, openPhone }) => {
  const [host, player] = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const serve = (work: (call: Call) => void) => perform({ ...standIn, player: null }, work)
  const phone = await openPhone(player)
  await setPermission(phone, 'Allowed')
  await expect.poll(() => devicesOf(standIn, player)).toHaveLength(1)
  await phone.clock.install()
  // The phone must be at the given room when this is called. It is led away first, and the room
  // closes behind it.
  const closeWhileAway = async (room: RoomRow) => {
    await tapNotification(phone, standIn, player, 'daily_ready', 'Your daily points are ready')
    await phone.waitForURL('**/daily-claim')
    // The wait for the response starts before the room ends, since a quick answer could otherwise
    // be missed.
    await Promise.all([
      phone.waitForResponse(/social_snapshot/),
      serve(call => endRoom(call, room, 'host_closed')),
    ])
    await phone.clock.fastForward(10_000)
    // The claim page must still be there after ten seconds. The news of the closed table is looked
    // for once it has been left.
    await button(phone, 'Close').last().click()
    await phone.getByText('The host closed the table').first().waitFor()
  }

  const waitingRoom = openWaitingRoom(standIn, host, 'chkobba', 2)
  serve(call => takeSeat(call, waitingRoom, player.id))
  await phone.goto(`/match/${waitingRoom.code}`)
  await phone.getByText('2/2 players seated').waitFor()
  await closeWhileAway(waitingRoom)
  // A closed waiting room leads to the lobby, a closed table further down to the home page.
  await phone.waitForURL('**/lobby')

  const table = openTable(standIn, { game: 'chkobba', players: [host, player] })
  await phone.goto(table.path)
  await phone.getByText(/^Live$/).waitFor()
  await closeWhileAway(table.room())
  await phone.clock.fastForward(3_000)
  await phone.waitForURL('**/home')
})

journey('a match that begins calls those who sit at it from any screen', async ({ standIn, openPhone }) => {
  const players = [newRichPlayer(standIn), newRichPlayer(standIn)]
  const serve = (work: (call: Call) => void) => perform({ ...standIn, player: null }, work)
  const room = openWaitingRoom(standIn, players[0], 'chkobba', 2)
  serve(call => takeSeat(call, room, players[1].id))
  // Both phones look at the same room, but the second belongs to someone without a seat. Both are
  // then led to another screen, so the seat is what sets them apart.
  const [guest, visitor] = await Promise.all(
    [players[1], newPlayer(standIn)].map(async player => {
      const phone = await openPhone(player)
      await setPermission(phone, 'Allowed')
      await expect.poll(() => devicesOf(standIn, player)).toHaveLength(1)
      await phone.goto(`/match/${room.code}`)
      await phone.getByText('2/2 players seated').waitFor()
      await tapNotification(phone, standIn, player, 'daily_ready', 'Your daily points are ready')
      await phone.waitForURL('**/daily-claim')
      return phone
    }),
  )
  serve(call => startRoom(call, room))
  await guest.waitForURL(`**/table/chkobba/${room.code}`)
  // What the guest was doing still lies beneath.
  await guest.goBack()
  await guest.waitForURL('**/daily-claim')
  // This response shows that the visitor's phone has asked about rooms after the start. Without
  // it, the address could be checked before the phone had any reason to move.
  await visitor.waitForResponse(/rooms\?/)
  expect(visitor.url()).toMatch(/daily-claim$/)
})

// From here on every phone is too old.
journey('an optional update can wait, a required one cannot', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  const phone = await openPhone(player)
  await setPermission(phone, 'Allowed')
  await expect.poll(() => devicesOf(standIn, player)).toHaveLength(1)

  await publish(standIn, 'optional')
  await button(phone, 'Tarvelo 1.1.0 is out').click()
  await button(phone, 'Later').click()
  await phone.getByText('Tarvelo 1.1.0 is available').waitFor({ state: 'hidden' })

  await publish(standIn, 'required')
  await button(phone, 'Tarvelo 1.2.0 is out').click()
  await phone.getByText('Update Tarvelo to keep playing').waitFor()
  // The sheet must lose its way out, as a required update cannot be put off.
  await button(phone, 'Later').waitFor({ state: 'hidden' })
  await phone.getByRole('button', { name: 'Update', exact: true }).click()
  await phone.getByText('1.2.0', { exact: true }).waitFor()
})
