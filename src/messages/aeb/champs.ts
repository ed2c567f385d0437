/*
 * Tunisian Arabic texts for the ranking by play points, with separate lines for loading, for a
 * failed load and for a ranking that has nobody in it yet.
 */
import type { Edition } from '../en'

export const aebChamps = {
  'champs.rank': 'المرتبة',
  'champs.player': 'اللاعب',
  'champs.description': 'الترتيب بنقاط اللعب، في الألعاب الكل. اربح على الطواول وخوذ نقاطك كل يوم باش تطلع.',
  'champs.you': 'إنت',
  'champs.loading': 'قاعدين نجيبو في الترتيب…',
  'champs.error': 'ما نجّمناش نجيبو الترتيب.',
  'champs.empty': 'حد ما عندو نقاط لعب توّا. خوذ نقاط اليوم وتولّي في الترتيب.',
  'champs.title': 'الأبطال',
  'champs.invite': 'ادعي صحابك',
} satisfies Partial<Edition>
