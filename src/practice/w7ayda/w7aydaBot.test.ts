/*
 * Checks what a practice bot chooses in fixed card positions, and what its action does to the
 * match. Positions are built from short card names, a steady random source and a fixed noon, so
 * the results are repeatable. Most cases stop at the chosen action; the last one applies it,
 * because catching a missed call depends on the time.
 */
import { expect, test } from 'vitest'
import { playUnoCard } from '@/games/w7ayda/play'
import { after, noon, position, steady } from '@/games/w7ayda/testPosition'
import { applyUnoBotAction, chooseUnoBotAction, dominantColor } from './w7aydaBot'

// By weight, red-skip (80) beats red-9 (50 + 9 = 59), and a wild card (15) comes after both. The
// Wild +4 is dropped while green-3 matches the top colour, but stays when the hand has only
// blue-3.
test.each([
  { hand: 'red-9 wild red-skip', top: 'red-1', plays: 'red-skip-0', why: 'a skip before numbers' },
  { hand: 'wild red-9', top: 'red-1', plays: 'red-number-9-0', why: 'wild cards last' },
  { hand: 'wild4 green-3', top: 'green-1', plays: 'green-number-3-0', why: 'no illegal Wild +4' },
  { hand: 'wild4 blue-3', top: 'green-1', plays: 'wild-wild4-0', why: 'a legal one when nothing else fits' },
])('a hard bot with $hand on $top: $why', ({ hand, top, plays }) => {
  const match = position({ hands: [hand, 'red-2 red-3'], top })
  expect(chooseUnoBotAction(match, 0, 'hard', steady)).toMatchObject({
    type: 'play',
    cardId: plays,
    declaredUno: true,
  })
})

test('a drawn Wild +4 is kept when it would be illegal, and played when it has to be', () => {
  const hands = ['wild4 red-3', 'red-2 red-3']
  const drawn = { hands, top: 'red-1', drawnCardId: 'wild-wild4-0' }
  const choose = (turnStep: 'play_drawn_optional' | 'play_drawn_required') =>
    chooseUnoBotAction(position({ ...drawn, turnStep }), 0, 'easy', steady)
  // Red-3 matches the red top card, so the ranking drops the Wild +4 and nothing is left to lay.
  expect(choose('play_drawn_optional')).toEqual({ type: 'pass' })
  // The required step plays the drawn card before any ranking, so that filter does not apply.
  // Red-3 then decides the colour.
  expect(choose('play_drawn_required')).toMatchObject({ cardId: 'wild-wild4-0', chosenColor: 'red' })
})

test.each([
  { others: ['red-1 red-2', 'gold-1 gold-2', 'green-1'], targetSeat: 2 },
  { others: ['red-1', 'gold-1 gold-2', 'green-1'], targetSeat: 0 },
])('a swap goes to the shortest hand, seat $targetSeat', ({ others, targetSeat }) => {
  // Hands of 2, 2 and 1 cards give seat 2. With 1, 2 and 1 the earlier seat wins, since a later
  // hand must be strictly shorter.
  const match = position({ hands: [...others, 'baddel blue-5 blue-6'], top: 'red-9', turnSeat: 3 })
  expect(chooseUnoBotAction(match, 3, 'hard', steady)).toMatchObject({ targetSeat, chosenColor: 'blue' })
})

test('a wild card names the colour of most cards, a tie the first by name', () => {
  const { hands } = position({
    hands: ['red-1 red-2 blue-1 blue-2 wild', 'wild', 'gold-1 red-3 red-4'],
    top: 'red-9',
  })
  // Seat 0 ties two red with two blue, seat 1 has no coloured card at all, and seat 2 ties one
  // gold with one red once its red-3 is left out.
  expect([0, 1, 2].map(seat => dominantColor(hands[seat], 'red-number-3-0'))).toEqual([
    'blue',
    'blue',
    'gold',
  ])
})

test.each([
  { left: 'red-1 red-2', challenge: true },
  { left: 'red-1 red-2 red-3', challenge: false },
])('a hard bot challenges a Wild +4 from a player who keeps $left: $challenge', ({ left, challenge }) => {
  const match = position({ hands: [`wild4 ${left}`, 'gold-1 gold-2'], top: 'red-9' })
  const choices = { chosenColor: 'red', declaredUno: true, random: steady, now: noon } as const
  // The real play sets up the pending Wild +4 that the bot's answer reads. Two cards left are
  // within the challenge limit, three are not.
  const waiting = playUnoCard(match, { seat: 0, cardId: 'wild-wild4-0', ...choices })
  expect(chooseUnoBotAction(waiting, 1, 'hard', steady)).toEqual({ type: 'draw4_response', challenge })
})

test('every other bot catches a missed call, and lets play go on once the window has ended', () => {
  const match = position({ hands: ['red-5 red-1', 'gold-1', 'blue-1'], top: 'red-9' })
  // No call is declared here, so going down to one card opens the window.
  const missed = playUnoCard(match, { seat: 0, cardId: 'red-number-5-0', random: steady, now: noon })
  const act = (seat: number, now: string) => applyUnoBotAction(missed, seat, 'easy', steady, now)
  // The seat that missed the call has no action, so the very same match object comes back.
  expect(act(0, noon)).toBe(missed)
  // One millisecond before the end the catch still counts: one card plus two drawn makes three.
  expect(act(2, after(2999)).hands[0]).toHaveLength(3)
  expect(act(2, after(3000))).toMatchObject({ hands: missed.hands, turnSeat: 1, turnStep: 'act' })
})
