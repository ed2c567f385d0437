export const enTheme = {
  'settings.theme': 'Theme',
  'settings.auto': 'Auto: cream by day, dark after 6 PM',
  'settings.light': 'Cream cafe daytime',
  'settings.dark': 'Late-night gathering',
  'theme.auto': 'Auto',
  'theme.light': 'Light',
  'theme.dark': 'Dark',
}
