/*
 * Checks that players read their own side as "A7na" and the other as "Houma", and that a viewer
 * without a team reads like one of "nous".
 */
import { expect, test } from 'vitest'
import { teamLabel } from './teams'

test.each([
  { team: 'houma', viewer: 'houma', label: 'A7na' },
  { team: 'nous', viewer: 'houma', label: 'Houma' },
  { team: 'nous', viewer: 'nous', label: 'A7na' },
  { team: 'nous', viewer: null, label: 'A7na' },
] as const)('a viewer of $viewer reads $team as $label', ({ team, viewer, label }) => {
  expect(teamLabel(team, viewer)).toBe(label)
})
