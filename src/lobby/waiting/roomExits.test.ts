/*
 * Checks that news of the same start or end, arriving by several ways, moves the player once. Both
 * navigation callbacks write into one list, so an assertion covers where the player went, how
 * often and in which order.
 */
import { beforeEach, expect, test } from 'vitest'
import type { RoomSummary } from '@/model/roomSummary'
import { createRoomExits } from './roomExits'

let went: string[]
let exits: ReturnType<typeof createRoomExits>

// The exits remember what was already shown, so a fresh set is needed for each test.
beforeEach(() => {
  went = []
  exits = createRoomExits({
    // Gives "/table/rami/KAHWA", with ", leaving" added if the player was on the way out.
    toTable: ({ game, code }, isLeaving) =>
      went.push(`/table/${game}/${code}${isLeaving ? ', leaving' : ''}`),
    toLobby: message => went.push(message),
  })
})

const room = (status: RoomSummary['status'], endReason: RoomSummary['endReason'] = null) =>
  ({ game: 'rami', code: 'KAHWA', status, endReason }) as const

test('a guest is told once that the host closed the table, whoever brings the news', () => {
  // Having been seated once is what makes the later end count for this player.
  exits.follow({ room: room('waiting'), seated: true })
  exits.showOut('host_closed')
  exits.follow({ room: room('cancelled', 'host_closed'), seated: true })
  exits.follow({ room: null, seated: false })
  expect(went).toEqual(['The host closed the table'])
})

test('the table opens once, whether the start or the room tells of it first', () => {
  exits.follow({ room: room('waiting'), seated: true })
  exits.openTable(room('playing'))
  exits.follow({ room: room('playing'), seated: true })
  expect(went).toEqual(['/table/rami/KAHWA'])
})

test('who leaves hears nothing more of the room, unless the leaving failed', () => {
  exits.follow({ room: room('waiting'), seated: true })
  exits.setLeaving(true)
  exits.follow({ room: room('cancelled', 'abandoned'), seated: false })
  expect(went).toEqual([])
  // The end that was held back was not marked as shown, so the next update can still report it.
  exits.setLeaving(false)
  exits.follow({ room: null, seated: false })
  expect(went).toEqual(['This table has closed.'])
})

test('a start that meets a player who is leaving says so', () => {
  exits.setLeaving(true)
  exits.follow({ room: room('playing'), seated: true })
  expect(went).toEqual(['/table/rami/KAHWA, leaving'])
})

// Neither a start, an end nor a missing room moves someone who was not seated at any point.
test('a visitor who never sat down is sent nowhere', () => {
  for (const sight of [room('playing'), room('finished', 'completed'), null])
    exits.follow({ room: sight, seated: false })
  expect(went).toEqual([])
})
