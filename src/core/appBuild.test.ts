/*
 * Checks which platform and version code give a header value, by running readAppBuild and
 * appBuildHeaderValue together.
 */
import { expect, test } from 'vitest'
import { appBuildHeaderValue, readAppBuild } from './appBuild'

test.each([
  { platform: 'android', code: ' 007 ', header: 'android/7' },
  { platform: 'ios', code: '999999999', header: 'ios/999999999' },
  { platform: 'android', code: '1234567890', header: null },
  { platform: 'android', code: '1.5', header: null },
  { platform: 'android', code: '0', header: null },
  { platform: 'android', code: null, header: null },
  { platform: 'web', code: '7', header: null },
])('$platform build "$code" is named $header', ({ platform, code, header }) => {
  // ' 007 ' is trimmed and read as the number 7. Ten digits are one more than the pattern takes,
  // so they give null.
  expect(appBuildHeaderValue(readAppBuild(platform, code, ' '))).toBe(header)
})
