/** What game points buy and bring. */
export const GAME_POINTS = {
  /** The stakes of a table, each with what its winner takes home. */
  tiers: [
    { stake: 200, payout: 250 },
    { stake: 500, payout: 650 },
    { stake: 1000, payout: 1300 },
  ],
  dailyClaim: { min: 100, max: 200 },
} as const

export const LOWEST_STAKE = GAME_POINTS.tiers[0].stake

/** For the first three places of a week. */
export const WEEKLY_AWARDS = { prizes: [100, 50, 25] } as const

const tierOf = (stake: number) => GAME_POINTS.tiers.find(tier => tier.stake === stake)

export const isStakeTier = (stake: number): boolean => tierOf(stake) !== undefined

/** Tables at 100 points are no longer offered, but still pay. An unknown stake pays itself back. */
export const payoutForStake = (stake: number): number =>
  stake === 100 ? 150 : (tierOf(stake)?.payout ?? Math.max(stake, 0))
