/*
 * Holds the English texts as fixed strings and small functions that put in names, counts and
 * points. The inferred type of the whole is the contract for translations, which must offer the
 * same keys and call shapes. Functions that take a count choose singular or plural themselves, so
 * callers pass bare numbers and not phrases.
 */
import { formatMessage } from '@/messages'
import { suitNames } from '@/table/cards/cardDeck'

/**
 * The forms after the second bar are singular and plural: 1 gives "1 card", 3 gives "3 cards".
 */
const cards = (count: number) => formatMessage('{count} {count|card|cards}', { count })
/**
 * Stays inside this module, unlike `cards`, which `table` also exports: Joker counts leave only
 * within finished texts.
 */
const jokers = (count: number) => formatMessage('{count} {count|Joker|Jokers}', { count })

/** The texts of the rami table. */
const table = {
  arrange: 'Your turn · arrange and commit',
  cards,
  chooseJoker: 'Choose the Joker position',
  chooseJokerDescription: 'Only legal positions for this run are shown.',
  clear: 'Clear',
  closeWithDiscard: 'Close with discard',
  closeWithoutDiscard: 'Close hand',
  deal: 'Deal Rami',
  dealDescription: 'Fourteen cards each; the opener gets card 15 and discards first.',
  discard: 'Discard',
  discardFirst: 'Your turn · discard one card',
  draw: 'Your turn · draw a card',
  enterLandscape: 'Play in landscape',
  exitLandscape: 'Leave landscape',
  finishes: (name: string) => `${name} finishes`,
  forfeit: 'The other players left.',
  forfeitWin: 'The other players left, so the match is yours.',
  hand: (count: number) => `${cards(count)} in your hand`,
  landscapeUnavailable: 'Landscape is not available here. Turn your phone on its side.',
  legalExtend: 'Takes your cards',
  legalJoker: 'Trades a Joker',
  matchComplete: 'Match complete',
  // The plus sign is part of the text, so `points` has to be a bare number that isn't negative: -5
  // would read "+-5".
  neverOpened: (points: number) => `Never opened · +${points}`,
  newMeld: 'Lay down',
  nextRound: 'Next round',
  noCards: 'No cards · 0',
  oneRound: 'One round',
  openAt: (points: number) => `Open at ${points} points`,
  // Shows both figures as given: 45 and 71 read "Opening 45 / 71". A total above the floor isn't
  // capped.
  openingProgress: (total: number, floor: number) => `Opening ${total} / ${floor}`,
  openingTurn: (name: string) => `${name} must discard to start the round`,
  restTotal: (points: number) => `Cards left · +${points}`,
  round: (round: number) => `Round ${round}`,
  roundComplete: 'Round complete',
  start: 'Start match',
  stock: (count: number) => `Stock · ${count}`,
  target: 'Target',
  tierce: 'Tierce Sans Joker',
  turn: (name: string) => `${name}'s turn`,
  undo: 'Undo',
  validRun: 'Valid run',
  validSet: 'Valid set',
  waiting: 'Waiting for the next round…',
  winsMatch: (name: string) => `${name} wins the match`,
  yourMelds: 'Your melds',
  zal3a: 'Zal3a',
}

const presets = {
  custom: 'Custom rules',
  quatorze: 'Quatorze',
  simple: 'Simple Rami',
  tunisian: 'Tunisian Classic',
}

/** "Bel tafdhil": who closes with Jokers in hand gives them to the others. `each` is what one costs. */
const tafdhil = {
  title: 'Bel tafdhil',
  confirm: 'Close the round',
  back: 'Back to my hand',
  allGiven: 'Every Joker has a taker',
  // Meant for counts above 0, since `RamiTafdhilChoice` switches to `allGiven` once nothing is
  // left.
  jokersLeft: (count: number) => `${jokers(count)} still to give`,
  // Names the cost of one Joker, not the sum: two at 50 read "2 Jokers" and "+50".
  description: (count: number, each: number) =>
    count === 1
      ? `You close with a Joker. Hand it to an opponent: it adds +${each} to their score this round.`
      : `You close with ${jokers(count)}. Hand each one to an opponent: every Joker adds +${each} to their score this round.`,
  give: (name: string) => `Give ${name} one more Joker`,
  takeBack: (name: string) => `Take one Joker back from ${name}`,
  // The spoken label for the bare number in the stepper, which is why it repeats the name.
  count: (name: string, count: number) => `${name}: ${jokers(count)}`,
  // One Joker has a sentence of its own because verb and pronoun change along with the noun, and
  // `jokers` covers only the noun.
  hintDrop: (count: number) =>
    count === 1
      ? 'Close now and your Joker is dropped: nobody pays for it'
      : `Close now and your ${jokers(count)} are dropped: nobody pays for them`,
  // No taker is named, so the cost stays per Joker: two at 50 read "+50 each".
  hintGive: (count: number, each: number) =>
    count === 1
      ? `Close now and hand your Joker to an opponent: +${each}`
      : `Close now and hand out your ${jokers(count)}: +${each} each`,
  // Here one opponent takes them all, so the cost is multiplied: two at 50 read "+100".
  hintGiveTo: (count: number, each: number, name: string) =>
    `Close now and ${name} takes your ${count === 1 ? 'Joker' : jokers(count)}: +${count * each}`,
  // `points` is printed as it comes, so the caller must pass the total and not the cost of one
  // Joker.
  received: (count: number, points: number) => `Bel tafdhil · ${jokers(count)} · +${points}`,
  gave: (count: number) => `Gave ${jokers(count)} away`,
  dropped: (count: number) => `${jokers(count)} dropped · nobody pays`,
  badge: (points: number) => `Bel tafdhil +${points}`,
}

/**
 * The suit names come from the shared deck, while a translation brings its own under the same
 * keys.
 */
export const englishCopy = { table, presets, tafdhil, suits: suitNames }

/**
 * Taken from the value, so a text added above becomes a type error in each translation that lacks
 * it. Without `as const` the strings widen to `string`, which leaves translations free in their
 * wording.
 */
export type RamiCopy = typeof englishCopy
