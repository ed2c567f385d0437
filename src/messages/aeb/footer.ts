/*
 * Tunisian Arabic footer headings and the made-in line.
 */
import type { Edition } from '../en'

export const aebFooter = {
  'footer.play': 'العب',
  'footer.explore': 'اكتشف',
  'footer.madeIn': 'مخدومة في تونس',
} satisfies Partial<Edition>
