import { GAME_POINTS, LOWEST_STAKE } from './economy'

/** Null while nobody knows how many points the player has: everything is offered then, and the server refuses. */
type Balance = number | null

export type StakeTierView = { stake: number; payout: number; short: number; locked: boolean }

export const stakeTierViews = (balance: Balance): StakeTierView[] =>
  GAME_POINTS.tiers.map(({ stake, payout }) => {
    const short = balance === null ? 0 : Math.max(0, stake - balance)
    return { stake, payout, short, locked: short > 0 }
  })

export const isShortOfEveryStake = (balance: Balance): boolean => balance !== null && balance < LOWEST_STAKE

/** The stake to preselect: the preferred one if the player can pay it, else the lowest, if at all. */
export function resolveStake(preferred: number | null, balance: Balance): number | null {
  if (balance === null) return preferred ?? LOWEST_STAKE
  if (preferred !== null && preferred <= balance) return preferred
  return isShortOfEveryStake(balance) ? null : LOWEST_STAKE
}
