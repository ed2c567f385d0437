import { gzipSync } from 'node:zlib'
import type { Page } from 'playwright-core'

/** What a signed-in player's home tab may load before it stands, as gzipped script. */
export const FIRST_SCREEN_BUDGET_KB = 900

export type FirstScreen = { standsMs: number; scriptKb: number }

/** Opens a page and tells when the text first stood on it, and how much script had been asked for by then. */
export async function measureFirstScreen(page: Page, address: string, text: string): Promise<FirstScreen> {
  await page.goto('about:blank')
  await page.addInitScript(text => {
    new MutationObserver((_, observer) => {
      if (!document.getElementById('root')?.textContent.includes(text)) return
      observer.disconnect()
      performance.mark('stands')
    }).observe(document, { childList: true, subtree: true })
  }, text)
  await page.goto(address)
  await page.waitForFunction(() => performance.getEntriesByName('stands').length > 0, null, { polling: 250 })
  // A script that is still on its way has no entry yet.
  await page.waitForTimeout(500)

  const { standsMs, scripts } = await page.evaluate(() => {
    const [{ startTime: standsMs }] = performance.getEntriesByName('stands')
    const asked = performance.getEntriesByType('resource').filter(({ startTime }) => startTime < standsMs)
    return { standsMs, scripts: asked.map(({ name }) => name).filter(name => name.endsWith('.js')) }
  })
  const sizes = await Promise.all([...new Set(scripts)].map(gzippedSize))
  return { standsMs, scriptKb: Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1000) }
}

async function gzippedSize(address: string) {
  return gzipSync(await (await fetch(address)).arrayBuffer()).length
}
