/*
 * Pins down how loose rule sets become playable ones. The table-driven cases feed partial or
 * malformed rules to normalizeGameRules and either compare the named fields or expect a throw that
 * mentions the culprit. The later tests cover two readers with fallbacks of their own:
 * readRamiRules, which expands a preset's name, and normalizeUnoRules, which swaps rejected rules
 * for a fixed set.
 */
import { describe, expect, test } from 'vitest'
import type { GameRuleSet } from './gameRoom'
import { defaultRuleSets, gameCatalog, type GameKey } from './games'
import {
  normalizeGameRules,
  normalizeUnoRules,
  publicUnoRules,
  privateUnoRules,
  readRamiRules,
} from './roomRules'

describe('normalizing house rules', () => {
  test.each<[GameKey, GameRuleSet, GameRuleSet, string]>([
    ['chkobba', { sab3a: false }, { el7aya: true }, 'the default el7aya outweighs its older name'],
    [
      'chkobba',
      { el7aya: null, sab3a: false },
      { el7aya: false },
      'the older name counts where el7aya is empty',
    ],
    ['belote', { turnSeconds: '45' }, { turnSeconds: 45 }, 'seconds may come as text'],
    [
      'belote',
      { players: 4 },
      { scoring: 'simple', target: 1000, turnSeconds: 30 },
      'belote has no table sizes',
    ],
    ['rami', { players: 5 }, { players: 2 }, 'an unknown table size is the smallest'],
    ['rami', { joker: 70 }, { joker: 50 }, 'an odd joker value is put right'],
    [
      'rami',
      { preset: 'quatorze' },
      { tafdhil: false, firstMeld: 51, raiseOpening: true },
      'a preset is only a name here',
    ],
    ['rami', { preset: 'tunisian' }, { tafdhil: true }, 'tafdhil comes with the tunisian preset'],
  ])('%s %o', (game, given, expected, why) => {
    // toMatchObject ignores extra fields, so no case here can prove that a key was dropped. That
    // belote loses its players is checked separately below.
    expect(normalizeGameRules(game, given), why).toMatchObject(expected)
  })

  test.each<[GameKey, GameRuleSet, string]>([
    ['chkobba', { players: 3 }, 'players'],
    ['chkobba', { target: '11' }, 'target'],
    ['belote', { turnSeconds: 5 }, 'turnSeconds'],
    ['rami', { players: 4, decks: 1 }, 'Four-player Rami requires two decks.'],
    ['w7ayda', { players: 11 }, 'players'],
  ])('%s refuses %o', (game, given, mention) => {
    // The given text has to occur in the error's message. Zod's message holds the path of the
    // failing field, so a field's name is enough, while the Rami case matches the schema's own
    // sentence.
    expect(() => normalizeGameRules(game, given)).toThrow(mention)
  })

  test('an empty rule set becomes the default one', () => {
    for (const { id } of gameCatalog) expect(normalizeGameRules(id, {})).toMatchObject(defaultRuleSets[id])
    expect(normalizeGameRules('belote', {})).not.toHaveProperty('players')
  })
})

test('a rami match takes the values of the preset it names, and tafdhil only when it is there', () => {
  expect(readRamiRules({ rules: { preset: 'simple' } })).toMatchObject({
    firstMeld: 0,
    rest: 'real',
    tafdhil: false,
  })
  // The schema of a match has no players, so the 3 is stripped and strict equality still holds.
  expect(readRamiRules({ rules: { preset: 'custom', ace: 1, players: 3 } })).toEqual({
    ...readRamiRules({ rules: {} }),
    ace: 1,
    preset: 'custom',
  })
})

test('w7ayda rules that are not allowed fall back whole, by who may see the table', () => {
  // Eleven players is one over the limit, while jumpIn is valid by itself, which shows whether one
  // bad field discards the others.
  const broken = { ...privateUnoRules, players: 11, jumpIn: true }
  expect(normalizeUnoRules(broken, 'public')).toEqual(publicUnoRules)
  expect(normalizeUnoRules(broken, 'private')).toEqual(privateUnoRules)
  expect(normalizeUnoRules({ ...broken, players: 6 }, 'public')).toEqual({ ...publicUnoRules, players: 6 })
  expect(normalizeUnoRules({ ...broken, players: 6 }, 'private')).toMatchObject({ players: 6, jumpIn: true })
})
