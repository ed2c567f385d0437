/*
 * Covers how the setup form gets its first choices, how a stored setup is laid over them, and what
 * is handed back for saving. The helper `opened` repeats what the form does on opening: defaults
 * first, then the stored setup. Most comparisons use toMatchObject, so a case checks just the
 * fields it names.
 */
import { expect, test } from 'vitest'
import type { GameKey } from '@/model/games'
import { withPlayers, withRuleValue } from '@/model/ruleFields'
import type { PracticeSetup } from '../practiceSetup'
import { choicesFrom, firstChoices, setupFrom } from './setupChoices'

/**
 * The base is a complete setup for four without a partner, so a case with an empty `stored` tests
 * the partner taken from the defaults.
 */
const opened = (game: GameKey, stored: Partial<PracticeSetup>) =>
  choicesFrom(game, { difficulty: 'hard', players: 4, rules: {}, ...stored }, firstChoices(game))

// The player count stands both beside the rules and inside them, and the two have to agree.
test.each<{ game: GameKey; players: number; target: unknown }>([
  { game: 'chkobba', players: 2, target: 11 },
  { game: 'belote', players: 4, target: 1000 },
  { game: 'rami', players: 2, target: 500 },
  { game: 'w7ayda', players: 2, target: 'round' },
])('$game is first offered for $players players up to $target', ({ game, players, target }) => {
  const choices = firstChoices(game)
  expect(choices).toMatchObject({ difficulty: 'medium', players, rules: { players, target } })
})

// Chkobba has no table for seven and falls back to two. A belote target of 1500 turns into
// 'round', not into the 1000 of a first offer.
test.each<{ game: GameKey; stored: Partial<PracticeSetup>; shown: object; why: string }>([
  { game: 'chkobba', stored: { players: 7 }, shown: { players: 2 }, why: 'a size that the game lacks' },
  {
    game: 'belote',
    stored: { rules: { target: 1500 } },
    shown: { rules: { target: 'round' } },
    why: 'an odd target',
  },
  {
    game: 'rami',
    stored: { rules: { ace: 11 } },
    shown: { rules: { ace: 11, decks: 2 } },
    why: 'its own rules',
  },
  { game: 'chkobba', stored: { partnerBotIndex: 3 }, shown: { partnerBotIndex: 3 }, why: 'its partner' },
  { game: 'chkobba', stored: {}, shown: { partnerBotIndex: 1 }, why: 'nobody chosen as partner' },
])('a stored $game setup opens with $why', ({ game, stored, shown }) => {
  expect(opened(game, stored)).toMatchObject(shown)
})

// A partner is dropped when the table has no seat for one: chkobba has that seat with four players
// but not with two, and rami lacks it even with four.
test('only a table with a seat for a partner keeps one', () => {
  expect(setupFrom('chkobba', opened('chkobba', { players: 4 }))).toHaveProperty('partnerBotIndex', 1)
  expect(setupFrom('chkobba', opened('chkobba', { players: 2 }))).not.toHaveProperty('partnerBotIndex')
  expect(setupFrom('rami', opened('rami', { players: 4 }))).not.toHaveProperty('partnerBotIndex')
})

// Going from three players to four raises `decks` from 1 to 2. The preset then sets `ace` to 11,
// while the four players and the target of 250 stay.
test('four rami players need two decks, and a preset leaves their number and the length as they are', () => {
  const { rules } = opened('rami', { players: 3, rules: { decks: 1, target: 250 } })
  const four = withPlayers('rami', rules, 4)
  expect(four).toMatchObject({ players: 4, decks: 2, target: 250 })
  expect(withRuleValue('rami', four, 'preset', 'quatorze')).toMatchObject({
    players: 4,
    ace: 11,
    target: 250,
  })
})
