/*
 * Runs each sample action through the spoken announcement, the cue over the table and the haptic,
 * so that the three are checked against the same event. The viewer is Amira in seat 0, and Sami in
 * seat 1 acts unless a case says otherwise. The viewer's hand counts before and after the action
 * feed the number of cards drawn, which both the announcement and the haptic use.
 */
import { expect, test } from 'vitest'
import type { W7aydaLastAction } from '../matchSchema'
import { noon, pack } from '../testPosition'
import { w7aydaCue } from './cue'
import { w7aydaAnnouncement, w7aydaOutcomeHaptic, w7aydaViewerDrew } from './feedback'

const players = [
  { seatIndex: 0, displayName: 'Amira' },
  { seatIndex: 1, displayName: 'Sami' },
]
/**
 * The ids are taken by position, so the names on the next line must keep the order of this list.
 */
const discardPile = pack().take('red-5 wild4 baddel red-reverse')
const [number, wild4, baddel, reverse] = discardPile.map(({ id }) => id)

/**
 * The hand counts are the viewer's, and "feels" is null where no haptic is expected.
 */
type Case = Partial<W7aydaLastAction> & {
  before?: number
  now?: number
  says: string
  cue: string
  feels: string | null
}

/**
 * Some cases hold two rules against each other: a reverse that wins is told only as a win, and a
 * swap that takes the viewer from 2 cards to 6 does not count as drawing.
 */
const cases: Case[] = [
  {
    cardId: wild4,
    chosenColor: 'blue',
    effects: ['penalty'],
    says: 'Sami played Wild +4 and chose Blue.',
    cue: '+4 · Blue',
    feels: null,
  },
  {
    cardId: number,
    effects: ['w7ayda_called'],
    says: 'Sami played Red 5. Sami called W7ayda.',
    cue: 'W7ayda!',
    feels: null,
  },
  {
    cardId: baddel,
    chosenColor: 'red',
    targetSeat: 0,
    effects: ['swap'],
    before: 2,
    now: 6,
    says: 'Sami played Baddel and chose Red. Sami swapped hands with Amira.',
    cue: 'Baddel!',
    feels: null,
  },
  {
    cardId: reverse,
    effects: ['reverse', 'round_won'],
    says: 'Sami won the round.',
    cue: 'Sami won the round.',
    feels: 'warning',
  },
  {
    kind: 'catch',
    targetSeat: 0,
    drawCount: 2,
    effects: ['w7ayda_caught', 'penalty'],
    before: 1,
    now: 3,
    says: 'Sami caught Amira. Two-card penalty. You drew 2 cards.',
    cue: 'W7ayda +2',
    feels: 'error',
  },
  {
    kind: 'challenge',
    drawCount: 10,
    effects: ['challenge_failed', 'penalty'],
    says: "Sami's challenge failed. 10-card penalty.",
    cue: 'Challenge failed +10',
    feels: null,
  },
  {
    effects: ['everyone_draws'],
    before: 4,
    now: 5,
    says: 'Sami played a card. You drew 1 card.',
    cue: 'Lamma! +1',
    feels: 'warning',
  },
  {
    kind: 'draw',
    actorSeat: 0,
    drawCount: 4,
    effects: ['penalty'],
    before: 3,
    now: 7,
    says: 'Amira drew 4 cards.',
    cue: '+4',
    feels: 'medium',
  },
  {
    kind: 'draw',
    drawCount: 1,
    effects: ['auto_pass'],
    says: 'Sami drew 1 card and passed.',
    cue: 'Pass',
    feels: null,
  },
]

test.each(cases)('$says', ({ before = 3, now = 3, says, cue, feels, ...given }) => {
  // The case is spread last, so its own kind, seat and effects replace the defaults of a plain
  // play by Sami.
  const action: W7aydaLastAction = { id: 'a', at: noon, kind: 'play', actorSeat: 1, effects: [], ...given }
  // Equal default counts mean that nothing was drawn. In the catch, 1 and 3 give 2, hence "You
  // drew 2 cards." and the error haptic.
  const drew = w7aydaViewerDrew({ action, before, now, viewerSeat: 0 })
  expect(w7aydaAnnouncement({ action, discardPile, drew, players })).toBe(says)
  expect(w7aydaCue(action, discardPile, players).text).toBe(cue)
  expect(w7aydaOutcomeHaptic(action, 0, drew)).toBe(feels)
})
