import { formatMessage } from '@/messages'

/** The texts of the rami table. */
export const ramiTableCopy = {
  arrange: 'Your turn · arrange and commit',
  chooseJoker: 'Choose the Joker position',
  chooseJokerDescription: 'Only legal positions for this run are shown.',
  clear: 'Clear',
  closeWithDiscard: 'Close with discard',
  closeWithoutDiscard: 'Close hand',
  discard: 'Discard',
  discardFirst: 'Your turn · discard one card',
  draw: 'Your turn · draw a card',
  enterLandscape: 'Play in landscape',
  exitLandscape: 'Leave landscape',
  forfeit: 'The other players left.',
  forfeitWin: 'The other players left, so the match is yours.',
  landscapeUnavailable: 'Landscape is not available here. Turn your phone on its side.',
  legalExtend: 'Takes your cards',
  legalJoker: 'Trades a Joker',
  matchComplete: 'Match complete',
  newMeld: 'Lay down',
  nextRound: 'Next round',
  noCards: 'No cards · 0',
  oneRound: 'One round',
  roundComplete: 'Round complete',
  tierce: 'Tierce Sans Joker',
  undo: 'Undo',
  waiting: 'Waiting for the next round…',
  yourMelds: 'Your melds',
} as const

export const cardCount = (count: number) => formatMessage('{count} {count|card|cards}', { count })

export const presetLabels = {
  custom: 'Custom rules',
  quatorze: 'Quatorze',
  simple: 'Simple Rami',
  tunisian: 'Tunisian Classic',
}

const jokerCount = (count: number) => formatMessage('{count} {count|Joker|Jokers}', { count })

/** "Bel tafdhil": who closes with Jokers in hand gives them to the others. `each` is what one costs. */
export const ramiTafdhilCopy = {
  title: 'Bel tafdhil',
  confirm: 'Close the round',
  back: 'Back to my hand',
  allGiven: 'Every Joker has a taker',
  jokersLeft: (count: number) => `${jokerCount(count)} still to give`,
  description: (count: number, each: number) =>
    count === 1
      ? `You close with a Joker. Hand it to an opponent: it adds +${each} to their score this round.`
      : `You close with ${jokerCount(count)}. Hand each one to an opponent: every Joker adds +${each} to their score this round.`,
  give: (name: string) => `Give ${name} one more Joker`,
  takeBack: (name: string) => `Take one Joker back from ${name}`,
  count: (name: string, count: number) => `${name}: ${jokerCount(count)}`,
  hintDrop: (count: number) =>
    count === 1
      ? 'Close now and your Joker is dropped: nobody pays for it'
      : `Close now and your ${jokerCount(count)} are dropped: nobody pays for them`,
  hintGive: (count: number, each: number) =>
    count === 1
      ? `Close now and hand your Joker to an opponent: +${each}`
      : `Close now and hand out your ${jokerCount(count)}: +${each} each`,
  hintGiveTo: (count: number, each: number, name: string) =>
    `Close now and ${name} takes your ${count === 1 ? 'Joker' : jokerCount(count)}: +${count * each}`,
  received: (count: number, points: number) => `Bel tafdhil · ${jokerCount(count)} · +${points}`,
  gave: (count: number) => `Gave ${jokerCount(count)} away`,
  dropped: (count: number) => `${jokerCount(count)} dropped · nobody pays`,
  badge: (points: number) => `Bel tafdhil +${points}`,
}
