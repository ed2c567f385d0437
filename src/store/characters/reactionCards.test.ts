/*
 * Pins down which action each card offers and whether it can be pressed, by changing one or two
 * facts about a regular shopper per case. The result is written as a line of words, so a whole row
 * of buttons is compared at once.
 */
import { expect, test } from 'vitest'
import { reactionCards, type Shopper } from './reactionCards'

/**
 * With 5000 points two characters can be unlocked and with 4999 neither, so these cases also fix
 * both prices at 5000.
 */
const regular: Shopper = {
  signedIn: true,
  balance: 5000,
  owned: ['sahha'],
  pending: null,
  sound: true,
  unavailable: false,
}

// The buttons of Sahha, Yalla and Ya latif; those in brackets can't be pressed.
test.each<[string, Partial<Shopper>, string]>([
  ['exactly the price is enough', {}, '(owned) unlock unlock'],
  ['a point short', { balance: 4999 }, '(owned) (short) (short)'],
  ['one unlock at a time', { pending: 'yala' }, '(owned) (unlocking) (unlock)'],
  ['the new balance comes before the answer', { pending: 'yala', balance: 0 }, '(owned) (unlocking) (short)'],
  ['the balance is on its way', { balance: null }, '(owned) (unlock) (unlock)'],
  ['the collection is on its way', { owned: undefined, balance: 0 }, '(unlock) (unlock) (unlock)'],
  ['what is cached could not be confirmed', { unavailable: true }, '(owned) (unlock) (unlock)'],
  ['a guest can always sign in', { signedIn: false, unavailable: true }, 'signIn signIn signIn'],
])('%s', (_, changes, buttons) => {
  // Only the first three cards are compared, so the order of the catalogue matters here.
  const cards = reactionCards({ ...regular, ...changes }).slice(0, 3)
  expect(cards.map(({ action, disabled }) => (disabled ? `(${action})` : action)).join(' ')).toBe(buttons)
})
