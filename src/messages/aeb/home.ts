/*
 * Tunisian texts of the home screen, from the greetings to the shortcuts.
 */
import type { Edition } from '../en'

/**
 * The guest greeting is a text of its own without {name}, because a guest has no name to fill in.
 * Only `home.greeting` needs one.
 */
export const aebHome = {
  'home.greeting': 'عسلامة {name}',
  'home.greetingGuest': 'مرحبا بيك يا ضيف',
  'home.guestDescription': 'ادخل بالكونت باش تلعب مع صحابك وتحافظ على نقاطك وبلاصتك.',
  'home.question': 'شكون باش يلعب؟ الطاولة تستنّى.',
  'home.playOnline': 'العب أونلاين',
  'home.games': 'الألعاب',
  'home.continue': 'كمّل الطرح',
  'home.resume': 'كمّل',
  'home.quickActions': 'لوين؟',
  'home.actionTables': 'العب أونلاين',
  'home.actionFriends': 'الصحاب',
  'home.actionChamps': 'الأبطال',
  'home.actionCafes': 'القهاوي',
} satisfies Partial<Edition>
