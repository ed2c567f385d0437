/*
 * Follows raw backend rows through the parsers of profile, statistics and match history up to the
 * texts on the screen. Most rows are incomplete or malformed on purpose, since the fallbacks are
 * what is being checked.
 */
import { expect, test } from 'vitest'
import { computeBadges } from './badges'
import { emptyStatsByGame, mergeGameStats, winRate } from './gameStats'
import { formatMatchDate, historyArgs, historyScore, parseHistoryPage } from './matchHistory'
import { parseProfile, profileFallbackName } from './playerProfile'

// The empty colour counts as no colour, and the display name falls back to the username, which
// itself comes from the mail address.
test('a player who never chose a name or a colour is shown all the same', () => {
  const row = {
    id: 'u7',
    username: null,
    display_name: null,
    avatar_color: '',
    avatar_url: null,
    role: 'player',
  }
  expect(parseProfile(row, profileFallbackName('player7@example.test'))).toMatchObject({
    username: 'player7',
    displayName: 'player7',
    avatarColor: 'bg-red',
  })
  expect(profileFallbackName(undefined)).toBe('Player')
})

// The 99 rami games in the table rows must be ignored, because rami has a source of its own, here
// empty. One win in 8 games is 12.5 percent, shown as 13.
test('each game takes its figures from its own source', () => {
  const stats = mergeGameStats({
    tableRows: [
      { game_key: 'belote', games_played: 8, wins: 1, points: 'many' },
      { game_key: 'rami', games_played: 99 },
    ],
    rami: [],
    w7ayda: { games_played: 12, wins: 6 },
  })
  expect(stats.rami).toEqual(emptyStatsByGame().rami)
  expect(stats.belote).toMatchObject({ gamesPlayed: 8, points: 0, bestStreak: 0 })
  expect([winRate(stats.belote), winRate(stats.rami)]).toEqual([13, 0])
  expect(computeBadges(stats).map(({ progress, earned }) => [progress, earned])).toEqual([
    [0, false],
    [0, false],
    [8, false],
    [10, true],
  ])
})

/**
 * Holds just the fields a row can't do without. The date has room for one digit, so `id` runs from
 * 1 to 9.
 */
const row = (id: number) => ({ match_id: `m${id}`, won: true, completed_at: `2025-03-0${id}T20:07:00Z` })

test('the next page begins after the last match that could be read', () => {
  const rows = Array.from({ length: 9 }, (_, index) => row(index + 1))
  expect(parseHistoryPage(rows, 'belote').nextCursor).toBeNull()
  // The tenth row has no time and is dropped, but it still fills the page. The cursor therefore
  // points at m9.
  const { items, nextCursor } = parseHistoryPage([...rows, { match_id: 'm10', won: true }], 'belote')
  expect(items).toHaveLength(9)
  expect(historyArgs('belote', nextCursor)).toEqual({
    p_game: 'belote',
    p_limit: 10,
    p_before_completed_at: '2025-03-09T20:07:00Z',
    p_before_match_id: 'm9',
  })
  expect(() => parseHistoryPage({}, 'belote')).toThrow('did not answer a list')
})

test.each([
  { game: 'belote', scores: { team_score: 152 }, says: '152–0' },
  { game: 'rami', scores: { placement: 2, player_score: 40 }, says: 'Place #2 · 40 penalty points' },
  { game: 'w7ayda', scores: { player_score: 310 }, says: '#- · 310 pts' },
] as const)('a match of $game reads "$says"', ({ game, scores, says }) => {
  const [entry] = parseHistoryPage([{ ...row(1), ...scores }], game).items
  expect(historyScore(entry)).toBe(says)
})

// The dates are built from local parts and read back in local time, so the expected texts don't
// depend on the time zone of the machine.
test.each([
  [new Date(2025, 2, 5, 21, 7), 'Mar 5, 2025, 9:07 PM'],
  [new Date(2025, 11, 31, 0, 0), 'Dec 31, 2025, 12:00 AM'],
])('the time of a match is told as on a wall clock', (time, says) => {
  expect(formatMatchDate(time.toISOString())).toBe(says)
})
