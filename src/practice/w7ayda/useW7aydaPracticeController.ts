/*
 * Runs a w7ayda practice game on the device and presents it as the controller that the game's
 * table expects. The match is held by usePracticeTable; player moves, bot turns and timeouts all
 * become steps through `take`, which hands over the latest match and applies an accepted result. A
 * snapshot for the player's seat is made from the match, and the view, the intents, the feedback
 * and the result hold work from that snapshot instead of the full match.
 */
import { accepted } from '@/games/stepResult'
import { catchUnoCall } from '@/games/w7ayda/callWindow'
import { drawUnoTurn, passUnoDrawnCard } from '@/games/w7ayda/draw'
import { respondUnoDrawFour } from '@/games/w7ayda/drawFour'
import type { UnoMatch } from '@/games/w7ayda/match'
import { playUnoCard } from '@/games/w7ayda/play'
import { toUnoPlayerSnapshot } from '@/games/w7ayda/playerSnapshot'
import { nextUnoRound } from '@/games/w7ayda/rounds'
import type { W7aydaTableController } from '@/games/w7ayda/table/tableActions'
import { buildW7aydaTableView } from '@/games/w7ayda/table/tableView'
import { useW7aydaFeedback } from '@/games/w7ayda/table/useW7aydaFeedback'
import { useW7aydaIntents } from '@/games/w7ayda/table/useW7aydaIntents'
import { useW7aydaResultHold } from '@/games/w7ayda/table/useW7aydaResultHold'
import { haptic } from '@/ui/feedback/haptic'
import { PRACTICE_PLAYER_SEAT as seat, type PracticePlayer } from '../practiceRoom'
import { practiceFallbackSetup } from '../practiceSetup'
import { practiceSubtitle } from '../practiceTexts'
import { usePracticeBotTurns } from '../usePracticeBotTurns'
import { type PracticeGame, type StepSource, usePracticeTable } from '../usePracticeTable'
import { unoStoredMatchSchema } from './storedMatch'
import {
  createW7aydaPracticeMatch,
  judgeW7aydaStep,
  playW7aydaBotStep,
  playW7aydaTimedOutTurn,
  refreshW7aydaClock,
  w7aydaBotTurnKey,
  w7aydaTimeoutNotice,
} from './w7aydaTurns'

const now = () => new Date().toISOString()

const w7aydaPractice: PracticeGame<UnoMatch> = {
  key: 'w7ayda',
  fallbackSetup: practiceFallbackSetup('w7ayda'),
  // `deal` has to return a StepResult, so the new match is wrapped as an accepted one.
  deal: room => accepted(createW7aydaPracticeMatch(room, Math.random, now())),
  storedMatch: unoStoredMatchSchema,
  refreshClock: refreshW7aydaClock,
  refusalText: message => message,
  timeoutNotice: w7aydaTimeoutNotice,
}

/** W7ayda on this phone: the player against up to nine bots. */
export function useW7aydaPracticeController(player: PracticePlayer) {
  const { match, room, take, ...table } = usePracticeTable(w7aydaPractice, player)
  const { difficulty } = table.setup
  // Without a match there is no snapshot, and without a snapshot the controller has no view.
  const snapshot = match && toUnoPlayerSnapshot(match, seat)

  // Each engine call runs inside judgeW7aydaStep, whose result is what `take` expects. A callback
  // must use the match it is given, not the `match` of this render, which may be a move behind.
  const step = (source: StepSource, play: (match: UnoMatch) => UnoMatch | null) =>
    take(source, match => judgeW7aydaStep(() => play(match)))
  const move = (play: (match: UnoMatch) => UnoMatch | null) => step('player', play)
  const intents = useW7aydaIntents({
    busy: false,
    // The seat, the random source and the time come after the spread, so nothing in the intent can
    // replace them.
    onPlay: play => move(match => playUnoCard(match, { ...play, seat, random: Math.random, now: now() })),
    onRefuse: text => {
      haptic('warning')
      table.showError(text)
    },
    seat,
    snapshot,
  })
  const celebrating = useW7aydaResultHold(snapshot)
  useW7aydaFeedback({ room, seat, snapshot })

  // Called within a step, so `now` is the moment of the move and not of the render that set it up.
  const turn = (match: UnoMatch) => ({ match, difficulty, random: Math.random, now: now() })
  usePracticeBotTurns({
    // Nobody moves on while the player chooses a colour or a target.
    turn: match && !intents.choice ? w7aydaBotTurnKey(match, table.moveCount, room) : null,
    // As a 'bot' step, a refusal stays silent: `take` shows errors and gives haptics for the other
    // sources only.
    play: () => step('bot', match => playW7aydaBotStep({ ...turn(match), room })),
  })

  const controller: W7aydaTableController = {
    view:
      snapshot &&
      buildW7aydaTableView({
        armed: intents.armed,
        busy: false,
        celebrating,
        choice: intents.choice,
        localUserId: player.id,
        notice: table.notice,
        room,
        snapshot,
        subtitle: practiceSubtitle(difficulty),
      }),
    pending: !table.ready,
    error: table.error,
    actions: {
      ...intents.actions,
      draw: () => move(match => drawUnoTurn(match, seat, Math.random, now())),
      pass: () => move(match => passUnoDrawnCard(match, seat, now())),
      respondDrawFour: challenge =>
        move(match => respondUnoDrawFour(match, seat, challenge, Math.random, now())),
      catchCall: () => move(match => catchUnoCall(match, seat, Math.random, now())),
      // Only a completed round leads to a next one. A second tap, when the new round is already
      // being played, yields null instead of dealing again.
      nextRound: () =>
        move(match => (match.status === 'round_complete' ? nextUnoRound(match, Math.random, now()) : null)),
      // The table may call this early or twice: `take` ignores it while the table is paused or the
      // latest match's deadline lies ahead. With a turn ending at 10:00:15, a call at 10:00:14
      // does nothing.
      expireTurn: () => step('timer', match => playW7aydaTimedOutTurn(turn(match), seat)),
      dismissError: table.dismissError,
      // The intents are cleared first, since an open choice belongs to the old hand and would also
      // hold the bots back in the new game.
      restart: () => {
        intents.clear()
        table.restart()
      },
    },
  }
  return { controller, kept: table.kept }
}
