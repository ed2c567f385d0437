import type { z } from 'zod'
import type { StepResult } from '@/games/stepResult'
import type { GameKey } from '@/model/games'
import type { RoomSummary } from '@/model/roomSummary'
import { useTransientMessage } from '@/table/notices/useTransientMessage'
import { haptic } from '@/ui/feedback/haptic'
import { readSavedMatch, type SeatedMatch } from './fitsTable'
import { createPracticeRoom, type PracticePlayer } from './practiceRoom'
import type { TimedMatch } from './practiceSession'
import type { PracticeSetup } from './practiceSetup'
import { usePracticeSession } from './usePracticeSession'

const ERROR_MS = 4000

/** What a game brings to its practice table. */
export type PracticeGame<Match> = {
  key: GameKey
  fallbackSetup: PracticeSetup
  deal: (room: RoomSummary) => StepResult<Match>
  storedMatch: z.ZodType<Match>
  /** The match with a full turn from this time on, in milliseconds. */
  refreshClock: (match: Match, time: number) => Match
  /** Translates a refusal of the engine into the text for players. */
  refusalText: (message: string) => string
  /** What the player is told after a turn that ran out; nothing with an empty text. */
  timeoutNotice: (after: Match, before: Match) => string
}

/** Who makes a step: the player, a bot, or the clock in the player's place. */
export type StepSource = 'player' | 'bot' | 'timer'

const isOverdue = ({ turnExpiresAt }: TimedMatch) =>
  turnExpiresAt !== null && Date.parse(turnExpiresAt) <= Date.now()

/** A practice game with its room and its messages. Every step of the match goes through `take`. */
export function usePracticeTable<Match extends TimedMatch & SeatedMatch>(
  game: PracticeGame<Match>,
  player: PracticePlayer,
) {
  const roomFor = (setup: PracticeSetup) => createPracticeRoom({ ...setup, game: game.key, player })
  const session = usePracticeSession<Match>({
    game: game.key,
    setup: game.fallbackSetup,
    create: setup => {
      const dealt = game.deal(roomFor(setup))
      return dealt.ok ? dealt.match : null
    },
    parse: (stored, { players }) => readSavedMatch(game.storedMatch, stored, players),
    refreshClock: game.refreshClock,
  })
  const [error, showError] = useTransientMessage(ERROR_MS)
  const [notice, showNotice] = useTransientMessage()

  function take(source: StepSource, step: (match: Match) => StepResult<Match> | null) {
    const match = session.latestMatch()
    // The table is drawn a moment after a move, and until then the clock of the last turn may still run out.
    if (!match || (source === 'timer' && (session.paused || !isOverdue(match)))) return
    const result = step(match)
    if (!result) return
    if (result.ok) {
      if (source !== 'bot') showError(null)
      if (source === 'timer') showNotice(game.timeoutNotice(result.match, match))
      session.apply(result.match)
    } else if (source !== 'bot') {
      haptic('error')
      showError(game.refusalText(result.message))
    }
  }

  return {
    match: session.match,
    moveCount: session.moveCount,
    ready: session.ready,
    setup: session.setup,
    kept: session.kept,
    room: roomFor(session.setup),
    error,
    notice,
    take,
    showError,
    showNotice,
    dismissError: () => showError(null),
    restart: () => {
      showError(null)
      showNotice(null)
      session.restart()
    },
  }
}
