/* oxlint-disable no-empty-pattern -- Vitest reads from this pattern what a fixture needs. */
import { inject, test } from 'vitest'
import type { System } from '../../scripts/phoneBuild'
import { openStandIn } from '../../server/fixtures/phoneFixture'
import type { Player } from '../journey'
import { loadBundle } from './played/bundle'
import { Device, type DeviceOptions } from './played/device'
import { Phone } from './played/phone'
import { collectProblems } from './played/problems'

declare module 'vitest' {
  interface ProvidedContext {
    system: System
  }
}

export const system = inject('system')

/**
 * A test on played phones, against the exported bundle of one system and a stand-in that belongs to the file.
 *
 * `startPhone` starts the application on a new phone, and signs the given player in. The journey fails at an
 * uncaught or logged error, an error on the UI thread, a dropped style, text outside `<Text>` or an invalid role.
 */
export const journey = test
  .extend('standIn', { scope: 'file' }, async ({}, { onCleanup }) => {
    const standIn = await openStandIn()
    onCleanup(() => standIn.close())
    return standIn
  })
  .extend('bundle', { scope: 'file' }, ({ standIn }) => loadBundle(system, standIn.origin))
  .extend('startPhone', async ({ bundle }, { onCleanup }) => {
    const devices: Device[] = []
    const problems = collectProblems(bundle)
    const rejected = (error: unknown) => problems.report('Unhandled rejection', error)
    process.on('unhandledRejection', rejected)
    onCleanup(() => {
      for (const { thread } of devices) thread.stop()
      process.off('unhandledRejection', rejected)
      problems.throwIfAny()
    })
    return async ({ player, ...options }: DeviceOptions & { player?: Player } = {}) => {
      const device = new Device(bundle, problems.report, { path: player && '/sign-in', ...options })
      devices.push(device)
      const phone = new Phone(device, problems)
      if (player) await signIn(phone, player)
      return phone
    }
  })

export const seesHome = (phone: Phone) => phone.sees('Play online')

/** At a café's table, up to the review of the order. */
export async function reviewAnExpress(phone: Phone) {
  await phone.tap(/^Add .*Express/)
  await phone.tap(/^Review order/)
}

export async function signIn(phone: Phone, { email, password }: Player) {
  await phone.type(/mail/i, email)
  await phone.type(/password/i, password)
  await phone.tap('Log in')
  await seesHome(phone)
}
