/*
 * Builds whole table views from small positions and checks what a player, a watcher or a bot's
 * seat would show. Most tests go through one helper that fills in a calm default state, so each
 * names only what matters to it. The positions are fixed, and the one real deal uses a seeded
 * random source, which keeps the results repeatable.
 */
import { expect, test } from 'vitest'
import type { RoomSummary } from '@/model/roomSummary'
import { createPracticeRoom } from '@/practice/practiceRoom'
import { seededRandom } from '../../seededRandom'
import { analyzeCapture } from '../captures'
import type { ChkobbaMatch } from '../match'
import { createChkobbaMatch } from '../rounds'
import { cards, chkobbaRoom, noon, position } from '../testPosition'
import { spectatorTableView } from './spectatorView'
import { buildChkobbaTableView } from './tableView'

/**
 * The state's type is not exported, so it is taken from the function's parameter.
 */
type State = Parameters<typeof buildChkobbaTableView>[0]

const player = { id: 'me', displayName: 'Lina', avatarColor: 'bg-red', avatarUrl: null }
const roomOf = (players: number): RoomSummary =>
  createPracticeRoom({ game: 'chkobba', player, players, rules: {} })

/**
 * The room gets as many seats as the match has hands, unless a test passes its own; the spread
 * comes last so that it overrides any default.
 */
const view = (state: Pick<State, 'match'> & Partial<State>) =>
  buildChkobbaTableView({
    room: roomOf(Object.keys(state.match.hands).length),
    localUserId: 'me',
    analysis: null,
    selectedCardId: null,
    selectedTableIds: [],
    pending: false,
    notice: null,
    cheer: null,
    celebrating: false,
    subtitle: '',
    ...state,
  })

// The five must take its equal, so 2 + 3 stays dark. The queen counts eight and takes 5 + 3. The
// ace finds nothing, which dims the whole table and leaves no instruction.
test.each([
  { card: '5h', lit: ['5d'], dark: ['2c', '3s'], says: 'Choose the table cards you want to capture.' },
  { card: 'Qh', lit: ['5d', '3s'], dark: ['2c'], says: 'Choose the table cards you want to capture.' },
  { card: 'Ah', lit: [], dark: ['5d', '2c', '3s'], says: null },
])('on a table of 5, 2 and 3 the $card lights $lit', ({ card, lit, dark, says }) => {
  const match = position({ hands: [card, 'Kd'], table: '5d 2c 3s' })
  const analysis = analyzeCapture(cards(card)[0], match.tableCards, [])
  const { instruction, tableCards } = view({ match, analysis, selectedCardId: card })
  expect(tableCards.filter(({ glow }) => glow).map(({ id }) => id)).toEqual(lit)
  expect(tableCards.filter(({ dimmed }) => dimmed).map(({ id }) => id)).toEqual(dark)
  expect(instruction).toBe(says)
})

// Seen from seat 1, seat 0 is (0 - 1 + 4) % 4 = 3 steps on, which is the right. The guest plays
// for houma, so its 7 points come first as their own.
test('whoever looks sits at the bottom and owns "A7na"; the turn goes round to the left', () => {
  const match = position({ hands: ['5h', '5d', '5s', '5c'], table: '', scores: { nous: 4, houma: 7 } })
  const room = roomOf(4)
  room.seats[1].userId = 'guest'
  const seen = view({ match, room, localUserId: 'guest' })
  expect(seen.seats.map(({ position }) => position)).toEqual(['right', 'bottom', 'left', 'top'])
  expect(seen.score).toEqual({ own: { label: 'A7na', score: 7 }, other: { label: 'Houma', score: 4 } })
  expect(seen).toMatchObject({ isMyTurn: false, handLocked: true, heading: 'Lina’s turn' })
})

// The watcher's id sits on no seat. A finished match still names the friend's side as "A7na",
// while a running one must speak of the friend by name and not as the reader.
test('a watcher sees the sides of their friend, but is asked nothing', () => {
  const start = position({ hands: ['5h', '5d', '5s', '5c'], table: '' })
  const room = roomOf(4)
  room.seats[1].userId = 'friend'
  const watched = (match: ChkobbaMatch) =>
    spectatorTableView(view({ match, room, localUserId: 'friend' }), { match, room, viewerId: 'watcher' })

  expect(watched({ ...start, status: 'finished', winnerTeam: 'houma' }).heading).toBe('A7na wins')
  const dealt = createChkobbaMatch(chkobbaRoom(4), seededRandom(1), noon)
  // Throwing here also narrows the type, so that the match can be read below.
  if (!dealt.ok) throw new Error(dealt.message)
  const deciding = `${room.seats[1].displayName} is deciding on their first card…`
  expect(watched({ ...dealt.match, turnSeat: 1 })).toMatchObject({
    heading: deciding,
    tableEmptyMessage: deciding,
  })
})

// It is seat 0's turn and the seat is the viewer's, yet without control the hand stays locked and
// nothing is asked.
test('a player whose seat a bot holds has no turn', () => {
  const room = roomOf(2)
  room.seats[0].controlMode = 'bot_pending'
  const match = position({ hands: ['5h', '5d'], table: '3s' })
  expect(view({ match, room })).toMatchObject({ isMyTurn: false, handLocked: true, instruction: null })
})

// Only two seconds are really left. For the fill bot the clock shows the full 15 from the last
// update; the same match in an ordinary room keeps its true expiry.
test('a bot that filled the table seems to have a whole turn', () => {
  const room = roomOf(2)
  room.seats[0].botReason = 'fill'
  const match = position({
    hands: ['5h', '5d'],
    table: '',
    turnDurationSeconds: 15,
    updatedAt: '2026-03-20T12:00:00.000Z',
    turnExpiresAt: '2026-03-20T12:00:02.000Z',
  })
  expect(view({ match, room }).timer?.expiresAt).toBe('2026-03-20T12:00:15.000Z')
  expect(view({ match }).timer?.expiresAt).toBe('2026-03-20T12:00:02.000Z')
})

// The first side has the cards and two sweeps, so 1 + 2 = 3 points; the other has the sevens
// alone. The totals come from the scores and are not added up from these.
test('the result tells what each side won, once the cheers are over', () => {
  const start = position({ hands: ['', ''], table: '', scores: { nous: 12, houma: 3 } })
  const match = {
    ...start,
    status: 'finished' as const,
    winnerTeam: 'nous' as const,
    stats: {
      ...start.stats,
      karta: 'nous' as const,
      bermila: 'houma' as const,
      chkobba: { nous: 2, houma: 0 },
    },
  }
  // The match is already finished here; the cheering alone holds the result back.
  expect(view({ match, celebrating: true }).result).toBeNull()
  expect(view({ match }).result).toMatchObject({
    title: 'Lina won the match',
    description: 'The first side to 11 wins.',
    won: true,
    panels: [
      { title: 'Lina', details: 'Cards · Chkobba ×2', points: '+3', total: 'Total 12' },
      { title: 'madame Fadhila', details: 'Sevens', points: '+1', total: 'Total 3' },
    ],
  })
  expect(view({ match, totalsOnly: true }).result?.panels[0]).toMatchObject({ details: '', points: '' })
})
