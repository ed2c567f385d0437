import type { BrowserContext, Page } from 'playwright-core'

export const SLOWED = 4

export const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true }

/** A page whose processor is as slow as a cheap phone's. */
export async function openSlowPage(phone: BrowserContext): Promise<Page> {
  const page = await phone.newPage()
  const devtools = await phone.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED })
  return page
}
