import { expect } from 'vitest'
import { journey, newPlayer } from './journey'

journey('a forgotten password is replaced with the code from the mail', async ({ standIn, openPhone }) => {
  const { email } = newPlayer(standIn)
  const phone = await openPhone()
  const update = phone.getByRole('button', { name: 'Update password' })
  await phone.goto('/forgot-password')
  await phone.getByLabel('Email').fill(email)
  await phone.getByRole('button', { name: 'Send recovery code' }).dblclick()
  await phone.waitForURL('**/reset-password?*')

  const codes = standIn.db.all<{ code: string }>('select code from mails where recipient = $email', { email })
  expect(codes).toHaveLength(1)
  await phone.getByLabel('One-time code').fill(codes[0].code)
  await phone.getByLabel('New password', { exact: true }).fill('a new evening')
  await phone.getByLabel('Confirm new password').fill('a new evening')
  standIn.faults.switchOn('backend-down', { path: '/auth/v1/user', times: 1 })
  await update.click()
  await phone.getByText('We could not update your password. Try again.').waitFor()

  // The code is spent by now, and must not be asked for again.
  await update.click()
  await phone.waitForURL('**/home')
})

journey('a player without a network stays signed in and is told', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  standIn.faults.switchOn('backend-down')
  await phone.goto('/sign-in')
  await phone.waitForURL('**/home')

  await phone.waitForLoadState('networkidle')
  await phone.context().setOffline(true)
  await phone.getByText('You are offline').waitFor()
  await phone.context().setOffline(false)
  await phone.getByText('Back online').waitFor()
  await phone.getByText('Back online').waitFor({ state: 'hidden', timeout: 4000 })
  standIn.faults.switchOff('backend-down')
})
