/*
 * Checks the announcement and the haptic that follow one action. Each case builds a match, asks
 * for the feedback as seat 0 and as seat 1, and expects the same sentence for both but a haptic
 * that depends on the side. Neighbouring seats are opponents, so the pair covers both teams.
 */
import { expect, test } from 'vitest'
import { createPracticeRoom } from '@/practice/practiceRoom'
import type { BeloteMatch } from '../match'
import { dealt, inPlay, matchOf, noon, say } from '../testPosition'
import { applyBeloteCardPlay } from '../tricks'
import { beloteActionFeedback } from './feedback'

const player = { id: 'amira', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }
const seats = createPracticeRoom({ game: 'belote', players: 4, rules: {}, player })
const names = ['Amira', 'Sami', 'Didoz', 'Duriv']
/**
 * Fixed names by seat index keep the expected sentences independent of the names the practice room
 * gives its bots.
 */
const room = { ...seats, seats: seats.seats.map(seat => ({ ...seat, displayName: names[seat.seatIndex] })) }

/**
 * The turn seat must not be null here, so this helper only suits matches that are in play.
 */
const play = (match: BeloteMatch, cardId: string) =>
  matchOf(applyBeloteCardPlay({ match, seatIndex: match.turnSeat!, cardId, now: noon }))

const called = (calls: string) => matchOf(say(dealt({}), calls))
/**
 * Seat 1 holds king and queen of hearts, the trump suit, so playing the queen announces Belote.
 */
const lead = inPlay({ hands: ['', 'h-D h-R s-A s-7'] })
/**
 * Seats 1 to 3 have laid their hearts, and seat 0 completes the trick with the trump jack, which
 * beats the ace.
 */
const lastOfTrick = inPlay({ hands: ['h-V s-A', 's-7', 's-8', 's-9'], turn: 0, laid: 'h-A h-7 h-8' })
/** Seat 1 and its partner take the only trick of a Capot against them. */
const brokenCapot = inPlay({ hands: ['s-7 s-8'], call: 'capot', turn: 0, laid: 's-A s-9 s-10' })

test.each([
  { match: called('1 110s'), said: 'Sami: 110 spades', felt: [null, null] },
  { match: called('1 110s, 2 pass'), said: 'Didoz: Pass', felt: [null, null] },
  { match: called('1 110s, 2 contre'), said: 'Didoz: Contré', felt: [null, 'warning'] },
  { match: dealt({}), said: 'Round 1', felt: [null, null] },
  { match: play(lead, 'h-D'), said: 'Sami played Queen of hearts. Belote!', felt: [null, null] },
  {
    match: play(lastOfTrick, 'h-V'),
    said: 'Amira played Jack of hearts. Amira won the trick',
    felt: ['medium', null],
  },
  {
    match: play(brokenCapot, 's-7'),
    said: 'Amira played 7 of spades. Sami won the trick. Contract: Down',
    felt: ['warning', 'success'],
  },
])('"$said"', ({ match, said, felt }) => {
  // In the last case seat 1 wins the trick and the round together, and feels "success" rather than
  // "medium".
  const feedback = [0, 1].map(localSeatIndex => beloteActionFeedback({ localSeatIndex, match, room }))
  expect(feedback.map(({ announcement }) => announcement)).toEqual([said, said])
  expect(feedback.map(({ haptic }) => haptic)).toEqual(felt)
})
