/*
 * Tunisian Arabic texts about the brand: its card decks, table felts and tagline. A key unknown to
 * `Edition` fails to compile, but one left out does not.
 */
import type { Edition } from '../en'

export const aebBrand = {
  'brand.title': 'هويّة Tarvelo',
  'brand.description': 'اسم Tarvelo والكارطة والجوخ والألوان، حاضرين للاستعمال.',
  'brand.deckTitle': 'كارطة القهوة',
  'brand.deckDescription': 'كل ورقة مصوّرة خصّيصا لـTarvelo، من السبعة الحيّة للريّات.',
  'brand.deckAmazigh': 'الكارطة الأمازيغية',
  'brand.felts': 'جوخ الطواول',
  'brand.tagline': 'كارطة تونسية، على كيفك.',
} satisfies Partial<Edition>
