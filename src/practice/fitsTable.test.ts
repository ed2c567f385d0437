/*
 * Lays a small change per row over one good match and checks whether it can still be played on.
 */
import { expect, test } from 'vitest'
import { fitsTable } from './fitsTable'

/**
 * Fits two seats as it stands: the turn is at seat 1, whose hand is not empty.
 */
const match = { hands: { 0: ['7d'], 1: ['Kc'] }, dealerSeat: 0, turnSeat: 1, status: 'playing' }

test.each([
  { what: 'nothing odd', change: {}, fits: true },
  { what: 'no turn between two rounds', change: { status: 'round_complete', turnSeat: null }, fits: true },
  { what: 'no turn in a running round', change: { turnSeat: null }, fits: false },
  { what: 'the turn at a third seat', change: { turnSeat: 2 }, fits: false },
  { what: 'the turn at an empty hand', change: { hands: { 0: ['7d'], 1: [] } }, fits: false },
  { what: 'a dealer who is not there', change: { dealerSeat: -1 }, fits: false },
  { what: 'a hand missing', change: { hands: { 1: ['Kc'] } }, fits: false },
  { what: 'a hand too many', change: { hands: { ...match.hands, 2: ['As'] } }, fits: false },
  { what: 'other seats', change: { seats: [0, 5] }, fits: false },
])('a saved match for two with $what fits: $fits', ({ change, fits }) => {
  // The spread replaces whole fields, so a row that changes hands must list every hand it wants.
  // The cast lets rows bring a null turn.
  expect(fitsTable({ ...match, ...change } as typeof match, 2)).toBe(fits)
})
