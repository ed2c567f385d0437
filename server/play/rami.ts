/*
 * Fits the rules of rami to the service that keeps online matches, handing each turn on to the
 * game's own functions. What a seat may know is decided in view alone; wireView only reshapes that
 * result, so a card hidden there is hidden in both forms.
 */
import { z } from 'zod'
import { commitRamiTurn } from '@/games/rami/commit'
import { drawRamiCard } from '@/games/rami/draw'
import { type RamiMatch, ramiSeats } from '@/games/rami/match'
import { ramiTurnPlanSchema } from '@/games/rami/matchSchema'
import { createNextRamiRound, createRamiMatch } from '@/games/rami/rounds'
import { ramiMatchWinnerSeat } from '@/games/rami/scoring'
import { defaultBotDifficulty } from '@/practice/difficulty'
import { applyRamiBotTurn } from '@/practice/rami/ramiBot'
import { move, type OnlineGame } from './onlineGame'
import { seatOutcome } from './outcomes'
import { playExpiredRamiTurn } from './ramiTimeout'
import { countCards, snakeCase } from './views'

export const rami: OnlineGame<RamiMatch> = {
  stage: match => match.status,
  actingSeat: match => match.turnSeat,
  turnSeconds: match => match.rules.turnSeconds,

  // The id is not handed on here; dealMatch puts it on the match afterwards.
  deal: ({ room, random, now }) => createRamiMatch(room, random, now),
  dealNextRound: ({ match, room, random, now }) => createNextRamiRound(match, room, random, now),
  moves: {
    draw: move(z.object({ source: z.enum(['stock', 'discard']) }), (turn, { source }) =>
      drawRamiCard({ ...turn, source }),
    ),
    commit: move(z.object({ plan: ramiTurnPlanSchema }), (turn, { plan }) =>
      commitRamiTurn({ ...turn, plan }),
    ),
  },
  playBotTurn: turn => applyRamiBotTurn({ ...turn, difficulty: defaultBotDifficulty }),
  playExpiredTurn: playExpiredRamiTurn,

  view,
  wireView(match, seatIndex) {
    // Joins each opened seat to its value, or to 0 where none is recorded: seat 2 with 51 becomes
    // { seat: 2, value: 51 }.
    const { openedSeats, openingValues, ...open } = view(match, seatIndex)
    const opened = openedSeats.map(seat => ({ seat, value: openingValues[seat] ?? 0 }))
    return { ...snakeCase(open), opened_seats: opened }
  },
  outcome: (match, seatIndex, room) =>
    seatOutcome({ ...match, winnerSeat: ramiMatchWinnerSeat(match, room) }, seatIndex, (a, b) => a < b),
}

/**
 * The replaced fields must come after the spread of the match, or the real hands and draw pile
 * would overwrite the emptied ones. Of those, only the counts are sent.
 */
function view(match: RamiMatch, seatIndex: number) {
  return {
    ...match,
    ...(match.turnSeat !== seatIndex && hideStockDraw(match)),
    hands: Object.fromEntries(
      ramiSeats(match).map(seat => [seat, seat === seatIndex ? match.hands[seat] : []]),
    ),
    handCounts: countCards(match.hands),
    drawPile: [],
    drawCount: match.drawPile.length,
  }
}

/** A card's id gives the card away, so a draw from the stock is hidden from the other players. */
function hideStockDraw({ lastMove, turnDraw }: RamiMatch): Partial<RamiMatch> {
  if (turnDraw?.source !== 'stock') return {}
  // Both records can name the drawn card, so both are changed. lastMove is taken to be set
  // whenever a stock draw is.
  const { cardId: _hidden, ...shown } = lastMove!
  return { turnDraw: { ...turnDraw, cardId: '' }, lastMove: shown }
}
