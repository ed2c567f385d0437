/**
 * English labels of the language switch; Tunisian keeps its own script.
 */
export const enLanguage = {
  'language.darija': 'تونسي',
  'language.english': 'English',
  'language.switchToDarija': 'Switch to Tunisian',
  'language.switchToEnglish': 'Switch to English',
}
