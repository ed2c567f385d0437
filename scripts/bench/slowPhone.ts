import type { Page } from 'playwright-core'

export const SLOWED = 4

export const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true }

/** Makes a page's processor as slow as a cheap phone's. */
export async function slowDown(page: Page) {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED })
}
