/*
 * Turns refusal sentences into what players read. `ramiRefusal` tries the one sentence with
 * wording of its own, then the opening sentence with its number, then the table of exact
 * sentences, and at last hands the input back. The sentence itself is the key, so changing a
 * single character where it is raised makes the lookup miss, and the player sees the raw sentence.
 * Several sentences may share a message key. The notice at the end is looked up once, when the
 * module loads.
 */
import { type MessageKey, t } from '@/messages'

/** Engine, draft and server refuse with the same sentences; these are the message keys that players read instead. */
const refusals: Record<string, MessageKey> = {
  'A Joker cannot be discarded.': 'rami.error.jokerDiscard',
  'A meld needs at least three cards.': 'rami.error.meldTooShort',
  'A meld needs two natural cards and at most one Joker.': 'rami.error.tooManyJokers',
  'A selected meld card is unavailable.': 'rami.error.cardGone',
  'A set cannot repeat a suit.': 'rami.error.repeatedSuit',
  'An extension card is unavailable.': 'rami.error.cardGone',
  'Bel tafdhil is off at this table.': 'rami.error.tafdhilOff',
  'Choose a table meld first.': 'rami.error.chooseTableMeld',
  'Choose a valid Joker replacement.': 'rami.error.selectNaturalCard',
  'Choose a valid Joker value for this set.': 'rami.error.jokerSetValue',
  'Choose an existing meld to extend.': 'rami.error.chooseTableMeld',
  'Choose one card to discard.': 'rami.error.chooseDiscard',
  "Choose the Joker's position in this run.": 'rami.error.jokerPosition',
  'Discard one card to start the round.': 'rami.error.discardToStart',
  'Draw a card before arranging your hand.': 'rami.error.drawFirst',
  'Every card must be part of a valid meld to finish.': 'rami.error.allCardsMelded',
  'Give each Joker to an opponent at this table.': 'rami.error.giftRecipient',
  'Give every Joker you keep to an opponent.': 'rami.error.giftEveryJoker',
  'It is not time to draw a card.': 'rami.error.notDrawTime',
  'Jokers can only be given when you close.': 'rami.error.giftNeedsFinish',
  'Lay all four suits of a set to take its Joker.': 'rami.error.setJokerNeedsAllSuits',
  'Meld every card except your closing discard.': 'rami.error.meldAllButDiscard',
  'Open with your own melds before changing the table.': 'rami.error.openFirst',
  'Open your hand before finishing.': 'rami.error.openBeforeFinish',
  'Select a natural card that can replace a table Joker.': 'rami.error.selectNaturalCard',
  'Select the exact natural card for a table Joker.': 'rami.error.exactNaturalCard',
  'That discard is not in your hand.': 'rami.error.discardNotInHand',
  'That natural card does not match the Joker.': 'rami.error.exactNaturalCard',
  'The discard must be used in a meld, but no stock card is available.': 'rami.error.discardNeedsStock',
  'The discard pile is empty.': 'rami.error.discardEmpty',
  'The discard was returned because it must be melded; a stock card was drawn instead.':
    'rami.error.discardReturned',
  'The picked discard could not be restored.': 'rami.error.discardNeedsStock',
  'The replacement would break its meld.': 'rami.error.replacementBreaksMeld',
  'The stock is empty.': 'rami.error.stockEmpty',
  'The timed turn has no legal discard.': 'rami.error.noActiveTurn',
  'There is no active Rami turn.': 'rami.error.noActiveTurn',
  'Those cards do not extend that meld.': 'rami.error.doesNotExtend',
  'Those cards do not extend the selected meld.': 'rami.error.doesNotExtend',
  'Those cards do not make a valid meld.': 'rami.error.invalidMeld',
  'Throw one card to close with Jokers in hand.': 'rami.error.closeKeepsJokers',
  'Use your final card as the closing discard instead.': 'rami.error.useFinalCard',
  'You can only give a Joker you are keeping.': 'rami.error.giftNotKept',
  'You cannot close yet. Undo a card you laid to keep one to throw.': 'rami.error.keepCardToThrow',
  'You cannot return the discard you just picked up.': 'rami.error.cannotReturnDiscard',
  'You need one Tierce Sans Joker to finish.': 'rami.error.needTierce',
}

/**
 * The number varies, so this sentence cannot be a key of the table. The anchors demand the whole
 * sentence and the group takes the digits: 72 from "Your first meld needs 72 points." Without a
 * `g` flag `exec` keeps no position between calls, so the constant can be shared.
 */
const shortOpening = /^Your first meld needs (\d+) points\.$/

/** A refusal without a message key is shown as it came. */
export function ramiRefusal(message: string): string {
  // At the table the player can see the meld, and is told what to do.
  if (message === 'That card still fits a meld on the table.') {
    // This sentence has no entry in the table, so without this early return it would be shown as
    // it came.
    return 'That card fits a meld on the table. Tap the meld to add it.'
  }
  // `exec` gives null for any other sentence, which the optional chain turns into undefined, so
  // the next check falls through to the table.
  const points = shortOpening.exec(message)?.[1]
  if (points) return t('rami.error.openingPoints', { points })
  // `refusals['constructor']` would find an inherited function and pass it to `t` as a key. The
  // own-key check prevents that, and the word comes back unchanged.
  return Object.hasOwn(refusals, message) ? t(refusals[message]) : message
}

/** The engine took the picked discard back. */
export const ramiReplacedDiscardNotice = t('rami.error.discardReturned')
