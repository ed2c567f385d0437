import type { GameKey } from '@/model/games'
import { getPlayerCountOptions } from '@/model/launchDefaults'
import { playMatch, type SimulatedTable } from './playMatch'
import type { BotTurn, SimulatedGame } from './simulatedGame'
import { seatTable } from './tables'

const MATCHES_MS = 1500
const DECISIONS_PER_SIZE = 300
/** Neighbouring decisions are much alike; with gaps the sample reaches across more matches. */
const DECISIONS_SKIPPED = 7
const TICKS = 2
/** Other programs only ever make a decision slower, so the quickest of a few tries is the bot's own time. */
const TRIES = 3

export type Measured = {
  matchesPerSecond: number
  decisions: { players: number; medianMs: number; p99Ms: number }[]
}

/** How fast hard bots play, measured with nothing that a phone's script engine lacks. */
export function measure(key: GameKey, game: SimulatedGame): Measured {
  const sizes = getPlayerCountOptions(key)
  return {
    matchesPerSecond: countMatches(key, game, sizes),
    decisions: sizes.map(players => {
      const times = timeDecisions(key, game, players).toSorted((a, b) => a - b)
      return {
        players,
        medianMs: times[Math.floor(times.length / 2)],
        p99Ms: times[Math.floor(times.length * 0.99)],
      }
    }),
  }
}

const hardTable = (key: GameKey, game: SimulatedGame, seed: number, players: number): SimulatedTable => {
  const table = seatTable({ key, game }, seed, players)
  return { ...table, difficulties: table.difficulties.map(() => 'hard') }
}

function countMatches(key: GameKey, game: SimulatedGame, sizes: readonly number[]) {
  const started = Date.now()
  let matches = 0
  while (Date.now() - started < MATCHES_MS) {
    playMatch(game, hardTable(key, game, matches, sizes[matches % sizes.length]))
    matches++
  }
  return (1000 * matches) / (Date.now() - started)
}

function timeDecisions(key: GameKey, game: SimulatedGame, players: number) {
  const times: number[] = []
  let turns = 0
  const timed: SimulatedGame = {
    ...game,
    chooseMove(turn) {
      if (turns++ % DECISIONS_SKIPPED === 0 && times.length < DECISIONS_PER_SIZE) {
        times.push(Math.min(...Array.from({ length: TRIES }, () => timeDecision(game, turn))))
      }
      return game.chooseMove(turn)
    },
  }
  for (let seed = 0; times.length < DECISIONS_PER_SIZE; seed++) {
    playMatch(timed, hardTable(key, game, seed, players))
  }
  return times
}

/** The phone's engine has a clock of whole milliseconds, so a quick decision is made over and over. */
function timeDecision(game: SimulatedGame, turn: BotTurn<unknown>) {
  const started = nextTick()
  let decisions = 0
  let now = started
  while (now - started < TICKS) {
    game.chooseMove(turn)
    decisions++
    now = Date.now()
  }
  return (now - started) / decisions
}

function nextTick() {
  const now = Date.now()
  while (Date.now() === now);
  return Date.now()
}
