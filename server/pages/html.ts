/** HTML text that needs no escaping any more. */
export class Markup {
  /**
   * Nothing is checked or changed here, so whoever wraps a text vouches that it can stand in a
   * page as it is.
   */
  constructor(readonly text: string) {}
}

/**
 * Quotes are included because values also stand inside attributes. The keys must cover the
 * characters in the pattern of write, or a character would turn into "undefined".
 */
const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

function write(value: unknown): string {
  // Comes first, so a nested piece from html is not escaped a second time.
  if (value instanceof Markup) return value.text
  // Joined without a separator, as turning the array into a string would put commas between the
  // pieces.
  if (Array.isArray(value)) return value.map(write).join('')
  // Lets a template use a condition with && before a piece: a false one leaves no trace, whereas 0
  // is still written as 0.
  if (value === false || value === null || value === undefined) return ''
  // One pass, so the ampersand of a new entity is not escaped again: "a < b" becomes "a &lt; b".
  return String(value).replace(/[&<>"']/g, character => escapes[character])
}

/** Writes HTML in which every value put in is escaped. */
export const html = (parts: TemplateStringsArray, ...values: unknown[]) =>
  new Markup(String.raw({ raw: parts }, ...values.map(write)))

const style = new Markup(`
  :root { color-scheme: light dark; --paper: #f7efe0; --card: #fffaf0; --ink: #33261a; --soft: #7a6650;
    --line: #e2d3b8; --gold: #a8761c; --red: #a2382c }
  @media (prefers-color-scheme: dark) { :root { --paper: #1d1611; --card: #2a2019; --ink: #f4e8d3;
    --soft: #b9a68b; --line: #43352a; --gold: #d9a94a; --red: #e07a6a } }
  * { box-sizing: border-box }
  body { margin: 0; background: var(--paper); color: var(--ink); font: 16px/1.5 Geist-Regular, system-ui, sans-serif }
  main { max-width: 560px; margin: 0 auto; padding: 32px 20px 64px }
  h1 { font: 28px/1.2 Baloo2-Bold, Georgia, serif; margin: 0 0 8px }
  p { margin: 0 0 16px } .soft { color: var(--soft) } a { color: var(--gold) }
  strong { font-family: Geist-SemiBold, system-ui }
  .card { display: block; width: 100%; margin: 0 0 12px; padding: 14px 16px; text-align: start; font: inherit;
    color: inherit; background: var(--card); border: 1px solid var(--line); border-radius: 14px }
  button.card { cursor: pointer } button.card:hover { border-color: var(--gold) }
  .card button { margin: 0 2px 8px 0; padding: 6px 12px; font: inherit; color: inherit; cursor: pointer;
    background: var(--paper); border: 1px solid var(--line); border-radius: 99px }
  h1:not(:first-child) { margin-top: 32px }
  input { margin: 0 6px 0 0; accent-color: var(--gold) }
  .code { font: 700 28px/1.4 ui-monospace, monospace; letter-spacing: 6px; color: var(--gold) }
`)

/**
 * The title is escaped like other values; the body has to be Markup already, or its tags would
 * show as text.
 */
export const page = (title: string, body: Markup, status = 200) =>
  new Response(
    html`<!doctype html>
      <html lang="en">
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="/favicon.ico" />
        <link rel="stylesheet" href="/fonts/faces.css" />
        <title>${title} · Tarvelo</title>
        <style>${style}</style>
        ${body}
      </html>`.text,
    { status, headers: { 'Content-Type': 'text/html; charset=utf-8' } },
  )
