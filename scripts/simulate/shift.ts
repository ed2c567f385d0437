/*
 * Plays a run of seeds one after another and gathers the outcome in one report, which the helpers
 * change in place. Without sides each seed is one inspected match; with sides it is two matches
 * that are only counted, not inspected. A match that throws becomes a fault under its seed, and
 * the next seed goes on.
 */
import type { GameKey } from '@/model/games'
import type { BotDifficulty } from '@/practice/difficulty'
import { inspector } from './inspect'
import { loadGame } from './loadGame'
import { playMatch } from './playMatch'
import { anyTable, duel, type GameFile } from './tables'

/** A run of seeds that one process plays. With `sides` the bots of two difficulties meet. */
export type Shift = { key: GameKey; seed: number; matches: number; sides?: [BotDifficulty, BotDifficulty] }

export type ShiftReport = {
  matches: number
  steps: number
  /** How many matches were played at each table size. */
  sizes: Record<number, number>
  /** How many of them the first of the two sides won. */
  firstSideWins: number
  faults: { seed: number; message: string }[]
}

export async function playShift({ key, seed, matches, sides }: Shift): Promise<ShiftReport> {
  // This stands outside the `try`: a game that cannot be loaded fails the shift instead of each
  // seed.
  const file = await loadGame(key)
  const report: ShiftReport = { matches: 0, steps: 0, sizes: {}, firstSideWins: 0, faults: [] }
  for (let current = seed; current < seed + matches; current++) {
    try {
      if (sides) playDuel(file, current, sides, report)
      else playInspected(file, current, report)
    } catch (fault) {
      report.faults.push({ seed: current, message: fault instanceof Error ? fault.message : String(fault) })
    }
  }
  return report
}

function playInspected(file: GameFile, seed: number, report: ShiftReport) {
  const table = anyTable(file, seed)
  const { steps } = playMatch(file.game, table, inspector(file.game, table))
  // Reached only when the match ended without a fault, so `matches` leaves out the faulty ones.
  count(report, table.room.targetPlayers, steps)
}

function playDuel(file: GameFile, seed: number, sides: [BotDifficulty, BotDifficulty], report: ShiftReport) {
  // A fault at the first table skips the second.
  for (const table of duel(file, seed, sides)) {
    const { steps, winners } = playMatch(file.game, table)
    count(report, table.room.targetPlayers, steps)
    if (table.difficulties[winners[0]] === sides[0]) report.firstSideWins++
  }
}

function count(report: ShiftReport, players: number, steps: number) {
  report.matches++
  report.steps += steps
  report.sizes[players] = (report.sizes[players] ?? 0) + 1
}
