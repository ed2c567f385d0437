import { afterAll, expect, test, vi } from 'vitest'
import { parseAppRelease, updateVerdict } from '@/services/updates/release'
import { openStandIn, signedInPhone } from '../fixtures/phoneFixture'
import { Call } from '../state/call'
import { announceDailyPoints } from './pushes'
import { publishRelease } from './releases'

const standIn = await openStandIn()
const { db, origin } = standIn
const [amira, hatem] = await Promise.all([signedInPhone(origin, 'amira'), signedInPhone(origin, 'hatem')])
afterAll(() => standIn.close())

const owners = () => db.all('select user_id from push_devices')

const register = (phone: typeof amira, p_token: string) =>
  phone.rpc('register_push_device', {
    p_token,
    p_platform: 'android',
    p_app_version: '1.0.0',
    p_app_version_code: 1,
    p_locale: 'en',
  })

test('a token belongs to whoever registered it last, who alone can withdraw it, even while signing out', async () => {
  await register(amira, 'shared')
  await register(hatem, 'shared')
  await amira.rpc('unregister_push_device', { p_token: 'shared' })
  expect(owners()).toEqual([{ user_id: hatem.userId }])

  // The session ends first, so the withdrawal below arrives from a phone that is already signed
  // out.
  await hatem.auth.admin.signOut(hatem.token, 'local')
  await hatem.rpc('unregister_push_device', { p_token: 'shared' })
  expect(owners()).toEqual([])
})

test("a new day's points are announced once", async () => {
  await register(amira, 'hers')
  const call = new Call(db, null, origin)
  announceDailyPoints(call)
  expect(call.broadcasts).toEqual([])

  // 86,400,000 ms is one day, which puts `reminded_on` in the past. The second call finds today's
  // date there and sends nothing.
  vi.setSystemTime(Date.now() + 86_400_000)
  announceDailyPoints(call)
  announceDailyPoints(call)
  vi.useRealTimers()
  expect(call.broadcasts).toMatchObject([{ topic: 'push:hers', payload: { data: { kind: 'daily_ready' } } }])
})

test('a required release stays required when an optional one follows it', async () => {
  for (const required of [true, false]) publishRelease(new Call(db, null, origin), required)
  const { data } = await (await fetch(`${origin}/api/mobile/v1/app/release`)).json()
  const verdicts = [1, 2, 3].map(installed => updateVerdict(parseAppRelease(data), installed).kind)
  // The required release gets code 2 and the optional one code 3, so the minimum stays at 2: code
  // 1 must update, 2 may, and 3 is the newest.
  expect(verdicts).toEqual(['required', 'available', 'none'])
})
