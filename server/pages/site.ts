import { html, Markup, page } from './html'

// A phone takes the sign-in back by the app's own link. In a browser the app waits in the window that opened
// this one, at the origin that the provider's page has noted.
const handOver = new Markup(`<script>
  const app = window.opener ? (sessionStorage.app ?? location.origin) + '/' : 'tarvelo://'
  location.replace(app + 'auth/callback' + location.search + location.hash)
</script>`)

const legal = (title: string, paragraphs: string[]) => () =>
  page(
    title,
    html`<main>
      <h1>${title}</h1>
      ${paragraphs.map(text => html`<p>${text}</p>`)}
    </main>`,
  )

/** The pages of the web site that the application opens. */
export const sitePages: Record<string, () => Response> = {
  '/auth/native': () =>
    page(
      'Back to Tarvelo',
      html`<main>
        <h1>Back to Tarvelo</h1>
        <p>You can close this page.</p>
        ${handOver}
      </main>`,
    ),
  '/contact': legal('Report an issue', [
    'Tell us at which table it happened, what you did and what you saw. Every report is read by somebody who plays.',
    'This is the stand-in of the web site: nothing is sent from here.',
  ]),
  '/terms': legal('Terms of use', [
    'Tarvelo is a place to play cards with friends. Game points have no value in money and cannot be bought back.',
    'Play fair and be kind at the table. One account plays on one phone at a time.',
    'Orders at a partner café are made with the café, at its prices and by its rules.',
  ]),
  '/privacy': legal('Privacy', [
    'We keep your address, your name at the table, your games and your orders, and nothing about you that the game does not need.',
    'Other players see your name, picture and results. Only friends see when you are online.',
    'Write to us to have your account and all that belongs to it removed.',
  ]),
}
