/*
 * Tunisian Arabic texts that lead a player back to a running table.
 */
import type { Edition } from '../en'

export const aebBanner = {
  'banner.activeRoom': 'طاولة {game} متاعك مازالت تلعب',
  'banner.botHoldingSeat': 'روبو شادد بلاصتك حتى ترجع',
  'banner.return': 'ارجع للطاولة',
} satisfies Partial<Edition>
