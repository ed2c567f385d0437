/*
 * Tunisian Arabic names for the kinds of café. The text for `other` is simply the word for café.
 */
import type { Edition } from '../en'

export const aebCafeKind = {
  'cafeKind.traditional': 'قهوة عربي',
  'cafeKind.coffee_shop': 'كوفي شوب',
  'cafeKind.tea_room': 'صالون دو تي',
  'cafeKind.restaurant': 'قهوة وريستوران',
  'cafeKind.lounge': 'لاونج',
  'cafeKind.pastry': 'قهوة وباتيسري',
  'cafeKind.coworking': 'قهوة كوووركينڨ',
  'cafeKind.other': 'قهوة',
} satisfies Partial<Edition>
