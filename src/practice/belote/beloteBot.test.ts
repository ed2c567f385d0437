/*
 * Checks how bots rank auction calls and cards. Each row builds a position, lets the seats speak
 * or lay cards by a short script, and compares the whole ranking as one string, so a swapped order
 * fails as surely as a missing choice.
 */
import { expect, test } from 'vitest'
import { dealt, inPlay, matchOf, say } from '@/games/belote/testPosition'
import { rankBeloteBotAuction } from './auctionRanking'
import { rankBeloteBotCardIds } from './cardRanking'

const strongHearts = 'h-V h-9 h-A s-A s-D c-10 d-7 d-8'
const ranked = (actions: ReturnType<typeof rankBeloteBotAuction>) =>
  actions.map(action => (action.kind === 'bid' ? `${action.value}${action.suit}` : action.kind)).join(' ')

// In the last row the hand holds h-V, which would defeat the capot, but nobody has passed since
// the bid, so there is no contre.
test.each([
  ['easy', 'simple', '', 'pass'],
  ['medium', 'simple', '', '100h pass'],
  ['medium', 'simple', '1 90s', '100h pass'],
  // 76 expected points and the margin of 25 don't reach 110.
  ['medium', 'simple', '1 100s', 'pass'],
  ['medium', 'simple', '1 capots', 'pass'],
  ['hard', 'simple', '1 capoth', 'pass'],
] as const)('%s, %s scoring, after "%s": %s', (difficulty, scoring, said, choices) => {
  // The place in the list is the seat, so the strong hand belongs to seat 2.
  const start = dealt({ scoring, hands: ['c-7', 'c-8', strongHearts, 'c-9'] })
  const match = said ? matchOf(say(start, said)) : start
  expect(ranked(rankBeloteBotAuction(match, 2, difficulty))).toBe(choices)
})

// The opening row says 90 although the simulated round had to bring 130.
test.each([
  ['1 pass, 2 pass, 3 pass', 0, 'pass'],
  ['', 1, '90s pass'],
  ['1 pass, 2 130c, 3 pass, 0 pass', 1, '140s pass'],
  // It says Contré to what its own hand defeats, but not before somebody has passed.
  ['1 pass, 2 pass, 3 pass, 0 140s', 1, '150s pass'],
  ['1 pass, 2 140s, 3 pass, 0 pass', 1, 'contre 150s pass'],
])('a hard bot plays the round in its head; after "%s" seat %i says %s', (said, seat, choices) => {
  // All 32 cards are dealt, eight to a seat, so a round can be played to its end.
  const start = dealt({
    hands: [
      'h-7 h-8 h-9 h-10 d-7 d-8 d-9 d-10',
      's-V s-9 s-A s-10 s-R s-D h-A d-A',
      'h-V h-D h-R c-7 c-8 c-9 c-10 c-A',
      's-7 s-8 d-V d-D d-R c-V c-D c-R',
    ],
  })
  const match = said ? matchOf(say(start, said)) : start
  expect(ranked(rankBeloteBotAuction(match, seat, 'hard'))).toBe(choices)
})

// The first two rows differ in the number of hearts: four are led right after the ace, two are
// left for last.
test.each([
  ['draws long trumps', 'hard', '', 'h-7 h-V h-9 h-8 s-A s-10 s-7', 's-A h-V h-9 h-8 h-7 s-7 s-10'],
  ['keeps short ones', 'hard', '', 'h-7 h-V s-A s-10 s-7', 's-A s-7 s-10 h-7 h-V'],
  ['plans no trumps', 'medium', '', 'h-7 h-V s-A s-10 s-7', 's-A h-7 s-7 s-10 h-V'],
  ["feeds the partner's trick", 'hard', 'd-A d-7', 'h-V s-7 s-10 c-A', 'c-A s-10 s-7 h-V'],
  ['wins as cheaply as it can', 'hard', 'd-D', 'd-7 d-A d-R d-10', 'd-R d-10 d-A d-7'],
  ['throws little away', 'hard', 'h-V', 's-R c-8 s-A', 'c-8 s-R s-A'],
] as const)('a bot %s (%s, after "%s")', (_habit, difficulty, laid, hand, order) => {
  // Seat 1 plays next. After two laid cards, the first of them is its partner's.
  const match = inPlay({ hands: ['', hand], laid })
  expect(rankBeloteBotCardIds(match, 1, difficulty).join(' ')).toBe(order)
})
