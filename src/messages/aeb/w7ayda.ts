/*
 * Tunisian error texts for the W7ayda table, covering the start of a round, the moves within it
 * and a lost connection.
 */
import type { Edition } from '../en'

/**
 * Most of these name the exact cause, such as a card that isn't in the hand or a turn that isn't
 * the player's. `moveFailed` and `startFailed` give no cause, so they suit a failure that none of
 * the precise texts describes.
 */
export const aebW7ayda = {
  'w7ayda.error.cannotDraw': 'ما تنجّمش تهز توّا.',
  'w7ayda.error.cardMissing': 'الورقة هاذي موش في يدّك.',
  'w7ayda.error.cardNotPlayable': 'الورقة هاذي ما تتلعبش توّا.',
  'w7ayda.error.chooseColor': 'اختار لون.',
  'w7ayda.error.choosePlayer': 'اختار لاعب آخر.',
  'w7ayda.error.drawFourResponse': 'اختار كيفاش تجاوب على الـ+4.',
  'w7ayda.error.hostOnlyDeal': 'كان مولى الطاولة يفرّق الوحيدا.',
  'w7ayda.error.invalidCard': 'اختار ورقة وحيدا صحيحة.',
  'w7ayda.error.invalidTurn': 'الدالة هاذي ما تمشيش.',
  'w7ayda.error.moveFailed': 'الورقة ما تلعبتش في الوحيدا.',
  'w7ayda.error.mustPlayDrawn': 'الورقة اللي هزّيتها لازم تلعبها.',
  'w7ayda.error.notPlaying': 'الطاولة هاذي ما تلعبش توّا.',
  'w7ayda.error.notYourTurn': 'موش دالتك.',
  'w7ayda.error.roomMissing': 'ما لقيناش طاولة الوحيدا.',
  'w7ayda.error.startFailed': 'ما نجّمناش نبداو الوحيدا.',
  'w7ayda.error.startFirst': 'ابدا طرح الوحيدا قبل.',
  'w7ayda.error.tableNotFull': 'طاولة الوحيدا مازالت ما تعبّاتش.',
  'w7ayda.error.unreachable': 'ما نجّمناش نوصلو لطاولة الوحيدا. ثبّت في الكونكسيون وعاود جرّب.',
  'w7ayda.error.wrongGame': 'الطاولة هاذي موش متاع وحيدا.',
} satisfies Partial<Edition>
