/*
 * Builds the w7ayda snapshots for the preview screens. A full match is created by the game's own
 * code, set to a fixed position in round two, changed by a scene's edit and then reduced to the
 * view of seat 0. The cards are picked once, as the module loads, and shared by all the fixtures.
 */
import { seededRandom } from '@/games/seededRandom'
import { W7AYDA_WINDOW_SECONDS } from '@/games/w7ayda/callWindow'
import type { UnoMatch } from '@/games/w7ayda/match'
import type { W7aydaEffect, W7aydaLastAction } from '@/games/w7ayda/matchSchema'
import type { UnoOnlineMatch } from '@/games/w7ayda/online/liveMatch'
import { toUnoPlayerSnapshot } from '@/games/w7ayda/playerSnapshot'
import { createUnoMatch } from '@/games/w7ayda/rounds'
import { pack } from '@/games/w7ayda/testPosition'
import { normalizeUnoRules, privateUnoRules } from '@/model/roomRules'
import type { RoomSummary } from '@/model/roomSummary'
import { at, bySeat } from '../fixtureBasics'
import { leftToBot, previewTableRoom } from '../previewRoom'
import { people, seatsOf } from '../previewSeats'
import type { MatchFixture } from '../scenes'

const BOT_SEAT = 2

/**
 * The viewer has to come first, since the snapshots are cut down for seat 0. The bot takes over
 * Hatem's seat.
 */
export const previewW7aydaRoom = leftToBot(
  previewTableRoom({
    game: 'w7ayda',
    rules: { ...privateUnoRules, specialPack: true, target: 250 },
    seats: seatsOf(people.viewer, people.opponent, people.hatem, people.khadija),
  }),
  BOT_SEAT,
)

const { deck, take } = pack()
/**
 * The order counts: the last card is the top one, which `played` reports as just played, and
 * `activeColor` has to match it.
 */
const discardPile = take('blue-3 red-3')
const ownHand = take('red-5 red-skip wild blue-7 gold-2 green-9')

/** The viewer's cards, and so many for each of the others; nobody sees which. */
const holding = (...others: number[]) => bySeat(ownHand, ...others.map(count => deck.slice(0, count)))

/** That seat has played the top card. */
const played = (actorSeat: number, when: string, ...effects: W7aydaEffect[]): W7aydaLastAction => ({
  id: 'preview-w7ayda:12:play',
  kind: 'play',
  actorSeat,
  cardId: discardPile.at(-1)?.id,
  effects,
  at: when,
})

/**
 * The random source is made anew with the same seed on each build, so a tick does not change the
 * deal. The fields after the spread replace what was dealt. The other hands all start from the
 * same deck cards, so only their sizes mean anything.
 */
const secondRound = (room: RoomSummary, now: number): UnoMatch => ({
  ...createUnoMatch({
    id: 'preview-w7ayda',
    roomId: room.id,
    seats: room.seats.map(({ seatIndex }) => seatIndex),
    rules: normalizeUnoRules(room.rules, room.visibility),
    scores: bySeat(120, 64, 30, 95),
    roundNumber: 2,
    random: seededRandom(21),
    now: at(now),
  }),
  version: 12,
  hands: holding(5, 3, 6),
  discardPile,
  activeColor: 'red',
  direction: 1,
  turnSeat: 0,
  turnExpiresAt: at(now, 25),
  lastAction: played(3, at(now, -4)),
})

/** The second round with the viewer to act, changed by `edit` and then cut down to what the viewer may know. */
const previewW7aydaSnapshot =
  (edit?: (now: number) => Partial<UnoMatch>): MatchFixture<UnoOnlineMatch> =>
  (room, now) => ({
    ...toUnoPlayerSnapshot({ ...secondRound(room, now), ...edit?.(now) }, 0),
    roomId: room.id,
  })

export const previewW7aydaTurn = previewW7aydaSnapshot()

/**
 * The 18 seconds must stay longer than the scene's tick.
 */
export const previewW7aydaWaiting = previewW7aydaSnapshot(now => ({
  turnSeat: 1,
  turnExpiresAt: at(now, 18),
}))

/** Seat 3 has come down to one card without a call. */
export const previewW7aydaWindow = previewW7aydaSnapshot(now => {
  // One expiry for both the turn and the window, so that they end together.
  const expiresAt = at(now, W7AYDA_WINDOW_SECONDS)
  return {
    hands: holding(5, 3, 1),
    lastAction: played(3, at(now), 'w7ayda_missed'),
    turnStep: 'w7ayda_window',
    turnExpiresAt: expiresAt,
    unoWindow: { playerSeat: 3, nextSeat: 0, nextStep: 'act', expiresAt },
  }
})

/**
 * Seat 1 has played its last card and wins 120 points, from 64 to 184; the other scores stay as in
 * the second round.
 */
export const previewW7aydaResult = previewW7aydaSnapshot(now => {
  // Used for the match and for its result, so the two cannot differ.
  const scores = bySeat(120, 184, 30, 95)
  return {
    status: 'round_complete',
    hands: holding(0, 3, 6),
    lastAction: played(1, at(now), 'round_won'),
    roundResult: { winnerSeat: 1, points: 120, scores },
    scores,
    turnExpiresAt: null,
  }
})
