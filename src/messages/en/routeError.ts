/**
 * English texts for a screen that failed to load, as a title and a description each. The `app`
 * pair is worded to fit any part of the site.
 */
export const enRouteError = {
  'routeError.authTitle': 'Login unavailable',
  'routeError.authDescription': 'The login table did not load. Try again.',
  'routeError.lobbyTitle': 'Lobby unavailable',
  'routeError.lobbyDescription': 'The lobby did not load. Try again.',
  'routeError.appTitle': 'That did not load',
  'routeError.appDescription': 'This part of the café did not load. Try again.',
  'routeError.settingsTitle': 'Settings unavailable',
  'routeError.settingsDescription': 'Your settings did not load. Try again.',
}
