/*
 * Checks the way from the wizard's choices to the server's request, and from a refusal back to
 * what the player reads. The cases of `planLaunch` start from one valid set of choices and
 * override a few fields, so a failure points to those.
 */
import { expect, test } from 'vitest'
import { AppError } from '@/core/errors'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { type LaunchChoices, launchFailure, planLaunch, stepForLaunchErrors } from './launchPlan'

/**
 * The name has spare spaces, and the rules are made for 2 players at a table for 4: the plan has
 * to correct both.
 */
const choices: LaunchChoices = {
  game: 'chkobba',
  name: '  Kahwet   El Houma ',
  requestId: 'b2a6c3de-51f7-4c0e-9a34-0d7be1f2c845',
  targetPlayers: 4,
  stake: 500,
  rules: defaultLaunchRules('chkobba', 2),
  cafe: null,
}

test('the table is asked for with a tidy name and rules for its size', () => {
  expect(planLaunch(choices)).toEqual({
    ok: true,
    requestId: choices.requestId,
    input: {
      game: 'chkobba',
      mode: 'friends',
      name: 'Kahwet El Houma',
      rules: { ...choices.rules, players: 4 },
      targetPlayers: 4,
      visibility: 'private',
      stake: 500,
    },
  })
  // A café of null spreads to nothing, so the input above has no such field.
  expect(planLaunch({ ...choices, cafe: { cafeId: 'c1' } })).toMatchObject({ input: { cafeId: 'c1' } })
})

/**
 * The base choices seat 4, which `planLaunch` writes over the 2 players of these rules.
 */
const fourPlayersOneDeck = { ...defaultLaunchRules('rami', 2), decks: 1 }

// A size of 3 is a whole number and passes the schema; the game's own options refuse it. A bad
// request ID belongs to no field, so it names none and leads to no step.
test.each([
  { change: { name: 'M' }, wrong: ['name'], step: 'table' },
  { change: { name: 'Ω table', targetPlayers: 2.5, stake: null }, wrong: ['name', 'targetPlayers', 'stake'] },
  { change: { targetPlayers: 3 }, wrong: ['targetPlayers'], step: 'table' },
  { change: { stake: 300 }, wrong: ['stake'], step: 'table' },
  { change: { game: 'rami', rules: fourPlayersOneDeck }, wrong: ['rules'], step: 'rules' },
  { change: { requestId: 'again' }, wrong: [], step: null },
] as const)('choices with $change are sent back to the step of $wrong', ({ change, wrong, ...expected }) => {
  const plan = planLaunch({ ...choices, ...change })
  if (plan.ok) throw new Error('The table must not be opened.')
  expect(Object.keys(plan.fieldErrors)).toEqual(wrong)
  expect(plan.messageKey).toBe('launch.invalid')
  expect(stepForLaunchErrors(plan.fieldErrors)).toBe('step' in expected ? expected.step : 'table')
})

// Plain objects with a message are recognized like an AppError; an unknown message falls back to
// 'launch.failed'.
test.each([
  {
    error: new AppError('INSUFFICIENT_GAME_POINTS', ''),
    told: { fieldErrors: { stake: 'points.launchInsufficient' } },
  },
  {
    error: { message: 'INVALID_RULES' },
    told: { fieldErrors: { rules: 'launch.rulesInvalid' }, messageKey: 'launch.invalid' },
  },
  { error: { message: 'Leave your active table first.' }, told: { messageKey: 'launch.alreadyInRoom' } },
  { error: new Error('launch_room returned no table.'), told: { messageKey: 'launch.failed' } },
])('the refusal $error.message reads $told', ({ error, told }) => {
  expect(launchFailure(error)).toEqual(told)
})
