/*
 * Checks which stored package the browser build accepts, and that a malformed one falls back whole
 * to the default, never field by field.
 */
import { afterEach, expect, test, vi } from 'vitest'

afterEach(() => vi.unstubAllGlobals())

test.each([
  { stored: { version: '1.2.0', versionCode: '3' }, version: '1.2.0', versionCode: '3' },
  { stored: { version: '1.2.0', versionCode: '3', platform: 7 }, version: '1.2.0', versionCode: '3' },
  { stored: { version: {}, versionCode: '3' }, version: '1.0.0', versionCode: '1' },
  { stored: { version: '1.2.0', versionCode: 'undefined' }, version: '1.0.0', versionCode: '1' },
])('a browser that has stored $stored plays build $versionCode', async ({ stored, ...build }) => {
  vi.stubGlobal('localStorage', { getItem: () => JSON.stringify(stored) })
  // The module reads storage once, as it loads, so each case needs a fresh copy.
  vi.resetModules()
  const { installedApp } = await import('./installedApp.web')
  expect(installedApp).toEqual({ platform: 'android', ...build })
})
