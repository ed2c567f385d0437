/*
 * Checks which prop `tableProp` places for a game, a number of players and a width, mostly right
 * at the steps: 639 and 640, 1023 and 1024.
 */
import { expect, test } from 'vitest'
import { tableProp } from './tableProp'

// The rami rows with four players show the pad missing at 1023 and back at 1024. With three
// players it is there even at 400.
test.each([
  {
    game: 'chkobba',
    players: 2,
    width: 639,
    prop: { kind: 'coffee', size: 56, x: { right: 8 }, y: { bottom: 8 } },
  },
  {
    game: 'chkobba',
    players: 4,
    width: 640,
    prop: { kind: 'coffee', size: 72, x: { right: 16 }, y: { bottom: 12 } },
  },
  {
    game: 'belote',
    players: 4,
    width: 1024,
    prop: { kind: 'mintTea', size: 64, x: { left: 8 }, y: { top: 8 } },
  },
  {
    game: 'rami',
    players: 3,
    width: 400,
    prop: { kind: 'scorePad', size: 56, x: { right: 8 }, y: { top: 6 } },
  },
  { game: 'rami', players: 4, width: 1023, prop: null },
  {
    game: 'rami',
    players: 4,
    width: 1024,
    prop: { kind: 'scorePad', size: 80, x: { right: 8 }, y: { top: 6 } },
  },
  { game: 'w7ayda', players: 2, width: 2000, prop: null },
] as const)('$game for $players in a window of $width', ({ game, players, width, prop }) => {
  expect(tableProp(game, players, width)).toEqual(prop)
})
