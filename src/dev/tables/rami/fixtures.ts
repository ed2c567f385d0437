/*
 * Builds the rami positions that the preview screens show. `ramiPreviewMatch` is the base, and the
 * other fixtures spread it, directly or through one another, and then lay their differences over
 * it, so a change to the base reaches them all. The order of the spreads matters, because a later
 * one wins. Cards are written as short names, and times are counted from the `now` passed in, so a
 * rebuilt match gets a fresh turn clock.
 */
import type { RamiMatch } from '@/games/rami/match'
import type { RamiMeld, RamiPlayerResult } from '@/games/rami/matchSchema'
import { cards, idsOf, meld } from '@/games/rami/testPosition'
import { presetRules, readRamiRules } from '@/model/roomRules'
import { at, bySeat } from '../fixtureBasics'
import { previewTableRoom } from '../previewRoom'
import { people, type PreviewPerson, seatsOf } from '../previewSeats'
import type { MatchFixture } from '../scenes'

type Fixture = MatchFixture<RamiMatch>

/**
 * The given `rules` replace the default rules of `previewTableRoom` as a whole, so the player
 * count has to be stated here again. `turnSeconds` comes after the preset so that 60 wins.
 */
const roomFor = (...players: PreviewPerson[]) =>
  previewTableRoom({
    code: 'RAMI5',
    game: 'rami',
    rules: { ...presetRules('tunisian'), turnSeconds: 60, players: players.length },
    seats: seatsOf(...players),
  })

export const ramiPreviewRoom = roomFor(people.viewer, people.opponent)
/**
 * The Bel tafdhil fixtures need this room: they give cards, scores and a Joker to seat 2, which
 * the room for two does not have.
 */
export const ramiPreviewTrioRoom = roomFor(people.viewer, people.opponent, people.hatem)

const idOf = (name: string) => idsOf(name)[0]

/**
 * Fourteen cards. A fixture in which the viewer has drawn adds a fifteenth.
 */
const HAND = "Kc Kd Kh As Ad' Ac' 7h 2c 9d 5s 8c 3d 10s Jh"

/**
 * These melds have to agree with the opening values in the fixtures. With 10 for a face card,
 * theirs make 15 + 30 = 45 and the viewer's below make 24 + 30 = 54.
 */
const theirMelds = [meld('4h 5h 6h', 'r2-s1-m0'), meld('Qh Qd Qs', 'r2-s1-m1')]
const ownMelds: RamiMeld[] = [
  { ...meld('7c 8c 9c', 'r3-s0-m0'), ownerSeat: 0 },
  { ...meld('Kc Kd Kh', 'r3-s0-m1'), ownerSeat: 0 },
]

/** The viewer's cards, and how many each of the others holds. */
function holding(hand: string, ...others: number[]) {
  // The viewer's count comes from the cards themselves, so the two cannot disagree. The others get
  // an empty hand and only a number.
  const own = cards(hand)
  return { hands: bySeat(own, ...others.map(() => [])), handCounts: bySeat(own.length, ...others) }
}

/** The viewer has taken this card from the stock. */
const drew = (name: string, now: number): Partial<RamiMatch> => ({
  turnStep: 'arrange',
  turnDraw: { cardId: idOf(name), source: 'stock', discardSeat: null },
  lastMove: { kind: 'draw', seatIndex: 0, cardId: idOf(name), source: 'stock', timestamp: at(now) },
})

/** The opponent has opened and thrown a card; the viewer is to draw. */
export const ramiPreviewMatch: Fixture = (room, now) => ({
  id: 'preview-rami-match',
  roomId: room.id,
  rules: readRamiRules(room),
  createdAt: room.updatedAt,
  updatedAt: at(now),
  version: 12,
  status: 'playing',
  roundNumber: 2,
  dealerSeat: 1,
  turnSeat: 0,
  turnStep: 'draw',
  turnDraw: null,
  turnExpiresAt: at(now, 45),
  ...holding(HAND, 8),
  drawPile: [],
  drawCount: 61,
  discardPile: cards('4c Js'),
  lastDiscardSeat: 1,
  melds: theirMelds,
  openedSeats: [1],
  openingValues: { 1: 45 },
  cleanTierceSeats: [1],
  lastMove: { kind: 'discard', seatIndex: 1, cardId: idOf('Js'), timestamp: at(now) },
  scores: bySeat(40, 90),
  roundResult: null,
  winnerSeat: null,
})

/**
 * One card moves from stock to hand: 14 becomes 15, and 61 becomes 60. The name given to `drew`
 * must be one that is in the hand.
 */
export const ramiPreviewArranging: Fixture = (room, now) => ({
  ...ramiPreviewMatch(room, now),
  ...holding(`${HAND} 7c'`, 8),
  ...drew("7c'", now),
  version: 13,
  drawCount: 60,
})

/**
 * The opponent's draw takes 8 cards to 9. `lastMove` names no card here, unlike after the viewer's
 * own draw.
 */
export const ramiPreviewWaiting: Fixture = (room, now) => ({
  ...ramiPreviewMatch(room, now),
  ...holding(HAND, 9),
  version: 14,
  turnSeat: 1,
  turnStep: 'arrange',
  drawCount: 60,
  lastMove: { kind: 'draw', seatIndex: 1, source: 'stock', timestamp: at(now) },
})

/** Closes with the last card and two Jokers to give away. */
export const ramiPreviewTafdhilClose: Fixture = (room, now) => ({
  ...ramiPreviewMatch(room, now),
  ...holding("* *' 2s'", 6, 5),
  ...drew("2s'", now),
  version: 41,
  roundNumber: 3,
  drawCount: 50,
  melds: [...ownMelds, ...theirMelds],
  openedSeats: [0, 1],
  openingValues: bySeat(54, 45),
  cleanTierceSeats: [0, 1],
  scores: bySeat(120, 260, 180),
})

/** A row of the round's result. `left` has the cards still in the hand, and what each costs. */
function player(
  seatIndex: number,
  left: Record<string, number>,
  { basePenalty = 0, tafdhilPenalty = 0, ...rest }: Partial<RamiPlayerResult> & { totalScore: number },
): RamiPlayerResult {
  // `basePenalty` is taken as given and not added up from the cards, since a seat that has not
  // opened can pay another sum. `rest` comes last, so a row can replace defaults such as `opened`.
  return {
    seatIndex,
    opened: true,
    cards: Object.entries(left).map(([name, points]) => ({ card: cards(name)[0], points })),
    basePenalty,
    tafdhilPenalty,
    zal3aPenalty: 0,
    roundPenalty: basePenalty + tafdhilPenalty,
    jokersGiven: [],
    jokersDropped: [],
    jokersReceived: [],
    ...rest,
  }
}

/**
 * Spread this after the match it ends, or the old turn and its clock stay. The rows must come in
 * seat order, because the scores are taken from them by position.
 */
const roundOver = (now: number, winnerSeat: number, ...players: RamiPlayerResult[]): Partial<RamiMatch> => ({
  status: 'round_complete',
  turnSeat: null,
  turnStep: 'draw',
  turnDraw: null,
  turnExpiresAt: null,
  scores: bySeat(...players.map(({ totalScore }) => totalScore)),
  roundResult: { finishedAt: at(now), winnerSeat, zal3aSeat: null, players },
})

/**
 * The viewer's five cards cost 10 + 10 + 10 + 10 + 0 = 40, which takes the base score of 40 to 80.
 * The winner stays at 90.
 */
export const ramiPreviewResult: Fixture = (room, now) => ({
  ...ramiPreviewMatch(room, now),
  ...holding('Kc 10s As 5s 2c', 0),
  ...roundOver(
    now,
    1,
    player(0, { Kc: 10, '10s': 10, As: 10, '5s': 10, '2c': 0 }, { basePenalty: 40, totalScore: 80 }),
    player(1, {}, { totalScore: 90 }),
  ),
  version: 30,
  openedSeats: [0, 1],
  lastMove: { kind: 'finish', seatIndex: 1, cardId: idOf("9h'"), timestamp: at(now) },
})

/**
 * Follows from the close above: seat 1 goes from 260 to 385 (25 for cards, 100 for the Joker), and
 * seat 2 from 180 to 380 (100 for not opening, 100 for the Joker). `jokerGifts` and the
 * `jokersReceived` rows must tell the same story.
 */
export const ramiPreviewTafdhilResult: Fixture = (room, now) => ({
  ...ramiPreviewTafdhilClose(room, now),
  ...holding('', 3, 4),
  ...roundOver(
    now,
    0,
    player(0, {}, { jokersGiven: cards("* *'"), totalScore: 120 }),
    player(
      1,
      { '10d': 10, '5s': 5, Qc: 10 },
      { basePenalty: 25, jokersReceived: cards('*'), tafdhilPenalty: 100, totalScore: 385 },
    ),
    player(
      2,
      { '3h': 5, Jd: 10, '6s': 5, Ah: 10 },
      { opened: false, basePenalty: 100, jokersReceived: cards("*'"), tafdhilPenalty: 100, totalScore: 380 },
    ),
  ),
  version: 42,
  discardPile: cards("4c Js 2s'"),
  lastMove: {
    kind: 'finish',
    seatIndex: 0,
    cardId: idOf("2s'"),
    jokerGifts: { [idOf('*')]: 1, [idOf("*'")]: 2 },
    timestamp: at(now),
  },
})
