import type { StepResult } from '@/games/stepResult'
import type { GameRoom, GameRuleSet } from '@/model/gameRoom'
import type { BotDifficulty } from '@/practice/difficulty'

/**
 * What the simulator and the bench need to know of a game. Each game has a file here, named by its key
 * (`chkobba.ts`), whose default export is this record; nothing else has to be registered.
 *
 * The simulator plays bot against bot. After every step it freezes the match, so an engine that changes
 * what it was given throws, asks `findFault` for whatever is wrong with the new match, and now and then
 * sends the match through JSON and `restore` to see that it plays on the same.
 *
 * All randomness comes from `random` and all time from `now`. A refused move is a fault: throw it.
 */
export type SimulatedGame<Match = unknown, Move = unknown> = {
  /** House rules for a table of this size, drawn from all that are allowed and can come to an end. */
  houseRules(players: number, random: () => number): GameRuleSet
  deal(room: GameRoom, chance: Chance): Match
  /** The seat that acts next, in its turn or out of it; null when the next round waits to be dealt. */
  seatToAct(match: Match): number | null
  /** The bot's decision alone, because the bench times it. Asked twice, it answers the same. */
  chooseMove(turn: BotTurn<Match>): Move
  play(match: Match, turn: { move: Move; seat: number; room: GameRoom } & Chance): Match
  nextRound(match: Match, room: GameRoom, chance: Chance): Match
  isFinished(match: Match): boolean
  /** The winning seats of a finished match: both partners in a team game. */
  winners(match: Match): number[]
  /** One sentence on what is wrong with a match, or null. `before` is the match that the step began with. */
  findFault(match: Match, before: Match | null, room: GameRoom): string | null
  /** A match read back from the device, or null when its schema refuses it. */
  restore(stored: unknown): Match | null
}

export type Chance = { random: () => number; now: string }

export type BotTurn<Match> = {
  match: Match
  seat: number
  room: GameRoom
  difficulty: BotDifficulty
  random: () => number
}

export const pick = <Option>(options: readonly Option[], random: () => number): Option =>
  options[Math.floor(random() * options.length)]

/** The match of a step that the engine must accept. */
export function mustAccept<Match>(step: StepResult<Match>): Match {
  if (!step.ok) throw new Error(`The engine refused: ${step.message}`)
  return step.match
}

/** Whether each card of the deck is there exactly once, wherever it lies. */
export function findLostCard(
  cards: readonly { id: string }[],
  deck: readonly { id: string }[],
): string | null {
  const seen = new Set(cards.map(({ id }) => id))
  if (seen.size < cards.length) return 'A card is there twice.'
  if (seen.size > deck.length) return 'There are more cards than the deck has.'
  const lost = deck.find(({ id }) => !seen.has(id))
  return lost ? `The card ${lost.id} is lost.` : null
}
