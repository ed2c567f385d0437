/*
 * Checks the rules for the build settings twice: directly, with single values changed, and through
 * a real export by the bundler. The second test shows that the bundler applies the rules too, and
 * with the platform of the build.
 */
import { readFileSync } from 'node:fs'
import { parseEnv } from 'node:util'
import { expect, test } from 'vitest'
import { run } from './command'
import { findSettingsFault } from './settingsRules.cjs'

/**
 * The path is relative, so the tests must run from the root of the project.
 */
const settingsOf = (mode: string) => parseEnv(readFileSync(`.env.${mode}`, 'utf8'))

test.each([
  { change: {}, fault: null },
  { change: { EXPO_PUBLIC_BACKEND_KEY: ' ' }, fault: /EXPO_PUBLIC_BACKEND_KEY is missing/ },
  { change: { EXPO_PUBLIC_API_URL: 'example.test' }, fault: /EXPO_PUBLIC_API_URL is "example.test"/ },
  { change: { EXPO_PUBLIC_DISTRIBUTION: 'store' }, fault: /EXPO_PUBLIC_DISTRIBUTION is "store"/ },
])('the build settings with $change', ({ change, fault }) => {
  const build = { mode: 'production', platform: 'web' }
  // The change is laid over the production file, so the row without a change judges that file
  // itself. The key of one blank is trimmed to nothing and counts as missing.
  const found = findSettingsFault({ ...settingsOf(build.mode), ...change }, build)
  if (fault) expect(found).toMatch(fault)
  else expect(found).toBeNull()
})

test('the bundler itself stops a build for phones at "same-origin"', { timeout: 120_000 }, async () => {
  const { ok, output } = await run(
    'expo',
    ['export', '--platform', 'android', '--output-dir', '.cache/refused'],
    {
      EXPO_PUBLIC_BACKEND_URL: 'same-origin',
    },
  )
  expect(ok).toBe(false)
  // The tool may print other lines first. The message must be the last one, with no call stack
  // after it.
  expect(output.trim().split('\n').at(-1)).toMatch(
    /^The build setting EXPO_PUBLIC_BACKEND_URL is "same-origin"/,
  )
})
