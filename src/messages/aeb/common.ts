/*
 * Tunisian Arabic texts for general use, mostly short button labels and waiting lines. `{ref}` in
 * the error reference has to survive any rewording.
 */
import type { Edition } from '../en'

export const aebCommon = {
  'common.fidelityPoints': 'نقاط الفيديليتي',
  'common.errorRef': 'مرجع الغلطة: {ref}',
  'common.back': 'ارجع',
  'common.cancel': 'بطّل',
  'common.close': 'سكّر',
  'common.confirm': 'أكّد',
  'common.continue': 'كمّل',
  'common.loading': 'لحظة برك...',
  'common.retry': 'عاود جرّب',
  'common.signInToContinue': 'ادخل بالكونت باش تكمّل',
  'common.working': 'قاعدين نخدمو عليها...',
} satisfies Partial<Edition>
