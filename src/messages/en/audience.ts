/**
 * English names for the two kinds of visitor, player and café owner.
 */
export const enAudience = {
  'audience.label': 'Your side of Tarvelo',
  'audience.player': 'Player',
  'audience.owner': 'Café owner',
}
