/*
 * Tunisian texts for stopping the newsletter or turning it back on, with the outcome of either
 * choice.
 */
import type { Edition } from '../en'

/**
 * {email} is joined to the preposition before it, so no space belongs between them. The opt-out
 * hint promises that sign-in codes, password resets and support replies keep arriving, so it has
 * to change if that stops being true.
 */
export const aebNewsletter = {
  'newsletter.eyebrow': 'النيوزلاتر',
  'newsletter.unsubscribeTitle': 'أخبار القهوة',
  'newsletter.unsubscribeDescription': 'اختار كان تحب النيوزلاتر متاعنا تقعد توصلك.',
  'newsletter.stillSubscribed':
    'النيوزلاتر توصل لـ{email}. وقّفها وقت اللي تحب، وتنجّم ترجّعها من نفس اللينك هاذا.',
  'newsletter.alreadyUnsubscribed': 'النيوزلاتر ما عادش توصل لـ{email}.',
  'newsletter.optOut': 'وقّف النيوزلاتر',
  'newsletter.optOutHint':
    'الإيمايلات اللي يلزمو للكونت يقعدو يوصلوك: كودات الدخول، تبديل المودباس، وأجوبة المساعدة.',
  'newsletter.optIn': 'رجّعهالي',
  'newsletter.optInHint': 'بدّلت رايك؟ خبّينالك الكرسي.',
  'newsletter.optOutDone': 'باهي، النيوزلاتر توقف هنا.',
  'newsletter.optInDone': 'مرحبا بيك من جديد، النيوزلاتر رجعت.',
  'newsletter.actionFailed': 'ما نجّمناش نسجّلو اختيارك. عاود جرّب.',
  'newsletter.unknownToken':
    'اللينك هاذا ما عادش يمشي: تستعمل ديجا، ولا الكونت متاعو تسكّر. استعمل اللينك اللي في آخر نيوزلاتر.',
} satisfies Partial<Edition>
