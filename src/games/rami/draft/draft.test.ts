/*
 * Plays turns on small positions whose cards are called by name and checks the drafts, plans and
 * refusals that come out. Each test goes through turnOf, which ties one match and seat to an empty
 * draft. Its helpers don't store anything: they take a draft and give back the next one, so a test
 * threads the drafts itself and can return to an earlier one. Laying and extending fail the test
 * on a refusal, while tapping, dropping and ending a turn hand back the raw result for the test to
 * inspect.
 */
import { expect, test } from 'vitest'
import { seededRandom } from '../../seededRandom'
import { isRamiOpeningDiscardTurn, type RamiMatch } from '../match'
import { createRamiMatch } from '../rounds'
import { idsOf, meld, namesOf, noon, position, ramiRoom } from '../testPosition'
import { emptyRamiDraft, type RamiDraft, ramiDraftBasis } from './draft'
import {
  chooseRamiJoker,
  extendRamiMeld,
  layDownRamiMeld,
  type RamiDraftOutcome,
  tapRamiMeld,
  toggleRamiDraftCard,
  undoRamiDraft,
} from './edits'
import { dropRamiCard, planRamiDiscard, planRamiFinish } from './endings'
import { readRamiDraft } from './reading'

function allowed({ draft, refusal, notice }: RamiDraftOutcome) {
  // A refusal is looked at before a notice, so a failing test prints the text that stopped the
  // step. A draft that waits for a Joker's place has neither and passes through.
  expect(refusal ?? notice).toBeUndefined()
  return draft
}

/** The viewer's turn, in which cards are called by name and every step must be allowed. */
function turnOf(match: RamiMatch, seatIndex = 0) {
  const context = { match, seatIndex }
  // The basis comes from the same context that the helpers pass on, so every draft built from this
  // start fits its table.
  const start = emptyRamiDraft(ramiDraftBasis(context))
  return {
    context,
    start,
    // Picking toggles, so naming a card that the draft already holds selected puts it back. Only
    // the draft of each outcome is kept, so a pick that isn't possible shows up as an unchanged
    // draft and not as a failure.
    pick: (names: string, draft: RamiDraft = start) =>
      idsOf(names).reduce((held, cardId) => toggleRamiDraftCard(context, held, cardId).draft, draft),
    // The ids are passed in directly, so nothing has to be picked before laying or extending.
    lay: (names: string, draft: RamiDraft = start) => allowed(layDownRamiMeld(context, draft, idsOf(names))),
    extend: (meldId: string, names: string, draft: RamiDraft) =>
      allowed(extendRamiMeld(context, draft, meldId, idsOf(names))),
    // A tap works on the selection, so the draft given here must come from pick when cards are to
    // move.
    tap: (meldId: string, draft: RamiDraft) => tapRamiMeld(context, draft, meldId),
    drop: (name: string, meldId: string | null, draft: RamiDraft = start) =>
      dropRamiCard(context, draft, idsOf(name)[0], meldId),
    left: (draft: RamiDraft) => namesOf(readRamiDraft(context, draft).remaining),
    discard: (draft: RamiDraft) => planRamiDiscard(context, draft),
    finish: (draft: RamiDraft) => planRamiFinish(context, draft),
  }
}

// The Joker in m0 stands for 9c, so tapping with 9c trades instead of extending, and the Joker
// joins Kd 2s 3s in the hand.
test('melds, additions and trades are taken back one by one, the last first', () => {
  const turn = turnOf(position({ hands: ['5h 6h 7h 8h 9c Kd 2s 3s', '4c'], melds: ['7c 8c *=9c'] }))
  const laid = turn.lay('5h 6h 7h')
  // This id belongs to the meld laid one step earlier: a draft's own melds can be extended before
  // the turn is sent.
  const longer = turn.extend('r1-s0-m1', '8h', laid)
  const traded = turn.tap('m0', turn.pick('9c', longer)).draft
  expect(turn.left(traded)).toBe('Kd 2s 3s *')

  // Undoing each of the three drafts must give the hand of the draft before it. They are compared
  // by the cards left.
  const undone = [traded, longer, laid].map(draft => undoRamiDraft(draft).draft)
  expect(undone.map(turn.left)).toEqual([longer, laid, turn.start].map(turn.left))
  // With no step to take back, the very same object returns.
  expect(undoRamiDraft(turn.start).draft).toBe(turn.start)
})

// Beside 5h 6h the Joker could be 4h or 7h, so no meld is made until one is chosen. The waiting
// draft keeps the card ids, and the choice alone is enough to finish the lay-down as a single
// step.
test('a Joker that fits either end of a run is asked for its place', () => {
  const turn = turnOf(position({ hands: ['5h 6h * Kd 2s', '4c'] }))
  const asked = layDownRamiMeld(turn.context, turn.start, idsOf('5h 6h *'))
  expect(asked).toMatchObject({ draft: { newMelds: [], jokerChoice: { meldId: null } } })
  const [, high] = asked.draft.jokerChoice!.choices
  const { draft } = chooseRamiJoker(turn.context, asked.draft, high)
  expect(draft).toMatchObject({ jokerChoice: null, steps: ['newMelds'] })
  expect(turn.left(draft)).toBe('Kd 2s')
})

// A null refusal means that the discard must be allowed. The rows come in pairs that differ in one
// condition: against 5h 6h 7h, throwing 8h is refused while Kd and 2s could go instead, but
// allowed when the only other card is 4h, which fits the run as well.
test.each([
  {
    why: 'a first meld may be short until the turn ends',
    match: { hands: ['5h 6h 7h Kd 2s', '4c'], openedSeats: [], rules: { firstMeld: 51 as const } },
    lay: '5h 6h 7h',
    discard: 'Kd',
    refusal: 'Your first meld needs 51 points.',
  },
  {
    why: 'a card that a meld takes is not thrown',
    match: { hands: ['8h Kd 2s', '4c'], melds: ['5h 6h 7h'] },
    discard: '8h',
    refusal: 'That card still fits a meld on the table.',
  },
  {
    why: 'unless every card fits one',
    match: { hands: ['8h 4h', '4c'], melds: ['5h 6h 7h'] },
    discard: '8h',
    refusal: null,
  },
  {
    why: 'or the other is the card just taken, which stays',
    match: {
      hands: ['8h Kd', '4c'],
      melds: ['5h 6h 7h'],
      turnDraw: { cardId: idsOf('Kd')[0], source: 'discard' as const, discardSeat: 1 },
    },
    discard: '8h',
    refusal: null,
  },
  {
    why: 'the card just taken from the pile stays',
    match: {
      hands: ['8h Kd 2s', '4c'],
      turnDraw: { cardId: idsOf('2s')[0], source: 'discard' as const, discardSeat: 1 },
    },
    discard: '2s',
    refusal: 'You cannot return the discard you just picked up.',
  },
  {
    why: 'but for a hand of Jokers',
    match: {
      hands: ['* 2s', '4c'],
      turnDraw: { cardId: idsOf('2s')[0], source: 'discard' as const, discardSeat: 1 },
    },
    discard: '2s',
    refusal: null,
  },
  {
    why: 'the last card closes the round',
    match: { hands: ['5h 6h 7h Kd', '4c'] },
    lay: '5h 6h 7h',
    discard: 'Kd',
    refusal: 'Use your final card as the closing discard instead.',
  },
  {
    why: 'where it may',
    match: { hands: ['5h 5c 5d Kd', '4c'], rules: { tierce: true } },
    lay: '5h 5c 5d',
    discard: 'Kd',
    refusal: 'You cannot close yet. Undo a card you laid to keep one to throw.',
  },
])('throwing a card: $why', ({ match, lay, discard, refusal }) => {
  const turn = turnOf(position(match))
  // The card is picked after the lay-down because an accepted step clears the selection.
  const draft = turn.pick(discard, lay ? turn.lay(lay) : turn.start)
  const request = turn.discard(draft)
  // A plan made by discarding must carry finish as false, even when the refusal rules were lifted
  // for this hand.
  if (refusal) expect(request).toEqual({ ok: false, message: refusal })
  else expect(request).toMatchObject({ ok: true, plan: { discardCardId: idsOf(discard)[0], finish: false } })
})

test('a card that is let go joins a meld, is thrown, or closes the round', () => {
  // Dropping needs no pick beforehand, since dropRamiCard makes the dropped card the whole
  // selection.
  const turn = turnOf(position({ hands: ['8h Kd 2s', '4c'], melds: ['5h 6h 7h'] }))
  const joined = turn.drop('8h', 'm0')
  expect(joined).toMatchObject({ outcome: { draft: { steps: ['extensions'] } } })
  expect(turn.drop('Kd', 'm0')).toMatchObject({
    outcome: { refusal: 'Those cards do not extend the selected meld.' },
  })
  // A null meld id stands for the open felt. Three cards are still in hand, so the card is thrown
  // and the round goes on.
  expect(turn.drop('Kd', null)).toMatchObject({ plan: { discardCardId: idsOf('Kd')[0], finish: false } })

  const last = turnOf(position({ hands: ['5h 6h 7h Kd', '4c'] }))
  // After 5h 6h 7h are laid Kd is the only card left, so the same gesture now gives a finishing
  // plan.
  expect(last.drop('Kd', null, last.lay('5h 6h 7h'))).toMatchObject({
    plan: { discardCardId: idsOf('Kd')[0], finish: true },
  })
})

test('who has not opened leaves other melds alone', () => {
  // Only seat 1 has opened, so the viewer in seat 0 is barred from m0 although 8h would fit it.
  const turn = turnOf(position({ hands: ['8h Kc Kd Ks 2s', '4c'], melds: ['5h 6h 7h'], openedSeats: [1] }))
  const refusal = 'Open with your own melds before changing the table.'
  expect(turn.tap('m0', turn.pick('8h'))).toMatchObject({ refusal })
  expect(turn.drop('8h', 'm0')).toMatchObject({ outcome: { refusal } })
  // Laying the kings in the draft lifts the bar within the same turn, and the steps keep that
  // order.
  expect(turn.tap('m0', turn.pick('8h', turn.lay('Kc Kd Ks')))).toMatchObject({
    draft: { steps: ['newMelds', 'extensions'] },
  })
})

test('the opener can only throw a card', () => {
  const dealt = createRamiMatch(ramiRoom(2), seededRandom(3), noon)
  // Throwing here narrows the type and shows the engine's message if the deal fails.
  if (!dealt.ok) throw new Error(dealt.message)
  const { match } = dealt
  expect(isRamiOpeningDiscardTurn(match)).toBe(true)
  const turn = turnOf(match, match.turnSeat!)
  const [first, second, third] = match.hands[match.turnSeat!].map(({ id }) => id)
  const picked = [first, second].reduce(
    (draft, cardId) => toggleRamiDraftCard(turn.context, draft, cardId).draft,
    turn.start,
  )
  // Two cards were tapped, yet only the second is held: in the opening turn a new pick replaces
  // the old one.
  expect(picked.selectedCardIds).toEqual([second])
  const refusal = 'Discard one card to start the round.'
  // The refusal comes before the cards are looked at, so it doesn't matter whether these three
  // would make a meld.
  expect(layDownRamiMeld(turn.context, picked, [first, second, third])).toEqual({ draft: picked, refusal })
  expect(turn.finish(picked)).toEqual({ ok: false, message: refusal })
  // The meld id is ignored in the opening turn, so the card is thrown. The dropped card also takes
  // the place of the one picked before.
  expect(dropRamiCard(turn.context, picked, first, 'm0')).toMatchObject({ plan: { discardCardId: first } })
})

test('a draft belongs to one hand, one table and one step of one turn', () => {
  const match = position({ hands: ['8h Kd', '4c'], melds: ['5h 6h 7h'] })
  const basis = (changed: Partial<RamiMatch>) =>
    ramiDraftBasis({ match: { ...match, ...changed }, seatIndex: 0 })
  const same = basis({})
  // Version, scores and opened seats are not part of the basis, so a change in them must not void
  // a draft.
  expect(basis({ version: 9, scores: { 0: 40 }, openedSeats: [0, 1] })).toBe(same)
  // Each entry alters one of the four parts that make up the basis: seat, step, hand and melds.
  for (const changed of [
    { turnSeat: 1 },
    { turnStep: 'draw' as const },
    { hands: { ...match.hands, 0: [] } },
    { melds: [meld('5h 6h 7h 8h', 'm0')] },
  ]) {
    expect(basis(changed)).not.toBe(same)
  }
})

test('outside the viewer’s turn nothing happens at all', () => {
  const turn = turnOf(position({ hands: ['8h Kd', '4c'], turnSeat: 1 }))
  // The same object must come back, not an equal copy.
  expect(turn.pick('8h')).toBe(turn.start)
  expect(turn.tap('m0', turn.start)).toEqual({ draft: turn.start })
  // Null sets "not your turn" apart from a refusal, which would carry a message.
  expect([turn.discard(turn.start), turn.finish(turn.start), turn.drop('8h', null)]).toEqual([
    null,
    null,
    null,
  ])
})
