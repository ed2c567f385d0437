/**
 * English texts that call a player back to a {game} table still running.
 */
export const enBanner = {
  'banner.activeRoom': 'Your {game} table is still going',
  'banner.botHoldingSeat': 'A bot is holding your seat until you return',
  'banner.return': 'Return to table',
}
