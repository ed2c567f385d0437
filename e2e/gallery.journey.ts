/*
 * Opens the gallery build page by page and scene by scene, and checks that each draws text without
 * NaN or undefined in it. Pages and scenes are read from the gallery itself, and the pages that
 * have scenes are compared with a fixed list. A separate test searches the built scripts to see
 * that the previews stay in the gallery.
 */
import { globSync, readFileSync } from 'node:fs'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { GALLERY_BUILD, WEB_BUILD } from '../scripts/webBuild'
import { startStandIn } from '../server/standIn'
import { journey } from './journey'

/** Named here, so that a page which stops listing its scenes does not pass unseen. */
const PAGES_WITH_SCENES = 'shell chkobba belote rami w7ayda lobby social notices home claim store cafes'

journey(
  'every scene of the gallery is drawn without an error',
  { timeout: 360_000 },
  async ({ openPhone }) => {
    // Port 0 lets the system pick a free port, and the database lives in memory, so this second
    // server does not collide with another one.
    const gallery = await startStandIn({ port: 0, database: ':memory:', app: GALLERY_BUILD })
    onTestFinished(() => gallery.close())
    const phone = await openPhone()
    const withScenes: string[] = []

    await phone.goto(gallery.origin)
    // `allTextContents` does not wait, so one link has to be there before the list is read.
    await phone.getByRole('link', { name: 'chkobba' }).waitFor()
    for (const page of await phone.getByRole('link').allTextContents()) {
      await phone.goto(`${gallery.origin}/?page=${page}`)
      await phone.locator(`html[data-page="${page}"]`).waitFor()
      const scenes = (await phone.locator('html').getAttribute('data-scenes'))?.match(/\S+/g) ?? []
      if (scenes.length > 0) withScenes.push(page)
      // The empty name stands for the page without a chosen scene; `openScene` reports a missing
      // scene as an empty string too, so the two compare equal.
      for (const scene of ['', ...scenes]) {
        const address = `?page=${page}&${scene}`
        const { opened, text } = await openScene(phone, address)
        expect(text, address).toMatch(/\w/)
        expect(text, address).not.toMatch(/\b(NaN|undefined)\b/)
        expect(opened, address).toBe(scene)
      }
    }
    expect(withScenes.join(' ')).toBe(PAGES_WITH_SCENES)
  },
)

const scriptsWithPreviews = (build: string) =>
  globSync(`${build}/**/*.js`).filter(file =>
    /Preview only|drawn from fixtures/.test(readFileSync(file, 'utf8')),
  )

test('the previews stay out of the built application', () => {
  // Shows that the search finds the preview texts where they belong. If their wording changed, the
  // check of the web build would otherwise pass without testing anything.
  expect(scriptsWithPreviews(GALLERY_BUILD)).not.toEqual([])
  expect(scriptsWithPreviews(WEB_BUILD)).toEqual([])
})

/** Goes there as the preview's own buttons do, and reads the page once it has been measured and rendered again. */
const openScene = (phone: Page, address: string) =>
  phone.evaluate(async address => {
    history.pushState(null, '', address)
    // `pushState` changes the address without firing `popstate`, so the event is sent by hand to
    // make the page follow.
    dispatchEvent(new PopStateEvent('popstate'))
    for (let frame = 0; frame < 5; frame++) await new Promise(requestAnimationFrame)
    return { opened: document.documentElement.dataset.scene ?? '', text: document.body.innerText }
  }, address)
