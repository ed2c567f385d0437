/*
 * Follows a player's session and cached data across restarts on a browser page against a local
 * server. Each journey signs a fresh player in, switches a named fault on before the step that
 * should meet it, then looks at the device storage, the network answers or the screen. Storage is
 * always read as a copy, so a check after a change has to read it again. Faults change later
 * answers, so their order relative to a reload matters.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { PERSISTED_CACHE_KEY as CACHE } from '@/core/queryPersistence'
import { journey, newPlayer } from './journey'
import { sees, setBalance } from './onlineTable'

const SESSION = 'sb-localhost-auth-token'

const readDevice = (phone: Page) => phone.evaluate(() => ({ ...localStorage }) as Record<string, string>)

/** Starts the application again when its access token has long run out. */
async function restartLater(phone: Page) {
  // Two hours are 7,200,000 ms. The clock is moved before the reload, so the starting application
  // already compares its token with the later time.
  await phone.clock.setSystemTime(Date.now() + 2 * 3_600_000)
  await phone.reload()
}

journey('the session on the device is ciphertext, and its key lies apart', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  const stored = await readDevice(phone)
  // At least 500 pairs of hex digits and nothing else, so 1,000 characters or more. One brace or
  // quote of readable JSON would fail.
  expect(stored[SESSION]).toMatch(/^([0-9a-f]{2}){500,}$/)
  expect(JSON.stringify(stored)).not.toContain('refresh_token')
})

journey(
  'an outage keeps the player signed in, a refused renewal leaves nothing of them',
  async ({ standIn, openPhone }) => {
    const player = newPlayer(standIn)
    const phone = await openPhone(player)

    standIn.faults.switchOn('backend-down')
    // The wait is set up before the reload, as the 503 could otherwise pass unheard. Awaiting it
    // proves that the outage was met before the storage is read.
    const refused = phone.waitForResponse(response => response.status() === 503)
    await restartLater(phone)
    await refused
    expect(await readDevice(phone)).toHaveProperty(SESSION)

    standIn.faults.switchOff('backend-down')
    standIn.faults.switchOn('renewal-refused')
    await phone.reload()
    await expect.poll(() => readDevice(phone)).not.toHaveProperty(SESSION)
    await phone.goto('/friends')
    await phone.getByRole('button', { name: 'Log in' }).waitFor()
    // The whole storage is searched, keys as well as values, because the id or the name could also
    // linger in a cache.
    expect(JSON.stringify(await readDevice(phone))).not.toMatch(new RegExp(`${player.id}|${player.username}`))
    standIn.faults.switchOff('renewal-refused')
  },
)

journey(
  'the web API refuses a token once: one renewal, and the action goes through',
  async ({ standIn, openPhone }) => {
    standIn.faults.switchOn('unauthorized', { path: '/api/mobile/v1/auth/bootstrap', times: 1 })
    const phone = await openPhone(newPlayer(standIn))
    const answers: string[] = []
    phone.on('response', response => {
      const { pathname, search } = new URL(response.url())
      // The renewal is recognised by path and query together, while only the last part of its path
      // is noted, hence '200 token'.
      if (response.request().method() === 'POST' && /bootstrap|refresh_token/.test(pathname + search)) {
        answers.push(`${response.status()} ${pathname.split('/').at(-1)}`)
      }
    })
    await expect.poll(() => answers).toEqual(['401 bootstrap', '200 token', '200 bootstrap'])
  },
)

journey(
  'a damaged cache does not stop the start, and the first live join reads again',
  async ({ standIn, openPhone }) => {
    const player = newPlayer(standIn)
    const phone = await openPhone(player)
    await expect.poll(async () => (await readDevice(phone))[CACHE]).toContain('"invitations"')

    // React logs the error that the application recovers from.
    phone.removeAllListeners('console')
    // This runs at the next page load, before the page's own scripts, so the damage is done during
    // the reload. The poll above made sure there is an entry to damage.
    await phone.addInitScript(
      key => localStorage.setItem(key, localStorage.getItem(key)!.replace('"invitations"', '"lost"')),
      CACHE,
    )
    standIn.faults.switchOn('realtime-refused')
    setBalance(standIn, player, 1111)
    await phone.reload()
    await sees(phone, '1,111')

    // Set while live updates are still refused, so that no event carries it and the join has to
    // bring it.
    setBalance(standIn, player, 2222)
    standIn.faults.switchOff('realtime-refused')
    await sees(phone, '2,222')
  },
)
