/*
 * Tunisian Arabic texts for opening a table with house rules.
 */
import type { Edition } from '../en'

export const aebCustomize = {
  'customize.eyebrow': 'طاولتك، على كيفك',
  'customize.title': 'قوانين {game} متاعكم',
  'customize.description': 'حط قوانين داركم وحل طاولة. الناس الكل تلعب على كيفك.',
} satisfies Partial<Edition>
