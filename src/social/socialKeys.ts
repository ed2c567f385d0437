/** The query cache's keys for friends, invitations and requests to watch. */
export const socialKeys = {
  all: ['social'],
  snapshot: (userId = 'guest') => ['social', 'snapshot', userId],
  spectate: (userId = 'guest') => ['social', 'spectate', userId],
}
