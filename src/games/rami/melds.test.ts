/*
 * Checks how a group of cards is read as a meld, what a selection could do to a meld on the table,
 * and which cards may not be thrown. In the card strings * and ** are Jokers, *=7h is a Joker
 * standing for the seven of hearts, and an apostrophe marks the second copy of a card.
 */
import { expect, test } from 'vitest'
import { analyzeRamiMeld } from './melds'
import { findRamiPlaceableCardIds, ramiMeldTargetKind } from './tableMelds'
import { assignments, cards, idsOf, meld, namesOf } from './testPosition'

const read = (group: string) => analyzeRamiMeld(cards(group), assignments(group))

// A Joker counts as the card it stands for, and the ace counts ten at either end of a run: Ah 2h *
// is 10 + 2 + 3 = 15. A Joker assigned to a suit the set already holds is not refused but placed
// as if unassigned.
test.each([
  ['5h 6h *=7h', '5h 6h *', 18],
  ['2h Ah *', 'Ah 2h *', 15],
  ['Ah Kh *', '* Kh Ah', 30],
  ['Ah Jh Kh Qh', 'Jh Qh Kh Ah', 40],
  ['Kh Qh Jh 10h 9h 8h 7h 6h 5h 4h 3h 2h Ah', 'Ah 2h 3h 4h 5h 6h 7h 8h 9h 10h Jh Qh Kh', 94],
  ['7h 7s *', '* 7h 7s', 21],
  ['7h 7s *=7h', '* 7h 7s', 21],
  ['7h 7s *=7c', '7h 7s *', 21],
])('%s lies as %s and is worth %i', (group, laid, openingValue) => {
  const reading = read(group)
  expect(reading).toMatchObject({ ok: true, openingValue, cleanTierce: !group.includes('*') })
  expect(reading.ok && namesOf(reading.orderedCards)).toBe(laid)
})

// A run may not pass through the ace, so Kh Ah 2h fails, and a full run of thirteen leaves a Joker
// no place.
test.each([
  ['5h 6h', 'A meld needs at least three cards.'],
  ['5h * **', 'A meld needs two natural cards and at most one Joker.'],
  ["7h 7h' 7s", 'A set cannot repeat a suit.'],
  ['7h 7s 7d 7c *', 'A set cannot repeat a suit.'],
  ['7h 7s *=8h', 'Choose a valid Joker value for this set.'],
  ['5h 6h *=9h', 'Those cards do not make a valid meld.'],
  ['5h 6h *=7s', 'Those cards do not make a valid meld.'],
  ['Kh Ah 2h', 'Those cards do not make a valid meld.'],
  ['5h 6s *', 'Those cards do not make a valid meld.'],
  ["5h 6h 6h' *", 'Those cards do not make a valid meld.'],
  ['Ah 2h 3h 4h 5h 6h 7h 8h 9h 10h Jh Qh Kh *', 'Those cards do not make a valid meld.'],
])('%s: %s', (group, message) => expect(read(group)).toMatchObject({ ok: false, message }))

test.each([
  ['5h 6h *', ['4', '7']],
  ['Qh Kh *', ['J', 'A']],
  ['2h 3h *', ['A', '4']],
])('%s asks where the Joker goes', (group, ranks) => {
  const analysis = read(group)
  expect(analysis).toMatchObject({ message: "Choose the Joker's position in this run." })
  // An ambiguous run comes back as not ok, with its possible places attached to the refusal.
  const choices = analysis.ok ? [] : (analysis.assignmentChoices ?? [])
  expect(choices.map(({ assignment }) => assignment.rank)).toEqual(ranks)
})

// A natural card trades for the Joker in a run or a full set. In a set of three, 7d extends the
// meld although the Joker stands for 7d.
test.each([
  ['5h *=6h 7h', '6h', 'joker'],
  ['5h *=6h 7h', '8h', 'extend'],
  ['5h *=6h 7h', '6s', null],
  ['5h *=6h 7h', '**', null],
  ['5h 6h 7h', '*', 'extend'],
  ['7d 7h 7s *=7c', '7c', 'joker'],
  ['*=7d 7h 7s', '7d', 'extend'],
  ['5h 6h 7h', '', null],
])('on %s the selection "%s" would: %s', (laid, selected, kind) => {
  expect(ramiMeldTargetKind(meld(laid), cards(selected))).toBe(kind)
})

// In the last row both cards fit the run, so neither is held back; otherwise the turn could not
// end with a discard.
test.each([
  { hand: '4h Kc', hasOpened: true, placeable: '4h', why: 'it fits the run' },
  { hand: '4h Kc', hasOpened: false, placeable: '', why: 'nothing fits before the opening' },
  { hand: '4h 8h', hasOpened: true, placeable: '', why: 'one card may always be thrown' },
])('with $hand in the hand "$placeable" may not be thrown: $why', ({ hand, hasOpened, placeable }) => {
  const held = { discardableCardIds: new Set(idsOf(hand)), hand: cards(hand), hasOpened }
  const ids = findRamiPlaceableCardIds({ ...held, melds: [meld('5h 6h 7h')] })
  expect([...ids]).toEqual(idsOf(placeable))
})
