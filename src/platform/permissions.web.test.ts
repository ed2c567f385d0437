/*
 * Puts the location and camera permissions through one story in a stubbed browser: unasked,
 * allowed, then blocked. What one step leaves remembered is what the next one reads.
 */
import { expect, test, vi } from 'vitest'
import { askToLocate, locationPermission, mayLocate } from './location.web'
import { askForCamera, readCameraPermission } from './QrCamera.web'

const readAll = async () => [await locationPermission(), await mayLocate(), await readCameraPermission()]

test('what was allowed counts as granted where the browser goes on answering "prompt"', async () => {
  // The stub reads this at each query, so a later assignment changes the browser's answer.
  let state = 'prompt'
  vi.stubGlobal('navigator', {
    permissions: { query: async () => ({ state }) },
    geolocation: { getCurrentPosition: (found: PositionCallback) => found({} as GeolocationPosition) },
    mediaDevices: { getUserMedia: async () => ({ getTracks: () => [] }) },
  })
  expect(await readAll()).toEqual(['undetermined', false, { granted: false, canAskAgain: true }])
  await askToLocate()
  await askForCamera()
  expect(await readAll()).toEqual(['granted', true, { granted: true, canAskAgain: true }])
  // A refusal by the browser outweighs the remembered consent.
  state = 'denied'
  expect(await readAll()).toEqual(['denied', false, { granted: false, canAskAgain: false }])
})
