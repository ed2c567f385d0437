/*
 * Plugs the card rules of the game into the shape that the online server drives. Each rule
 * function takes a match and returns the next one, and judge turns its result or its rule error
 * into an accepted or refused step. Moves from phones first pass unoMove, which checks the body
 * and that a round is being played; dealing, bot turns and the end of a call window go to judge
 * directly. Reads start from the player snapshot, which wireView trims and renames. Nothing is
 * stored here: the caller gets the step back.
 */
import { z } from 'zod'
import { accepted, refused, type StepResult } from '@/games/stepResult'
import { catchUnoCall, resolveUnoWindow } from '@/games/w7ayda/callWindow'
import { UNO_COLORS } from '@/games/w7ayda/cards'
import { drawUnoTurn, passUnoDrawnCard } from '@/games/w7ayda/draw'
import { respondUnoDrawFour } from '@/games/w7ayda/drawFour'
import type { UnoMatch } from '@/games/w7ayda/match'
import { playUnoCard } from '@/games/w7ayda/play'
import { toUnoPlayerSnapshot } from '@/games/w7ayda/playerSnapshot'
import { createUnoMatch, nextUnoRound } from '@/games/w7ayda/rounds'
import { UnoRuleError } from '@/games/w7ayda/ruleError'
import { unoRulesSchema } from '@/model/roomRules'
import { defaultBotDifficulty } from '@/practice/difficulty'
import { applyUnoBotAction } from '@/practice/w7ayda/w7aydaBot'
import { move, type Move, type OnlineGame, type SeatTurn } from './onlineGame'
import { seatOutcome } from './outcomes'
import { ownHand, snakeCase } from './views'

/**
 * Only the shape is checked here; whether the card may be played is for playUnoCard to say. The
 * acting seat is not part of the request: it is taken from the turn.
 */
const playRequest = z.object({
  cardId: z.string(),
  chosenColor: z.enum(UNO_COLORS).optional(),
  targetSeat: z.int().optional(),
  declaredUno: z.boolean(),
})

export const w7ayda: OnlineGame<UnoMatch> = {
  hostRefusal: 'Only the host can deal W7ayda.',
  stage: match => match.status,
  // In a call window nobody plays: it closes by itself.
  actingSeat: ({ status, turnSeat, unoWindow }) => (status === 'playing' && !unoWindow ? turnSeat : null),
  turnSeconds: match => match.rules.turnSeconds,

  deal({ id, room, random, now }) {
    const rules = unoRulesSchema.safeParse(room.rules)
    // Rules that no longer fit the schema end in a refusal, not in an exception.
    if (!rules.success) return refused('Could not start W7ayda.')
    const seats = room.seats.map(({ seatIndex }) => seatIndex)
    return judge(() => createUnoMatch({ id, roomId: room.id, seats, rules: rules.data, random, now }))
  },
  // This doesn't pass through unoMove, which would refuse it once the round is over.
  dealNextRound: ({ match, random, now }) => judge(() => nextUnoRound(match, random, now)),
  moves: {
    play: unoMove(z.object({ payload: playRequest }), (turn, { payload }) =>
      playUnoCard(turn.match, { ...payload, seat: turn.seatIndex, random: turn.random, now: turn.now }),
    ),
    draw: unoMove(z.object({}), ({ match, now, random, seatIndex }) =>
      drawUnoTurn(match, seatIndex, random, now),
    ),
    pass: unoMove(z.object({}), ({ match, now, seatIndex }) => passUnoDrawnCard(match, seatIndex, now)),
    'respond-draw-four': unoMove(
      z.object({ payload: z.object({ challenge: z.boolean() }) }),
      ({ match, now, random, seatIndex }, { payload }) =>
        respondUnoDrawFour(match, seatIndex, payload.challenge, random, now),
    ),
    catch: unoMove(z.object({}), ({ match, now, random, seatIndex }) =>
      catchUnoCall(match, seatIndex, random, now),
    ),
    'catch-as-bot': { ...unoMove(z.object({}), catchAsBot), forBots: true },
  },
  playBotTurn,
  playExpiredTurn: playBotTurn,
  // While a window is open actingSeat is null, so no seat has a turn to play. This step moves the
  // match on without one.
  endWait: ({ match, now }) => judge(() => resolveUnoWindow(match, now)),

  view: toUnoPlayerSnapshot,
  // Unlike the answer to a move, a read leaves the other hands out.
  wireView(match, seatIndex) {
    // Both are taken out before snakeCase runs. The hands shrink to the seat's own entry, and the
    // window goes out as w7ayda_window; left in, it would be named uno_window.
    const { hands, unoWindow, ...open } = toUnoPlayerSnapshot(match, seatIndex)
    return { ...snakeCase(open), hands: ownHand(hands, seatIndex), w7ayda_window: unoWindow }
  },
  outcome: (match, seatIndex) => seatOutcome(match, seatIndex, (a, b) => a > b),
}

/** The rules say which seat may do what in a round, but not that a round is on. */
function unoMove<Body>(
  body: z.ZodType<Body>,
  play: (turn: SeatTurn<UnoMatch>, body: Body) => UnoMatch,
): Move<UnoMatch> {
  return move(body, (turn, given) =>
    turn.match.status === 'playing'
      ? judge(() => play(turn, given))
      : refused('That W7ayda move could not be applied.'),
  )
}

/**
 * The step comes as a function so that its exception is raised inside the try. Only a rule error
 * becomes a refusal with its message; anything else is thrown on, so a defect doesn't pass for a
 * forbidden move.
 */
function judge(step: () => UnoMatch): StepResult<UnoMatch> {
  try {
    return accepted(step())
  } catch (error) {
    if (error instanceof UnoRuleError) return refused(error.message)
    throw error
  }
}

/**
 * It also serves as playExpiredTurn, so a person whose time is up gets a bot's move at the default
 * difficulty.
 */
function playBotTurn({ match, now, random, seatIndex }: SeatTurn<UnoMatch>) {
  return judge(() => applyUnoBotAction(match, seatIndex, defaultBotDifficulty, random, now))
}

/** The players' phones ask on behalf of the bots, who are quick to notice a missed call. */
function catchAsBot({ match, now, random, room }: SeatTurn<UnoMatch>) {
  // The seat that the window is about can't catch itself. With bots on 1, 2 and 3 and a window for
  // seat 1, seats 2 and 3 remain and seat 2 makes the catch.
  const bots = room.seats.filter(
    seat => seat.controlMode !== 'human' && seat.seatIndex !== match.unoWindow?.playerSeat,
  )
  // Math.min of an empty list is Infinity, which is no seat, so this must come first. The throw
  // becomes a refusal because unoMove runs this function inside judge.
  if (bots.length === 0) throw new UnoRuleError('That W7ayda call cannot be caught.', 'invalid_action')
  return catchUnoCall(match, Math.min(...bots.map(seat => seat.seatIndex)), random, now)
}
