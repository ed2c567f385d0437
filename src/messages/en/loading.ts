/**
 * English texts for the wait while a screen loads. Each screen has a Title and a Description key,
 * and adding a pair here obliges the Tunisian edition to supply both as well.
 */
export const enLoading = {
  'loading.authTitle': 'Opening the door',
  'loading.authDescription': 'Your seat is being wiped down.',
  'loading.friendsTitle': 'Finding your crew',
  'loading.friendsDescription': 'Looking around the café for familiar faces.',
  'loading.profileTitle': 'Opening your profile',
  'loading.profileDescription': 'Counting your wins and your streaks.',
  'loading.tableTitle': 'Setting the table',
  'loading.tableDescription': 'Dealing you in, the table is almost ready.',
  'loading.settingsTitle': 'Opening settings',
  'loading.settingsDescription': 'Bringing out the felts and the cards.',
}
