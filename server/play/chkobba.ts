/*
 * Plugs the chkobba rules into the shape that the online turns work with. Moves are parsed and
 * spread into the running turn, while deals, bots and timeouts go to the game's functions. A
 * player's view empties the deck and keeps its size, and the wire form is made from it. Watchers
 * get the wire form of seat 0 with the hands taken out, so that seat's cards don't reach them.
 */
import { z } from 'zod'
import type { ChkobbaMatch } from '@/games/chkobba/match'
import { applyChkobbaMove } from '@/games/chkobba/moves'
import { applyChkobbaOpeningDecision } from '@/games/chkobba/opening'
import { createChkobbaMatch, createNextChkobbaRound } from '@/games/chkobba/rounds'
import { applyChkobbaTimeout, playChkobbaBotTurn } from '@/practice/chkobba/chkobbaTurns'
import { defaultBotDifficulty } from '@/practice/difficulty'
import { type OnlineGame, move } from './onlineGame'
import { teamOutcome } from './outcomes'
import { countCards, ownHand, snakeCase } from './views'

export const chkobba: OnlineGame<ChkobbaMatch> = {
  stage: match => match.status,
  actingSeat: match => match.turnSeat,
  turnSeconds: match => match.turnDurationSeconds,

  deal: ({ room, random, now }) => createChkobbaMatch(room, random, now),
  // The next round takes the room as well as the finished match.
  dealNextRound: ({ match, room, random, now }) => createNextChkobbaRound(match, room, random, now),
  moves: {
    move: move(z.object({ cardId: z.string(), captureIds: z.array(z.string()) }), (turn, play) =>
      applyChkobbaMove({ ...turn, ...play }),
    ),
    opening: move(z.object({ decision: z.enum(['keep', 'throw']) }), (turn, { decision }) =>
      applyChkobbaOpeningDecision({ ...turn, decision }),
    ),
  },
  playBotTurn: turn => playChkobbaBotTurn(turn, defaultBotDifficulty),
  // The timeout is played for the seat that the turn names, not for the phone that reported it.
  playExpiredTurn: turn => applyChkobbaTimeout(turn, turn.seatIndex),

  view,
  wireView(match, seatIndex) {
    // Drops the emptied deck and keeps deckCount out of snakeCase, so this one field goes out in
    // camel case beside fields such as hand_counts.
    const { deck: _hidden, deckCount, ...open } = view(match, seatIndex)
    return { ...snakeCase(open), deckCount }
  },
  outcome: teamOutcome,
}

/**
 * With 20 cards in the stock a player gets an empty deck and deckCount 20, and so learns the
 * number but not the order.
 */
function view(match: ChkobbaMatch, seatIndex: number) {
  return {
    ...match,
    deck: [],
    deckCount: match.deck.length,
    hands: ownHand(match.hands, seatIndex),
    handCounts: countCards(match.hands),
  }
}

/** Watchers see the table, but nobody's cards. */
export const watchedChkobba = (match: ChkobbaMatch) => ({ ...chkobba.wireView(match, 0), hands: {} })
