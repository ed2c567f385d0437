/*
 * Serves the page on which someone plays the cafés' staff, and the requests which that page makes.
 * The page arrives with an empty order list; its script then fetches the list as ready HTML every
 * second, swaps it in when the text has changed, and posts steps and switches as forms. Both kinds
 * of post are parsed by a schema before they reach the orders or the café settings. One table of
 * steps decides which step names are accepted and which buttons an order shows.
 */
import { renderSVG } from 'uqr'
import { z } from 'zod'
import { formatPrice } from '@/cafes/cafeTexts'
import { t } from '@/messages'
import { GUEST_TEXT_LENGTH } from '@/ordering/guestInputs'
import { isActiveStatus, ORDER_STATUS_LABEL } from '@/ordering/orderStatus'
import { formatTableLabel } from '@/ordering/table/tableLabel'
import { findCafe, listCafes } from '../cafes/cafes'
import { counterOf, setCounter, tablesOf } from '../orders/cafeTables'
import { counterSteps, type StepName, takeStep } from '../orders/counter'
import { describeOrder, type Order, recentOrders } from '../orders/orders'
import type { Realtime } from '../realtime/realtime'
import type { Database } from '../state/database'
import { perform } from '../state/perform'
import { html, Markup, page } from './html'

type Services = { db: Database; realtime: Realtime; origin: string }

const stepNames = Object.keys(counterSteps) as StepName[]
/**
 * Finished orders show no text field, so words may be missing; a step outside the known names
 * fails the parse.
 */
const stepForm = z.object({
  order: z.string(),
  step: z.enum(stepNames),
  words: z.string().trim().max(GUEST_TEXT_LENGTH).optional(),
})

/**
 * A browser leaves an unticked box out of the form and sends "on" for a ticked one, so a missing
 * field means false.
 */
const ticked = z.stringbool().default(false)
const switchesForm = z.object({ cafe: z.string(), paused: ticked, serves_anywhere: ticked })

/** The cafés' side of ordering, for whoever tries the application at `app`. */
export async function answerCounter(request: Request, services: Services, app: string) {
  const { db } = services
  const form = async () => Object.fromEntries(new URLSearchParams(await request.text()))
  switch (`${request.method} ${new URL(request.url).pathname}`) {
    case 'GET /counter':
      return showCounter(db, app)
    case 'GET /counter/orders':
      // Sent as a JSON string, which the script compares with the one shown last to leave an
      // unchanged list alone.
      return Response.json(listOrders(db).text)
    case 'POST /counter/orders': {
      const { order, step, words } = stepForm.parse(await form())
      perform({ ...services, player: null }, call => takeStep(call, order, step, words))
      return Response.json({})
    }
    case 'POST /counter/switches': {
      const { cafe, ...counter } = switchesForm.parse(await form())
      // Both switches are set together, since the page posts the whole form on each change.
      setCounter(db, cafe, counter)
      return Response.json({})
    }
    default:
      return null
  }
}

/**
 * The markup puts the text field first and the buttons in the order of counterSteps; the order
 * values here then move the steps other than write and cancel ahead of those two, and colour sets
 * them apart.
 */
const style = new Markup(`<style>
  main { max-width: 1100px; display: grid; gap: 0 40px; align-items: start;
    grid-template-columns: repeat(auto-fit, minmax(min(380px, 100%), 1fr)) }
  summary { cursor: pointer } label { display: block; margin-top: 8px }
  .tables { display: grid; grid-template-columns: repeat(auto-fill, minmax(130px, 1fr)); gap: 14px; margin-top: 14px;
    text-align: center }
  .tables svg { display: block; border-radius: 8px }
  .card p { margin: 6px 0 } .status { float: right; color: var(--gold) }
  .steps { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 10px }
  .steps > * { padding: 7px 14px; font: inherit; color: inherit; background: var(--paper);
    border: 1px solid var(--line); border-radius: 18px }
  .steps input { width: 100%; margin: 0 } .steps button { cursor: pointer }
  .steps button:not([value=write], [value=cancel]) { order: -1; color: var(--card); background: var(--red) }
  .steps input { order: -2 }
</style>`)

// New orders show by themselves, and what is being typed beside an order stays.
const script = new Markup(`<script type="module">
  const orders = document.querySelector('#orders')
  const post = (form, button) =>
    fetch(form.action, { method: 'POST', body: new URLSearchParams(new FormData(form, button)) })
  let shown
  async function show() {
    const latest = await (await fetch('/counter/orders')).json()
    if (latest === shown) return
    const drafts = [...orders.querySelectorAll('[name=words]')].map(input => [input, input.matches(':focus')])
    orders.innerHTML = shown = latest
    for (const [input, focused] of drafts) {
      document.getElementById(input.id)?.replaceWith(input)
      if (focused) input.focus()
    }
  }
  orders.addEventListener('submit', async event => {
    event.preventDefault()
    const posted = post(event.target, event.submitter)
    event.target.reset()
    await posted.then(show)
  })
  document.querySelector('#cafes').addEventListener('change', ({ target }) => post(target.form))
  setInterval(show, 1000)
  show()
</script>`)

/**
 * The style and the script are Markup and go in as they are, while café names are escaped by html.
 * Only the first café starts unfolded.
 */
const showCounter = (db: Database, app: string) =>
  page(
    'Café counter',
    html`${style}
      <main>
        <section id="cafes">
          <h1>Take a seat</h1>
          <p class="soft">Open a table by its link, or show its code to the app's scanner.</p>
          ${listCafes(db).map((cafe, place) => showCafe(db, cafe, app, place === 0))}
        </section>
        <section>
          <h1>Behind the counter</h1>
          <p class="soft">The orders of all cafés. What you do here, the table sees at once.</p>
          <div id="orders"></div>
        </section>
      </main>
      ${script}`,
  )

function showCafe(db: Database, cafe: ReturnType<typeof listCafes>[number], app: string, unfolded: boolean) {
  const { paused, serves_anywhere } = counterOf(db, cafe.id)
  // The form has no button of its own: the script posts it on a change. A table's code holds just
  // its token, while its link leads to the order page at app; the drawing is wrapped in Markup
  // because it would otherwise show as text.
  return html`<details class="card" ${unfolded && 'open'}>
    <summary><strong>${cafe.name}</strong></summary>
    <form action="/counter/switches">
      <input type="hidden" name="cafe" value="${cafe.id}" />
      ${
        cafe.latitude !== null &&
        html`<label>
          <input type="checkbox" name="serves_anywhere" ${serves_anywhere && 'checked'} /> Takes orders from
          anywhere <span class="soft">(it stands at ${cafe.latitude}, ${cafe.longitude})</span>
        </label>`
      }
      <label><input type="checkbox" name="paused" ${paused && 'checked'} /> Takes no orders just now</label>
    </form>
    <div class="tables">
      ${tablesOf(db, cafe.id).map(
        ({ qr_token, label }) =>
          html`<a href="${app}/order/${qr_token}" target="_blank">
            ${new Markup(renderSVG(qr_token, { ecc: 'M', border: 3 }))} ${formatTableLabel(label)}
          </a>`,
      )}
    </div>
  </details>`
}

function listOrders(db: Database) {
  // Null asks for the orders of all tables; finished ones stay listed until their time of
  // visibility is over.
  const orders = recentOrders(db, null)
  return orders.length > 0 ? html`${orders.map(order => showOrder(db, order))}` : html`<p>No order yet.</p>`
}

function showOrder(db: Database, order: Order) {
  // What is used from here is the same for every reader, so the choice of token has no effect on
  // it.
  const { items, comments, totalMillimes } = describeOrder(db, order, '')
  // The text field's id is the order's id, by which the script finds its place after a redraw and
  // puts a half-typed draft back. The pressed button adds its step to the posted form, and only
  // steps whose fits accepts this order get a button.
  return html`<form class="card" action="/counter/orders">
    <strong class="status"
      >${t(ORDER_STATUS_LABEL[order.status])}${order.settlement === 'paid' && ', paid'}</strong
    >
    <strong>${formatTableLabel(order.label)}</strong>
    <span class="soft">${findCafe(db, order.cafe_id)!.name} · ${formatPrice(totalMillimes)}</span>
    <p>${items.map(({ quantity, name }) => html`${quantity}× ${name}<br />`)}</p>
    ${[order.description, order.cancellation_reason].map(words => words && html`<p class="soft">${words}</p>`)}
    ${comments.map(
      ({ author, body, likeCount }) =>
        html`<p>
          <strong>${author === 'owner' ? 'You' : 'Guest'}:</strong> ${body} ${'♥'.repeat(likeCount)}
        </p>`,
    )}
    <input type="hidden" name="order" value="${order.id}" />
    <div class="steps">
      ${
        isActiveStatus(order.status) &&
        html`<input
          id="${order.id}"
          name="words"
          maxlength="${GUEST_TEXT_LENGTH}"
          autocomplete="off"
          placeholder="A message, or a reason to cancel"
        />`
      }
      ${stepNames
        .filter(name => counterSteps[name].fits(order))
        .map(name => html`<button name="step" value="${name}">${counterSteps[name].label}</button>`)}
    </div>
  </form>`
}
