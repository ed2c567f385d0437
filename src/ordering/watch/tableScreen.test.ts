/*
 * Checks when the order screen counts as one to go back to: it must be open, with no card table
 * above it.
 */
import { expect, test } from 'vitest'
import { holdsTableScreen } from './tableScreen'

const token = crypto.randomUUID()
const order = { name: 'order/[token]', params: { token } }
const [search, match] = ['match/[code]', 'table/[game]/[code]'].map(name => ({ name }))

test.each([
  { open: [order, { name: 'daily-claim' }], leadsBack: true },
  { open: [order, match], leadsBack: false },
  { open: [order, search], leadsBack: false },
  { open: [match, order, { name: 'daily-claim' }], leadsBack: true },
])('news of an order go back to its screen, but leave no card table: $leadsBack', ({ open, leadsBack }) => {
  // The screens lie one navigator deeper than the root, so the search has to descend into nested
  // state.
  const root = { routes: [{ name: '__root', state: { routes: [{ name: '(tabs)' }, ...open] } }] }
  expect(holdsTableScreen(root, token)).toBe(leadsBack)
})
