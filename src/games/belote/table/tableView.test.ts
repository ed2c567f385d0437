/*
 * Checks the complete table view, from seats and score to the auction, hand, tricks and results.
 * Each test places a match in a known position, views it through look and compares only the fields
 * it is about. The viewer is Amira throughout; seated moves her to another chair, which changes
 * her team and all that is told from her side. Nothing is shared between tests but constant
 * matches and the room.
 */
import { expect, test } from 'vitest'
import type { RoomSummary } from '@/model/roomSummary'
import { createPracticeRoom } from '@/practice/practiceRoom'
import type { BeloteMatch } from '../match'
import { createNextBeloteRound } from '../rounds'
import { dealt, inPlay, matchOf, noon, say } from '../testPosition'
import { applyBeloteCardPlay } from '../tricks'
import { beloteClosedTrick } from './closedTrick'
import { buildBeloteTableView } from './tableView'

const player = { id: 'amira', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }
/**
 * Amira gets seat 0 here, which the tests that pass no room of their own rely on.
 */
const room = createPracticeRoom({ game: 'belote', players: 4, partnerBotIndex: 1, rules: {}, player })

/** The same room with Amira on another chair, or with a bot on hers. */
const seated = (seatIndex: number, seat: Partial<RoomSummary['seats'][number]> = {}): RoomSummary => ({
  ...room,
  seats: room.seats.map(one => ({
    ...one,
    userId: one.seatIndex === seatIndex ? player.id : null,
    ...(one.seatIndex === seatIndex && { controlMode: 'human', ...seat }),
  })),
})

/**
 * Defaults to an idle table with 90 in diamonds selected. The overrides are spread last, so a test
 * names just what differs.
 */
const look = (match: BeloteMatch, more: Partial<Parameters<typeof buildBeloteTableView>[0]> = {}) =>
  buildBeloteTableView({
    auction: { call: 90, suit: 'd' },
    heldTrick: null,
    localUserId: player.id,
    match,
    notice: null,
    pending: false,
    room,
    subtitle: '',
    ...more,
  })

test('the turn goes round to the right, from wherever the player sits', () => {
  const { seats } = look(dealt({}), { room: seated(2) })
  // The position index is (seat - 2 + 4) % 4, which gives 2, 3, 0 and 1 for seats 0 to 3: top,
  // left, bottom, right.
  expect(seats.map(seat => seat.position)).toEqual(['top', 'left', 'bottom', 'right'])
})

test.each([
  { seat: 0, score: [430, 210], cardPoints: { own: 60, other: 11 } },
  { seat: 1, score: [210, 430], cardPoints: { own: 11, other: 60 } },
])('at seat $seat the player’s own side is counted first', ({ seat, score: [own, other], cardPoints }) => {
  // The figures of the two teams differ, so mixing up own and other would show. Seat 1 plays for
  // houma and expects 210 as its own score, though the label is still "A7na".
  const counted = { scores: { nous: 430, houma: 210 }, roundPoints: { nous: 60, houma: 11 } }
  expect(look({ ...inPlay({ hands: [] }), ...counted }, { room: seated(seat) })).toMatchObject({
    score: { own: { label: 'A7na', score: own }, other: { label: 'Houma', score: other } },
    cardPoints,
  })
})

/**
 * Reduces the calls to the names of those that are open, with x2 for Contré and x4 for its answer.
 * No calls at all stays null, which differs from an empty list.
 */
const openCalls = (match: BeloteMatch, seat: number) => {
  const { calls, instruction } = look(match, { room: seated(seat) })
  const open = calls && {
    x2: calls.canContre,
    capot: calls.canCapot,
    x4: calls.canAnswer,
  }
  // The keys keep the order in which they were written, so the expected lists must run x2, capot,
  // x4.
  return { open: open && Object.keys(open).filter(call => open[call as keyof typeof open]), instruction }
}

const outOfTurn = 'You can call Contré now, even out of turn.'
const answer = 'Accept or announce Surcontré.'
// After seat 1 bids, the turn is with seat 2. Seat 0 is therefore out of turn and may call only
// under simple scoring, and seat 3 is the bidder's partner, who cannot double. After Contré the
// turn returns to seat 1, so under the other scoring seat 3 has to leave the answer to its
// partner.
test.each([
  { scoring: 'simple', said: '1 100s', seat: 0, open: ['x2', 'capot'], instruction: outOfTurn },
  { scoring: 'simple', said: '1 100s', seat: 2, open: ['x2', 'capot'], instruction: null },
  { scoring: 'simple', said: '1 100s', seat: 3, open: ['capot'], instruction: null },
  { scoring: 'simple', said: '1 capots', seat: 0, open: ['x2'], instruction: outOfTurn },
  { scoring: 'contre', said: '1 100s', seat: 0, open: null, instruction: null },
  { scoring: 'contre', said: '1 100s', seat: 2, open: ['x2', 'capot'], instruction: null },
  { scoring: 'simple', said: '1 100s, 2 contre', seat: 3, open: ['x4'], instruction: answer },
  { scoring: 'simple', said: '1 100s, 2 contre', seat: 0, open: null, instruction: null },
  { scoring: 'contre', said: '1 100s, 2 contre', seat: 3, open: null, instruction: null },
  { scoring: 'contre', said: '1 100s, 2 contre', seat: 1, open: ['x4'], instruction: answer },
] as const)(
  '$scoring scoring, after "$said" seat $seat may call $open',
  ({ scoring, said, seat, ...shown }) => {
    // The remaining columns of a row are collected in shown, so they must carry the names that
    // openCalls returns.
    expect(openCalls(matchOf(say(dealt({ scoring }), said)), seat)).toEqual(shown)
  },
)

test('a player whose seat a bot holds sees the table and can do nothing at it', () => {
  // It is seat 0's turn, so only the bot's control can be what locks the hand. The seat still
  // shows as active, because that follows the turn alone.
  const match = inPlay({ hands: ['h-7 s-A'], turn: 0 })
  const view = look(match, { room: seated(0, { controlMode: 'bot', botReason: 'left' }) })
  expect(view).toMatchObject({ handLocked: true, instruction: null, heading: 'Waiting for Amira' })
  expect(view.hand).toHaveLength(2)
  expect(view.hand.some(card => card.dimmed || card.glow)).toBe(false)
  expect(view.seats[0]).toMatchObject({ isActive: true, isBot: true })
})

test('while a move is on its way, the panel stays and nothing in it can be pressed', () => {
  // Three passes bring the turn round to seat 0 with no bid to beat, so bidding and raising are
  // both open until the request is pending.
  const match = matchOf(say(dealt({}), '1 pass, 2 pass, 3 pass'))
  expect(look(match).auction).toMatchObject({ canBid: true, canRaise: true })
  expect(look(match, { pending: true }).auction).toMatchObject({ canBid: false, canRaise: false })
})

test('the hand lies from weak to strong, trumps last, and shows what may be played', () => {
  // The cards are given out of order on purpose. Hearts are trumps, where the jack ranks above the
  // nine, hence "h-7 h-9 h-V" at the end.
  const hand = 'h-V h-7 s-A c-8 d-10 h-9 c-V s-7'
  const order = (match: BeloteMatch) =>
    look(match)
      .hand.map(card => card.id)
      .join(' ')
  expect(order(dealt({ hands: [hand] }))).toBe('c-8 c-V d-10 s-7 s-A h-7 h-9 h-V')

  // A club has been led and the hand holds two, so suit must be followed and only those two glow.
  // The order is the same as after the deal, so cards do not move when play starts.
  const match = inPlay({ hands: [hand], turn: 0, laid: 'c-A' })
  expect(order(match)).toBe('c-8 c-V d-10 s-7 s-A h-7 h-9 h-V')
  expect(
    look(match)
      .hand.filter(card => card.glow)
      .map(card => card.id),
  ).toEqual(['c-8', 'c-V'])
})

/** The first trick, taken by seat 0 with the trump jack. */
const afterTrick = matchOf(
  applyBeloteCardPlay({
    match: inPlay({ hands: ['h-V s-A', 's-7', 's-8', 's-9'], turn: 0, laid: 'h-A h-7 h-8' }),
    seatIndex: 0,
    cardId: 'h-V',
    now: noon,
  }),
)

test('a complete trick is held for all to see, and then becomes the last one', () => {
  // The play that built afterTrick closed a trick, so the result cannot be null here.
  const heldTrick = beloteClosedTrick(afterTrick)!.trick
  const held = look(afterTrick, { heldTrick })
  expect(held).toMatchObject({ heading: 'Amira won the trick', lastTrick: null })
  expect(held.trick).toMatchObject({ winnerPosition: 'bottom', message: null })
  expect(held.trick!.cards.filter(card => card.winning).map(card => card.id)).toEqual(['h-V'])

  // The match is the same one. Only the absent heldTrick clears the table and moves the trick into
  // lastTrick.
  const released = look(afterTrick)
  expect(released).toMatchObject({ heading: 'Your turn', lastTrick: { winner: 'Winning: Amira' } })
  expect(released.trick).toMatchObject({ cards: [], message: 'Your turn' })
})

/**
 * Team nous called 120 and made it with 132 exact points against 30. Those round to 130 and 30,
 * which at ×1 are also the gains. The sides have different figures, so a swapped panel would fail.
 */
const scored: BeloteMatch = {
  ...inPlay({ hands: [] }),
  phase: 'round_complete',
  turnSeat: null,
  roundNumber: 4,
  scores: { nous: 430, houma: 210 },
  roundResult: {
    attackTeam: 'nous',
    defendingTeam: 'houma',
    call: 120,
    multiplier: 1,
    contractMade: true,
    capotTeam: null,
    beloteTeam: null,
    earlyEndReason: null,
    exactPoints: { nous: 132, houma: 30 },
    roundedPoints: { nous: 130, houma: 30 },
    ledgerDelta: { nous: 130, houma: 30 },
    scoringMode: 'simple',
  },
}

test('a round is accounted for from the side of the player', () => {
  // Seat 1 belongs to houma, so its own panel carries "A7na" with the 30 points, and the contract
  // of nous is told under "Houma".
  expect(look(scored, { room: seated(1) }).result).toMatchObject({
    eyebrow: 'Round 4',
    description: 'Houma: 120 hearts · ×1 · Made',
    finished: false,
    panels: [
      { title: 'A7na', points: '+30', details: '30 exact', total: '210 total', highlight: true },
      { title: 'Houma', points: '+130', details: '132 exact', total: '430 total', highlight: false },
    ],
  })
})

test('in the next round the result can be read again, without a trump that is gone', () => {
  // The new hands are random, which is harmless because nothing expected below depends on the
  // cards.
  const next = matchOf(createNextBeloteRound(scored, Math.random, noon))
  expect(look(next)).toMatchObject({ result: null, recap: null })
  // The recap needs the round number from outside, as the match itself has moved on to round 5.
  expect(look(next, { recapRound: 4 }).recap).toMatchObject({
    eyebrow: 'Round 4',
    description: 'A7na: 120 · ×1 · Made',
    nextLabel: 'Continue',
  })
})

test('a match whose end was found among the results has a winner and no last round', () => {
  // The winner is taken from winnerTeam and not worked out from the scores: houma wins here with
  // 210 against 430.
  const { result } = look({ ...scored, phase: 'finished', winnerTeam: 'houma', roundResult: null })
  expect(result).toMatchObject({ title: 'Houma', finished: true })
  expect(result!.panels.map(({ details, points, total }) => [points, details, total])).toEqual([
    ['', '', '430 total'],
    ['', '', '210 total'],
  ])
})
