/*
 * Tunisian texts for the wait while a screen loads, as a title and a description per screen.
 */
import type { Edition } from '../en'

/**
 * Keys come in pairs ending in Title and Description, so a new screen needs both, added to the
 * English edition first because its keys decide what `satisfies` accepts here.
 */
export const aebLoading = {
  'loading.authTitle': 'قاعدين نحلّو في الباب',
  'loading.authDescription': 'نمسحو في الطاولة متاعك.',
  'loading.friendsTitle': 'قاعدين نلمّو في الجماعة',
  'loading.friendsDescription': 'نشوفو شكون تعرف في القهوة.',
  'loading.profileTitle': 'قاعدين نحلّو في البروفيل',
  'loading.profileDescription': 'نحسبو في ربحاتك وسلاسلك.',
  'loading.tableTitle': 'قاعدين نحضّرو في الطاولة',
  'loading.tableDescription': 'الورق قاعد يتفرّق عليك، الطاولة قريب تحضر.',
  'loading.settingsTitle': 'قاعدين نحلّو في الريڨلاج',
  'loading.settingsDescription': 'نجيبو في الجوخ والكارطة.',
} satisfies Partial<Edition>
