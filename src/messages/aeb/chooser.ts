/*
 * Tunisian Arabic texts for the choice between playing and running a café. Both sides have the
 * same four parts, eyebrow, title, text and call to action, so a change to one usually needs its
 * counterpart.
 */
import type { Edition } from '../en'

export const aebChooser = {
  'chooser.title': 'جاي تلعب، ولا عندك قهوة؟',
  'chooser.lead': 'كل واحد وركنو، وتنجّم تبدّل وقت اللي تحب.',
  'chooser.playerEyebrow': 'للّاعبين',
  'chooser.playerTitle': 'جاي نلعب',
  'chooser.playerText': 'شكبّة ورامي وبلوت ووحيدا مع الجماعة، أونلاين ولا في قهوة قريب منّك.',
  'chooser.playerCta': 'شد بلاصة',
  'chooser.ownerEyebrow': 'للقهاوي',
  'chooser.ownerTitle': 'عندي قهوة',
  'chooser.ownerText': 'منيو بالـQR، كوموندات من الطاولة طول، وصفحة لقهوتك، وتبدا بعرض ترحيب.',
  'chooser.ownerCta': 'اكتشف Tarvelo Coffee',
  'chooser.footerLabel': 'زيد اعرف على Tarvelo',
} satisfies Partial<Edition>
