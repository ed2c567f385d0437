/** Everything that the application keeps of the player's friends lies under these keys. */
export const socialKeys = {
  all: ['social'],
  snapshot: (userId = 'guest') => ['social', 'snapshot', userId],
  spectate: (userId = 'guest') => ['social', 'spectate', userId],
}
