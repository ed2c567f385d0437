/*
 * Checks the chkobba bot on small fixed positions: which captures it finds, how it orders them,
 * how a hard bot differs from a medium one, and which opening cards it keeps.
 */
import { expect, test } from 'vitest'
import { applyChkobbaMove } from '@/games/chkobba/moves'
import { chkobbaRoom, noon, position } from '@/games/chkobba/testPosition'
import { chooseChkobbaBotMove, chooseChkobbaBotOpening, rankChkobbaBotMoves } from './chkobbaBot'

const steady = () => 0

test('a hard bot takes the three and the four with the seven of diamonds and clears the table', () => {
  const match = position({ hands: ['Kc 2s 7d', 'Ah'], table: '3c 4h' })
  const move = chooseChkobbaBotMove(match, 'hard', steady)!
  expect(move).toEqual({ cardId: '7d', captureIds: ['3c', '4h'] })
  const step = applyChkobbaMove({ match, room: chkobbaRoom(2), seatIndex: 0, now: noon, ...move })
  expect(step).toMatchObject({ ok: true, match: { tableCards: [], scores: { nous: 1 } } })
})

test('every set that adds up is weighed, in table order, and equal cards go by name', () => {
  // The king is worth 10, which three sets reach. Each card in the pile counts 2, so the
  // three-card sets score 8, the pair 6, the two taking a two 4, and the ace laid down -2. The
  // sort is stable, so equal sets stay in table order.
  const match = position({ hands: ['Kc 2s As', 'Ah'], table: '5h 3c 5c 2c' })
  expect(rankChkobbaBotMoves(match, 'medium')).toEqual([
    { cardId: 'Kc', captureIds: ['5h', '3c', '2c'] },
    { cardId: 'Kc', captureIds: ['3c', '5c', '2c'] },
    { cardId: 'Kc', captureIds: ['5h', '5c'] },
    { cardId: '2s', captureIds: ['2c'] },
    { cardId: 'As', captureIds: [] },
  ])
})

test('a hard bot leaves no lone card behind when it can', () => {
  // Taking the two and the five of diamonds is worth more, but leaves the jack alone.
  const match = position({ hands: ['7s 2s', 'Ah'], table: '2c 5d Jh' })
  // The seven's capture is worth 8 + 2 + 5 = 15, the two's only 4. Looking ahead costs the seven
  // 14 for the lone jack, leaving 1, while the five and jack add up to more than 10 and cost
  // nothing.
  expect(chooseChkobbaBotMove(match, 'medium', () => 0.9)?.cardId).toBe('7s')
  expect(chooseChkobbaBotMove(match, 'hard', steady)?.cardId).toBe('2s')
})

// A card is kept when its pile value is above 4: the king has 2, the seven 8 and the two of
// diamonds 5.
test.each([
  ['Kc', 'throw'],
  ['7c', 'keep'],
  ['2d', 'keep'],
])('the opening card %s: %s', (card, decision) => {
  expect(chooseChkobbaBotOpening(position({ hands: [card, ''], table: '' }), 'hard', steady)).toBe(decision)
})
