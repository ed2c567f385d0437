/**
 * Takes a picture of a page at phone size and prints what its console says:
 * `npm run look -- /home home.png --size 360x640 --dark --wait 2000`.
 */
import { parseArgs } from 'node:util'
import { launchBrowser } from './browser'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '390x844' },
    origin: { type: 'string', default: 'http://localhost:8081' },
    wait: { type: 'string', default: '1200' },
    tap: { type: 'string', multiple: true, default: [] },
    dark: { type: 'boolean', default: false },
    full: { type: 'boolean', default: false },
  },
})
const [path = '/', file = 'look.png'] = positionals
/**
 * 360x640 becomes a width of 360 and a height of 640.
 */
const [width, height] = values.size.split('x').map(Number)

const browser = await launchBrowser()
/**
 * With two pixels to each unit, the default size gives a picture of 780 by 1688 pixels.
 */
const page = await browser.newPage({
  viewport: { width, height },
  deviceScaleFactor: 2,
  hasTouch: true,
  colorScheme: values.dark ? 'dark' : 'light',
})
// Both listeners are set before the page is opened, so that messages from its loading are printed
// too.
page.on('console', message => {
  if (['error', 'warning'].includes(message.type())) console.log(`${message.type()}: ${message.text()}`)
})
page.on('pageerror', error => console.log(`uncaught: ${error.message}`))

await page.goto(new URL(path, values.origin).href, { waitUntil: 'load' })
// The load event can come before the application has drawn its content, so the page gets some more
// time.
await page.waitForTimeout(Number(values.wait))
// Taps follow the order of the command line, since one may open what the next one needs. The text
// must match in full, and the first match is taken.
for (const name of values.tap) {
  await page.getByText(name, { exact: true }).first().click()
  await page.waitForTimeout(600)
}
await page.screenshot({ path: file, fullPage: values.full })
await browser.close()
