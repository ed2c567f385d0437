/*
 * Plays sign-up, sign-in, password recovery and provider sign-in against a running server, partly
 * through the phone's client and partly through plain requests. The tests share one server and its
 * database, so what one test changes stays there for the next. Only the restart test opens servers
 * of its own, two in turn on the same database file. Codes are read back from the server's mailbox
 * instead of a real mail.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { openPhone, openStandIn } from '../fixtures/phoneFixture'
import { DEMO_PASSWORD } from '../seed/seed'

const standIn = await openStandIn()
afterAll(() => standIn.close())

/**
 * Returns the parsed body whatever the status, since `fetch` doesn't reject on a 400. Refusals can
 * thus be compared like any other answer.
 */
async function post(path: string, body: object) {
  const answer = await fetch(`${standIn.origin}/api/mobile/v1${path}`, {
    method: 'POST',
    body: JSON.stringify(body),
  })
  return await answer.json()
}

/**
 * Takes the first mail listed. The recovery test relies on that being the newest, because its
 * address has by then received a sign-up code too.
 */
async function codeMailedTo(email: string): Promise<string> {
  const mails = await fetch(`${standIn.origin}/mailbox.json?to=${email}`)
  return (await mails.json())[0].code
}

test('a restart of the server keeps the player signed in', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tarvelo-'))
  // Both phones get this store, so the second one finds the session that the first has saved.
  const store = createMemoryStore()
  const first = await openStandIn(join(folder, 'state.db'))
  await openPhone(first.origin, store).auth.signInWithPassword({
    email: 'amira@example.test',
    password: DEMO_PASSWORD,
  })
  await first.close()

  const second = await openStandIn(join(folder, 'state.db'))
  const phone = openPhone(second.origin, store)
  expect((await phone.auth.getUser()).data.user?.email).toBe('amira@example.test')
  // Reading the user needs the old signing key; renewing also needs the session's row. Both must
  // have outlived the first server.
  expect((await phone.auth.refreshSession()).error).toBeNull()
  await second.close()
  rmSync(folder, { recursive: true })
})

test('a new player signs up with the mailed code, and later recovers the password', async () => {
  // The capitals are deliberate: accounts are kept in lower case, so each step must find this one
  // despite the spelling.
  const email = 'Lina@Example.test'
  const phone = openPhone(standIn.origin)
  const verify = (token: string, type: 'email' | 'recovery') => phone.auth.verifyOtp({ email, token, type })

  expect(await post('/auth/signup', { username: ' lina ', email, password: 'first-password' })).toMatchObject(
    { ok: true },
  )
  // The password is right, so the refusal can come only from the missing confirmation.
  const unconfirmed = await phone.auth.signInWithPassword({ email, password: 'first-password' })
  expect(unconfirmed.error?.code).toBe('email_not_confirmed')

  const code = await codeMailedTo(email)
  // The wrong guess must differ from the real code, even if that happens to be 111111.
  expect((await verify(code === '111111' ? '222222' : '111111', 'email')).error?.status).toBe(403)
  // The right code under the wrong purpose fails without being used up, or the next call couldn't
  // succeed.
  expect((await verify(code, 'recovery')).data.user).toBeNull()
  const { data } = await verify(code, 'email')
  const profile = await phone.from('profiles').select('username, role').eq('id', data.user!.id).maybeSingle()
  expect(profile.data).toEqual({ username: 'lina', role: 'player' })
  expect((await verify(code, 'email')).data.user).toBeNull()

  await post('/auth/recover', { email })
  expect((await verify(await codeMailedTo(email), 'recovery')).error).toBeNull()
  // Works because verifying the recovery code has signed this phone in.
  await phone.auth.updateUser({ password: 'second-password' })
  expect((await phone.auth.signInWithPassword({ email, password: 'first-password' })).error?.status).toBe(400)
  expect((await phone.auth.signInWithPassword({ email, password: 'second-password' })).error).toBeNull()
})

test.each([
  { body: { username: 'Amira' }, key: 'profile.usernameTaken' },
  { body: { username: '  ' }, key: 'auth.usernameShort' },
  { body: { email: 'nowhere' }, key: 'auth.invalidEmail' },
  { body: { email: 'boss@tarvelo.tn' }, key: 'auth.reservedDomain' },
  { body: { password: 'seven77' }, key: 'auth.passwordShort' },
])('sign-up with $body is refused with $key', async ({ body, key }) => {
  // Each row replaces one field of an otherwise acceptable sign-up, so the expected key can be
  // traced to that field.
  const answer = await post('/auth/signup', {
    username: 'new',
    email: 'new@example.test',
    password: 'long-enough',
    ...body,
  })
  expect(answer).toMatchObject({ ok: false, error: { messageKey: key } })
})

test('signing up again with a known address gives nothing away and changes nothing', async () => {
  const email = 'youssef@example.test'
  // `toEqual` allows no extra fields, so the answer can't hint that the account exists.
  expect(await post('/auth/signup', { username: 'thief', email, password: 'my-own-one' })).toEqual({
    ok: true,
    data: {},
  })
  const phone = openPhone(standIn.origin)
  expect((await phone.auth.signInWithPassword({ email, password: 'my-own-one' })).error?.status).toBe(400)
  expect((await phone.auth.signInWithPassword({ email, password: DEMO_PASSWORD })).error).toBeNull()
})

test('the code of a provider sign-in works once, on the phone that asked for it', async () => {
  const phone = openPhone(standIn.origin)
  const { data } = await phone.auth.signInWithOAuth({
    provider: 'google',
    options: { redirectTo: `${standIn.origin}/auth/native`, skipBrowserRedirect: true },
  })
  // Posts the chosen address as the sign-in page would. The redirect isn't followed, because the
  // code is read from its `location` header.
  const choose = async (email: string) => {
    const answer = await fetch(data.url!, {
      method: 'POST',
      body: new URLSearchParams({ email }),
      redirect: 'manual',
    })
    return new URL(answer.headers.get('location')!).searchParams
  }
  expect((await choose('')).get('error')).toBe('access_denied')

  const code = (await choose('rim.haddad@example.test')).get('code')!
  const other = openPhone(standIn.origin)
  // Gives the second phone a verifier of its own. The exchange then gets as far as the server and
  // fails there on the challenge.
  await other.auth.signInWithOAuth({ provider: 'google', options: { skipBrowserRedirect: true } })
  expect((await other.auth.exchangeCodeForSession(code)).error).not.toBeNull()

  // Still succeeds after the other phone's attempt, since a code is deleted only once its
  // challenge has matched.
  const session = await phone.auth.exchangeCodeForSession(code)
  expect(session.data.user?.email).toBe('rim.haddad@example.test')
  expect(standIn.db.all('select code from provider_codes')).toEqual([])
})

test('a provider sign-in leads back to this site alone', async () => {
  const query = new URLSearchParams({
    provider: 'google',
    redirect_to: 'https://elsewhere.test/auth/native',
    code_challenge: 'x',
    code_challenge_method: 's256',
  })
  // Refused at the first step, before there is a code that could be sent elsewhere.
  expect((await fetch(`${standIn.origin}/auth/v1/authorize?${query}`)).status).toBe(400)
})
