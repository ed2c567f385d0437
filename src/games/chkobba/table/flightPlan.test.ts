/*
 * Checks the flights of real moves: each move is played by the game's own rules, turned into a
 * move view, and planned between hand-made measurements from before and after it. The cases cover
 * a sweep, a plain capture, a long capture, an opponent's drop and a card that does not fly.
 */
import { expect, test } from 'vitest'
import { applyChkobbaMove } from '../moves'
import { chkobbaRoom, noon, position } from '../testPosition'
import { planChkobbaMoveFlights, type TableBoxes } from './flightPlan'
import { chkobbaMoveView } from './moveView'

const box = (x: number, y: number, width = 50) => ({ x, y, width, height: 70 })

const boxes = (cards: Record<string, ReturnType<typeof box>>): TableBoxes => ({
  screen: { x: 0, y: 0, width: 390, height: 844 },
  cards: new Map(Object.entries(cards)),
  seats: new Map([[1, { x: 100, y: 0, width: 200, height: 60 }]]),
  piles: new Map([[0, box(320, 600)]]),
})

/**
 * A move that the rules refuse throws its own message here, so a faulty position is not mistaken
 * for a faulty plan.
 */
function moveOf(hands: string[], table: string, cardId: string, captureIds: string[], seatIndex = 0) {
  const match = position({ hands, table, turnSeat: seatIndex })
  const play = { match, room: chkobbaRoom(2), seatIndex, cardId, captureIds, now: noon }
  const step = applyChkobbaMove(play)
  if (!step.ok) throw new Error(step.message)
  return chkobbaMoveView(step.match)!
}

test('a capture is shown side by side in the middle, a sweep for longer', () => {
  const before = boxes({ '5h': box(150, 700, 74), '2c': box(100, 300), '3s': box(160, 300) })
  const sweep = moveOf(['5h Kc', '4d'], '2c 3s', '5h', ['2c', '3s'])
  const plan = planChkobbaMoveFlights(sweep, before, boxes({}))!
  expect(plan).toMatchObject({ kind: 'capture', totalDuration: 420 + 1300 + 550 + 40 })
  expect(plan.flights.map(({ card }) => card.id)).toEqual(['5h', '2c', '3s'])
  // All reach the middle in one size, whatever size they had.
  expect(plan.flights.map(({ from, showcase }) => Math.round(from.width * showcase!.scale))).toEqual([
    100, 100, 100,
  ])

  // The `Jd` stays behind, so this is no sweep, and the total falls from 2310 to 1760
  // milliseconds.
  const capture = moveOf(['5h Kc', '4d'], '2c 3s Jd', '5h', ['2c', '3s'])
  expect(planChkobbaMoveFlights(capture, before, boxes({}))!.totalDuration).toBe(420 + 750 + 550 + 40)
})

test('a long capture stays on the screen, gaps and all', () => {
  const taken = ['Ac', 'As', '2c', '3s']
  const before = boxes(Object.fromEntries(['7h', ...taken].map(id => [id, box(100, 300, 88)])))
  const move = moveOf(['7h Kc', '4d'], taken.join(' '), '7h', taken)
  const { from, showcase } = planChkobbaMoveFlights(move, before, boxes({}))!.flights[0]
  // Scaling works from the middle of a card, so the left edge is the shifted middle less half the
  // scaled width. Five cards have to fit here, and the first must start 19.5 from the edge of a
  // screen of 390.
  const leftEdge = from.x + from.width / 2 + showcase!.x - (from.width * showcase!.scale) / 2
  expect(leftEdge).toBeCloseTo(0.05 * 390)
})

test('an opponent’s card comes from their plate, as large as it will lie on the table', () => {
  const drop = moveOf(['5h', '4d Kc'], 'Jd', '4d', [], 1)
  const after = boxes({ '4d': box(170, 400) })
  const plan = planChkobbaMoveFlights(drop, boxes({ Jd: box(100, 400) }), after)!
  expect(plan).toMatchObject({ kind: 'drop', totalDuration: 450 + 40 })
  // The plate's middle is at 200, 30. A card of 50 by 70 centred there starts at 200 − 25 = 175
  // and 30 − 35 = −5; its size comes from the box measured after the move.
  expect(plan.flights[0].from).toEqual({ x: 175, y: -5, width: 50, height: 70 })
})

test('a last card that goes straight to the leftovers does not fly', () => {
  // The other hand is empty, so this is the last card of all, and the measurement after the move
  // holds no place on the table where it could land.
  const last = moveOf(['5h', ''], 'Jd', '5h', [])
  expect(planChkobbaMoveFlights(last, boxes({ '5h': box(150, 700) }), boxes({}))).toBeNull()
})
