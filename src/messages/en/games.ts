/**
 * English labels for starting a game, reading its rules or signing in first.
 */
export const enGames = {
  'games.rules': 'Rules',
  'games.play': 'Play',
  'games.signInToPlay': 'Sign in to play',
  'games.unavailable': 'Temporarily unavailable',
}
