/*
 * Tunisian labels of the navigation and the account entries.
 */
import type { Edition } from '../en'

/**
 * Both counters put {count} after a colon, so the same wording fits 1 and 12 alike and no separate
 * plural text is needed.
 */
export const aebNav = {
  'nav.friends': 'الصحاب',
  'nav.friendRequestsLabel': 'طلبات صحبة جاوك: {count}',
  'nav.roomInvitesLabel': 'دعوات تستنّى في جوابك: {count}',
  'nav.home': 'الدار',
  'nav.blog': 'البلوڨ',
  'nav.store': 'الحانوت',
  'nav.champs': 'الأبطال',
  'nav.profile': 'البروفيل',
  'nav.brand': 'هويّة Tarvelo',
  'nav.settings': 'الريڨلاج',
  'nav.logout': 'اخرج من الكونت',
  'nav.guest': 'ضيف',
  'nav.signedIn': 'داخل بالكونت',
  'nav.account': 'الكونت',
  'nav.fidelityPoints': 'نقاط الفيديليتي',
  'nav.cafes': 'القهاوي',
  'nav.reportIssue': 'قلّنا على مشكلة',
} satisfies Partial<Edition>
