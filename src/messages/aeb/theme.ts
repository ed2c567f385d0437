/*
 * Tunisian names of the three theme choices: automatic, light and dark.
 */
import type { Edition } from '../en'

export const aebTheme = {
  'theme.auto': 'وحدو',
  'theme.light': 'فاتح',
  'theme.dark': 'داكن',
} satisfies Partial<Edition>
