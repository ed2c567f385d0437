import type { Edition } from '../en'

export const aebHome = {
  'home.quickActions': 'لوين؟',
  'home.actionTables': 'العب أونلاين',
  'home.actionFriends': 'الصحاب',
  'home.actionChamps': 'الأبطال',
  'home.actionCafes': 'القهاوي',
} satisfies Partial<Edition>
