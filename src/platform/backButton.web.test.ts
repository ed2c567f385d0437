/*
 * Checks who hears Escape as handlers come and go, using a bare event target as the window.
 */
import { expect, test, vi } from 'vitest'

// The module adds its listeners to `window` while loading, so the stub must come before the
// import.
vi.stubGlobal('window', new EventTarget())
const { onBackPress, onBackPressInWindow } = await import('./backButton.web')

const pressEscape = () => window.dispatchEvent(Object.assign(new Event('keyup'), { key: 'Escape' }))

test('Escape goes to the open window, else to the newest handler, and to nobody else', () => {
  const heard: string[] = []
  const leaveTable = onBackPress(() => heard.push('table'))
  const closeSheet = onBackPressInWindow(() => heard.push('sheet'))
  const closePanel = onBackPress(() => heard.push('panel'))

  for (const close of [closeSheet, closePanel, leaveTable]) {
    pressEscape()
    close()
  }
  pressEscape()
  expect(heard).toEqual(['sheet', 'panel', 'table'])
})
