/*
 * Gives testers a mailbox, fault switches, account reviews and crash reports over plain HTTP. The
 * method and path together pick the branch; GET branches draw pages or list mails, and POST
 * branches parse their input and change the faults, the leases or the live connections. The pages'
 * own script sends the switches back as JSON to these same routes. Notifications are handed on to
 * the push desk, whose changes run inside perform. An address that fits no branch yields null.
 */
import { z } from 'zod'
import { type FaultName, faultNames, type Faults } from '../http/faults'
import type { Realtime } from '../realtime/realtime'
import type { Database } from '../state/database'
import { perform } from '../state/perform'
import { html, Markup, page } from './html'
import { PUSH_DESK, showPushDesk, workPushDesk } from './pushDesk'

/**
 * The branches work on these shared objects, so a fault switched on here is the one that
 * faults.list() reports on the next visit.
 */
type Services = { db: Database; faults: Faults; realtime: Realtime }
type Mail = { recipient: string; subject: string; body: string; code: string | null; sent_at: string }

/**
 * The page sends only fault and on. Another client may add path and times to narrow the fault;
 * times must be a whole number from 1 up.
 */
const faultSwitch = z.object({
  fault: z.enum(faultNames as [FaultName, ...FaultName[]]),
  on: z.boolean(),
  path: z.string().optional(),
  times: z.int().positive().optional(),
})

/** Blocks an account until somebody has looked at it, or lets it go on. */
const reviewSwitch = z.object({ username: z.string(), review: z.enum(['none', 'required']) })

/**
 * Loads the mailbox again every four seconds, so a new code appears without a click.
 */
const reload = new Markup('<meta http-equiv="refresh" content="4" />')

/** Pages for whoever tries the application: what it has mailed, what has crashed, what shall go wrong. */
export async function answerWorkbench(request: Request, { db, faults, realtime }: Services) {
  const { origin, pathname, searchParams } = new URL(request.url)
  // Method and path are matched as one string, so a GET of a POST address falls through to the
  // default.
  switch (`${request.method} ${pathname}`) {
    case 'GET /mailbox':
      return showMailbox(readMails(db, null))
    case 'GET /mailbox.json':
      // Without a "to" in the query this is null too, and the answer is the same list that the
      // page shows.
      return Response.json(readMails(db, searchParams.get('to')))
    case 'GET /workbench':
      return showWorkbench(db, faults)
    case 'POST /workbench/faults': {
      // What is left after fault and on, that is path and times, goes along when the fault is
      // switched on and is dropped when it is switched off.
      const { fault, on, ...reach } = faultSwitch.parse(await request.json())
      if (on) faults.switchOn(fault, reach)
      else faults.switchOff(fault)
      return Response.json(faults.list())
    }
    case 'POST /workbench/reviews': {
      const { username, review } = reviewSwitch.parse(await request.json())
      // Both directions clear the message of an earlier review. For an unknown username the inner
      // select gives null, which equals no user_id, so no row changes and the answer is still an
      // empty object.
      db.run(
        `update client_leases set review = $review, review_message = null
         where user_id = (select id from profiles where username = $username)`,
        { username, review },
      )
      return Response.json({})
    }
    case `GET ${PUSH_DESK}`:
      return showPushDesk(db)
    case `POST ${PUSH_DESK}`: {
      const form = new URLSearchParams(await request.text())
      // No player is signed in on this page, so the call is made with player null; the player to
      // notify comes from the form.
      return perform({ db, realtime, player: null, origin }, call => workPushDesk(call, form))
    }
    case 'POST /workbench/cut-connections':
      realtime.cutConnections()
      return Response.json({})
    default:
      // Null instead of a 404 leaves it to the caller to answer an address that isn't handled
      // here.
      return null
  }
}

const readMails = (db: Database, to: string | null) =>
  db.all<Mail>(
    `select recipient, subject, body, code, sent_at from mails
     where $to is null or recipient = lower($to) order by id desc limit 50`,
    { to },
  )

const showMailbox = (mails: Mail[]) =>
  page(
    'Mailbox',
    html`${reload}
      <main>
        <h1>Mailbox</h1>
        <p class="soft">Every mail that Tarvelo sends on this machine ends up here.</p>
        ${mails.map(
          mail =>
            html`<article class="card">
              <strong>${mail.subject}</strong><br /><span class="soft">${mail.recipient}</span>
              <div class="code">${mail.code}</div>
              ${mail.body}
            </article>`,
        )}
        ${mails.length === 0 && html`<p>No mail yet. Sign up in the app, and your code appears here.</p>`}
      </main>`,
  )

/**
 * One listener on the document serves both kinds of checkbox: one with data-player changes that
 * account's review, and any other is a fault known by its name. Ticking Amira's box posts review
 * "required", and clearing it posts "none".
 */
const switches = new Markup(`<script>
  const post = (path, body) => fetch(path, { method: 'POST', body: JSON.stringify(body) })
  document.addEventListener('change', ({ target: { name, checked, dataset } }) => dataset.player
    ? post('/workbench/reviews', { username: dataset.player, review: checked ? 'required' : 'none' })
    : post('/workbench/faults', { fault: name, on: checked }))
  document.querySelector('#cut').addEventListener('click', () => post('/workbench/cut-connections', {}))
</script>`)

function showWorkbench(db: Database, faults: Faults) {
  const crashes = db.all<{ report: object; received_at: string }>(
    'select report, received_at from crash_reports order by id desc limit 20',
  )
  // The join leaves out a profile without a row in client_leases, so such an account has no
  // checkbox here.
  const leases = db.all<{ username: string; review: string; review_message: string | null }>(
    'select username, review, review_message from client_leases join profiles on profiles.id = user_id',
  )
  // Boxes are drawn from the stored state, so a reload shows what is switched on at that moment.
  // The script stands last because it looks up the #cut button as soon as it runs.
  return page(
    'Workbench',
    html`<main>
      <h1>What shall go wrong?</h1>
      ${faults
        .list()
        .map(
          ({ name, says, on }) =>
            html`<label class="card">
              <input type="checkbox" name="${name}" ${on && 'checked'} /> ${says}
            </label>`,
        )}
      <button class="card" id="cut">Cut all live connections now</button>
      <p><a href="${PUSH_DESK}">Send a notification, or bring out an update</a></p>
      <h1>Accounts under review</h1>
      ${leases.map(
        ({ username, review, review_message }) =>
          html`<label class="card">
            <input type="checkbox" data-player="${username}" ${review !== 'none' && 'checked'} /> ${username}
            <span class="soft">${review_message}</span>
          </label>`,
      )}
      <h1>Crash reports</h1>
      ${crashes.map(({ report }) => html`<pre class="card">${JSON.stringify(report, null, 2)}</pre>`)}
      ${crashes.length === 0 && html`<p class="soft">None so far.</p>`} ${switches}
    </main>`,
  )
}
