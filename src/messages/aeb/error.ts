/*
 * Tunisian Arabic error texts, most of them telling the player what happened and some what to do
 * next. The one for `wrongGame` names chkobba in its own words, without a placeholder.
 */
import type { Edition } from '../en'

export const aebError = {
  'error.roomEnded': 'الطاولة هاذي وفات.',
  'error.configuration': 'سرفيس اللعب موش حاضر.',
  'error.invalidCode': 'اكتب كود طاولة صحيح.',
  'error.generic': 'صارت حاجة موش عادية. عاود جرّب.',
  'error.updateRequired': 'النسخة هاذي من Tarvelo قديمة برشا على اللعب. اعمل ميزاجور باش تكمّل.',
  'error.roomUnavailable': 'الطاولة هاذي موش متوفّرة.',
  'error.wrongGame': 'الطاولة هاذي موش متاع شكبّة.',
  'error.sitFirst': 'اقعد على الطاولة قبل.',
  'error.playMove': 'الورقة هاذي ما تلعبتش. عاود جرّب.',
} satisfies Partial<Edition>
