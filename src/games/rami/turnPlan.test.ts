/*
 * Checks how a rami turn plan is judged: which plans are refused and with what message, and what
 * the accepted ones make of the table. Positions and plans are written with card names through the
 * helpers, where a stroke marks the second deck and `*=6h` a Joker standing for a card. The last
 * tests leave plans aside and try the opening floor, the opening meter and the shape of a closing
 * on their own.
 */
import { expect, test } from 'vitest'
import { seededRandom } from '../seededRandom'
import { ramiClosingShape } from './closing'
import { ramiOpeningFloor, ramiOpeningProgress } from './opening'
import { createRamiMatch } from './rounds'
import { cards, idsOf, namesOf, noon, plan, position, ramiRoom, trade } from './testPosition'
import { evaluateRamiTurnPlan } from './turnPlan'

/**
 * The first entry completes the test's title, "a plan ... is refused".
 */
type Case = [how: string, given: Partial<Parameters<typeof position>[0]>, turn: Parameters<typeof plan>[0]]

/**
 * Seat 0 plays, has already opened and has drawn the last card named in its hand, here 2d. A case
 * that gives `hands` replaces both hands, not just one. Without a phase the plan is judged as a
 * real move.
 */
const judge = (given: Case[1], turn: Case[2], phase?: 'preview') =>
  evaluateRamiTurnPlan({
    match: position({ hands: ['7h 7s 7d 8h Kc Qc 2d', '3h 4h'], ...given }),
    plan: plan(turn),
    seatIndex: 0,
    phase,
  })

/**
 * Overrides the default of `position`, in which seat 0 has opened.
 */
const unopened = { openedSeats: [] }

// Several cases also pin the order of the checks. The empty plan out of turn is told to draw,
// while the same empty plan in turn is asked for a discard, so the turn is checked first.
test.each<[...Case, string]>([
  ['out of turn', { turnSeat: 1 }, {}, 'Draw a card before arranging your hand.'],
  [
    'that opens with an extension',
    { ...unopened, melds: ['5h 6h 7h'] },
    { extend: { m0: '8h' }, discard: '2d' },
    'Open with your own melds before changing the table.',
  ],
  ['with a foreign card', {}, { lay: ['3h 4h 7h'] }, 'A selected meld card is unavailable.'],
  ['with a card twice', {}, { lay: ['7h 7s 7d', '7h 8h Kc'] }, 'A selected meld card is unavailable.'],
  [
    'short of the floor',
    { ...unopened, rules: { firstMeld: 51 } },
    { lay: ['7h 7s 7d'], discard: '2d' },
    'Your first meld needs 51 points.',
  ],
  ['that extends nothing', {}, { extend: { m7: '8h' } }, 'Choose an existing meld to extend.'],
  [
    'that extends with a foreign card',
    { melds: ['5h 6h 7h'] },
    { extend: { m0: '4h' } },
    'An extension card is unavailable.',
  ],
  [
    'that extends wrongly',
    { melds: ['5h 6h 7h'] },
    { extend: { m0: 'Kc' } },
    'Those cards do not extend that meld.',
  ],
  [
    'that takes no Joker',
    { melds: ['5h 6h 7h'] },
    trade('m0', '*', '8h'),
    'Choose a valid Joker replacement.',
  ],
  [
    'that takes a natural card to which its owner gave a value',
    { melds: ["5h 6h 7h'=7h"] },
    trade('m0', "7h'", '7h'),
    'Choose a valid Joker replacement.',
  ],
  [
    'with the wrong suit for a Joker',
    { melds: ['5d 6d *=7d'] },
    trade('m0', '*', '7s'),
    'That natural card does not match the Joker.',
  ],
  [
    'that takes the Joker of an open set',
    { melds: ["*=7d 7h' 7s'"] },
    trade('m0', '*', '7d'),
    'Lay all four suits of a set to take its Joker.',
  ],
  ['without a discard', {}, {}, 'Choose one card to discard.'],
  [
    'that throws a card it laid',
    {},
    { lay: ['7h 7s 7d'], discard: '7d' },
    'That discard is not in your hand.',
  ],
  [
    'that throws the discard it picked up',
    { turnDraw: { cardId: '0-d-2', source: 'discard', discardSeat: 1 } },
    { discard: '2d' },
    'You cannot return the discard you just picked up.',
  ],
  ['that throws a Joker', { hands: ['* 2d', '3h'] }, { discard: '*' }, 'A Joker cannot be discarded.'],
  [
    'that throws its last card',
    { hands: ['2d', '3h'] },
    { discard: '2d' },
    'Use your final card as the closing discard instead.',
  ],
  [
    'that gives a Joker too early',
    {},
    { discard: '2d', jokerGifts: { '0-j-0': 1 } },
    'Jokers can only be given when you close.',
  ],
  [
    'that closes with two cards left',
    { hands: ['7h 7s 7d Kc Qc 2d', ''] },
    { lay: ['7h 7s 7d'], discard: '2d', finish: true },
    'Meld every card except your closing discard.',
  ],
  [
    'that closes with a card left',
    { hands: ['7h 7s 7d 2d', ''] },
    { lay: ['7h 7s 7d'], finish: true },
    'Every card must be part of a valid meld to finish.',
  ],
  [
    'that keeps a Joker and throws nothing',
    { hands: ['7h 7s 7d *', ''] },
    { lay: ['7h 7s 7d'], finish: true },
    'Throw one card to close with Jokers in hand.',
  ],
  [
    'that closes unopened',
    { ...unopened, hands: ['* 2d', ''] },
    { discard: '2d', finish: true },
    'Open your hand before finishing.',
  ],
  [
    'that closes without a clean run',
    { hands: ['7h 7s 7d', ''], rules: { tierce: true } },
    { lay: ['7h 7s 7d'], finish: true },
    'You need one Tierce Sans Joker to finish.',
  ],
])('a plan %s is refused', (_how, given, turn, message) => {
  // Compares the whole result, so a refusal must carry nothing beyond its message.
  expect(judge(given, turn)).toEqual({ ok: false, message })
})

// Uses a freshly dealt match because `position` starts in the middle of a round. Seat 1 is the
// opener in this deal.
test('the opener may only throw a card', () => {
  const start = createRamiMatch(ramiRoom(2), seededRandom(3), noon)
  if (!start.ok) throw new Error(start.message)
  const { match } = start
  const [{ id }] = match.hands[1]
  // The card is known by its id here, not by name, so it goes in as `discardCardId`, which `plan`
  // passes through unchanged.
  const judgeOpener = (turn: Case[2]) => evaluateRamiTurnPlan({ match, plan: plan(turn), seatIndex: 1 })
  expect(judgeOpener({ discardCardId: id })).toMatchObject({ ok: true, discardedCard: { id } })
  expect(judgeOpener({ discardCardId: id, finish: true })).toMatchObject({
    message: 'Discard one card to start the round.',
  })
})

// The three sevens make 21. The 8h added to the run on the table is left out, or the opening value
// would be 29. The table's run comes from the second deck, so its 7h' does not clash with the 7h
// in hand.
test('an opening counts only its own melds, and may then add to the table', () => {
  const opening = { lay: ['7h 7s 7d'], extend: { m0: '8h' }, discard: '2d' }
  const table = { ...unopened, melds: ["5h' 6h' 7h'"] }
  const opened = judge({ ...table, rules: { firstMeld: 0 } }, opening)
  expect(opened).toMatchObject({ openedSeats: [0], openingValues: { 0: 21 }, validationMessage: null })
  expect(opened.ok && opened.melds.map(({ id, cards }) => [id, namesOf(cards)])).toEqual([
    ['m0', "5h' 6h' 7h' 8h"],
    ['r1-s0-m1', '7d 7h 7s'],
  ])
  // In a preview the same plan is not refused for being short of 51. It still shows the seat as
  // opened and puts the reason in `validationMessage`.
  expect(judge({ ...table, rules: { firstMeld: 51 } }, opening, 'preview')).toMatchObject({
    openedSeats: [0],
    validationMessage: 'Your first meld needs 51 points.',
  })
})

// The 6h frees the Joker, which then stands for the ace of clubs beside Qc and Kc in the same
// turn.
test('a Joker taken from the table may be laid at once', () => {
  const given = { hands: ['6h Kc Qc 2d 9s', ''], melds: ['5h *=6h 7h'] }
  const turn = { ...trade('m0', '*', '6h'), lay: ['Qc Kc *=Ac'], discard: '2d' }
  const traded = judge(given, turn)
  expect(traded.ok && traded.melds.map(({ cards }) => namesOf(cards))).toEqual(['5h 6h 7h', 'Qc Kc *'])
  // The run on the table loses its Joker's assignment. Seat 0 gets no clean run from it, though 5h
  // 6h 7h now holds no Joker.
  expect(traded).toMatchObject({ melds: [{ jokerAssignments: {} }, {}], cleanTierceSeats: [] })
})

// The 7d takes the Joker's place and the 7c completes the suits. Without the 7c the set would
// still be open, which is one of the refused cases above.
test('a set gives up its Joker to the turn that lays all four suits', () => {
  const given = { hands: ['7d 7c 2d 9s', ''], melds: ['*=7d 7h 7s'] }
  expect(judge(given, { ...trade('m0', '*', '7d'), extend: { m0: '7c' }, discard: '2d' }).ok).toBe(true)
})

// The run 7h 8h 9h meets the tierce rule within the very plan that closes. After it is laid and 2d
// is thrown, the two Jokers are what remains in hand.
test('a closing may keep Jokers, and its own clean run counts', () => {
  const given = { hands: ['7h 8h 9h * ** 2d', ''], rules: { tierce: true } }
  const closed = judge(given, { lay: ['7h 8h 9h'], discard: '2d', finish: true })
  expect(closed).toMatchObject({ ok: true, cleanTierceSeats: [0], hand: { length: 2 } })
  expect(closed.ok && closed.leftoverJokers).toEqual(cards('* **'))
})

// Rising asks for one point more than the earlier opening, 60 + 1 = 61, unless the table's own
// floor of 71 is higher. A floor of 0 stays 0 even with rising on.
test.each([
  { firstMeld: 51 as const, raiseOpening: true, floor: 61 },
  { firstMeld: 71 as const, raiseOpening: true, floor: 71 },
  { firstMeld: 51 as const, raiseOpening: false, floor: 51 },
  { firstMeld: 0 as const, raiseOpening: true, floor: 0 },
])('after an opening of 60, $firstMeld and rising $raiseOpening ask for $floor', ({ floor, ...rules }) => {
  // The other rules are borrowed from a ready position, so that only the two under test vary.
  const { rules: others } = position({ hands: ['2d', ''] })
  expect(ramiOpeningFloor({ rules: { ...others, ...rules }, openingValues: { 1: 60 } })).toBe(floor)
})

// Three sevens count 21 and the jack, queen and king 10 each, so 21 + 30 = 51.
test('the opening meter adds what is selected to what is laid out', () => {
  const hand = cards('7h 7s 7d Jc Qc Kc')
  const newMelds = [{ cardIds: idsOf('7h 7s 7d') }]
  expect(ramiOpeningProgress({ hand, newMelds, selectedCards: cards('Jc Qc Kc') })).toEqual({
    queued: 21,
    pending: 30,
    total: 51,
  })
  // Two cards do not make a meld yet, so they add nothing.
  expect(ramiOpeningProgress({ hand, newMelds, selectedCards: cards('Jc Qc') }).pending).toBe(0)
})

// A natural card is thrown before any Joker. With only Jokers left, one of them is the closing
// discard: `0-j-1` here, unless the preferred id picks the other. Two natural cards cannot both
// go, so there is no closing.
test.each([
  ['', undefined, { kind: 'melded' }],
  ['* 2d', undefined, { kind: 'discard', discardCardId: '0-d-2', leftoverJokers: cards('*') }],
  ["*' **", undefined, { kind: 'discard', discardCardId: '0-j-1', leftoverJokers: cards("*'") }],
  ["*' **", '1-j-0', { kind: 'discard', discardCardId: '1-j-0', leftoverJokers: cards('**') }],
  ['2d 3d', undefined, null],
])('the cards "%s" close as %j %j', (left, preferred, shape) => {
  expect(ramiClosingShape(cards(left), preferred)).toEqual(shape)
})
