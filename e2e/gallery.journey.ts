import { globSync, readFileSync } from 'node:fs'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { GALLERY_BUILD, WEB_BUILD } from '../scripts/webBuild'
import { startStandIn } from '../server/standIn'
import { journey } from './journey'

journey(
  'every scene of the gallery is drawn without an error',
  { timeout: 360_000 },
  async ({ openPhone }) => {
    const gallery = await startStandIn({ port: 0, database: ':memory:', app: GALLERY_BUILD })
    onTestFinished(() => gallery.close())
    const phone = await openPhone()
    const failures: string[] = []
    phone.on('pageerror', error => failures.push(`${new URL(phone.url()).search}: ${error.message}`))

    await phone.goto(gallery.origin)
    await phone.getByRole('link', { name: 'chkobba' }).waitFor()
    for (const page of await phone.getByRole('link').allTextContents()) {
      await phone.goto(`${gallery.origin}/?page=${page}`)
      await phone.locator(`html[data-page="${page}"]`).waitFor()
      const scenes = await phone.locator('html').getAttribute('data-scenes')
      for (const scene of ['', ...(scenes?.split(' ') ?? [])]) {
        const address = `?page=${page}&${scene}`
        const text = await openScene(phone, address)
        expect(failures).toEqual([])
        expect(text, address).toMatch(/\w/)
        expect(text, address).not.toMatch(/\b(NaN|undefined)\b/)
      }
    }
  },
)

const scriptsWithPreviews = (build: string) =>
  globSync(`${build}/**/*.js`).filter(file =>
    /Preview only|drawn from fixtures/.test(readFileSync(file, 'utf8')),
  )

test('the previews stay out of the built application', () => {
  expect(scriptsWithPreviews(GALLERY_BUILD)).not.toEqual([])
  expect(scriptsWithPreviews(WEB_BUILD)).toEqual([])
})

/** Goes there as the preview's own buttons do. Gives the page's text once it has been measured and drawn again. */
const openScene = (phone: Page, address: string) =>
  phone.evaluate(async address => {
    history.pushState(null, '', address)
    dispatchEvent(new PopStateEvent('popstate'))
    for (let frame = 0; frame < 5; frame++) await new Promise(requestAnimationFrame)
    return document.body.innerText
  }, address)
