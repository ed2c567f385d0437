/*
 * Compares the chips of sample rule sets with the expected texts, including their order: match
 * length, key rule, then tafdhil.
 */
import { expect, test } from 'vitest'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { roomRuleChips } from './ruleChips'

// Values without a matching option drop out: the Rami row without a target has no length chip, and
// its tafdhil given as text doesn't count as on.
test.each<{ game: GameKey; rules: GameRuleSet; chips: string[] }>([
  { game: 'chkobba', rules: { target: 21, turnSeconds: 0 }, chips: ['21 points', 'No timer'] },
  { game: 'chkobba', rules: { target: 'round', turnSeconds: 15 }, chips: ['Quick game', '15s turns'] },
  {
    game: 'rami',
    rules: { target: 1000, preset: 'quatorze', tafdhil: true },
    chips: ['1000 points', 'Quatorze', 'Bel tafdhil'],
  },
  { game: 'rami', rules: { preset: 'custom', tafdhil: 'true' }, chips: ['Custom'] },
  { game: 'w7ayda', rules: { target: 300, drawRule: 'until' }, chips: [] },
])('$game with $rules is announced as $chips', ({ game, rules, chips }) => {
  expect(roomRuleChips({ game, rules, targetPlayers: 2 })).toEqual(chips)
})
