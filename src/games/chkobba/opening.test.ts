/*
 * Follows a round from its single opening card to the full deal, with four seats and fixed seeds
 * so that each run sees the same cards. The starting match is shared by the tests, which build
 * changed copies and leave it as it is.
 */
import { expect, test } from 'vitest'
import { seededRandom } from '../seededRandom'
import type { ChkobbaMatch, ChkobbaStepResult } from './match'
import { applyChkobbaOpeningDecision } from './opening'
import { createChkobbaMatch, createNextChkobbaRound } from './rounds'
import { cards, chkobbaRoom, noon } from './testPosition'

/**
 * Unwraps a step that must succeed; a refusal stops the test with its own message.
 */
const matchOf = (step: ChkobbaStepResult): ChkobbaMatch => {
  if (!step.ok) throw new Error(step.message)
  return step.match
}

const room = chkobbaRoom(4)
const start = matchOf(createChkobbaMatch(room, seededRandom(7), noon))
const decide = (match: ChkobbaMatch, decision: 'keep' | 'throw', seatIndex = 1) =>
  applyChkobbaOpeningDecision({ match, room, seatIndex, decision, random: seededRandom(8), now: noon })

test('a round opens with one card for the seat after the dealer', () => {
  expect(start).toMatchObject({ dealerSeat: 0, turnSeat: 1, tableCards: [], version: 0, turnExpiresAt: null })
  // One of the 40 cards is already in the hand of seat 1.
  expect(start.deck).toHaveLength(39)
  expect(decide(start, 'keep', 2)).toMatchObject({ message: 'Wait for your turn.' })
  // The round is still being played, and only a completed one may be followed by another.
  expect(createNextChkobbaRound(start, room, seededRandom(1), noon)).toMatchObject({
    message: 'This round is not ready to reset.',
  })
})

test('the opening card stays first in the hand, or lies first on the table', () => {
  const [openingCard] = start.hands[1]
  const kept = matchOf(decide(start, 'keep'))
  const thrown = matchOf(decide(start, 'throw'))
  expect(kept.hands[1][0]).toBe(openingCard)
  expect(thrown.tableCards[0]).toBe(openingCard)
  for (const match of [kept, thrown]) {
    expect(Object.values(match.hands).map(hand => hand.length)).toEqual([3, 3, 3, 3])
    // Both choices use up the same number of cards. Keeping takes 4 for the table, 2 for the
    // opener and 9 for the others from the 39; throwing takes 3, 3 and 9. Either way 24 remain.
    expect(match).toMatchObject({ tableCards: { length: 4 }, deck: { length: 24 }, turnSeat: 1 })
    expect(match.stats.presentation.tableSlots[match.tableCards[2].id]).toBe(4)
  }
  // The first decision has used up the opening card, so a second one is refused even from the seat
  // whose turn it is.
  expect(decide(kept, 'keep')).toMatchObject({ message: 'There is no opening card to decide on.' })
})

test('a table never opens with three jacks, the thrown one counted', () => {
  const hands = { ...start.hands, 1: cards('Jd') }
  const others = start.deck.filter(({ rank }) => rank !== 'J')
  // Jd is thrown and Jh and Js lie on top of the deck, so drawing straight from the top would put
  // three jacks on the table.
  const opened = matchOf(decide({ ...start, hands, deck: [...cards('Jh Js'), ...others] }, 'throw'))
  expect(opened.tableCards.filter(({ rank }) => rank === 'J').length).toBeLessThan(3)
})
