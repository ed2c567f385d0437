/*
 * Tells the bench, for each game, how many sit at the table, which match to start from and which
 * buttons make the player's next move. Three games reach their start by simulated play from a
 * seed, while rami begins at one fixed position whatever the seed. For most moves `taps` asks the
 * practice bots' hard-level choice and turns the answer into button labels, so these must equal
 * the labels on the table. It answers for the player's seat alone and is meant to be asked when
 * that seat is to act.
 */
import type { BeloteMatch } from '@/games/belote/match'
import { type ChkobbaMatch, isAwaitingOpeningDecision } from '@/games/chkobba/match'
import type { RamiMatch } from '@/games/rami/match'
import { position as ramiPosition } from '@/games/rami/testPosition'
import { seededRandom } from '@/games/seededRandom'
import type { UnoMatch } from '@/games/w7ayda/match'
import { W7AYDA_COLOR_NAMES, w7aydaCardName } from '@/games/w7ayda/table/art/cardNames'
import type { GameKey } from '@/model/games'
import type { RoomSummary } from '@/model/roomSummary'
import { chooseBeloteBotCardId } from '@/practice/belote/beloteBot'
import { rankChkobbaBotMoves } from '@/practice/chkobba/chkobbaBot'
import { PRACTICE_PLAYER_SEAT as seat } from '@/practice/practiceRoom'
import { chooseRamiBotPlan } from '@/practice/rami/ramiBot'
import { chooseUnoBotAction } from '@/practice/w7ayda/w7aydaBot'
import { cardLabel } from '@/table/cards/cardDeck'
import belote from '../simulate/belote'
import chkobba from '../simulate/chkobba'
import type { SimulatedGame } from '../simulate/simulatedGame'
import w7ayda from '../simulate/w7ayda'

/**
 * What the bench reads of a match in any game: whose turn it is, and a stamp whose change counts
 * as a move made.
 */
export type BenchedMatch = { turnSeat: number | null; updatedAt: string }

/** How the bench plays at a game's fullest table. */
export type BenchedGame<Match = BenchedMatch> = {
  players: number
  /** Where play begins. It is the player's turn, so nothing moves before the measuring does. */
  start(room: RoomSummary, seed: number): Match
  /** The labels of the buttons that make the player's next move. */
  taps(match: Match): string[]
}

const benchedChkobba: BenchedGame<ChkobbaMatch> = {
  players: 4,
  start: playersFirstTurn(chkobba),
  taps(match) {
    if (isAwaitingOpeningDecision(match)) return ['Keep it']
    const [{ cardId, captureIds }] = rankChkobbaBotMoves(match, 'hard')
    // The card from the hand is tapped first, then those it captures. Captured cards lie on the
    // table, so the search covers both places.
    return [cardId, ...captureIds].map(id => labelOf(id, [...match.hands[seat], ...match.tableCards]))
  },
}

/**
 * The start waits for a turn at which a bid already stands, so the player's first "Pass" comes
 * after another seat has opened the auction.
 */
const benchedBelote: BenchedGame<BeloteMatch> = {
  players: 4,
  start: playersFirstTurn(belote, match => match.auction.highestBid !== null),
  taps(match) {
    if (match.phase === 'bidding') return ['Pass']
    if (match.phase === 'contre_response') return ['Accept Contré']
    return [labelOf(chooseBeloteBotCardId(match, seat, 'hard', Math.random), match.hands[seat])]
  },
}

const benchedRami: BenchedGame<RamiMatch> = {
  players: 4,
  start: fullFelt,
  taps(match) {
    // A turn takes two calls: this one only draws, and the next, given the match as it is after
    // the draw, plans the melds and the discard.
    if (match.turnStep === 'draw') return ['Draw from the stock']
    const { newMelds, discardCardId } = chooseRamiBotPlan(match, seat, 'hard', Math.random)!
    const label = (id?: string) => labelOf(id, match.hands[seat])
    // Each meld is picked card by card and laid down before the next is begun. Two melds of three
    // cards make eight taps, and the discard adds two.
    const melds = newMelds.flatMap(({ cardIds }) => [...cardIds.map(label), 'Lay down'])
    return [...melds, label(discardCardId), 'Discard']
  },
}

const benchedW7ayda: BenchedGame<UnoMatch> = {
  players: 10,
  start: playersFirstTurn(w7ayda),
  taps(match) {
    const action = chooseUnoBotAction(match, seat, 'hard', Math.random)
    // With no labels the caller taps nothing, pauses and reads the match again.
    if (!action || action.type === 'catch_uno') return []
    if (action.type !== 'play')
      return [{ draw: 'Draw', pass: 'Pass', draw4_response: 'Challenge' }[action.type]]
    const card = w7aydaCardName(match.hands[seat].find(({ id }) => id === action.cardId)!)
    // A card with a chosen colour takes three taps: the card, the colour and the button that
    // confirms. Any other is played by its own tap.
    return action.chosenColor ? [card, W7AYDA_COLOR_NAMES[action.chosenColor], 'Play card'] : [card]
  },
}

export const benchedGames: Record<GameKey, BenchedGame> = {
  chkobba: benchedChkobba,
  belote: benchedBelote,
  rami: benchedRami,
  w7ayda: benchedW7ayda,
}

function labelOf(
  cardId: string | null | undefined,
  cards: readonly { id: string; rank: string; suit: string }[],
) {
  // The card must be among those given; an unknown id throws here and no wrong button is tapped.
  const { rank, suit } = cards.find(({ id }) => id === cardId)!
  return cardLabel(rank, suit)
}

/** Deals, and lets bots play until the player is to act in a position that suits. */
function playersFirstTurn<Match, Move>(game: SimulatedGame<Match, Move>, suits = (_match: Match) => true) {
  return (room: RoomSummary, seed: number) => {
    // The deal and all later moves share this one random source. A new one from the same seed at
    // each move would repeat its numbers.
    const turn = {
      room,
      difficulty: 'hard',
      random: seededRandom(seed),
      now: new Date().toISOString(),
    } as const
    let match = game.deal(room, turn)
    while (game.seatToAct(match) !== seat || !suits(match)) {
      // The bot's choice moves every seat, the player's too while the position does not suit. The
      // `!` counts on some seat being to act until a suitable turn comes.
      const acting = { ...turn, seat: game.seatToAct(match)! }
      match = game.play(match, { ...acting, move: game.chooseMove({ ...acting, match }) })
    }
    return match
  }
}

/** Fourteen melds of four players, and hands with which nobody closes in four turns. */
function fullFelt(): RamiMatch {
  const match = ramiPosition({
    hands: [
      "5s' 5s 6c' 10s' 4h' Jc' 7h' 7s' 7c' 5c 9d",
      "8c' As' As 8s 2s 4d' Ks' 10d'",
      "2h' 10c' 5d 5h' 6h' Ac 3d' Ah",
      "3s 2h 8d 10c 2d' Kh' 8h 9c'",
    ],
    melds: [
      '3h 4h 5h 6h',
      '9s 10s Js Qs',
      '7c 7d 7s',
      'Ad 2d 3d',
      'Kh Kd Ks Kc',
      '8c 9c *=10c Jc',
      '4s 4d 4c',
      '9h 10h Jh Qh',
      "5d' 6d' 7d' 8d'",
      "2s' 3s' 4s'",
      "Qc' Qd' Qh'",
      "Ac' 2c' 3c' 4c' 5c'",
      '6s 6c 6d',
      '10d Jd Qd',
    ],
    stock: "10h' 9d' Kd' Js' 9h' 3c 8h' Qs' 8s' 7h 2c Kc' 3h' 6s' Jh' Ad' 9s' Jd' Qc",
    discards: "Ah'",
    openedSeats: [0, 1, 2, 3],
    turnStep: 'draw',
    turnDraw: null,
    lastMove: null,
  })
  // Owners go round the table by place: melds 0, 4, 8 and 12 belong to seat 0. Of fourteen, seats
  // 0 and 1 own four each, seats 2 and 3 three each.
  return { ...match, melds: match.melds.map((meld, place) => ({ ...meld, ownerSeat: place % 4 })) }
}
