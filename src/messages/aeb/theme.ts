import type { Edition } from '../en'

export const aebTheme = {
  'settings.theme': 'المنظر',
  'settings.auto': 'وحدو: كريم في النهار، وداكن بعد الستّة متاع العشية',
  'settings.light': 'قهوة النهار، لون الكريم',
  'settings.dark': 'سهريّة آخر الليل',
  'theme.auto': 'وحدو',
  'theme.light': 'فاتح',
  'theme.dark': 'داكن',
} satisfies Partial<Edition>
