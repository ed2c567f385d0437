import { GAME_POINTS } from '@/model/points/economy'
import { type StakeTierView, stakeTierViews } from '@/model/points/stakeChoice'

const names = ['beginners', 'regulars', 'masters'] as const
export type TierName = (typeof names)[number]

export type TierCardView = StakeTierView & { name: TierName }

/** The name of a stake's tier; an unknown stake counts as the lowest. */
export const tierName = (stake: number): TierName =>
  names[GAME_POINTS.tiers.findIndex(tier => tier.stake === stake)] ?? 'beginners'

export const tierCards = (balance: number | null): TierCardView[] =>
  stakeTierViews(balance).map(tier => ({ ...tier, name: tierName(tier.stake) }))
