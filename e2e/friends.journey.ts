import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { HOST_SILENCE } from '../server/rooms/rooms'
import type { StandIn } from '../server/standIn'
import { journey, newPlayer, type Player } from './journey'
import { answer, balanceOf, button, openTable, openWaitingRoom, press, sees } from './onlineTable'

/**
 * A plain string matches part of a name, so 'Friends' also finds the tab once it reads 'Friends,
 * 1'.
 */
const tab = (phone: Page, name: string | RegExp) => phone.getByRole('tab', { name })

/** One after the other: two starts at once are too much for a busy machine. */
async function onFriendsTab(openPhone: (player: Player) => Promise<Page>, players: Player[]) {
  // The phones come back in the order of the players, which lets callers take them apart by
  // position.
  const phones: Page[] = []
  for (const player of players) {
    const phone = await openPhone(player)
    await tab(phone, 'Friends').click()
    await sees(phone, 'Find a friend')
    phones.push(phone)
  }
  return phones
}

/**
 * Writes the accepted friendship directly, so that journeys about later steps need not go through
 * asking and accepting.
 */
function newFriends(standIn: StandIn) {
  const [one, other] = [newPlayer(standIn), newPlayer(standIn)]
  standIn.db.insert('friendships', {
    id: crypto.randomUUID(),
    requester_id: one.id,
    addressee_id: other.id,
    status: 'accepted',
  })
  return [one, other]
}

journey('two players become friends, see each other online, and part', async ({ standIn, openPhone }) => {
  const [asker, asked] = [newPlayer(standIn), newPlayer(standIn)]
  const [one, other] = await onFriendsTab(openPhone, [asker, asked])
  await sees(other, 'No accepted friends yet.')

  // The spaces around the name are deliberate: the search must find the player in spite of them.
  await one.getByPlaceholder('Exact username').fill(` ${asked.username} `)
  await press(one, 'Search')
  await press(one, `Add friend: ${asked.username}`)
  await tab(other, 'Friends, 1').waitFor()
  await tab(other, 'Requests, 1 incoming').click()
  await press(other, `Accept: ${asker.username}`)
  // The asker has not touched the page since asking; the answer has to arrive there by itself.
  await sees(one, 'Already friends')
  await Promise.all([one, other].map(phone => sees(phone, /^Online$/)))

  await press(one, `Remove: ${asked.username}`)
  await answer(one, 'Remove')
  await Promise.all([one, other].map(phone => sees(phone, 'No accepted friends yet.')))
})

journey('a friend is called to the table and pays for the chair', async ({ standIn, openPhone }) => {
  const [host, guest] = newFriends(standIn)
  standIn.db.run('update game_points set balance = 1000')
  const [one, other] = await onFriendsTab(openPhone, [host, guest])
  await Promise.all([one, other].map(phone => sees(phone, /^Online$/)))
  await one.clock.install()
  const { code } = openWaitingRoom(standIn, host, 'chkobba', 2)
  await sees(other, 'In Chkobba lobby')

  await press(one, `Invite: ${guest.username}`)
  await tab(other, 'Invitations, 1').click()

  // The host stays on this tab for longer than the server waits for a silent one.
  for (let waited = 0; waited <= HOST_SILENCE; waited += 20_000) {
    // The server's time cannot be moved from the page, so the host's last sign of life is put 20
    // seconds back while the page clock goes 20 seconds forward. Without a heartbeat in between,
    // these steps would add up beyond `HOST_SILENCE`: with a limit of 60 seconds the loop would
    // run four times, making 80.
    standIn.db.run(
      `update rooms set host_seen_at = strftime('%Y-%m-%dT%H:%M:%fZ', host_seen_at, '-20 seconds')`,
    )
    // The wait for the heartbeat starts before the clock moves, or a quick answer could be missed.
    await Promise.all([one.waitForResponse(/heartbeat_room_host/), one.clock.fastForward(20_000)])
  }

  // The seat is found all the same.
  standIn.faults.switchOn('answer-lost', { path: '/rest/v1/rpc/respond_room_invitation' })
  await press(other, 'Accept: Kahwet El Houma')
  await other.waitForURL(`**/match/${code}`)
  // The chair costs 200: 1000 - 200 = 800. A second charge would leave 600.
  expect(balanceOf(standIn, guest)).toBe(800)
  await button(one, `Invite: ${guest.username}`).waitFor({ state: 'detached' })
})

journey('a late answer leads nobody back to a table they have left', async ({ standIn, openPhone }) => {
  const [host, guest] = newFriends(standIn)
  standIn.db.run('update game_points set balance = 1000')
  const { id, code } = openWaitingRoom(standIn, host, 'chkobba', 2)
  standIn.db.insert('room_invitations', {
    id: crypto.randomUUID(),
    room_id: id,
    inviter_id: host.id,
    invitee_id: guest.id,
    expires_at: new Date(Date.now() + 600_000).toISOString(),
  })
  const [phone] = await onFriendsTab(openPhone, [guest])
  // A gate that the journey opens by calling `send`; until then the answer is held back.
  const { promise: sent, resolve: send } = Promise.withResolvers<void>()
  await phone.route('**/rpc/respond_room_invitation', async route => {
    // The request goes to the server at once, so the guest already has the seat while the page
    // still waits for the answer.
    const response = await route.fetch()
    await sent
    await route.fulfill({ response })
  })
  await tab(phone, 'Invitations, 1').click()
  await press(phone, 'Accept: Kahwet El Houma')
  await tab(phone, 'Home').click()
  // The seat exists on the server, so home can offer the way to the match before the invitation is
  // answered.
  await press(phone, 'Resume')
  await phone.waitForURL(`**/match/${code}`)
  await press(phone, 'Leave table')
  await phone.waitForURL('**/lobby')
  // The listener is set before `send` opens the gate, since array entries are evaluated from left
  // to right.
  await Promise.all([phone.waitForResponse(/respond_room_invitation/), send()])
  // Looking at the address straight after the answer would prove little, as a wrong move could
  // still follow. This later query gives the page time to act on it.
  await phone.waitForResponse(/room_players\?select=room_id/)
  expect(phone.url()).toMatch(/lobby$/)
})

journey(
  'a wish to watch is taken back, made again and declined, and the friend goes',
  async ({ standIn, openPhone }) => {
    const [player, friend] = newFriends(standIn)
    const table = openTable(standIn, { game: 'chkobba', players: [player], seats: 2 })
    // Wishes of last week, as the server has left them.
    for (const status of ['pending', 'approved']) {
      // Both rows ran out seven days ago but still carry their old status. They must not keep the
      // friend from asking again.
      standIn.db.insert('watch_requests', {
        id: crypto.randomUUID(),
        room_id: table.room().id,
        spectator_id: friend.id,
        target_id: player.id,
        status,
        expires_at: new Date(Date.now() - 7 * 86_400_000).toISOString(),
      })
    }
    const [one, other] = await onFriendsTab(openPhone, [player, friend])
    await tab(one, 'Spectating').click()

    await press(other, `Watch: ${player.username}`)
    // The wish has to reach the player before it is withdrawn, or its disappearance below would
    // show nothing.
    await button(one, `Approve: ${friend.username}`).waitFor()
    await button(other, `Cancel: Watch ${player.username}`).first().click()
    await button(one, `Approve: ${friend.username}`).waitFor({ state: 'detached' })

    await press(other, `Watch: ${player.username}`)
    await press(one, `Decline: ${friend.username}`)
    await tab(other, 'Spectating').click()
    await sees(other, 'Declined')

    // Online is seen first, so that Offline afterwards is a change caused by closing the page.
    await sees(one, /^Online$/)
    await other.close()
    await sees(one, /^Offline$/)
  },
)

journey(
  'an empty list from the last run does not say that nobody has asked',
  async ({ standIn, openPhone }) => {
    const [phone] = await onFriendsTab(openPhone, [newPlayer(standIn)])
    const none = phone.getByText('No actionable room invitations.')
    await tab(phone, 'Invitations').click()
    await none.waitFor()
    // Waits until the loaded lists are in the stored cache, because the next visit is meant to
    // start from them. The `?.` covers the time before the key exists.
    await phone.waitForFunction(`localStorage['Tarvelo:query-cache']?.includes('friendships')`)

    standIn.faults.switchOn('backend-down', { path: '/rest/v1/rpc/social_snapshot' })
    await phone.goto('/friends?tab=invitations')
    await sees(phone, 'Friends could not be loaded.')
    // An empty list out of the cache is no answer to whether somebody has asked since. While
    // loading fails, the error stands alone.
    expect(await none.count()).toBe(0)
    standIn.faults.switchOff('backend-down')
    await press(phone, 'Try again')
    await none.waitFor()
  },
)

journey(
  'the page changes when the player scrolls, never when the browser does',
  async ({ standIn, openPhone }) => {
    const [phone] = await onFriendsTab(openPhone, [newPlayer(standIn)])
    const selected = (name: RegExp) => phone.getByRole('tab', { name, selected: true }).waitFor()
    const firstPage = phone.getByText('Find a friend')
    // The tabs' pages lie side by side, so moving to another tab pushes the first one off to the
    // left, to a negative x.
    const isOutOfSight = async () => (await firstPage.boundingBox())!.x < -300

    await tab(phone, /^Requests/).click()
    await expect.poll(isOutOfSight).toBe(true)
    // Stands for a scroll that the browser makes on its own. The view must return to Requests and
    // the selected tab must not change.
    await firstPage.evaluate(text => text.scrollIntoView({ inline: 'start' }))
    await expect.poll(isOutOfSight).toBe(true)
    await selected(/^Requests/)

    await phone.mouse.move(195, 400)
    // A sideways wheel movement counts as the player's own scroll, and this one leads on to the
    // next tab.
    await phone.mouse.wheel(390, 0)
    await selected(/^Invit/)
  },
)
