import type { Page, Route } from 'playwright-core'
import { expect } from 'vitest'
import { signedInPhone } from '../server/fixtures/phoneFixture'
import { journey, newPlayer } from './journey'
import { press, sees } from './onlineTable'

/**
 * Returns as soon as the button is pressed, so the caller has to wait for what should follow: a
 * message, a field or an address. The exact match keeps the password field apart from longer
 * labels that contain the same word.
 */
async function logIn(phone: Page, email: string, password: string) {
  await phone.getByLabel('Email').fill(email)
  await phone.getByLabel('Password', { exact: true }).fill(password)
  await press(phone, 'Log in')
}

journey('a new player signs up with the code from the mail', async ({ standIn, openPhone }) => {
  const phone = await openPhone()
  // Collects the codes that are really sent. It listens before the first code is typed; otherwise
  // the empty list below would prove nothing.
  const checks: string[] = []
  phone.on('request', request => {
    if (request.url().endsWith('/verify')) checks.push(request.postDataJSON().token)
  })
  await phone.goto('/sign-up')
  await phone.getByLabel('Username').fill('lina')
  await phone.getByLabel('Email').fill('lina@example.test')
  await phone.getByLabel('Password', { exact: true }).fill('kahwa-w-tay')
  await press(phone, 'Create account')

  const code = phone.getByLabel('One-time code')
  const invalid = 'Enter the valid 6 to 8 digit code from your email.'
  // Five digits are one short of what the message asks for, so the form has to refuse them by
  // itself.
  await code.fill('12345')
  await code.press('Enter')
  await sees(phone, invalid)
  expect(checks).toEqual([])

  const mailed = standIn.db.get<{ code: string }>(
    "select code from mails where recipient = 'lina@example.test'",
  )!
  // A well-formed code that surely differs from the mailed one: 482913 gives 111111, and 111111
  // itself gives 222222.
  const wrong = mailed.code === '111111' ? '222222' : '111111'
  await code.fill(wrong)
  await code.press('Enter')
  // The message from the first attempt may still be on the screen, so the request is awaited
  // before the message is looked for again.
  await expect.poll(() => checks).toContain(wrong)
  await sees(phone, invalid)
  await phone.getByRole('link', { name: 'Log in' }).waitFor()
  expect(await phone.getByRole('button', { name: /Send another code/ }).isDisabled()).toBe(true)

  // The application was ended while the player looked into the mail.
  await phone.goto('/sign-in')
  // Logging in before the address is confirmed leads to the code field again. The locator from
  // above looks the field up anew, so it works on this later page too.
  await logIn(phone, 'lina@example.test', 'kahwa-w-tay')
  await code.fill(mailed.code)
  await code.press('Enter')
  await phone.waitForURL('**/home')
})

journey('an answer that comes late leads nobody away', async ({ standIn, openPhone }) => {
  const { email } = newPlayer(standIn)
  const phone = await openPhone()
  const field = (name: string) => phone.getByLabel(name, { exact: true }).filter({ visible: true })

  /** Presses the button, and is back at the place from before when the answer comes. */
  const leaveBeforeAnswer = async (button: string, request: string, place: string) => {
    // Resolves with the held request, which stays unanswered until it is continued below. Only one
    // is held: a later one to the same address passes freely.
    const asked = Promise.withResolvers<Route>()
    await phone.route(request, asked.resolve, { times: 1 })
    await press(phone, button)
    // Going back before the request has left would test nothing, as there would be no late answer.
    const route = await asked.promise
    await phone.goBack()
    await phone.waitForURL(`**${place}`)
    // The wait starts before the request is let go, or a quick answer could slip past it.
    const answered = phone.waitForResponse(request)
    await route.continue()
    await answered
    // That nothing happens cannot be awaited. The pause gives a wrong navigation time to show
    // before the path is checked.
    await phone.waitForTimeout(300)
    expect(new URL(phone.url()).pathname).toBe(place)
  }

  await phone.goto('/sign-in')
  await press(phone, 'Create account')
  await field('Username').fill('mouna')
  await field('Email').fill('mouna@example.test')
  await field('Password').fill('kahwa-w-tay')
  await leaveBeforeAnswer('Create account', '**/auth/signup', '/sign-in')

  await phone.getByRole('link', { name: 'Forgot?' }).click()
  await field('Email').fill(email)
  await leaveBeforeAnswer('Send recovery code', '**/auth/recover', '/sign-in')

  await phone.getByRole('link', { name: 'Forgot?' }).click()
  await field('Email').fill(email)
  await press(phone, 'Send recovery code')
  await field('New password').fill('new-password')
  await field('Confirm new password').fill('new-password')
  // The request that was let through late may have mailed a code as well, so the newest row comes
  // first.
  const { code } = standIn.db.get<{ code: string }>(
    'select code from mails where recipient = $email order by rowid desc',
    { email },
  )!
  await field('One-time code').fill(code)
  await leaveBeforeAnswer('Update password', '**/auth/v1/user', '/forgot-password')

  // The sign-in screen itself leads on whoever is signed in.
  await phone.goBack()
  await phone.waitForURL('**/home')
})

journey('a guest logs in on the way to an invitation, and keeps its code', async ({ standIn, openPhone }) => {
  const { email, password } = newPlayer(standIn)
  const phone = await openPhone()
  await phone.goto('/lobby?room=KAHWA')
  await phone.getByRole('button', { name: 'Log in' }).last().click()

  // A wrong password and a missing network must read differently. The fields keep their text after
  // a failure, which is why the second attempt only presses the button.
  await logIn(phone, email, 'not-this-one')
  await sees(phone, 'Email or password is not correct.')
  standIn.faults.switchOn('backend-down')
  await press(phone, 'Log in')
  await sees(phone, 'No connection to Tarvelo. Check your network and try again.')
  standIn.faults.switchOff('backend-down')

  await logIn(phone, email, password)
  expect(await phone.getByRole('textbox', { name: 'Room code' }).inputValue()).toBe('KAHWA')

  // Whoever is signed in already is sent straight on to the path in `next`, without a form.
  await phone.goto('/sign-in?next=/lobby')
  await phone.waitForURL(`${standIn.origin}/lobby`)
})

journey('a return path never leads out of the application', async ({ standIn, openPhone }) => {
  const { email, password } = newPlayer(standIn)
  const phone = await openPhone()
  // It starts with a slash as a path does, but a browser reads two slashes as the start of another
  // host.
  await phone.goto('/sign-in?next=//example.test')
  await logIn(phone, email, password)
  await phone.waitForURL(`${standIn.origin}/home`)
})

journey('a provider signs a player in, or is declined without a word', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.goto('/sign-in')
  const askProvider = async (answer: string) => {
    // The popup may open during the press, so the wait for it has to begin earlier.
    const popup = phone.waitForEvent('popup')
    await press(phone, 'Continue with Google')
    await (await popup).getByRole('button', { name: answer }).click()
  }
  await askProvider('Decline')
  // Counting does not wait. Once the button is back under its plain name the attempt is over, and
  // an alert would be there to count.
  await phone.getByRole('button', { name: 'Continue with Google', exact: true }).waitFor()
  expect(await phone.getByRole('alert').count()).toBe(0)

  await askProvider('Rim Haddad')
  await phone.waitForURL('**/home')
})

journey('the phone that signed in last plays, until it signs out', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  const phone = await openPhone(player)
  await phone.clock.install()
  // The phone's own claim has to be finished before the other client takes over, or it could
  // arrive second and win.
  const claimed = phone.waitForResponse(/claim_active_client/)
  await phone.goto('/settings')
  await claimed
  // The cover has to lie over a sheet that is open already.
  await phone.getByRole('button', { name: /Choose which kinds/ }).click()
  await sees(phone, 'Phone settings')

  const other = await signedInPhone(standIn.origin, player.username)
  const scope = { p_app_scope: 'game' }
  await other.rpc('claim_active_client', { ...scope, p_client_id: crypto.randomUUID(), p_force: true })
  // Moves the phone's timers on by twenty seconds at once, so that it notices the other client
  // without a real wait.
  await phone.clock.fastForward(20_000)
  await sees(phone, 'This connection was replaced')

  // The notice is on the screen before the press too. Only after the new answer does seeing it
  // mean that the claim was refused again.
  const retried = phone.waitForResponse(/claim_active_client/)
  await press(phone, 'Try again')
  await retried
  await sees(phone, 'This connection was replaced')

  await other.rpc('release_active_client', scope)
  await press(phone, 'Try again')
  await phone.getByText('This connection was replaced').waitFor({ state: 'hidden' })
})
