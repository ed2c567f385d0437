/*
 * Shows two toasts with the same text in a store of its own, so that only their ids tell them
 * apart.
 */
import { expect, test } from 'vitest'
import { createToastStore } from './toast'

test("a toast's timer leaves the toast that replaced it alone, even with the same message", () => {
  const store = createToastStore()
  const { show, dismiss } = store.getState()
  show('Code copied', 'success')
  const first = store.getState().current!
  show('Code copied', 'success')
  const second = store.getState().current!

  // Acts as the first toast's late timer: its id is no longer the current one.
  dismiss(first.id)
  expect(store.getState().current).toBe(second)
  dismiss(second.id)
  expect(store.getState().current).toBeNull()
})
