/*
 * Tunisian descriptions of the pictures, worded for someone who can't see them. A text describes
 * one particular picture, so replacing the picture means rewriting it.
 */
import type { Edition } from '../en'

export const aebPhoto = {
  'photo.cafesDay': 'زوز صحاب يلعبو الكارطة بحذا باب أزرق متاع قهوة، في ضو النهار',
  'photo.cafesNight': 'صحاب ملمومين تحت الفنارات في تيراس قهوة، في الليل',
  'photo.gamesTable': 'طاولة رخام من فوق، عليها ثلاثة ورقات، تاي بالنعناع، قهوة وتمر',
  'photo.appPlate': 'شاب يتبسّم لتليفونو في قهوة، في العشية',
  'photo.appScreen': 'صفحة الدار متاع لاعب في Tarvelo، مثال',
} satisfies Partial<Edition>
