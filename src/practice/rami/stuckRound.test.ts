/*
 * Checks when the player is told that a round is stuck, in which words, and whether playing on is
 * offered. All cases vary one table where the player owes a clean run and holds a single card,
 * while the bot's three cards could still become one.
 */
import { expect, test } from 'vitest'
import { meld, position } from '@/games/rami/testPosition'
import { ramiTableKey, stuckRamiRound } from './stuckRound'

/** The player owes a run without a Joker, and has one card to make it of. */
const frozen = position({
  hands: ['2s', '4c 5c 9d'],
  rules: { tierce: true },
  turnStep: 'draw',
  turnDraw: null,
})
const table = { acceptedTable: null, difficulty: 'hard', failure: null, match: frozen, moveCount: 9 } as const

test('who cannot close is told in their own turn, and again only when the table has changed', () => {
  expect(stuckRamiRound(table)).toMatchObject({ title: 'You cannot close this round', canKeepPlaying: true })
  // The warning waits for the player's own turn.
  expect(stuckRamiRound({ ...table, match: { ...frozen, turnSeat: 1 } })).toBeNull()

  const accepted = { ...table, acceptedTable: ramiTableKey(frozen) }
  expect(stuckRamiRound(accepted)).toBeNull()
  // A new meld changes the table key, so the accepted table no longer matches and the warning
  // comes back.
  expect(stuckRamiRound({ ...accepted, match: { ...frozen, melds: [meld('7c 8c 9c')] } })).not.toBeNull()
})

// Easy bots lay nothing, so nobody is left to close. A failure counts because its moveCount equals
// the table's 9, and playing on is offered only if the failed seat is the player's.
test.each([
  [{ difficulty: 'easy' }, 'This round cannot end', false],
  [{ failure: { moveCount: 9, seat: 1 } }, 'This round is stuck', false],
  [{ failure: { moveCount: 9, seat: 0 } }, 'This round is stuck', true],
] as const)('with %j the player reads "%s"', (given, title, canKeepPlaying) => {
  expect(stuckRamiRound({ ...table, ...given })).toMatchObject({ title, canKeepPlaying })
})
