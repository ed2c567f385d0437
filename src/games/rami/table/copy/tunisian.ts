/*
 * Gives the same texts in Tunisian Arabic, in the shape set by `RamiCopy`. Parameter types are
 * inferred from that type, so the functions need no annotations. Counted cards and Jokers go
 * through `counted`, which fixes the locale in one place, and each template puts names and figures
 * where the Arabic sentence wants them.
 */
import { formatMessage } from '@/messages'
import type { RamiCopy } from './english'

/**
 * The value is always called `count` here, so a template must use that placeholder. `openAt`
 * speaks of `points` and therefore calls `formatMessage` itself, with the same locale.
 */
const counted = (template: string, count: number) => formatMessage(template, { count }, 'aeb-TN')
/**
 * The forms stand in the same order as in English: singular ورقة, then plural ورقات.
 */
const cards = (count: number) => counted('{count} {count|ورقة|ورقات}', count)
/**
 * Several sentences below use this only for counts other than 1 and write the single Joker out in
 * words.
 */
const jokers = (count: number) => counted('{count} {count|جوكر|جوكرات}', count)

/**
 * The annotation turns a missing or misspelt key into a type error. Only the values are
 * translated; the keys are what the code looks texts up by.
 */
export const tunisianCopy: RamiCopy = {
  table: {
    arrange: 'دالتك · رتّب ورقك والعب',
    cards,
    chooseJoker: 'اختار بلاصة الجوكر',
    chooseJokerDescription: 'هنا تلقى كان البلايص اللي يمشيو في السويتة هاذي.',
    clear: 'نحّي الاختيار',
    closeWithDiscard: 'ارمي وسكّر',
    closeWithoutDiscard: 'سكّر',
    deal: 'فرّق الرامي',
    dealDescription: 'أربعطاش ورقة لكل واحد؛ واللي يبدا ياخذ الورقة 15 ويرمي هو الأول.',
    discard: 'ارمي',
    discardFirst: 'دالتك · ارمي ورقة',
    draw: 'دالتك · هز ورقة',
    enterLandscape: 'العب بالعرض',
    exitLandscape: 'ارجع العب بالطول',
    finishes: name => `${name} سكّر`,
    forfeit: 'اللاعبين الباقين خرجو.',
    forfeitWin: 'اللاعبين الباقين خرجو، والطرح ليك.',
    hand: count => `${cards(count)} في يدّك`,
    landscapeUnavailable: 'اللعب بالعرض موش متوفّر هنا. دوّر تليفونك على جنبو.',
    legalExtend: 'تاخذ ورقك',
    legalJoker: 'تبدّل جوكر',
    matchComplete: 'وفى الطرح',
    neverOpened: points => `ما نزلش · +${points}`,
    newMeld: 'نزّل',
    nextRound: 'الدور الجاي',
    noCards: 'من غير ورق · 0',
    oneRound: 'دور واحد',
    // The one text here that counts points with a noun. The preposition بـ is joined to the
    // figure, so no space belongs between them.
    openAt: points => formatMessage('النزول بـ{points} {points|نقطة|نقاط}', { points }, 'aeb-TN'),
    // Both arguments are numbers, so swapping them would pass the type checker and show the floor
    // as the total.
    openingProgress: (total, floor) => `النزول ${total} / ${floor}`,
    openingTurn: name => `${name} لازم يرمي ورقة باش يبدا الدور`,
    restTotal: points => `ورق باقي · +${points}`,
    round: round => `الدور ${round}`,
    roundComplete: 'وفى الدور',
    start: 'ابدا الطرح',
    stock: count => `الطالون · ${count}`,
    target: 'الهدف',
    tierce: 'تيرس من غير جوكر',
    turn: name => `دالة ${name}`,
    undo: 'رجّع',
    validRun: 'سويتة صحيحة',
    validSet: 'كاري صحيح',
    waiting: 'نستنّاو في الدور الجاي…',
    winsMatch: name => `${name} ربح الطرح`,
    yourMelds: 'تركيباتك',
    zal3a: 'زلعة',
  },

  presets: {
    custom: 'قوانين على كيفك',
    quatorze: 'كاتورز',
    simple: 'رامي سامبل',
    tunisian: 'كلاسيك تونسي',
  },

  tafdhil: {
    title: 'بالتفضيل',
    confirm: 'سكّر الدور',
    back: 'ارجع لورقي',
    allGiven: 'كل جوكر لقى مولاه',
    jokersLeft: count => `باقي ${jokers(count)} من غير مولى`,
    // For one Joker the word stands without a figure; otherwise the counted phrase takes its
    // place. In both branches `each` is the cost of a single Joker.
    description: (count, each) =>
      count === 1
        ? `تسكّر وجوكر في يدّك. أعطيه لخصم: يتزادلو +${each} في الدور هاذا.`
        : `تسكّر و${jokers(count)} في يدّك. فرّقهم على الخصوم: كل جوكر يزيد لمولاه +${each} في الدور هاذا.`,
    // The preposition لـ is written against the name, so a space before the placeholder would
    // split the word.
    give: name => `زيد جوكر لـ${name}`,
    takeBack: name => `رجّع جوكر من عند ${name}`,
    count: (name, count) => `${name}: ${jokers(count)}`,
    // Only the words for the Jokers differ between one and several, so the choice sits inside a
    // single template where English has two sentences.
    hintDrop: count => `سكّر توّا وطيّش ${count === 1 ? 'الجوكر متاعك' : jokers(count)}: حتى واحد ما يخلّص`,
    // The closing words على كل جوكر mean "on each Joker": two at 50 still read +50 here.
    hintGive: (count, each) =>
      count === 1
        ? `سكّر توّا وأعطي الجوكر متاعك لخصم: +${each}`
        : `سكّر توّا وفرّق ${jokers(count)} على الخصوم: +${each} على كل جوكر`,
    // The named opponent takes them all, so three Jokers at 50 read +150. Keep the product in step
    // with the English text, or the two languages would promise different scores.
    hintGiveTo: (count, each, name) =>
      `سكّر توّا و${name} ياخذ ${count === 1 ? 'الجوكر متاعك' : jokers(count)}: +${count * each}`,
    // `points` is the finished total, as in English; multiplying it by `count` here would charge
    // the Jokers twice.
    received: (count, points) => `بالتفضيل · ${jokers(count)} · +${points}`,
    // The text doesn't say who gave, so it has to stand where the player is already named.
    gave: count => `عطى ${jokers(count)}`,
    dropped: count => `طيّش ${jokers(count)} · حتى واحد ما يخلّص`,
    badge: points => `بالتفضيل +${points}`,
  },

  suits: { c: 'بسطوني', d: 'ديناري', h: 'كوبّة', s: 'سبّاطة' },
}
