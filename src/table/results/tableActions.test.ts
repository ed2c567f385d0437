import { expect, test } from 'vitest'
import { finishedActions } from './tableActions'

const onExit = () => {}
const start = () => {}
const playAgain = { error: 'No points left.', pending: false, start }

test.each([
  { after: 'practice', given: { restart: start, playAgain }, labels: ['New game', 'Back'], note: null },
  { after: 'a friends’ table', given: {}, labels: ['Back'], note: null },
  {
    after: 'a match of the queue',
    given: { playAgain },
    labels: ['Play again', 'Home'],
    note: 'No points left.',
  },
  {
    after: 'asking for another',
    given: { playAgain: { ...playAgain, error: null, pending: true } },
    labels: ['Finding a table...', 'Home'],
    note: null,
  },
])('after $after a player can choose $labels', ({ given, labels, note }) => {
  const actions = finishedActions({ onExit, ...given })
  expect([actions.primary, actions.secondary].flatMap(action => action?.label ?? [])).toEqual(labels)
  expect(actions.note).toBe(note)
  // The way out is always the last of them.
  expect((actions.secondary ?? actions.primary).onPress).toBe(onExit)
})
