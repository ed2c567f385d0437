/*
 * Moves a made-up application state by hand to check that the gate delivers at once while active,
 * and after a stay in the background only the last value pushed.
 */
import { expect, test } from 'vitest'
import { createForegroundGate } from './foregroundGate'

test('what arrives in the background is delivered, the last of it, when the application is back', () => {
  const listeners: ((state: string) => void)[] = []
  const appState = {
    currentState: 'active',
    addEventListener: (_type: string, listener: (state: string) => void) => {
      listeners.push(listener)
      return { remove: () => {} }
    },
  }
  const delivered: boolean[] = []
  const gate = createForegroundGate<boolean>(appState as never, online => delivered.push(online))
  const move = (state: string) => {
    appState.currentState = state
    for (const listener of listeners) listener(state)
  }
  gate.push(true)
  move('background')
  gate.push(false)
  gate.push(true)
  gate.push(false)
  expect(delivered).toEqual([true])
  move('active')
  // The first return emptied the gate, so this second report must not deliver false again.
  move('active')
  expect(delivered).toEqual([true, false])
})
