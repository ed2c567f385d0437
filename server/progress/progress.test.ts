import { afterAll, expect, test } from 'vitest'
import { parseLeaderboard, parseWeeklyAwards, parseWeeklyLeaderboard } from '@/home/champs/leaderboard'
import { openPhone, openStandIn, signedInPhone } from '../fixtures/phoneFixture'
import { Call } from '../state/call'
import { readGamePoints } from './gamePoints'
import { awardPastWeeks, countWinnings, weekInTunis } from './weeks'

const standIn = await openStandIn()
afterAll(() => standIn.close())

const { db } = standIn
const guest = openPhone(standIn.origin)
const hatem = await signedInPhone(standIn.origin, 'hatem')
const mehdi = await signedInPhone(standIn.origin, 'mehdi')
const balanceOf = (phone: typeof hatem) => readGamePoints(db, phone.userId).balance

test('two claims at once grant the points of one', async () => {
  const before = balanceOf(hatem)
  const answers = await Promise.all([1, 2].map(() => hatem.rpc('claim_daily_game_points')))
  // Either call may come first, so the answers are sorted: false counts as 0 and true as 1, which
  // puts the refused one in front.
  const [refused, granted] = answers.map(({ data }) => data).toSorted((a, b) => a.claimed - b.claimed)
  expect(granted.claimedPoints).toBeGreaterThanOrEqual(100)
  expect(balanceOf(hatem)).toBe(before + granted.claimedPoints)
  // The refused claim reads the purse after the grant, so all but these two fields must agree, the
  // balance included.
  expect(refused).toEqual({ ...granted, claimed: false, claimedPoints: null })
  expect((await guest.rpc('claim_daily_game_points')).error?.message).toBe('UNAUTHORIZED')
})

test('a guest reads both boards, full and in order', async () => {
  const allTime = parseLeaderboard((await guest.rpc('top_game_points_leaderboard', { p_limit: 50 })).data)
  const week = parseWeeklyLeaderboard(
    (await guest.rpc('weekly_game_points_leaderboard', { p_limit: 50 })).data,
  )
  expect(allTime).toHaveLength(50)
  expect(week.entries.length).toBeGreaterThan(12)
  for (const board of [allTime, week.entries]) {
    // Sorting is stable, so equal points keep their places and only a rise in points down the
    // board fails.
    expect(board).toEqual(board.toSorted((a, b) => b.gamePoints - a.gamePoints))
  }
})

// One millisecond separates the two cases. Tunis is an hour ahead of UTC, so 22:59:59.999Z is
// still Sunday the 15th there, and 23:00Z is already Monday the 16th.
test.each([
  ['2026-11-15T22:59:59.999Z', '2026-11-09', '2026-11-15T23:00:00.000Z'],
  ['2026-11-15T23:00:00.000Z', '2026-11-16', '2026-11-22T23:00:00.000Z'],
])('%s lies in the week of %s', (now, start, endsAt) => {
  expect(weekInTunis(new Date(now))).toEqual({ start, endsAt })
})

test('a past week pays its leaders once; of two equals, the one who got there first wins', async () => {
  // Both end the week with 500 points, Mehdi on the 7th and Hatem only on the 8th, so reached_at
  // has to put Mehdi first.
  countWinnings(db, hatem.userId, 250, new Date('2020-01-06T20:00Z'))
  countWinnings(db, mehdi.userId, 500, new Date('2020-01-07T20:00Z'))
  countWinnings(db, hatem.userId, 250, new Date('2020-01-08T20:00Z'))
  const before = [mehdi, hatem].map(balanceOf)
  awardPastWeeks(new Call(db, null, standIn.origin))
  // The first run deleted the week's points, so this one finds no past week to pay.
  awardPastWeeks(new Call(db, null, standIn.origin))

  expect([mehdi, hatem].map(balanceOf)).toEqual([before[0] + 100, before[1] + 50])
  expect(
    parseWeeklyAwards((await hatem.rpc('read_weekly_awards', { p_user_id: hatem.userId })).data),
  ).toEqual([{ weekStart: '2020-01-06', place: 2, prizePoints: 50, weekPoints: 500 }])
})

// The order matters: both refused cases expect the old display name, which the last case replaces.
test.each([
  { p_username: 'AMIRA', error: { code: '23505' }, name: 'Mehdi Ayari' },
  { p_username: 'me hdi', error: { message: 'INVALID_PROFILE' }, name: 'Mehdi Ayari' },
  { p_username: 'mehdi', error: null, name: 'Si Mehdi' },
])('a profile saved as $p_username is changed whole or not at all', async ({ p_username, ...outcome }) => {
  const { error } = await mehdi.rpc('update_own_profile', {
    p_username,
    p_display_name: 'Si Mehdi',
    p_avatar_color: 'bg-gold',
  })
  // Reads the stored name, since an error alone wouldn't show that the valid display name was left
  // unsaved too.
  const row = db.get('select display_name as name from profiles where id = $id', { id: mehdi.userId })
  expect({ error, ...row }).toMatchObject(outcome)
})
