/*
 * Tunisian Arabic labels for starting a game, reading its rules or signing in first.
 */
import type { Edition } from '../en'

export const aebGames = {
  'games.rules': 'القواعد',
  'games.play': 'العب',
  'games.signInToPlay': 'ادخل بالكونت باش تلعب',
  'games.unavailable': 'موقّفة توّا',
} satisfies Partial<Edition>
