/*
 * Serves the sign-in page of a test provider and turns the chosen account into a one-time-style
 * redirect. A request is checked first, whatever its method; then GET shows the choice and any
 * other method is read as the posted form. For a known address an account is fetched, a code is
 * stored in provider_codes with the challenge of the request, and the browser is sent to the
 * return page with that code. Declining leads to the same page with an error.
 */
import { randomBytes } from 'node:crypto'
import { accountFromProvider } from '../accounts/accounts'
import { demoPlayers, emailOf } from '../seed/seed'
import type { Database } from '../state/database'
import { html, Markup, page } from './html'

/**
 * Milliseconds: 10 * 60,000 makes 600,000, so a code issued at 12:00 carries 12:10 as its
 * expires_at.
 */
const CODE_LIFE = 10 * 60_000

/** Players with an account, and one whose first sign-in makes it. */
const people = [...demoPlayers.slice(0, 3), { name: 'Rim Haddad', username: 'rim.haddad' }]

/**
 * The provider's own page: a choice of test accounts. It leads back to the web site with a code that only the
 * device that asked can turn into a session.
 */
export async function answerProvider(request: Request, db: Database): Promise<Response> {
  const url = new URL(request.url)
  // A parameter that is absent comes out undefined, which is why the method is lowered with ?.
  // below; of a repeated one the last counts.
  const { provider, redirect_to, code_challenge, code_challenge_method } = Object.fromEntries(
    url.searchParams,
  )
  const returnPage = `${url.origin}/auth/native`
  if (
    provider !== 'google' ||
    redirect_to !== returnPage ||
    code_challenge_method?.toLowerCase() !== 's256'
  ) {
    return page(
      'Sign-in refused',
      html`<main>
        <h1>This sign-in can't go on</h1>
        <p>It needs the provider google, a challenge of the method s256 and the return page ${returnPage}.</p>
      </main>`,
      400,
    )
  }
  if (request.method === 'GET') return chooseAccount()

  // The button's value arrives as email. An address outside the list leaves person undefined, and
  // the answer becomes access_denied.
  const email = new URLSearchParams(await request.text()).get('email')
  const person = people.find(known => emailOf(known) === email)
  const answer = new URL(returnPage)
  if (person) {
    answer.searchParams.set('code', issueCode(db, person, code_challenge))
  } else {
    answer.searchParams.set('error', 'access_denied')
    answer.searchParams.set('error_description', 'The user denied your request')
  }
  // Status 303 makes the browser fetch the return page with GET, although it has just sent a POST.
  return new Response(null, { status: 303, headers: { Location: answer.href } })
}

// The development server has the app at another port than this page.
const noteApp = new Markup(`<script>
  const app = document.referrer && new URL(document.referrer)
  if (app && ['localhost', '127.0.0.1'].includes(app.hostname)) sessionStorage.app = app.origin
</script>`)

/**
 * The form names no action, so it posts to the very address it was opened at. The query with the
 * challenge and return page comes along and passes the same checks again.
 */
const chooseAccount = () =>
  page(
    'Choose an account',
    html`<main>
      <h1>Choose an account</h1>
      <p class="soft">Test accounts of the provider, to continue to Tarvelo.</p>
      <form method="post">
        ${people.map(
          player =>
            html`<button class="card" name="email" value="${emailOf(player)}">
              <strong>${player.name}</strong><br /><span class="soft">${emailOf(player)}</span>
            </button>`,
        )}
        <button class="card" name="email" value="">Decline</button>
      </form>
      ${noteApp}
    </main>`,
  )

/**
 * The account is fetched before the insert because the row needs its id.
 */
function issueCode(db: Database, person: (typeof people)[number], challenge: string): string {
  const account = accountFromProvider(db, emailOf(person), person.name)
  // 24 random bytes give 32 characters that fit into an address without escaping.
  const code = randomBytes(24).toString('base64url')
  db.insert('provider_codes', {
    code,
    account_id: account.id,
    challenge,
    expires_at: new Date(Date.now() + CODE_LIFE).toISOString(),
  })
  return code
}
