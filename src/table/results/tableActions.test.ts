/*
 * Checks which buttons a result sheet offers, and which error it shows, after a match and between
 * rounds. The helper `sheet` fills in what all cases share, so a row holds just the player's
 * options. Both tests also check that the last button is the way out.
 */
import { expect, test } from 'vitest'
import { resultActions } from './tableActions'

/**
 * A function of its own, apart from `start`, so that `toBe` can tell the exit from the other
 * actions.
 */
const onExit = () => {}
const start = () => {}
const playAgain = { error: 'No points left.', pending: false, start }
const exitConfirm = { title: 'Leave?', description: '', confirmLabel: 'Leave', cancelLabel: 'Stay' }
const takeControl = { pending: false, take: start }

function sheet(chrome: object, finished: boolean) {
  const controller = {
    actions: { nextRound: start, restart: start },
    error: 'No connection.',
    pending: false,
  }
  const texts = { nextLabel: 'Next round', waitingLabel: 'Waiting…' }
  const actions = resultActions({ chrome: { onExit, ...chrome }, controller, finished, ...texts })
  // Either button may be missing. Dropping the gaps makes `last` the exit even when it is the only
  // one.
  const buttons = [actions.primary, actions.secondary].filter(button => button !== undefined)
  return { ...actions, labels: buttons.map(({ label }) => label), last: buttons.at(-1) }
}

// The controller's error is set in every case, yet none of these rows expects it: once finished,
// the error comes from `playAgain` or is absent. In the practice row `canRestart` wins over
// `playAgain`.
test.each([
  { after: 'practice', given: { canRestart: true, playAgain }, labels: ['New game', 'Back'] },
  { after: 'a friends’ table', given: { takeControl }, labels: ['Back'] },
  {
    after: 'a match of the queue',
    given: { playAgain },
    labels: ['Play again', 'Home'],
    error: 'No points left.',
  },
  {
    after: 'asking for another',
    given: { playAgain: { ...playAgain, error: null, pending: true } },
    labels: ['Finding a table...', 'Home'],
    error: null,
  },
])('after $after a player can choose $labels', ({ given, labels, error }) => {
  const shown = sheet(given, true)
  expect([shown.labels, shown.error]).toEqual([labels, error])
  // The way out is always the last of them.
  expect(shown.last?.onPress).toBe(onExit)
})

// A row without `asks` expects no question before leaving. The practising player has an
// `exitConfirm` and still leaves without being asked.
test.each([
  {
    who: 'a practising player',
    given: { canAdvanceRound: true, canRestart: true, exitConfirm },
    labels: ['Next round', 'Back'],
  },
  {
    who: 'a dealer',
    given: { canAdvanceRound: true, exitConfirm },
    labels: ['Next round', 'Leave table'],
    asks: exitConfirm,
  },
  { who: 'a guest of the dealer', given: { exitConfirm }, labels: ['Leave table'], asks: exitConfirm },
  {
    who: 'a player replaced by a bot',
    given: { takeControl, exitConfirm },
    labels: ['Take control', 'Leave table'],
    asks: exitConfirm,
  },
  { who: 'a watcher', given: { exitLabel: 'Stop watching' }, labels: ['Stop watching'] },
])('between rounds $who can choose $labels, and is told what went wrong', ({ given, labels, asks }) => {
  const shown = sheet(given, false)
  expect([shown.labels, shown.error]).toEqual([labels, 'No connection.'])
  expect([shown.last?.onPress, shown.last?.confirm]).toEqual([onExit, asks])
})
