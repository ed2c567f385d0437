/*
 * Pins down how raw leaderboard answers become entries, seats and standings, and how the time left
 * is worded. Rows are made by one helper and changed per test, then passed through the real
 * parsers, so the standings are tested on parsed boards. No backend or screen is involved.
 */
import { expect, test } from 'vitest'
import { weekLeft } from './champsTexts'
import { parseLeaderboard, parseWeeklyAwards, parseWeeklyLeaderboard, podiumSeats } from './leaderboard'
import { viewerStanding, weeklyViewerStanding } from './standing'

/**
 * A readable row by default; the changes come last and so replace any field. The rank is unknown
 * in type because tests also pass text, fractions and null.
 */
const row = (user_id: string, rank: unknown, changes = {}) => ({
  user_id,
  rank,
  username: user_id,
  display_name: user_id,
  game_points: 500,
  ...changes,
})

test('a board is sorted by rank, keeps the order of a tie, and the first row of each player', () => {
  // Player a comes twice, and the first row in the answer counts, not the better one: a ends at 5,
  // not 2. The rank given as text is read as a number, and c stays before b at rank 1.
  const board = parseLeaderboard([row('a', '5'), row('c', 1), row('a', 2), row('b', 1)])
  expect(board.map(entry => `${entry.rank} ${entry.userId}`)).toEqual(['1 c', '1 b', '5 a'])
})

test.each([
  { rank: 0 },
  { rank: 2.5 },
  { rank: null },
  { game_points: '500' },
  { game_points: -5 },
  { display_name: null },
])('a row with %o is left out, and hides nobody', fault => {
  // The unreadable row must be dropped before players are checked for repeats, or it would take
  // the good row at rank 9 with it.
  expect(parseLeaderboard([row('a', 1, fault), row('a', 9)])).toMatchObject([{ rank: 9 }])
})

test('blank fields fall back to the username, red and no picture', () => {
  const [entry] = parseLeaderboard([
    row('ines', 1, { display_name: '   ', avatar_color: '', avatar_url: '' }),
  ])
  expect(entry).toMatchObject({ displayName: 'ines', avatarColor: 'bg-red', avatarUrl: null })
})

test('no answer is an empty board, an answer that is no list a failure', () => {
  expect(parseWeeklyLeaderboard(null)).toEqual({ entries: [], endsAt: null })
  // Null is taken as nobody yet, while an object in place of the list throws.
  expect(() => parseLeaderboard({})).toThrow('top_game_points_leaderboard did not answer a list.')
})

test("the weekly board counts the week's points and ends as its first readable row says", () => {
  const board = parseWeeklyLeaderboard([
    row('a', 3, { week_points: 0, week_ends_at: 'never' }),
    row('b', 2, { week_points: 250, week_ends_at: 'Sunday' }),
    row('c', 1, { week_points: 650, week_ends_at: 'Monday' }),
  ])
  // The row with 0 points is dropped together with its end. The next one in the order of the
  // answer sets the end, although c leads once sorted.
  expect(board).toMatchObject({ endsAt: 'Sunday', entries: [{ gamePoints: 650 }, { gamePoints: 250 }] })
})

test('awards that cannot be read are no failure', () => {
  // Only the place differs between the two awards: 4 is off the podium and dropped. An answer that
  // is no list gives no awards here, where a board would throw.
  const award = { week_start: '2026-11-09', prize_points: 50, week_points: 900 }
  expect(
    parseWeeklyAwards([
      { ...award, place: 4 },
      { ...award, place: 2 },
    ]),
  ).toMatchObject([{ place: 2 }])
  expect(parseWeeklyAwards({})).toEqual([])
})

/**
 * Shared by the tests below: two players with 500 points each, so the third seat is open and
 * viewer z has no place.
 */
const board = parseLeaderboard([row('a', 1), row('b', 2)])

test('the winner stands in the middle, and a podium without one is not drawn', () => {
  // Seats run 2, 1, 3 from left to right, and the third has no entry.
  expect(podiumSeats(board).map(seat => seat.entry?.userId)).toEqual(['b', 'a', undefined])
  expect(podiumSeats([])).toEqual([])
})

test.each([
  { board, viewerId: 'b', balance: 7, standing: { kind: 'ranked', rank: 2, points: 500 } },
  { board: [], viewerId: 'z', balance: 250, standing: { kind: 'outside', points: 250 } },
  { board, viewerId: 'z', balance: 0, standing: { kind: 'empty' } },
  { board, viewerId: 'z', balance: undefined, standing: { kind: 'unknown' } },
  { board: null, viewerId: 'z', balance: 0, standing: { kind: 'balance', points: 0 } },
])('of all time, $viewerId with a balance of $balance is $standing.kind', ({ standing, ...facts }) => {
  // A ranked viewer has the board's 500 points, not the balance of 7. Without a place, a balance
  // of 250 is outside and 0 is empty; with the board unread, a known balance is all that can be
  // told.
  expect(viewerStanding(facts)).toEqual(standing)
})

test('a week that has not been read tells nothing of the viewer, and a full board not what others have won', () => {
  expect(weeklyViewerStanding({ board: null, viewerId: 'a' })).toEqual({ kind: 'unknown' })
  expect(weeklyViewerStanding({ board, viewerId: null })).toEqual({ kind: 'empty' })
  // Fifty rows fill the board, so a viewer missing from it may still have won something. On a
  // shorter board a missing viewer has won nothing.
  const full = parseLeaderboard(Array.from({ length: 50 }, (_, index) => row(`player-${index}`, index + 1)))
  expect(weeklyViewerStanding({ board: full, viewerId: 'a' })).toEqual({ kind: 'unlisted' })
})

test.each([
  [25 * 3_600_000, '1d 1h'],
  [86_400_000, '1d 0h'],
  [3_600_000, '1h 0m'],
  [3_599_999, '59m'],
  [1, '1m'],
  [0, null],
])('%i ms of the week left: %s', (left, text) => {
  // With now at 0, the end lies exactly the given milliseconds ahead. One millisecond under the
  // hour already drops to minutes, and a single one still reads 1m.
  expect(weekLeft(new Date(left).toISOString(), 0)).toBe(text)
})

test.each([null, 'Sunday'])('a week that ends at %s has no time left', end => {
  // Neither gives a readable date, so both end in null rather than in a text with NaN.
  expect(weekLeft(end, 0)).toBeNull()
})
