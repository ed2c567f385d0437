/*
 * Tunisian names of the privacy policy and the terms of use.
 */
import type { Edition } from '../en'

export const aebLegal = {
  'legal.privacy': 'سياسة الخصوصيّة',
  'legal.terms': 'شروط الاستعمال',
} satisfies Partial<Edition>
