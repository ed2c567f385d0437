/*
 * Checks how the rule form reads and changes a rule set: which decks rami offers, what a preset
 * replaces, and how texts from the form become numbers or flags. The rami cases start from one
 * long match for four, which makes it visible which values survive a preset.
 */
import { expect, test } from 'vitest'
import { defaultRuleSets } from './games'
import { readMatchLengthValue, withMatchLength } from './matchLength'
import { quatorzeRamiRules } from './roomRules'
import { readChoiceValue, readToggleValue, ruleFieldsFor, withRuleValue } from './ruleFields'

function deckOptions(players: number) {
  const decks = ruleFieldsFor('rami', players)?.find(({ name }) => name === 'decks')
  return decks?.kind === 'choice' && decks.options.map(({ value }) => value)
}

test('four rami players are only offered two decks', () => {
  expect(deckOptions(4)).toEqual(['2'])
  expect(deckOptions(3)).toEqual(['1', '2'])
})

test('a rami preset replaces every value but the table size and the length; a change by hand leaves the presets', () => {
  // Table size and length differ from what a preset would bring, so keeping them is no
  // coincidence.
  const long = { ...quatorzeRamiRules, players: 4, target: 1000 }
  expect(withRuleValue('rami', long, 'preset', 'simple')).toMatchObject({
    preset: 'simple',
    players: 4,
    decks: 2,
    target: 1000,
    firstMeld: 0,
  })
  // No named rule set answers to 'custom', so the other values stay untouched.
  expect(withRuleValue('rami', long, 'preset', 'custom')).toEqual({ ...long, preset: 'custom' })
  expect(withRuleValue('rami', long, 'zal3a', false)).toEqual({ ...long, preset: 'custom', zal3a: false })
  expect(withRuleValue('rami', long, 'decks', '1')).toMatchObject({ decks: 1 })
})

test('form values are texts and rules are numbers', () => {
  // Taking `turnSeconds` out shows that an absent rule reads as an empty text, not as 0.
  const { turnSeconds, ...untimed } = defaultRuleSets.chkobba
  expect(turnSeconds).toBe(15)
  expect(readChoiceValue(untimed, 'turnSeconds')).toBe('')
  expect(withRuleValue('chkobba', untimed, 'turnSeconds', '10').turnSeconds).toBe(10)
  // The text 'true' is not the boolean, so the toggle reads as off.
  expect(readToggleValue({ karta: 'true' }, 'karta')).toBe(false)
  expect(withMatchLength('w7ayda', {}, '500')).toEqual({ target: 500 })
  expect(withMatchLength('w7ayda', {}, 'round')).toEqual({ target: 'round' })
  expect(readMatchLengthValue('belote', { target: 1500 })).toBe('round')
  expect(readMatchLengthValue('chkobba', { target: '21' })).toBe('21')
})
