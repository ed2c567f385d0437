/*
 * Checks what players read for known, unknown and internal errors.
 */
import { expect, test } from 'vitest'
import { UnoRuleError } from '../ruleError'
import { w7aydaRefusal, w7aydaRefusalText } from './refusals'

// The third sentence has no entry in the catalogue map, so it comes back unchanged.
test.each([
  ['You are not seated here.', 'Sit at the table first.'],
  ['Could not update the W7ayda table.', 'Could not play that move. Try again.'],
  ['Resolve the current response first.', 'Resolve the current response first.'],
  ['', 'That W7ayda move could not be applied.'],
])('"%s" reads "%s"', (message, text) => {
  expect(w7aydaRefusalText(message)).toBe(text)
  expect(w7aydaRefusal(new UnoRuleError(message, 'invalid_action'))).toBe(text)
})

// Only a rule error passes its message on; anything else gets the general sentence.
test('a fault of the application is not shown in its own words', () => {
  expect(w7aydaRefusal(new TypeError('x is undefined'))).toBe('That W7ayda move could not be applied.')
})
