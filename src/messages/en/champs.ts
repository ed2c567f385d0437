/**
 * English texts of the leaderboard, with separate wording for loading, failure and an empty
 * ranking, so that an empty list isn't mistaken for an error.
 */
export const enChamps = {
  'champs.rank': 'Rank',
  'champs.player': 'Player',
  'champs.description':
    'Ranked by game points, across every game. Win at the tables and claim your daily points to climb.',
  'champs.you': 'You',
  'champs.loading': 'Loading the ranking…',
  'champs.error': 'The leaderboard could not be loaded.',
  'champs.empty': "Nobody holds game points yet. Claim today's points and you are on the board.",
  'champs.title': 'Champions',
  'champs.invite': 'Invite friends',
}
