/**
 * English labels of the home screen's shortcuts and their heading.
 */
export const enHome = {
  'home.quickActions': 'Where to?',
  'home.actionTables': 'Play online',
  'home.actionFriends': 'Friends',
  'home.actionChamps': 'Champions',
  'home.actionCafes': 'Cafés',
}
