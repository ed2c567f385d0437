/*
 * Puts a player through lost answers, expired codes and broken connections, and checks that the
 * application recovers and says what happened. The journeys about codes read them from the
 * server's database, as a player would from the mail. Those about the network cut either the whole
 * browser context or just the live connection. Where a fault is limited to one use, the same
 * action is tried again and must then succeed.
 */
import { expect } from 'vitest'
import { position } from '@/games/chkobba/testPosition'
import { createAccount } from '../server/accounts/accounts'
import { mailCode } from '../server/accounts/mailbox'
import { journey, newPlayer } from './journey'
import { openTable, sees, setBalance } from './onlineTable'

journey('a forgotten password is replaced with the code from the mail', async ({ standIn, openPhone }) => {
  const { email } = newPlayer(standIn)
  const phone = await openPhone()
  const update = phone.getByRole('button', { name: 'Update password' })
  await phone.goto('/forgot-password')
  await phone.getByLabel('Email').fill(email)
  // Two taps in a row must send one mail, which the count of codes below confirms.
  await phone.getByRole('button', { name: 'Send recovery code' }).dblclick()
  await phone.waitForURL('**/reset-password?*')

  const codes = standIn.db.all<{ code: string }>('select code from mails where recipient = $email', { email })
  expect(codes).toHaveLength(1)
  await phone.getByLabel('One-time code').fill(codes[0].code)
  await phone.getByLabel('New password', { exact: true }).fill('a new evening')
  await phone.getByLabel('Confirm new password').fill('a new evening')
  // The request reaches the server and is answered, then the answer is dropped. The password has
  // changed while the phone sees a failure. With times: 1 the second try passes untouched.
  await phone.route('**/auth/v1/user', route => route.fetch().then(() => route.abort()), { times: 1 })
  await update.click()
  await phone.getByText('We could not update your password. Try again.').waitFor()

  // The code is spent by now, and must not be asked for again. The password is the player's own already.
  await update.click()
  await phone.waitForURL('**/home')
})

journey('a player without a network stays signed in and is told', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  standIn.faults.switchOn('backend-down')
  await phone.goto('/sign-in')
  await phone.getByText('Chkobba').first().waitFor()

  await phone.context().setOffline(true)
  await phone.getByText('You are offline').waitFor()
  await phone.context().setOffline(false)
  await phone.getByText('Back online').waitFor()
  await phone.getByText('Back online').waitFor({ state: 'hidden' })
})

journey('a code that has run out is replaced, once a minute at most', async ({ standIn, openPhone }) => {
  const email = 'late@example.test'
  createAccount(standIn.db, { email, username: 'late', password: 'kahwa-w-tay', confirmed: false })
  mailCode(standIn.db, email, 'signup')
  // The code itself stays correct and just its time has passed, so the refusal below comes from
  // the expiry.
  standIn.db.run("update one_time_codes set expires_at = '2020-01-01' where email = $email", { email })
  const phone = await openPhone()
  const resend = phone.getByRole('button', { name: /Send another code/ })
  // Looks the code up at each call, so the second call types the replacement and not the expired
  // one.
  const enterCode = async () => {
    const mailed = standIn.db.get<{ code: string }>('select code from one_time_codes where email = $email', {
      email,
    })!
    await phone.getByLabel('One-time code').fill(mailed.code)
    await phone.getByRole('button', { name: 'Verify and continue' }).click()
  }
  // Installed before the page opens, so that the page's countdown runs on this clock and a minute
  // can be skipped.
  await phone.clock.install()
  await phone.goto(`/verify?email=${email}`)
  await enterCode()
  await phone.getByText('Enter the valid 6 to 8 digit code from your email.').waitFor()

  standIn.faults.switchOn('throttled', { path: '/api/mobile/v1/auth/resend', times: 1 })
  // The first request meets the one throttled answer, the second gets a real mail. The button must
  // be shut at the start of both turns, so a refused request starts the minute again as well.
  for (const answer of ['We could not send another code yet.', 'A new verification code is on its way.']) {
    expect(await resend.isDisabled()).toBe(true)
    await phone.clock.fastForward(60_000)
    await resend.click()
    await phone.getByText(answer).waitFor()
  }
  await enterCode()
  await phone.waitForURL('**/home')
})

journey('an open sheet does not cover the news that the network is gone', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  await phone.goto('/settings')
  await phone.getByRole('button', { name: /Choose which kinds/ }).click()
  await phone.getByRole('heading', { name: 'Phone settings' }).waitFor()
  await phone.context().setOffline(true)
  await phone.getByRole('dialog').getByText('You are offline').waitFor()
  // The notice may stand in the sheet, but not a second time behind it.
  expect(await phone.getByText('You are offline').count()).toBe(1)
})

journey('what no event told is read when live updates are back', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  const table = openTable(standIn, { game: 'chkobba', players: [player], seats: 2 })
  const phone = await openPhone(player)
  // Without polls, nothing else can bring the news.
  await phone.addInitScript('window.setInterval = () => 0')

  /** Opens a screen, lets it finish reading, and changes something while its connection is cut. */
  async function miss(path: string, before: string, change: () => void) {
    // The first reads must be over before anything changes. A late one would fetch the new value
    // and pass for the read after reconnecting.
    await phone.goto(path, { waitUntil: 'networkidle' })
    await sees(phone, before)
    // Cut before the change, so that its event finds no listener.
    standIn.realtime.cutConnections()
    change()
  }

  await miss('/home', '800', () => setBalance(standIn, player, 4321))
  await sees(phone, '4,321')

  table.lay(position({ hands: ['7d', 'Kc'], table: '7h 2s', turnDurationSeconds: null, turnExpiresAt: null }))
  await miss(table.path, 'Round 1', () => table.lay({ roundNumber: 7 }))
  await sees(phone, 'Round 7')

  // The first call writes the name that the screen must show, the second runs inside miss once the
  // connection is cut.
  const rename = (name: string) =>
    standIn.db.run(`update rooms set status = 'waiting', name = $name where id = $id`, {
      id: table.room().id,
      name,
    })
  rename('Kahwet Lebled')
  await miss(`/match/${table.room().code}`, 'Kahwet Lebled', () => rename('Kahwet Souk'))
  await sees(phone, 'Kahwet Souk')
})
