/*
 * Pins down how far bots stray from their best choice and which names they get at a table.
 */
import { expect, test } from 'vitest'
import {
  assignBotRoster,
  botSeatIdentity,
  pickBotChoice,
  practicePartnerSeat,
  type BotDifficulty,
} from './difficulty'

// The columns are difficulty, number of choices, draws, place taken and draws used. On medium with
// 5 choices, 0.1 is below the chance of 0.2, so the bot strays. Its reach is 3, and 0.49 leads to
// 1 + floor(0.49 * 2) = 1, while 0.999 leads to 2.
test.each<[BotDifficulty, number, number[], number, number]>([
  ['hard', 5, [0], 0, 1],
  ['easy', 1, [], 0, 0],
  ['medium', 2, [0.1, 0.99], 1, 2],
  ['medium', 5, [0.1, 0.49], 1, 2],
  ['medium', 5, [0.1, 0.999], 2, 2],
  ['easy', 5, [0.1, 0.999], 4, 2],
  ['easy', 5, [0.55], 0, 1],
])(
  'a bot on %s with %i choices and the draws %o takes choice %i',
  (difficulty, count, draws, place, used) => {
    let drawn = 0
    const choices = Array.from({ length: count }, (_, index) => index)
    expect(pickBotChoice(choices, difficulty, () => draws[drawn++])).toBe(place)
    expect(drawn).toBe(used)
  },
)

/**
 * A draw of 0 strays on easy and lands right behind the best choice.
 */
const stray = () => 0

test('a stray to "no" is an answer, one to nothing is not', () => {
  expect(pickBotChoice([true, false], 'easy', stray)).toBe(false)
  expect(pickBotChoice(['best', null], 'easy', stray)).toBe('best')
  expect(pickBotChoice([], 'easy', stray)).toBeNull()
})

const names = (seats: number[]) => seats.slice(1).map(seat => botSeatIdentity(seat).name)

test('the chosen partner sits across, the others fill up in order, and copies are told apart', () => {
  const partnerSeat = practicePartnerSeat('belote', 4)
  expect(names(assignBotRoster({ players: 4, partnerBotIndex: 3, partnerSeat }))).toEqual([
    '3am Didoz',
    'ansa Duriv',
    'madame Fadhila',
  ])
  expect(practicePartnerSeat('chkobba', 2)).toBeUndefined()
  // Seat 9 has identity 9: 9 % 4 = 1 is madame Fadhila, and floor(9 / 4) = 2 makes her the third.
  expect(names(assignBotRoster({ players: 10, partnerBotIndex: 1 })).at(-1)).toBe('madame Fadhila 3')
})
