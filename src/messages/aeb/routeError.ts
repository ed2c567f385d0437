/*
 * Tunisian texts for a screen that failed to load, as a title and a description each.
 */
import type { Edition } from '../en'

/**
 * The `app` pair names no particular screen, so it also reads correctly for parts that have no
 * pair of their own.
 */
export const aebRouteError = {
  'routeError.authTitle': 'الدخول موش متوفّر',
  'routeError.authDescription': 'صفحة الدخول ما تحلّتش. عاود جرّب.',
  'routeError.lobbyTitle': 'الصالة موش متوفّرة',
  'routeError.lobbyDescription': 'الصالة ما تحلّتش. عاود جرّب.',
  'routeError.appTitle': 'ما تحلّتش هاذي',
  'routeError.appDescription': 'الركن هاذا من القهوة ما تحلّش. عاود جرّب.',
  'routeError.settingsTitle': 'الريڨلاج موش متوفّر',
  'routeError.settingsDescription': 'الريڨلاج متاعك ما تحلّش. عاود جرّب.',
} satisfies Partial<Edition>
