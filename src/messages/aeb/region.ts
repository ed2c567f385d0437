/*
 * Tunisian names of the regions. The part after `region.` is a hyphenated code, the same in both
 * editions.
 */
import type { Edition } from '../en'

export const aebRegion = {
  'region.grand-tunis': 'تونس الكبرى',
  'region.north-east': 'الشمال الشرقي',
  'region.north-west': 'الشمال الغربي',
  'region.centre-east': 'الوسط الشرقي',
  'region.centre-west': 'الوسط الغربي',
  'region.south-east': 'الجنوب الشرقي',
  'region.south-west': 'الجنوب الغربي',
} satisfies Partial<Edition>
