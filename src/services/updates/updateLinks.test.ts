/*
 * Tests that only the file name of a release's address reaches the link, and that an unusable one
 * leaves just the fixed download.
 */
import { expect, test, vi } from 'vitest'
import { updateUrls } from './updateLinks'

vi.mock('@/core/env', () => ({ env: { siteUrl: 'https://site.test' } }))

const fixed = 'https://site.test/downloads/android/Tarvelo.apk'
const onlyFixed = { primary: fixed, fallback: null }

// The slash in the query must not be taken for part of the path. %2F is not decoded, so that name
// fails the pattern.
test.each([
  {
    url: 'https://elsewhere.test/files/Tarvelo-1.4.0-45.apk?from=a/b#c',
    links: { primary: 'https://site.test/download/android/Tarvelo-1.4.0-45.apk', fallback: fixed },
  },
  { url: 'https://elsewhere.test/..%2FTarvelo-1.4.0-45.apk', links: onlyFixed },
  { url: 'https://elsewhere.test/Tarvelo-1.4.0-45.apk.exe', links: onlyFixed },
  { url: '', links: onlyFixed },
])('a release at "$url" is fetched from our own site', ({ url, links }) => {
  expect(updateUrls('apk', { version: '1.4.0', versionCode: 45, url })).toEqual(links)
})
