/**
 * English descriptions of the pictures for someone who can't see them; they have to follow the
 * picture when it is replaced.
 */
export const enPhoto = {
  'photo.cafesDay': "Two friends playing cards beside a café's blue door, in daylight",
  'photo.cafesNight': 'Friends gathered under lanterns on a café terrace at night',
  'photo.gamesTable': 'A marble table from above, with three cards, mint tea, coffee and dates',
  'photo.appPlate': 'A young man smiling at his phone in a café in the evening',
  'photo.appScreen': 'The Tarvelo home screen of a sample player',
}
