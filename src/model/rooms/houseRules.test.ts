/*
 * Checks the text by which rule sets are compared, and the rules that a room's form starts from.
 */
import { expect, test } from 'vitest'
import { defaultLaunchRules } from '../launchDefaults'
import { editableRules, rulesFingerprint } from './houseRules'

test('rules compare by what they say, not by their order', () => {
  expect(rulesFingerprint({ b: 1, a: 2 })).toBe('[["a",2],["b",1]]')
})

test('a room with unreadable rules is edited from the defaults of its size', () => {
  // A target of 21 is allowed and kept, with the room's size filled in. A target of 12 is not, so
  // the whole set is replaced by the defaults for four players.
  const room = { game: 'chkobba', targetPlayers: 4 } as const
  expect(editableRules({ ...room, rules: { target: 21 } })).toMatchObject({ target: 21, players: 4 })
  expect(editableRules({ ...room, rules: { target: 12 } })).toEqual(defaultLaunchRules('chkobba', 4))
})
