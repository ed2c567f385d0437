/*
 * Tunisian texts for turning on browser notifications and for the answer the browser gave.
 */
import type { Edition } from '../en'

/**
 * The keys start with `settings.` rather than with the file's name, so search by that prefix.
 */
export const aebNotifications = {
  'settings.notifications': 'نوتيفيكاسيونات النافيڨاتور',
  'settings.notificationsDescription': 'يوصلك خبر كي صاحبك يدعيك ولا طاولتك تحضر.',
  'settings.notificationsEnable': 'خدّم النوتيفيكاسيونات',
  'settings.notificationsGranted': 'النوتيفيكاسيونات خدّامين في النافيڨاتور هاذا.',
  'settings.notificationsDenied': 'النوتيفيكاسيونات مسكّرين. خلّي Tarvelo يبعثهم من ريڨلاج النافيڨاتور.',
} satisfies Partial<Edition>
