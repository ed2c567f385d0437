/*
 * Checks which broadcast payloads are read as an event and which give null. Each row changes one
 * thing about a minimal valid event.
 */
import { expect, test } from 'vitest'
import { parseAppRealtimeEvent } from './appRealtimeEvent'

/**
 * The two required fields; everything else in an event is optional.
 */
const event = { action: 'update', entity: 'match' }

test.each([
  { why: 'a plain event', payload: event, read: event },
  { why: 'what is not listed is dropped', payload: { ...event, snapshot: {} }, read: event },
  {
    why: 'no code is no code',
    payload: { ...event, roomCode: null, endReason: null },
    read: { ...event, endReason: null },
  },
  {
    why: 'a known game',
    payload: { ...event, game: 'w7ayda', version: 3 },
    read: { ...event, game: 'w7ayda', version: 3 },
  },
  { why: 'an unknown game', payload: { ...event, game: 'poker' }, read: null },
  { why: 'a null in another field', payload: { ...event, game: null }, read: null },
  { why: 'versions start at 1', payload: { ...event, version: 0 }, read: null },
  { why: 'a version in words', payload: { ...event, version: '3' }, read: null },
  { why: 'an unknown entity', payload: { ...event, entity: 'order' }, read: null },
  { why: 'no action', payload: { entity: 'match' }, read: null },
  { why: 'a list', payload: [event], read: null },
])('$why reads as $read', ({ payload, read }) => {
  // toEqual treats an undefined field like an absent one, so a roomCode of null, which is read as
  // undefined, matches an event without it. An endReason of null is kept as null.
  expect(parseAppRealtimeEvent(payload)).toEqual(read)
})
