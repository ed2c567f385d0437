/*
 * Tunisian labels of the language switch, with each language named in its own script.
 */
import type { Edition } from '../en'

export const aebLanguage = {
  'language.darija': 'تونسي',
  'language.english': 'English',
  'language.switchToDarija': 'حوّل للتونسي',
  'language.switchToEnglish': 'حوّل للإنڨليزي',
} satisfies Partial<Edition>
