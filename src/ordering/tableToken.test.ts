/*
 * Pins down which scanned texts and route parameters yield a table's token, always in lower case,
 * and which yield null.
 */
import { expect, test } from 'vitest'
import { parseTableToken, readTableTokenParam } from './tableToken'

const token = '0a1b2c3d-1111-4222-8333-444455556666'

test.each([
  ` ${token.toUpperCase()}\n`,
  `tarvelo.tn/order/${token}`,
  `HTTPS://WWW.Tarvelo.tn:8443/ORDER/${token}//?from=print#top`,
])('%j opens the table', text => expect(parseTableToken(text)).toBe(token))

// The host must be the site's domain or end in a dot and that domain, so "nottarvelo.tn" fails.
// Text before an "@" or "?" can't pass for the host either.
test.each([
  `https://nottarvelo.tn/order/${token}`,
  `https://tarvelo.tn.example.org/order/${token}`,
  `https://example.org/tarvelo.tn/order/${token}`,
  `https://example.org?.tarvelo.tn/order/${token}`,
  `https://example.org@www.tarvelo.tn/order/${token}`,
  `https://tarvelo.tn//order/${token}`,
  `https://tarvelo.tn/order/${token}/more`,
  'https://tarvelo.tn/order/12',
])('%s opens none', text => expect(parseTableToken(text)).toBeNull())

test('the route takes a bare token and nothing else', () => {
  expect(readTableTokenParam([token.toUpperCase(), 'other'])).toBe(token)
  // Unlike a scanned text, a route parameter is neither trimmed nor read as a link.
  expect([` ${token}`, `tarvelo.tn/order/${token}`, undefined].map(readTableTokenParam)).toEqual([
    null,
    null,
    null,
  ])
})
