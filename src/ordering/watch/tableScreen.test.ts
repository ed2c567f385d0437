import { expect, test } from 'vitest'
import { holdsTableScreen } from './tableScreen'

const token = crypto.randomUUID()
const order = { name: 'order/[token]', params: { token } }
const match = { name: 'table/[game]/[code]' }

test.each([
  { open: [order, { name: 'daily-claim' }], leadsBack: true },
  { open: [order, match], leadsBack: false },
  { open: [match, order, { name: 'daily-claim' }], leadsBack: true },
])('news of an order go back to its screen, but end no match: $leadsBack', ({ open, leadsBack }) => {
  const root = { routes: [{ name: '__root', state: { routes: [{ name: '(tabs)' }, ...open] } }] }
  expect(holdsTableScreen(root, token)).toBe(leadsBack)
})
