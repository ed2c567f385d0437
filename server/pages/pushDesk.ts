/*
 * Lets a tester send a sample notification to a player's phone or publish a release. The page
 * draws one form per player with a registered device, and one more for updates; the pressed button
 * names the wish. The posted form is parsed into one of two shapes, carried out, and answered with
 * a redirect to the page, which then reads players and releases anew. Both directions share the
 * address in PUSH_DESK.
 */
import { z } from 'zod'
import { t } from '@/messages'
import { PUSH_KINDS, type PushKind } from '@/services/push/pushKinds'
import { aboutTable, type Push, sendPush } from '../notifications/pushes'
import { publishRelease, readReleases } from '../notifications/releases'
import { liveRoomOf } from '../rooms/rooms'
import type { Call } from '../state/call'
import type { Database } from '../state/database'
import { html, page } from './html'

export const PUSH_DESK = '/workbench/pushes'

/**
 * The two shapes are told apart by their fields: a form with a valid release is taken as an
 * update, otherwise player and kind must both be there.
 */
const wish = z.union([
  z.object({ release: z.enum(['optional', 'required']) }),
  z.object({ player: z.string(), kind: z.enum(PUSH_KINDS) }),
])

/** Does what the pressed button of the page says, and leads back to it. */
export function workPushDesk(call: Call, form: URLSearchParams) {
  // Parsing throws on any other form, such as one with an unknown kind, before anything is sent or
  // published.
  const asked = wish.parse(Object.fromEntries(form))
  if ('release' in asked) publishRelease(call, asked.release === 'required')
  else sendPush(call, asked.player, samplePush(call.db, asked.player, asked.kind))
  // A redirect instead of a page means that reloading afterwards doesn't send the notification a
  // second time.
  return new Response(null, { status: 303, headers: { Location: PUSH_DESK } })
}

/** A sample notification, about the player's own table if they sit at one. */
function samplePush(db: Database, playerId: string, kind: PushKind): Push {
  // Takes the first release as the latest, as the page does, and so needs the list to hold at
  // least one.
  const { version } = readReleases(db)[0]
  const values = { name: t('push.someone'), cafe: 'the café', points: 100, place: 1, version }
  // An order has nothing to do with a table, so this kind returns before the room is looked up.
  if (kind === 'order_status') return { kind, news: 'ready', values }
  const room = liveRoomOf(db, playerId)
  if (room) return { kind, ...aboutTable(room, values) }
  // Without a live room the text still needs a game and a stake, so it gets Chkobba and 50.
  return { kind, values: { ...values, game: t('game.chkobba'), stake: 50 } }
}

export function showPushDesk(db: Database) {
  // A player with two devices is still listed once, because the devices serve only as a filter on
  // profiles.
  const players = db.all<{ id: string; username: string }>(
    'select id, username from profiles where id in (select user_id from push_devices) order by username',
  )
  return page(
    'Notifications and updates',
    html`<main>
      <h1>Send a notification</h1>
      <p class="soft">
        A phone is listed here once its player has turned notifications on in the app's settings. To see the
        app ask by itself, pick "Ask" under "Choose which kinds" instead, and reload the home tab.
      </p>
      ${players.map(
        ({ id, username }) =>
          html`<form class="card" method="post">
            <input type="hidden" name="player" value="${id}" />
            <p><strong>${username}</strong></p>
            ${PUSH_KINDS.map(kind => html`<button name="kind" value="${kind}">${kind.replace('_', ' ')}</button> `)}
          </form>`,
      )}
      <h1>Bring out an update</h1>
      <p class="soft">
        The latest version is ${readReleases(db)[0].version}. A phone learns of a new one by a tap on its
        notification, or by itself within six hours.
      </p>
      <form method="post">
        <button class="card" name="release" value="optional">Publish an optional update</button>
        <button class="card" name="release" value="required">Publish a required update</button>
      </form>
    </main>`,
  )
}
