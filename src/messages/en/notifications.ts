/**
 * English texts for browser notifications, under `settings.` keys. The denied text points to the
 * browser's settings, where a block has to be lifted.
 */
export const enNotifications = {
  'settings.notifications': 'Browser notifications',
  'settings.notificationsDescription': 'Hear when a friend invites you or your table is ready.',
  'settings.notificationsEnable': 'Turn on notifications',
  'settings.notificationsGranted': 'Notifications are on for this browser.',
  'settings.notificationsDenied':
    'Notifications are blocked. Allow them for Tarvelo in your browser settings.',
}
