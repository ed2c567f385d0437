/*
 * Checks how the Rami bot plays a turn, on small hands where the right move can be worked out by
 * hand. Most cases build a fixed position and ask chooseRamiBotPlan for seat 0, then compare what
 * the plan lays and throws. The first and the last go through applyRamiBotTurn, so the engine has
 * to accept the plan as well. A constant stands in for the random source, which keeps the choices
 * repeatable.
 */
import { expect, test } from 'vitest'
import { drawRamiCard } from '@/games/rami/draw'
import type { RamiTurnPlan } from '@/games/rami/matchSchema'
import { createRamiMatch } from '@/games/rami/rounds'
import { idsOf, noon, position, ramiRoom } from '@/games/rami/testPosition'
import { seededRandom } from '@/games/seededRandom'
import { botDifficulties, type BotDifficulty } from '../difficulty'
import { applyRamiBotTurn, chooseRamiBotDrawSource, chooseRamiBotPlan } from './ramiBot'

/**
 * The same number on each call, so a plan depends on the position and the difficulty alone.
 */
const steady = () => 0.99

const choose = (given: Parameters<typeof position>[0], difficulty: BotDifficulty = 'hard') =>
  chooseRamiBotPlan(position(given), 0, difficulty, steady)

/**
 * Compared with toEqual, these lists also fix the order of the melds and of the cards inside each.
 * A null plan gives undefined, which equals no list.
 */
const laidBy = (plan: RamiTurnPlan | null) => plan?.newMelds.map(({ cardIds }) => cardIds)

// The opening turn starts with the card already in hand, and chooseRamiBotPlan skips melding for
// it at any difficulty. A meld laid by mistake would leave fewer than 14 cards.
test.each(botDifficulties)('a %s bot that opens the round throws a card and no more', difficulty => {
  const start = createRamiMatch(ramiRoom(2), seededRandom(4), noon)
  if (!start.ok) throw new Error(start.message)
  const turn = { match: start.match, seatIndex: 1, difficulty, random: steady, now: noon }
  expect(applyRamiBotTurn(turn)).toMatchObject({ match: { turnSeat: 0, hands: { 1: { length: 14 } } } })
})

// The floor is 51. Four eights make 32 and 5h 6h 7h make 18, together 50; moving 8h into the run
// gives 26 and 24, again 50. So the first hand falls one short.
test('a bot opens once its melds reach the floor, and then lays all it can', () => {
  const unopened = { openedSeats: [], melds: ['9d 10d Jd'], rules: { firstMeld: 51 as const } }
  const short = choose({ hands: ['8h 8s 8d 8c 5h 6h 7h 2c 4s Qd', ''], ...unopened })
  expect(short).toMatchObject({ newMelds: [], extensions: [], discardCardId: '0-c-2' })

  // J Q K in place of 5 6 7 lifts the sum over the floor. Once open, the bot may also add Qd to
  // the run on the table, which the first hand had to keep back.
  const enough = choose({ hands: ['8h 8s 8d 8c Jh Qh Kh 2c 4s Qd', ''], ...unopened })
  expect(laidBy(enough)).toEqual([idsOf('8d 8h 8s 8c'), idsOf('Jh Qh Kh')])
  expect(enough?.extensions).toMatchObject([{ meldId: 'm0', cardIds: idsOf('Qd') }])
})

// Taking all four kings and all four jacks first would strand 9h 10h Qh. With Kh and Jh in the
// run, 5 + 3 + 3 cards are laid and the twelfth, 2c, is thrown.
test('three kings are a set for the bot even where the fourth one goes into a run', () => {
  const plan = choose({ hands: ['Kh Ks Kd Kc Jh Js Jd Jc Qh 10h 9h 2c', ''], openedSeats: [] })
  expect(laidBy(plan)).toEqual([idsOf('9h 10h Jh Qh Kh'), idsOf('Kd Ks Kc'), idsOf('Jd Js Jc')])
  expect(plan).toMatchObject({ finish: true, discardCardId: '0-c-2' })
})

test('while it owes a clean run an opened bot keeps its melds, and throws from the rest', () => {
  const owing = { hands: ['8h 8s 8d 2c 4s', ''], rules: { tierce: true } }
  expect(choose(owing)).toMatchObject({ newMelds: [], extensions: [] })
  // Either loose card will do; what matters is that no eight is thrown while the set has to wait.
  expect(idsOf('2c 4s')).toContain(choose(owing)?.discardCardId)
  const ready = choose({ ...owing, hands: ['8h 8s 8d 5h 6h 7h 2c 4s Kd', ''] })
  // The run takes 8h with it, and the two eights left are no meld, so just one is laid.
  expect(laidBy(ready)).toEqual([idsOf('5h 6h 7h 8h')])
})

test('a hard bot keeps what still fits together, a medium one throws what costs the most', () => {
  const hands = ['Kc Qc Jd 6h', '']
  // Kc and Qc share a suit and may still become a run. Jd and 6h join with nothing in the hand,
  // and the jack costs more than the six.
  expect(choose({ hands }, 'hard')?.discardCardId).toBe('0-d-J')
  expect(choose({ hands }, 'medium')?.discardCardId).toBe('0-c-K')
})

// The natural 6h frees the Joker from the run, the Joker completes Kc Qc, and 2d is left to throw.
test('a bot closes after taking a Joker from the table', () => {
  const plan = choose({ hands: ['6h Kc Qc 2d', ''], melds: ['5h *=6h 7h'] })
  expect(plan).toMatchObject({
    finish: true,
    replacements: [{ meldId: 'm0', jokerCardId: '0-j-0', naturalCardId: '0-h-6' }],
    discardCardId: '0-d-2',
  })
})

test('under tafdhil a bot gives its Joker away, but not the match with it', () => {
  // Four sevens are a full set, so the Joker has no place in it. Of the six cards four are laid
  // and 2d is thrown, which leaves the Joker to be given away before the hand is empty.
  const closing = { hands: ['7h 7s 7d 7c * 2d', '3d', '3h'], openedSeats: [0, 1, 2] }
  const rules = { tafdhil: true, target: 500 as const }
  const generous = choose({ ...closing, rules, scores: { 0: 100, 1: 450, 2: 420 } })
  expect(generous).toMatchObject({ finish: true, jokerGifts: { '0-j-0': 2 } })
  expect(laidBy(generous)).toEqual([idsOf('7d 7h 7s 7c')])

  // Seat 2 has the lowest total.
  const careful = choose({ ...closing, rules, scores: { 0: 600, 1: 450, 2: 0 } })
  // Seat 0 stands at 600 with a target of 500 and seat 2 at 0, so here the bot would rather keep
  // the round open than close.
  expect(careful?.finish).toBe(false)
})

// The last card of the discards is the top one, 7d. It makes three sevens worth 21, far below the
// floor of 51, so the meld cannot be laid and the card has to go back.
test('a discard taken in vain goes back, and the bot plays on with a stock card', () => {
  const waiting = position({
    hands: ['7h 7s 2d 3d', ''],
    discards: '9c 7d',
    turnStep: 'draw',
    turnDraw: null,
    openedSeats: [],
    rules: { firstMeld: 51 },
  })
  expect(chooseRamiBotDrawSource(waiting, 0, 'hard')).toBe('discard')
  expect(chooseRamiBotDrawSource(waiting, 0, 'easy')).toBe('stock')

  // A player took the card and ran out of time, so the bot finishes the turn.
  const begun = drawRamiCard({ match: waiting, seatIndex: 0, source: 'discard', random: steady, now: noon })
  // One run starts before the draw and one after it; both must end in the same state.
  for (const match of [waiting, begun.ok ? begun.match : waiting]) {
    const played = applyRamiBotTurn({ match, seatIndex: 0, difficulty: 'hard', random: steady, now: noon })
    expect(played).toMatchObject({ match: { turnSeat: 1, melds: [], drawPile: { length: 1 } } })
    // The first two cards are the old pile in its old order; the bot's own throw lies above them
    // and is left out.
    expect(played.ok && played.match.discardPile.slice(0, 2).map(({ id }) => id)).toEqual(idsOf('9c 7d'))
  }
})
