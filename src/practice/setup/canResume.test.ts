/*
 * Checks which saved matches are offered for resuming. Each row gives the expected answer, the
 * game, the player count of the saved setup and the match.
 */
import { expect, test } from 'vitest'
import { dealt } from '@/games/belote/testPosition'
import { position } from '@/games/chkobba/testPosition'
import type { GameKey } from '@/model/games'
import { canResume } from './canResume'

/**
 * Two hands make this a match for two, which is why the row with a setup for four expects a
 * refusal.
 */
const chkobba = position({ hands: ['7d', 'Kc'], table: '7h 2s' })
const belote = dealt({})

// Chkobba tells its end in `status` and belote in `phase`, so each has a finished row.
test.each<[string, boolean, GameKey, number, unknown]>([
  ['in play', true, 'chkobba', 2, chkobba],
  ['between rounds', true, 'chkobba', 2, { ...chkobba, status: 'round_complete' }],
  ['that is over', false, 'chkobba', 2, { ...chkobba, status: 'finished' }],
  ['of two at a table for four', false, 'chkobba', 4, chkobba],
  ['that is unreadable', false, 'chkobba', 2, 'unreadable'],
  ['of belote in its auction', true, 'belote', 4, belote],
  ['of belote that is over', false, 'belote', 4, { ...belote, phase: 'finished' }],
])('a saved match %s is offered: %s', (_, offered, game, players, match) => {
  expect(canResume(game, { match, setup: { difficulty: 'easy', players, rules: {} } })).toBe(offered)
})
