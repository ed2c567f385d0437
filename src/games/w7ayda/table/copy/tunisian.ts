/*
 * Holds the table's texts in Tunisian Arabic under the same keys as the English ones, so either
 * set can serve wherever a UnoCopy is expected. Fixed texts are plain strings; those that name a
 * player or an amount are functions which build the sentence. Numbers of cards go through one
 * helper, because the noun changes with the count.
 */
import { formatMessage } from '@/messages'
import type { UnoCopy } from './english'

/** One, two, three to ten and all above are counted in four ways. */
function cards(count: number): string {
  // One and two are said in words without a digit.
  if (count === 1) return 'ورقة وحدة'
  if (count === 2) return 'زوز ورقات'
  // 5 takes the plural after the digit and 11 the singular. Zero fails the lower bound and takes
  // the singular as well.
  return count >= 3 && count <= 10 ? `${count} ورقات` : `${count} ورقة`
}

/**
 * The type makes a missing key or a wrong parameter a compile error, so a text added to UnoCopy
 * has to be added here too.
 */
export const tunisianCopy: UnoCopy = {
  activeColor: 'اللون الحالي',
  call: 'قول وحيدا',
  called: 'الوحيدا حاضرة',
  cards: 'ورقات',
  catch: 'شدّو بالوحيدا +2',
  challenge: 'تحدّاه',
  challengeHelp: 'تحدّاه كان عندو ورقة باللون الحالي وقت اللي لعب الـ+4.',
  clockwise: 'مع الساعة',
  dealt: 'الكارطة تفرّقت',
  decline: 'من غير تحدّي',
  direction: 'الاتجاه',
  dismiss: 'نحّي الرسالة',
  draw: 'هز',
  jumpIn: 'دخول في الوسط',
  oneHand: 'دور واحد',
  pass: 'عدّي',
  played: 'ورقة تلعبت',
  required: 'لازم تتلعب',
  reverse: 'عكس الساعة',
  round: 'الدور',
  start: 'فرّق الكارطة',
  target: 'الهدف',

  red: 'أحمر',
  blue: 'أزرق',
  green: 'أخضر',
  gold: 'ذهبي',

  chooseColor: 'اختار لون',
  choosePlayer: 'اختار لاعب',
  completeMove: 'كمّل لعبتك',
  confirmMove: 'العب الورقة',
  moveHelp: 'أكّد شنوّة تطلب الورقة هاذي.',
  randomColor: 'لون بالزهر',

  coachCall: 'حضّر الوحيدا، ومبعد العب ورقة ضاوية.',
  coachCatch: player => `${player} نسى يقول وحيدا. شدّو توّا!`,
  coachChallenge: 'اختار كان تحب تتحدّى الـ+4.',
  coachChoose: 'اختار ورقة ضاوية، ولا هز.',
  coachDraw: 'حتّى ورقة ما تمشي. هز من الطالون.',
  coachDrawnOptional: 'العب الورقة المعلّمة، ولا عدّي.',
  coachDrawnRequired: 'العب الورقة المعلّمة باش تكمّل.',
  coachJump: 'ادخل في الوسط بورقة ضاوية، ولا استنّى دالتك.',
  // The helper gives number and noun together, so the sentence must not add a noun of its own.
  coachPenalty: count => `هز ${cards(count)} ولا زيد فوقهم ورقة ضاوية.`,
  coachWaiting: player => `ثبّت في الطاولة، ${player} قاعد يلعب.`,

  illegalBusy: 'استنّى اللعبة هاذي توفى.',
  illegalDrawn: 'كان الورقة اللي هزّيتها توّا تتلعب.',
  illegalMatch: 'واتي اللون، ولا الرقم، ولا العلامة.',
  illegalPenalty: 'زيد ورقة كيفها ولا هز الورق.',

  // The penalty of two cards is written into the sentence; no count is passed in.
  announceCatch: (catcher, caught) => `${catcher} شد ${caught}. زوز ورقات عقوبة.`,
  // Six is spelled out here, while other counts go through the helper: 10 becomes the digits with
  // the plural noun.
  announceChallengeFailed: (player, count) =>
    `${player} خسر التحدّي. ${count === 6 ? 'ستّة ورقات' : cards(count)} عقوبة.`,
  announceChallengeWon: player => `${player} ربح التحدّي. العقوبة رجعت على مولاها.`,
  announceDeal: 'كل لاعب خذا سبعة ورقات.',
  announceDraw: (player, count) => `${player} هز ${cards(count)}.`,
  announceDrawPass: (player, count) => `${player} هز ${cards(count)} وعدّى.`,
  announcePass: player => `${player} عدّى.`,
  announcePlay: player => `${player} لعب ورقة.`,
  announceReverse: 'الاتجاه تبدّل.',
  announceW7ayda: player => `${player} قال وحيدا.`,
  announceWinner: player => `${player} ربح الدور.`,

  nextRound: 'الدور الجاي',
  roundWinner: 'رابح الدور',
  waitingNextRound: 'نستنّاو في مولى الطاولة يبدا الدور الجاي…',
  // The points are passed by name, and that name must match the one in the braces, both for the
  // number and for the choice of its noun. The locale is given here because this text is Tunisian
  // whatever language the application runs in.
  winnerScore: points => formatMessage('+{points} {points|نقطة|نقاط} في الدور هاذا', { points }, 'aeb-TN'),
}
