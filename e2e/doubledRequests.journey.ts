/*
 * Checks that a button pressed twice in the same instant sends its request once. Each entry in
 * `cases` prepares the server through the tools of `Scene` and returns the path to open. The
 * journey below then opens that path as the player, taps twice, waits for the outcome and counts
 * the requests. A new button needs an entry in the table and no journey of its own.
 */
import { expect } from 'vitest'
import { cafeIdOf, tableTokenOf } from '../server/cafes/seedCafes'
import { nowhere } from '../server/orders/cafeTables'
import { placeOrder } from '../server/orders/placing'
import { takeSeat } from '../server/rooms/rooms'
import { inviteFriend } from '../server/social/invitations'
import { requestWatch } from '../server/social/spectators'
import type { Call } from '../server/state/call'
import { perform } from '../server/state/perform'
import { journey, newPlayer, type Player } from './journey'
import { button, openTable, openWaitingRoom, setBalance } from './onlineTable'

type Scene = {
  player: Player
  friend: Player
  /** Acts on the server as this player. */
  as: (player: Player, work: (call: Call) => unknown) => void
  waitingRoom: (host: Player) => ReturnType<typeof openWaitingRoom>
  matchOf: (player: Player) => ReturnType<typeof openTable>
}

type Case = {
  tap: string | RegExp
  /**
   * The last part of the request's address, compared together with the slash before it.
   */
  request: string
  /** Prepares what the tap is about, and gives the screen on which it stands. */
  screen: (scene: Scene) => string
  /** Where the answer leads, or what it shows. */
  outcome: { path: RegExp } | { text: string | RegExp }
}

const cases: Case[] = [
  {
    tap: /^Accept: Kahwet/,
    request: 'respond_room_invitation',
    // The friend is the host here and the player is the one invited, so the invitation appears on
    // the player's screen.
    screen: ({ player, friend, as, waitingRoom }) => {
      const { id } = waitingRoom(friend)
      as(friend, call => inviteFriend(call, player.id, id))
      return '/friends?tab=invitations'
    },
    outcome: { path: /^\/match\// },
  },
  {
    tap: 'Start table',
    request: 'start_room_by_code',
    // The roles are turned round: the player hosts, and the friend takes the second of two seats
    // before the page is opened.
    screen: ({ player, friend, as, waitingRoom }) => {
      const room = waitingRoom(player)
      as(friend, call => takeSeat(call, room, friend.id))
      return `/match/${room.code}`
    },
    outcome: { path: /^\/table\/chkobba\// },
  },
  {
    tap: /^Approve: /,
    request: 'respond_spectate',
    screen: ({ player, friend, as, matchOf }) => {
      const { id } = matchOf(player).room()
      as(friend, call => requestWatch(call, player.id, id))
      return '/friends?tab=spectating'
    },
    outcome: { text: 'Approved' },
  },
  {
    tap: /^Claim \d/,
    request: 'claim_daily_game_points',
    screen: ({ player, as }) => {
      // Clears the day of the last claim, so that there is something to claim again.
      as(player, ({ db }) => db.run('update game_points set claimed_on = null where user_id = $id', player))
      return '/daily-claim'
    },
    outcome: { text: /^\+\d+ game points/ },
  },
  {
    tap: 'Comment',
    request: 'add_guest_cafe_order_comment',
    screen: ({ player, as }) => {
      // One token serves both the order and the path, so the page opened is that of the table
      // where the order was placed.
      const p_qr_token = tableTokenOf('zohra', '4')
      as(player, call => {
        const item = call.db.get<{ id: string }>('select id from menu_items where cafe_id = $id limit 1', {
          id: cafeIdOf('zohra'),
        })!
        // The fields after the spread replace those of the same name in `nowhere`, so the spread
        // has to come first.
        placeOrder(call, {
          ...nowhere,
          p_qr_token,
          p_guest_token: 'another guest',
          p_items: [{ id: item.id, quantity: 1 }],
          p_description: null,
        })
      })
      return `/order/${p_qr_token}`
    },
    outcome: { text: 'Short, please' },
  },
]

journey.for(cases)('two taps at once send “$request” once', async (given, { standIn, openPhone }) => {
  const { outcome } = given
  const [player, friend] = [newPlayer(standIn), newPlayer(standIn)]
  for (const { id } of [player, friend]) setBalance(standIn, { id }, 1000)
  standIn.db.insert('friendships', {
    id: crypto.randomUUID(),
    requester_id: player.id,
    addressee_id: friend.id,
    status: 'accepted',
  })
  // Runs before the phone is opened, so the first load already finds what the tap is about.
  const path = given.screen({
    player,
    friend,
    as: ({ id, email }, work) => perform({ ...standIn, player: { id, email, sessionId: '' } }, work),
    waitingRoom: host => openWaitingRoom(standIn, host, 'chkobba', 2),
    matchOf: host => openTable(standIn, { game: 'chkobba', players: [host], seats: 2 }),
  })
  const phone = await openPhone(player)
  await phone.goto(path)
  const requests: string[] = []
  // Added after the page has loaded, so that what the page sends by itself on opening is not
  // counted.
  phone.on('request', request => request.url().endsWith(`/${given.request}`) && requests.push(request.url()))
  if (given.tap === 'Comment') await phone.getByLabel('Write a comment…').fill('Short, please')

  // Taps that queued up on a busy phone arrive together, before anything is drawn again.
  await button(phone, given.tap).click({ trial: true })
  // Both clicks happen in one script call, so the first gets no chance to disable the button
  // through a new render. A click made by script skips the usual checks, which is why the trial
  // click above waits until the button can be pressed.
  await button(phone, given.tap).evaluate((tapped: HTMLElement) => [1, 2].forEach(() => tapped.click()))
  if ('path' in outcome) await phone.waitForURL(url => outcome.path.test(url.pathname))
  else await phone.getByText(outcome.text).first().waitFor()
  // Counted after the outcome is reached, when a second request from the same instant would have
  // been noted as well.
  expect(requests).toHaveLength(1)
})
