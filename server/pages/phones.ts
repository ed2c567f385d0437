import { fileURLToPath } from 'node:url'
import { build } from 'esbuild'
import { DEMO_PASSWORD, demoPlayers } from '../seed/seed'
import type { Database } from '../state/database'
import { html, Markup, page } from './html'

const style = new Markup(`<style>
  body { min-height: 100vh; overflow: hidden; display: flex; flex-direction: column; color: #f4e8d3;
    background: radial-gradient(ellipse at top, #4d6035, #26331a 75%) }
  .table { flex: 1; display: flex; justify-content: center; align-items: center; gap: 56px }
  .slot { --scale: min(1, calc((100vh - 96px) / 872px)); width: calc(418px * var(--scale));
    height: calc(872px * var(--scale)) }
  .phone { width: 418px; height: 872px; padding: 14px; border-radius: 40px; background: #17110c;
    box-shadow: 0 0 0 2px #6b5130, 0 30px 60px #0008; transform-origin: 0 0; scale: var(--scale) }
  iframe { display: block; width: 390px; height: 844px; border: 0; border-radius: 27px; background: #f7efe0 }
  footer { padding: 0 16px 18px; text-align: center; color: #cdbf9d }
  footer a { color: #ecc46b; margin-inline: 8px }
  @media (max-width: 880px) {
    .slot + .slot, footer { display: none }
    .slot, .phone, iframe { width: 100vw; height: 100dvh; padding: 0; border-radius: 0; scale: none }
  }
</style>`)

/** Two phones side by side, each at an origin and so with a player of its own. */
export const showPhones = (origins: string[]) =>
  page(
    'Two phones',
    html`${style}
      <div class="table">
        ${origins.map(
          (origin, index) =>
            html`<div class="slot">
              <div class="phone">
                <iframe
                  title="The phone of ${demoPlayers[index].name}"
                  src="${origin}/phones/${demoPlayers[index].username}"
                  loading="lazy"
                  allow="autoplay; camera; clipboard-write; geolocation"
                ></iframe>
              </div>
            </div>`,
        )}
      </div>
      <footer>
        <a href="/mailbox" target="_blank">Mailbox</a>
        <a href="/workbench/pushes" target="_blank">Notifications and updates</a>
        <a href="/counter" target="_blank">Café tables and counter</a>
        <a href="/workbench" target="_blank">Let something go wrong</a>
      </footer>`,
  )

/**
 * Frames share the history of the page around them: a step back in one phone would also move the other. So a phone in
 * a frame adds no steps to it and takes none back. The application's router keeps its own list of screens. A narrow
 * window shows one phone alone.
 */
export const keepOutOfSharedHistory = html`<script>
  if (parent !== window && outerWidth > 880) {
    history.pushState = history.replaceState
    history.go = () => {}
  }
</script>`

/** A page that signs the phone in as a player who has the demo password. */
export async function showDemoSignIn(db: Database, username: string) {
  const player = db.get<{ email: string }>(
    'select email from accounts join profiles using (id) where username = $username',
    { username },
  )
  if (!player) return page('Nobody', html`<main><h1>There is no player ${username}</h1></main>`, 404)
  const script = await bundleScript()
  return page(
    'Signing in',
    html`<script>
        Object.assign(
          document.documentElement.dataset,
          ${new Markup(JSON.stringify({ email: player.email, password: DEMO_PASSWORD }))},
        )
      </script>
      <script type="module">
        ${new Markup(script)}
      </script>`,
  )
}

let bundled: Promise<string> | undefined

const bundleScript = () =>
  (bundled ??= build({
    entryPoints: [fileURLToPath(new URL('./demoSignIn.ts', import.meta.url))],
    bundle: true,
    minify: true,
    format: 'esm',
    write: false,
    resolveExtensions: ['.web.ts', '.ts', '.js'],
  }).then(({ outputFiles }) => outputFiles[0].text.replaceAll('</script', String.raw`<\/script`)))
