/*
 * Pins down which of two snapshots wins, and that merging the winner into the cached one keeps the
 * reference when nothing changed.
 */
import { expect, test } from 'vitest'
import { newerSnapshot, versionedStructuralSharing } from './snapshotOrder'

const at = (version: number, updatedAt: string) => ({ version, updatedAt })
const early = '2026-03-20T12:00:00.000Z'
const late = '2026-03-20T12:00:01.000Z'

test.each([
  { held: at(3, early), incoming: at(2, late), newer: 'held', why: 'a late answer brings nothing back' },
  { held: at(2, late), incoming: at(3, early), newer: 'incoming', why: 'the version decides first' },
  { held: at(2, late), incoming: at(2, early), newer: 'held', why: 'then the time' },
  { held: at(2, early), incoming: at(2, early), newer: 'incoming', why: 'a tie goes to the incoming one' },
  { held: at(2, early), incoming: at(2, ''), newer: 'incoming', why: 'and so does a time without sense' },
  { held: at(2, early), incoming: null, newer: 'held', why: 'no match is no news' },
  { held: undefined, incoming: at(1, early), newer: 'incoming', why: 'the first one is the newest' },
] as const)('$why', ({ newer, ...snapshots }) => {
  // `newer` is the key of the expected snapshot. toBe compares references, so even the tie between
  // two equal snapshots shows which one was returned.
  expect(newerSnapshot(snapshots.held, snapshots.incoming)).toBe(snapshots[newer])
})

test('what did not change keeps its identity', () => {
  const held = { ...at(2, early), hands: { 0: ['7d'] }, scores: { nous: 1 } }
  // The clone has equal content but is a new object, so this passes only if the held reference
  // comes back.
  expect(versionedStructuralSharing(held, structuredClone(held))).toBe(held)
  // Version 3 beats 2, so the incoming snapshot is the one merged and its new scores come through.
  const next = { ...structuredClone(held), version: 3, scores: { nous: 2 } }
  expect(versionedStructuralSharing(held, next)).toEqual(next)
  expect(versionedStructuralSharing(held, next)).toHaveProperty('hands', held.hands)
})
