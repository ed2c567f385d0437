/*
 * Turns the figures per game into a list of badges with their progress towards the threshold.
 * Names and descriptions stay message keys, so the caller has to translate them.
 */
import type { MessageKey } from '@/messages'
import type { GameKey } from '@/model/games'
import type { StatsByGame } from './gameStats'

/** Games played that earn a game's badge. */
export const BADGE_THRESHOLD = 10

export type ProfileBadge = {
  game: GameKey
  nameKey: MessageKey
  descriptionKey: MessageKey
  /** Up to the threshold. */
  progress: number
  earned: boolean
}

/**
 * The order here is the order of the computed list.
 */
const badges: Pick<ProfileBadge, 'game' | 'nameKey' | 'descriptionKey'>[] = [
  { game: 'chkobba', nameKey: 'profile.chkobbaBadge', descriptionKey: 'profile.chkobbaBadgeDescription' },
  { game: 'rami', nameKey: 'profile.ramiBadge', descriptionKey: 'profile.ramiBadgeDescription' },
  { game: 'belote', nameKey: 'profile.beloteBadge', descriptionKey: 'profile.beloteBadgeDescription' },
  { game: 'w7ayda', nameKey: 'profile.w7aydaBadge', descriptionKey: 'profile.w7aydaBadgeDescription' },
]

export const computeBadges = (stats: StatsByGame): ProfileBadge[] =>
  badges.map(badge => {
    // 7 games give a progress of 7, not earned; 25 give 10, earned. A negative count is read as 0.
    const played = Math.max(0, stats[badge.game].gamesPlayed)
    return { ...badge, progress: Math.min(played, BADGE_THRESHOLD), earned: played >= BADGE_THRESHOLD }
  })
