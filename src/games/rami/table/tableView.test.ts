/*
 * Builds positions from short card notation, drafts or plays a turn, and checks the view that
 * results. `look` is the common entry: it supplies the room, a draft and defaults for Amira at
 * seat 0, and whatever a test passes in overrides them. `draftOf` prepares a turn without
 * committing it, while `played` commits one and returns the match after it. In the notation `*`
 * and `**` are Jokers.
 */
import { expect, test } from 'vitest'
import { createPracticeRoom } from '@/practice/practiceRoom'
import { commitRamiTurn } from '../commit'
import { emptyRamiDraft, ramiDraftBasis } from '../draft/draft'
import { extendRamiMeld, layDownRamiMeld } from '../draft/edits'
import { answerRamiTafdhil, ramiCloseIntent } from '../draft/jokerGifts'
import type { RamiMatch } from '../match'
import { idsOf, noon, plan, position } from '../testPosition'
import { buildRamiTableView } from './tableView'

const player = { id: 'amira', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }
const names = ['Amira', 'Youssef', 'Ines', 'Hatem']

/**
 * One seat for each hand in the match. The names are replaced by fixed ones because the tests
 * compare whole sentences that contain them.
 */
function roomFor({ hands }: RamiMatch) {
  const room = createPracticeRoom({ game: 'rami', player, players: Object.keys(hands).length, rules: {} })
  return { ...room, seats: room.seats.map(seat => ({ ...seat, displayName: names[seat.seatIndex] })) }
}

type Turn = { lay?: string[]; pick?: string }

function draftOf(match: RamiMatch, { lay = [], pick = '' }: Turn) {
  const context = { match, seatIndex: 0 }
  // Melds go down one after another, each onto the draft that the one before has left.
  const laid = lay.reduce(
    (draft, meld) => layDownRamiMeld(context, draft, idsOf(meld)).draft,
    emptyRamiDraft(ramiDraftBasis(context)),
  )
  // Set last, so that the selection is exactly `pick`, whatever laying down has left selected.
  return { ...laid, selectedCardIds: idsOf(pick) }
}

/** The table as Amira, at seat 0, sees it. */
const look = (match: RamiMatch, given: Turn & Partial<Parameters<typeof buildRamiTableView>[0]> = {}) =>
  buildRamiTableView({
    match,
    room: roomFor(match),
    localUserId: player.id,
    draft: draftOf(match, given),
    handOrder: [],
    sortMode: 'suit',
    tafdhil: null,
    pending: false,
    notice: null,
    subtitle: '',
    winnerSeat: match.winnerSeat,
    ...given,
  })

const standings = (result: ReturnType<typeof look>['result']) =>
  result?.rows.map(row => `${row.placement} ${row.seat.name}`)

/**
 * Plays the turn of seat 0 through the real commit. Chance and clock are fixed, so the outcome
 * repeats, and a refused turn throws its own message here instead of failing later on an odd view.
 */
function played(match: RamiMatch, turn: Parameters<typeof plan>[0]) {
  const step = commitRamiTurn({ match, plan: plan(turn), seatIndex: 0, random: () => 0, now: noon })
  if (!step.ok) throw new Error(step.message)
  return step.match
}

/**
 * Seat 0 has something for each case: a run of hearts, 10c and Jc that continue the clubs on the
 * table, Kd and 2s that fit nothing there, and a Joker.
 */
const midRound = position({ hands: ['5h 6h 7h 10c Jc Kd 2s *', '4c'], melds: ['7c 8c 9c'] })
const lastCards = (rest: string, more = {}) => position({ hands: [`5h 6h 7h ${rest}`, '4c'], ...more })
const run = ['5h 6h 7h']

// Each row gives a match, a turn, a part of the instruction and the buttons in order, with
// disabled ones in parentheses. The rows with `lastCards` lay the run first, so that only the
// cards in `rest` remain.
test.each([
  [midRound, {}, 'Pick cards to lay down, or drag one to the table to discard it.', '(layDown) (discard)'],
  [midRound, { pick: 'Kd' }, 'Discard it, or pick more cards for a meld.', '(layDown) discard'],
  [
    midRound,
    { pick: '10c' },
    'That card fits a meld on the table. Tap the meld to add it.',
    '(layDown) (discard)',
  ],
  [midRound, { pick: '*' }, 'A Joker cannot be discarded.', '(layDown) (discard)'],
  [
    midRound,
    { pick: '10c Jc' },
    'Tap a glowing meld to add them, or pick one more card.',
    'clear (layDown) (discard)',
  ],
  [midRound, { pick: '5h 6h 7h' }, 'Valid run · 18 points', 'clear layDown (discard)'],
  [
    midRound,
    { pick: '5h 6h *' },
    'Lay it down, then choose where the Joker goes.',
    'clear layDown (discard)',
  ],
  [midRound, { pick: '5h Kd 2s' }, 'Those cards do not make a valid meld.', 'clear (layDown) (discard)'],
  [lastCards(''), { lay: run }, 'Every card is down. Close the hand.', 'undo finish'],
  [lastCards('2s'), { lay: run }, 'One card left: close with it as your discard.', 'undo finish'],
  [
    lastCards('2s *'),
    { lay: run },
    'Close now and your Joker is dropped: nobody pays for it',
    'undo (discard) finish',
  ],
  [
    lastCards('2s * **', { rules: { tafdhil: true } }),
    { lay: run },
    'Close now and Youssef takes your 2 Jokers: +200',
    'undo (discard) finish',
  ],
  [
    lastCards('2s', { rules: { firstMeld: 51 }, openedSeats: [] }),
    { lay: run },
    'You cannot close yet. Undo a card you laid to keep one to throw.',
    'undo finish',
  ],
] as [RamiMatch, Turn, string, string][])(
  '%#: $1 is told what comes next',
  (match, turn, instruction, buttons) => {
    const view = look(match, turn)
    expect(view.instruction).toContain(instruction)
    expect(view.controls.map(({ enabled, key }) => (enabled ? key : `(${key})`)).join(' ')).toBe(buttons)
  },
)

test('the opening counts what is laid and what is picked, against the floor that others have raised', () => {
  // Seat 1 opened with 59, so `raiseOpening` lifts the floor from 51 to 60.
  const match = position({
    hands: ['10h Jh Qh Kd Ks Kc 2s 4d', '4c'],
    rules: { firstMeld: 51, raiseOpening: true, tierce: true },
    openedSeats: [1],
    openingValues: { 1: 59 },
  })
  expect(look(match, { pick: 'Kd Ks Kc' })).toMatchObject({
    opening: { label: 'Opening 30 / 60', progress: 0.5, reached: false },
    tierceMet: false,
  })
  // The laid run adds its 30 to the 30 of the picked kings; 60 is exactly the floor, and that is
  // enough.
  expect(look(match, { lay: ['10h Jh Qh'], pick: 'Kd Ks Kc' })).toMatchObject({
    opening: { reached: true },
    tierceMet: true,
  })
})

test('melds glow for the cards that they take, but not for who has yet to open', () => {
  const table = { hands: ['9c Kd 2s', '4c'], melds: ['7c 8c *=9c', '9h 9s 9d', '2h 3h 4h'] }
  const targets = (openedSeats: number[]) =>
    look(position({ ...table, openedSeats }), { pick: '9c' }).meldGroups[0].melds.map(meld => meld.target)
  // The 9c can replace the Joker that stands for it, joins the nines as their fourth suit, and
  // does not fit the hearts.
  expect(targets([0, 1])).toEqual(['joker', 'extend', null])
  expect(targets([1])).toEqual([null, null, null])
})

test('a meld does not glow for the place of a Joker that came in this turn', () => {
  const match = position({ hands: ['* 9c Kd 2s', '4c'], melds: ['9h 9s 9d'] })
  // Three nines are on the table, so 9c is the one suit left for the Joker to stand for.
  const { draft } = extendRamiMeld({ match, seatIndex: 0 }, draftOf(match, {}), 'm0', idsOf('*'))
  const [{ melds }] = look(match, { draft: { ...draft, selectedCardIds: idsOf('9c') } }).meldGroups
  // The 9c matches the Joker, but the meld had no Joker when the turn began, so there is no
  // target.
  expect(melds[0]).toMatchObject({ drafted: true, target: null })
})

test('the piles and the hands count what the server hides', () => {
  // An empty pile with a `drawCount` of 12 is a hidden stock: the label must use the count, not
  // the length of the pile.
  const view = look({ ...midRound, turnStep: 'draw', drawPile: [], drawCount: 12, handCounts: { 1: 14 } })
  expect(view.stock).toEqual({
    label: 'Stock · 12',
    accessibilityLabel: 'Draw from the stock, 12 cards',
    enabled: true,
  })
  expect(view.discard.accessibilityLabel).toBe('Take the 2 of clubs from the discard pile')
  // Seat 0 has no entry in `handCounts` and falls back to its 8 cards; seat 1 shows 14 although
  // its hand holds one.
  expect(view.seats.map(seat => seat.cardCount)).toEqual([8, 14])
})

test('nothing can be touched while a move is on its way, or while a bot holds the seat', () => {
  const locked = { arranging: false, handDraggable: false, controls: [], instruction: null }
  // A pending move takes the controls away, but the turn is still the viewer's.
  expect(look(midRound, { pending: true })).toMatchObject({ ...locked, isMyTurn: true })

  const room = roomFor(midRound)
  // `roomFor` makes new seat objects on each call, so this change does not reach other tests.
  room.seats[0].controlMode = 'bot'
  const held = look(midRound, { room })
  expect(held).toMatchObject({ ...locked, isMyTurn: false, heading: "Amira's turn" })
  expect(held.hand).toHaveLength(8)
})

test('a discard is told to the others by name while it lies on top', () => {
  const thrown = played(midRound, { discard: 'Kd' })
  expect(look(thrown).recentMove).toBeNull()
  const onlooker = { localUserId: 'somebody' }
  expect(look(thrown, onlooker).recentMove).toBe('Amira discarded the King of diamonds.')
  expect(look({ ...thrown, discardPile: [] }, onlooker).recentMove).toBe('Amira discarded.')
})

test('a closer among three is asked who gets the Jokers, and the result tells what they cost', () => {
  const match = position({
    hands: ['5h 6h 7h 2s * **', 'Kc', 'Qc'],
    rules: { tafdhil: true },
    openedSeats: [0, 1],
  })
  const context = { match, seatIndex: 0 }
  const draft = draftOf(match, { lay: run })
  const intent = ramiCloseIntent(context, draft)
  // Narrows the type so that `intent.question` can be read, and gives the reason if no question
  // comes back.
  if (!('question' in intent)) throw new Error('Nobody was asked.')
  const choice = look(match, { draft, tafdhil: intent.question }).tafdhilChoice
  expect(choice?.opponents.map(({ name }) => name)).toEqual(['Youssef', 'Ines'])

  // Both Jokers go to seat 2, which pays 200 on top of its 100 for never having opened, hence
  // +300.
  const answer = answerRamiTafdhil(context, draft, intent.question, { 2: 2 })
  expect(look(played(match, answer?.ok ? answer.plan : {})).result).toMatchObject({
    title: 'Amira finishes',
    won: true,
    tafdhil: 'Bel tafdhil +200',
    rows: [
      { detail: 'No cards · 0', placement: null, tafdhil: { costs: false, label: 'Gave 2 Jokers away' } },
      { detail: 'Cards left · +10', tafdhil: null },
      { detail: 'Never opened · +100', penalty: '+300', tafdhil: { label: 'Bel tafdhil · 2 Jokers · +200' } },
    ],
  })
})

test('each seat shows its own score', () => {
  const { seats } = look({ ...midRound, scores: { 0: 120, 1: 30 } })
  expect(seats).toMatchObject([
    { name: 'Amira', isLocal: true, score: 120 },
    { name: 'Youssef', isLocal: false, score: 30 },
  ])
})

test('the match goes to the lowest total whoever closed, unless only one player has stayed', () => {
  // Amira closes and stays at 120, while the others each add 10 for the card they hold: Youssef
  // comes to 505, which ends the match, Ines to 40 and Hatem to 120.
  const match = position({
    hands: ['5h 6h 7h 2s', 'Kc', 'Qc', 'Jc'],
    openedSeats: [0, 1, 2, 3],
    scores: { 0: 120, 1: 495, 2: 30, 3: 110 },
  })
  const finished = played(match, { lay: run, discard: '2s', finish: true })
  const { result } = look(finished)
  expect(result).toMatchObject({ title: 'Ines wins the match', subtitle: 'Amira finishes', won: false })
  expect(standings(result)).toEqual(['#1 Ines', '#2 Amira', '#2 Hatem', '#4 Youssef'])
  // The match itself still names Ines. With seat 0 given as winner, Amira is first with 120
  // against Ines's 40, and nobody shares her place.
  const forfeit = look(finished, { winnerSeat: 0 }).result
  expect(standings(forfeit)).toEqual(['#1 Amira', '#2 Ines', '#3 Hatem', '#4 Youssef'])
  expect(forfeit).toMatchObject({
    title: 'Amira wins the match',
    subtitle: 'The other players left, so the match is yours.',
    won: true,
  })
  // Amira is still the viewer but not the winner given, so the subtitle does not call the match
  // hers.
  expect(look(finished, { winnerSeat: 1 }).result).toMatchObject({
    subtitle: 'The other players left.',
    won: false,
  })
})
