/*
 * Serves the built application from a folder. A path with a known extension inside the folder gets
 * its file or a 404, and other paths get index.html, so that the application can show the screen
 * itself. Without a build, a page says how to make one.
 */
import { readFile } from 'node:fs/promises'
import { extname, join, normalize, sep } from 'node:path'
import { html, page } from '../pages/html'
import { keepOutOfSharedHistory } from '../pages/phones'

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.m4a': 'audio/mp4',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}

/** A file of the built application. Any other address is one of its screens. */
export async function answerBuiltApp(folder: string, pathname: string): Promise<Response> {
  const path = normalize(join(folder, decodeURIComponent(pathname)))
  const type = types[extname(path)]
  // The path is decoded and normalised before this test, so `..` is already resolved. The
  // separator keeps a sibling such as `dist-old` from passing for `dist`.
  if (type && path.startsWith(folder + sep)) {
    const file = await readFile(path).catch(() => null)
    // A missing script or picture must not fall through to index.html, which would arrive as HTML.
    if (!file) return new Response('Not found', { status: 404 })
    // These names change with their content.
    const lasting = pathname.startsWith('/_expo/static/') || pathname.startsWith('/assets/')
    return new Response(file, {
      headers: {
        'Content-Type': type,
        'Cache-Control': lasting ? 'max-age=31536000, immutable' : 'no-cache',
      },
    })
  }
  const start = await readFile(join(folder, 'index.html'), 'utf8').catch(() => null)
  if (!start)
    return page(
      'Not built',
      html`<main>
        <h1>The application is not built yet</h1>
        <p>npm start does it.</p>
      </main>`,
      404,
    )
  // Only a plain `<head>` without attributes is found here.
  return new Response(start.replace('<head>', `<head>${keepOutOfSharedHistory.text}`), {
    headers: { 'Content-Type': types['.html'], 'Cache-Control': 'no-cache' },
  })
}
