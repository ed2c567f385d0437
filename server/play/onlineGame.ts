import type { z } from 'zod'
import type { StepResult } from '@/games/stepResult'
import type { GameRoom } from '@/model/gameRoom'
import type { SeatControl } from '@/model/playedSeats'
import type { Team } from '@/model/teams'
import type { Outcome } from '../progress/gameResults'

/** What a match has, whichever game it is. */
export type ServedMatch = {
  id: string
  version: number
  roundNumber: number
  turnExpiresAt: string | null
  updatedAt: string
}

export type PlayedRoom = Omit<GameRoom, 'seats'> & {
  seats: readonly ({ seatIndex: number; team: Team } & SeatControl)[]
}

type Table = { room: PlayedRoom; random: () => number; now: string }
export type Turn<Match> = Table & { match: Match }
export type SeatTurn<Match> = Turn<Match> & { seatIndex: number }

/** What the service that keeps all online matches asks of one game's rules. */
export type OnlineGame<Match extends ServedMatch = ServedMatch> = {
  /** The refusal for other players, in a game where only the host may deal. */
  hostRefusal?: string
  /** A move made on an older version is refused. Elsewhere its player only reads the match again. */
  refusesOutdatedMoves?: boolean
  stage(match: Match): 'playing' | 'round_complete' | 'finished'
  /** The seat that is to act; null while nobody is. */
  actingSeat(match: Match): number | null
  /** How long a player may think; 0 or null for as long as they like. */
  turnSeconds(match: Match): number | null
  deal(table: Table & { id: string }): StepResult<Match>
  dealNextRound(turn: Turn<Match>): StepResult<Match>
  /** What players do, by the name of the action. */
  moves: Record<string, Move<Match>>
  playBotTurn(turn: SeatTurn<Match>): StepResult<Match> | null
  /** Acts for a player whose time is up. */
  playExpiredTurn(turn: SeatTurn<Match>): StepResult<Match> | null
  /** Ends a wait in which no seat is to act. */
  endWait?(turn: Turn<Match>): StepResult<Match>
  /** The match as the seat may see it. */
  view(match: Match, seatIndex: number): object
  /** The same with the field names of the read procedures. */
  wireView(match: Match, seatIndex: number): object
  outcome(match: Match, seatIndex: number, room: PlayedRoom): Outcome
}

export type Move<Match> = {
  body: z.ZodType
  /** Whether players may ask for it while a bot holds their seat. */
  forBots?: boolean
  play(turn: SeatTurn<Match>, body: unknown): StepResult<Match>
}

/** A move with the fields that its request must have. */
export const move = <Match, Body>(
  body: z.ZodType<Body>,
  play: (turn: SeatTurn<Match>, body: Body) => StepResult<Match>,
): Move<Match> => ({ body, play: (turn, given) => play(turn, given as Body) })
