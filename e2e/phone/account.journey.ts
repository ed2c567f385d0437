/*
 * Plays the ways into an account on a played phone: by password, through Google's page, and on iOS
 * through Apple. The Google way is split between openGoogle and chooseRim, so that a journey can
 * stop the application between the two. A restart is a second phone on the disk of the first,
 * whose thread is stopped beforehand.
 */
import { expect } from 'vitest'
import { newPlayer } from '../journey'
import { journey, seesHome, signIn, system } from './journey'
import type { Phone } from './played/phone'

journey('a player signs in, and is still signed in after a restart', async ({ standIn, startPhone }) => {
  const player = newPlayer(standIn)
  const phone = await startPhone()
  await signIn(phone, player)
  const { disk, thread } = phone.device
  thread.stop()

  // No player is given, so nothing signs in here: the session can only come from the disk.
  const restarted = await startPhone({ disk })
  await seesHome(restarted)
  await restarted.sees(new RegExp(player.username))
})

journey('Google is sent a hash of the verifier, and its code signs in', async ({ startPhone }) => {
  const phone = await startPhone()
  const visit = await openGoogle(phone)
  const { code_challenge_method, prompt } = Object.fromEntries(new URL(visit.address).searchParams)
  expect([code_challenge_method, prompt]).toEqual(['s256', 'select_account'])
  visit.returnBy(`tarvelo:/${await chooseRim(visit.address)}`)
  await phone.sees(/Rim/)
})

async function openGoogle(phone: Phone) {
  await phone.tap('Continue with Google')
  return phone.until('No page was opened', phone.device.browser.visit)
}

/** The path of the link that leads back. */
async function chooseRim(address: string) {
  const choice = new URLSearchParams({ email: 'rim.haddad@example.test' })
  // fetch follows redirects, so the final address holds the query that the application has to
  // receive.
  const returnPage = await fetch(address, { method: 'POST', body: choice })
  return `/auth/callback${new URL(returnPage.url).search}`
}

if (system === 'android') {
  journey(
    'a sign-in outlasts the application, which Android ends behind the browser',
    async ({ startPhone }) => {
      const phone = await startPhone()
      const { address } = await openGoogle(phone)
      const { disk, thread } = phone.device
      thread.stop()

      // The account is chosen after the thread has stopped, so no application is running to take
      // the answer. With linkIsLate the launch itself gets no link.
      const restarted = await startPhone({ disk, path: await chooseRim(address), linkIsLate: true })
      await restarted.sees(/Rim/)
    },
  )
}

if (system === 'ios') {
  journey('Apple signs a new player in, and tells their name', async ({ standIn, startPhone }) => {
    const phone = await startPhone()
    await phone.continueWithApple()
    await seesHome(phone)
    await phone.until('The name did not reach the server', () =>
      standIn.db.get("select 1 from profiles where display_name = 'Leila Trabelsi'"),
    )
  })
}
