/*
 * Checks that a player's own and opposing scores land under the right team, and that an unknown
 * team makes the row unreadable.
 */
import { expect, test } from 'vitest'
import { teamResultRow } from './finalResult'

const row = { completed_at: '2026-03-20T13:00:00Z', team_score: 21, opponent_score: 15 }

test.each([
  ['nous', { nous: 21, houma: 15 }],
  ['houma', { nous: 15, houma: 21 }],
  ['les autres', undefined],
])('the row of a player of %s tells the scores %j', (team, scores) => {
  expect(teamResultRow.schema.safeParse({ ...row, team }).data?.scores).toEqual(scores)
})
