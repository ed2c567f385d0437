import { accepted, refused, type StepResult } from '@/games/stepResult'
import { nextTurnExpiry } from '@/games/turnExpiry'
import { resolveUnoWindow } from '@/games/w7ayda/callWindow'
import type { UnoMatch } from '@/games/w7ayda/match'
import { createUnoMatch } from '@/games/w7ayda/rounds'
import { w7aydaRefusal } from '@/games/w7ayda/table/refusals'
import { publicUnoRules, type UnoRules, unoRulesSchema } from '@/model/roomRules'
import type { RoomSummary } from '@/model/roomSummary'
import type { BotDifficulty } from '../difficulty'
import { applyUnoBotAction } from './w7aydaBot'

/** For a table whose own rules make no sense: without a clock, and with the café cards. */
const practiceUnoRules: UnoRules = { ...publicUnoRules, specialPack: true, turnSeconds: 0 }

export const createW7aydaPracticeMatch = (room: RoomSummary, random: () => number, now: string): UnoMatch =>
  createUnoMatch({
    id: `practice-${Date.parse(now).toString(36)}`,
    seats: room.seats.map(({ seatIndex }) => seatIndex),
    rules: unoRulesSchema.safeParse(room.rules).data ?? practiceUnoRules,
    random,
    now,
  })

/** Runs a step of the rules, and turns the error that they throw for a refusal into the text for players. */
export function judgeW7aydaStep(step: () => UnoMatch | null): StepResult<UnoMatch> | null {
  try {
    const match = step()
    return match && accepted(match)
  } catch (error) {
    return refused(w7aydaRefusal(error))
  }
}

/** The match with a full turn from this time on. A call window keeps its own end. */
export function refreshW7aydaClock(match: UnoMatch, time: number): UnoMatch {
  const { rules, status, turnStep, unoWindow } = match
  if (status !== 'playing') return match
  if (turnStep === 'w7ayda_window' && unoWindow) return { ...match, turnExpiresAt: unoWindow.expiresAt }
  return { ...match, turnExpiresAt: nextTurnExpiry(new Date(time).toISOString(), rules.turnSeconds) }
}

/** A key for the step that a bot is to take now; null while there is none. A call window is always a bot's step. */
export function w7aydaBotTurnKey(match: UnoMatch, moveCount: number, room: RoomSummary): string | null {
  const { status, turnSeat, turnStep } = match
  const botTurn = room.seats.some(seat => seat.seatIndex === turnSeat && seat.controlMode === 'bot')
  return status === 'playing' && (botTurn || turnStep === 'w7ayda_window')
    ? `${moveCount}:${turnSeat}:${turnStep}`
    : null
}

type Turn = { match: UnoMatch; difficulty: BotDifficulty; random: () => number; now: string }

/** The match after a bot has played, or caught a player who missed the call; null when there is nothing to do. */
export function playW7aydaBotStep({ match, room, ...bot }: Turn & { room: RoomSummary }): UnoMatch | null {
  if (match.status !== 'playing') return null
  if (match.turnStep !== 'w7ayda_window') return playAsBot({ match, ...bot }, match.turnSeat)
  const catcher = room.seats.find(
    seat => seat.controlMode === 'bot' && seat.seatIndex !== match.unoWindow?.playerSeat,
  )
  return catcher ? playAsBot({ match, ...bot }, catcher.seatIndex) : resolveW7aydaWindow(match, bot.now)
}

function playAsBot({ match, difficulty, random, now }: Turn, seat: number): UnoMatch | null {
  const next = applyUnoBotAction(match, seat, difficulty, random, now)
  return next === match ? null : next
}

/** Plays for a player whose time is up. Where nothing can be played, the turn begins again. */
export function playW7aydaTimedOutTurn(turn: Turn, seat: number): UnoMatch | null {
  const { match, now } = turn
  if (match.status !== 'playing') return null
  if (match.turnStep === 'w7ayda_window') return resolveW7aydaWindow(match, now)
  if (match.turnSeat !== seat) return null
  try {
    return playAsBot(turn, seat) ?? refreshW7aydaClock(match, Date.parse(now))
  } catch {
    return refreshW7aydaClock(match, Date.parse(now))
  }
}

/** Null while the others may still catch the player. */
const resolveW7aydaWindow = (match: UnoMatch, now: string) =>
  match.unoWindow && match.unoWindow.expiresAt <= now ? resolveUnoWindow(match, now) : null

/** The notice for a turn that ran out; none for the end of a call window. */
export function w7aydaTimeoutNotice(after: UnoMatch, before: UnoMatch): string {
  if (after.version === before.version) {
    return 'Time ran out and no move could be played for you, so your turn starts again.'
  }
  return before.turnStep === 'w7ayda_window' ? '' : 'Time ran out, so your turn was played for you.'
}
