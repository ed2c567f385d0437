/*
 * Tunisian texts for an address that leads to no page, with the way back.
 */
import type { Edition } from '../en'

export const aebNotFound = {
  'notFound.action': 'ارجع لـTarvelo',
  'notFound.description': 'بالك الصفحة تبدّلت بلاصتها، ولا اللينك فيه غلطة. بلاصتك في القهوة مازالت فارغة.',
  'notFound.title': 'حد ما قاعد على الطاولة هاذي',
} satisfies Partial<Edition>
