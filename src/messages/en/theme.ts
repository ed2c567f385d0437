/**
 * The English texts of the theme setting, looked up by key.
 */
export const enTheme = {
  'theme.auto': 'Auto',
  'theme.light': 'Light',
  'theme.dark': 'Dark',
}
