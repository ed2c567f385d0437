/*
 * Follows a stack of room claims through a listener that notes the room in front after each
 * change.
 */
import { expect, test } from 'vitest'
import { claimRoomOnScreen, releaseRoomOnScreen, roomOnScreen, subscribeRoomOnScreen } from './roomOnScreen'

test('the newest screen names the room, and gives back what it covered', () => {
  const seen: (string | null)[] = []
  const stop = subscribeRoomOnScreen(() => seen.push(roomOnScreen()))
  const waitingRoom = claimRoomOnScreen('abc123')
  const table = claimRoomOnScreen('SAHRA')
  // Refused values make no claim and call no listener, so they leave no entry in the list.
  expect([claimRoomOnScreen('ab'), claimRoomOnScreen(7)]).toEqual([null, null])
  releaseRoomOnScreen(table)
  // Releasing the same claim twice changes nothing the second time, which is why 'ABC123' appears
  // just once more.
  releaseRoomOnScreen(table)
  releaseRoomOnScreen(waitingRoom)
  expect(seen).toEqual(['ABC123', 'SAHRA', 'ABC123', null])

  stop()
  releaseRoomOnScreen(claimRoomOnScreen('KAHWA'))
  expect(seen).toHaveLength(4)
})
