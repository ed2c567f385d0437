import { readFileSync } from 'node:fs'
import { parseEnv } from 'node:util'
import { expect, test } from 'vitest'
import { findSettingsFault } from './settings'

const settings = parseEnv(readFileSync('.env.production', 'utf8'))

test.each([
  { change: {}, fault: null },
  { change: { EXPO_PUBLIC_BACKEND_KEY: ' ' }, fault: /EXPO_PUBLIC_BACKEND_KEY is missing/ },
  { change: { EXPO_PUBLIC_API_URL: 'example.test' }, fault: /EXPO_PUBLIC_API_URL is "example.test"/ },
  { change: { EXPO_PUBLIC_DISTRIBUTION: 'store' }, fault: /EXPO_PUBLIC_DISTRIBUTION is "store"/ },
])('the build settings with $change', ({ change, fault }) => {
  const found = findSettingsFault({ ...settings, ...change }, '.env.production')
  if (fault) expect(found).toMatch(fault)
  else expect(found).toBeNull()
})
