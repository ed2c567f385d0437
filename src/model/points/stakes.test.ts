/*
 * Checks the arithmetic of stakes and what players see of it. The first tables cover payouts,
 * missing points and the preselected stake. The rest use one room with a single seated player,
 * whose stake differs from the room's so that the two can't be confused.
 */
import { expect, test } from 'vitest'
import { payoutForStake } from './economy'
import { resolveStake, stakeTierViews } from './stakeChoice'
import { canAffordSeat, ownTableName, rememberedStake, tableSubtitle, viewerStake } from './tableStake'

// Of these only 500 is a tier on offer. 100 has a payout of its own, 300 is unknown and pays
// itself back, and a negative stake is raised to 0.
test.each([
  [500, 650],
  [100, 150],
  [300, 300],
  [-5, 0],
])('a stake of %i pays %i', (stake, payout) => {
  expect(payoutForStake(stake)).toBe(payout)
})

test('a tier tells how many points are missing, and is open while nobody knows', () => {
  // With 350 points the tiers of 200, 500 and 1000 lack 0, 150 and 650.
  expect(stakeTierViews(350).map(tier => tier.short)).toEqual([0, 150, 650])
  expect(stakeTierViews(null).some(tier => tier.locked)).toBe(false)
})

// A preferred stake that is too high falls back to the lowest, not to the next one down: 700
// points would pay for 500, yet 200 is offered.
test.each([
  { preferred: 500, balance: null, stake: 500 },
  { preferred: null, balance: null, stake: 200 },
  { preferred: 500, balance: 500, stake: 500 },
  { preferred: 1000, balance: 700, stake: 200 },
  { preferred: null, balance: 150, stake: null },
])('who likes $preferred and has $balance is offered $stake', ({ preferred, balance, stake }) => {
  expect(resolveStake(preferred, balance)).toBe(stake)
})

const seat = {
  id: 's',
  roomId: 'r',
  userId: 'amira',
  seatIndex: 0,
  team: 'nous',
  ready: true,
  displayName: 'Amira',
  username: null,
  avatarColor: 'bg-red',
  avatarUrl: null,
  controlMode: 'human',
  botReason: null,
  joinedAt: null,
  controlChangedAt: null,
  stakePoints: 1000,
} as const
/**
 * The fill time marks the table as matchmade, which lets the subtitle show a stake.
 */
const room = { name: 'Dar Jeddi', stakePoints: 200, fillAt: '2026-11-13T20:00:00Z', seats: [seat] }

test('a seat has its own stake; whoever watches sees that of the room', () => {
  expect([viewerStake(room, 'amira'), viewerStake(room, 'nour')]).toEqual([1000, 200])
  // Nour has no seat here, so the remembered 500 stays instead of the room's 200.
  expect(rememberedStake(500, room, 'nour')).toBe(500)
  expect(tableSubtitle(room, 'amira')).toBe('1,000 pts')
  expect(tableSubtitle(room, 'nour')).toBe('Dar Jeddi')
  // Without a fill time the room's name is shown, even to a seated player.
  expect(tableSubtitle({ ...room, fillAt: null }, 'amira')).toBe('Dar Jeddi')
  expect(ownTableName({ gameName: 'Chkobba', matchmade: true, name: 'x', stake: 1000 })).toBe(
    'Chkobba · 1,000 pts',
  )
})

test('a seat is open to whoever can pay it, or has paid already', () => {
  // One point short of the room's stake of 200.
  expect(canAffordSeat(room, { seated: false, gamePoints: 199 })).toBe(false)
  expect(canAffordSeat(room, { seated: true, gamePoints: 0 })).toBe(true)
  expect(canAffordSeat(room, { seated: false, gamePoints: null })).toBe(true)
})
