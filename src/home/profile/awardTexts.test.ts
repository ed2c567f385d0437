/*
 * Checks the wording of the award summary and the medal counts for none, one and several awards.
 */
import { expect, test } from 'vitest'
import type { Place } from '../champs/leaderboard'
import { awardSummary, medalCounts } from './awardTexts'

/**
 * The week is a parameter so that a case can pass "Ramadan", which is no date and has to be
 * printed as it stands.
 */
const award = (place: Place, weekStart = '2026-11-09') => ({
  place,
  weekStart,
  prizePoints: 50,
  weekPoints: 900,
})

// The last case lists place 3 before place 1 and expects "Last: #3", so the latest award is the
// first in the list.
test.each([
  [[], "Finish a week in Champs' top 3 for 100, 50 or 25 game points."],
  [[award(2)], 'Top 3 of the week 1 time. Last: #2, week of Nov 9, +50 game points.'],
  [[award(3, 'Ramadan'), award(1)], 'Top 3 of the week 2 times. Last: #3, week of Ramadan, +50 game points.'],
])('awards in words, case %#', (awards, text) => {
  expect(awardSummary(awards)).toBe(text)
})

test('medals are counted by place, without those never won', () => {
  expect(medalCounts([award(3), award(1), award(1)])).toEqual(['🥇 ×2', '🥉 ×1'])
})
