/*
 * Drives applyChkobbaMove from prepared positions: first the refusals, then sweeps with a new
 * deal, then the end of a round with its points, ties and winner. The accepted plays go through
 * one helper that always plays for seat 0 and hands back the next match.
 */
import { expect, test } from 'vitest'
import { applyChkobbaMove, type ChkobbaPlay } from './moves'
import { cards, chkobbaRoom, noon, position } from './testPosition'

const room = chkobbaRoom(2)

/**
 * Throws on a refusal, so a wrongly set up position fails with the refusal's text instead of a
 * confusing mismatch later.
 */
function play(match: ReturnType<typeof position>, cardId: string, captureIds: string[], rules = {}) {
  const step = applyChkobbaMove({
    match,
    room: { ...room, rules },
    seatIndex: 0,
    cardId,
    captureIds,
    now: noon,
  })
  if (!step.ok) throw new Error(step.message)
  return step.match
}

test.each<[string, Partial<ChkobbaPlay & { seatIndex: number }>, string]>([
  ['out of turn', { seatIndex: 1, cardId: 'Kh' }, 'Wait for your turn.'],
  ['with a card not held', { cardId: 'Kh' }, 'That card is not in your hand.'],
  ['for a card that is gone', { captureIds: ['Ks'] }, 'One selected table card is no longer there.'],
  ['with a sum', { captureIds: ['2c', '3s'] }, 'A matching rank is on the table and must be captured first.'],
  ['with a drop', { captureIds: [] }, 'A capture is available and must be taken.'],
  [
    'short of its value',
    { cardId: '4d', captureIds: ['2c'] },
    'Selected table cards must add up to the played card.',
  ],
])('a play %s is refused', (_how, change, message) => {
  // Seat 0 is to move and 5d has its match in 5h, so the unchanged request is legal and each row
  // breaks it in one respect. For 4d there is no matching rank, and 2c alone counts 2 of 4.
  const match = position({ hands: ['5d 4d', 'Kh'], table: '5h 2c 3s Ac' })
  const request = { match, room, seatIndex: 0, cardId: '5d', captureIds: ['5h'], now: noon, ...change }
  expect(applyChkobbaMove(request)).toEqual({ ok: false, message })
})

test('clearing the table scores at once, and empty hands are dealt again', () => {
  const match = position({
    hands: ['7d', ''],
    table: '3c 4h',
    deck: 'Ad 2d 3d 4d 5d 6d',
    turnDurationSeconds: 10,
  })
  // The repeated 4h is dropped and the order asked for is kept, so the move reports 4h, 3c.
  const next = play(match, '7d', ['4h', '3c', '4h'])
  expect(next.lastMove).toMatchObject({
    kind: 'deal',
    events: ['capture', 'chkobba', 'deal', 'last_deal'],
    captureIds: ['4h', '3c'],
  })
  // Six cards for two seats are dealt alternately: seat 0 gets the first, third and fifth. That
  // empties the deck, hence 'last_deal' above.
  expect(next.hands).toMatchObject({ 0: [{ id: 'Ad' }, { id: '3d' }, { id: '5d' }] })
  expect(next).toMatchObject({ scores: { nous: 1 }, turnSeat: 1, turnExpiresAt: '2026-03-20T12:00:10.000Z' })
  expect(next.stats).toMatchObject({ el7ayaScorerSeat: 0, chkobba: { nous: 1 } })
  expect(next.pointEvents).toMatchObject([{ kind: 'chkobba', scorerSeat: 0, cardIds: ['7d', '4h', '3c'] }])
  // The same capture without the sweep rule still clears the table but adds no point.
  expect(play(match, '7d', ['3c', '4h'], { chkobba: false }).scores.nous).toBe(0)
})

test("the round's last card sweeps nothing; the leftovers go to the last capture and are counted", () => {
  const last = play(position({ hands: ['7d', ''], table: '3c 4h' }), '7d', ['3c', '4h'])
  expect(last.lastMove?.events).toEqual(['capture', 'round_end'])
  expect(last.pointEvents.map(({ kind }) => kind)).toEqual(['karta', 'dinari', 'bermila', 'el7aya'])

  // The king is worth 10 and the table only 9, so it can only be dropped. It then lies last among
  // the leftovers that go to houma.
  const dropped = play(position({ hands: ['Kd', ''], table: '7d 2h', lastCaptureTeam: 'houma' }), 'Kd', [])
  expect(dropped).toMatchObject({ status: 'round_complete', turnSeat: null, scores: { houma: 4, nous: 0 } })
  expect(dropped.captured.houma.map(({ id }) => id)).toEqual(['7d', '2h', 'Kd'])
})

test('as many cards, diamonds and sevens on each side are nobody’s point', () => {
  // After the capture nous also has four cards, one diamond and two sevens, exactly like houma.
  // Only the seven of diamonds still decides a point.
  const captured = { nous: cards('7s'), houma: cards('7h 7c 2d 3s') }
  const end = play(position({ hands: ['7d', ''], table: '3c 4h', captured }), '7d', ['3c', '4h'])
  expect(end.stats).toMatchObject({ karta: null, dinari: null, bermila: null, el7aya: 'nous' })
  expect(end.scores).toEqual({ nous: 1, houma: 0 })
})

test.each([
  {
    scores: { nous: 10, houma: 11 },
    targetScore: 11,
    winnerTeam: 'nous',
    why: 'past the target the higher wins',
  },
  { scores: { nous: 7, houma: 11 }, targetScore: 11, winnerTeam: null, why: 'a tie plays on' },
  { scores: { nous: 0, houma: 0 }, targetScore: 0, winnerTeam: 'nous', why: 'one round is a quick match' },
])('$scores and four points in a match to $targetScore: $why', ({ winnerTeam, ...match }) => {
  // This play brings nous all four points: 10 becomes 14 against 11, 7 becomes 11 against 11, and
  // 0 becomes 4.
  const end = play(position({ hands: ['7d', ''], table: '3c 4h', ...match }), '7d', ['3c', '4h'])
  expect(end).toMatchObject({ winnerTeam, status: winnerTeam ? 'finished' : 'round_complete' })
})
