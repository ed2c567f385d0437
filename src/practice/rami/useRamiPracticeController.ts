/*
 * Runs a Rami match on the device between the player and bots, and shapes it for the table screen.
 * usePracticeTable holds the match, and each draw, commit, bot turn and new deal passes through
 * its take function as a step from one match to the next. The turn draft collects the player's
 * plan and hands it over when complete. Each render judges anew whether the round is stuck, which
 * holds back the bots and is shown in the view.
 */
import { useState } from 'react'
import { commitRamiTurn } from '@/games/rami/commit'
import { useRamiTurnDraft } from '@/games/rami/draft/useRamiTurnDraft'
import { drawRamiCard } from '@/games/rami/draw'
import { nextRamiDeadline, type RamiMatch } from '@/games/rami/match'
import type { RamiTurnPlan } from '@/games/rami/matchSchema'
import { createNextRamiRound, createRamiMatch } from '@/games/rami/rounds'
import { ramiReplacedDiscardNotice, ramiRefusal } from '@/games/rami/table/refusals'
import type { RamiTableController } from '@/games/rami/table/tableActions'
import { buildRamiTableView } from '@/games/rami/table/tableView'
import { useRamiFeedback } from '@/games/rami/table/useRamiFeedback'
import { ramiTafdhilDefault } from '@/model/roomRules'
import type { RoomSummary } from '@/model/roomSummary'
import { haptic } from '@/ui/feedback/haptic'
import { practiceBotTurnKey } from '../botTurns'
import { PRACTICE_PLAYER_SEAT, type PracticePlayer } from '../practiceRoom'
import { practiceFallbackSetup } from '../practiceSetup'
import { practiceSubtitle } from '../practiceTexts'
import { usePracticeBotTurns } from '../usePracticeBotTurns'
import { type PracticeGame, type StepSource, usePracticeTable } from '../usePracticeTable'
import { redealRamiRound } from './deadEnds'
import { applyRamiBotTurn } from './ramiBot'
import { ramiStoredMatchSchema } from './storedMatch'
import { type RamiTurnFailure, ramiTableKey, stuckRamiRound } from './stuckRound'

const now = () => new Date().toISOString()

const ramiPractice: PracticeGame<RamiMatch> = {
  key: 'rami',
  fallbackSetup: practiceFallbackSetup('rami'),
  // The tafdhil rule is filled in before the match is created, since the match gets its rules from
  // the room.
  deal: room => createRamiMatch(withTafdhil(room), Math.random, now()),
  storedMatch: ramiStoredMatchSchema,
  refreshClock: refreshRamiClock,
  refusalText: ramiRefusal,
  timeoutNotice: () => 'Time ran out, so a bot played your turn.',
}

/**
 * Sets the deadline of the running turn anew, counted from the given time instead of the one
 * stored with the match.
 */
function refreshRamiClock(match: RamiMatch, time: number): RamiMatch {
  // Between rounds no turn is running, so the same object goes back without a deadline.
  if (match.status !== 'playing') return match
  return { ...match, turnExpiresAt: nextRamiDeadline(match, new Date(time).toISOString()) }
}

/** Online, a room without a tafdhil rule plays without it. In practice the preset decides. */
const withTafdhil = (room: RoomSummary): RoomSummary =>
  typeof room.rules.tafdhil === 'boolean'
    ? room
    : { ...room, rules: { ...room.rules, tafdhil: ramiTafdhilDefault(room.rules.preset) } }

/**
 * False for a plan that only throws a card.
 */
const laysCards = ({ extensions, newMelds, replacements }: RamiTurnPlan) =>
  extensions.length + newMelds.length + replacements.length > 0

/** Rami on this phone: the player against one to three bots. */
export function useRamiPracticeController(player: PracticePlayer) {
  const { match, moveCount, room, take, ...table } = usePracticeTable(ramiPractice, player)
  const { difficulty } = table.setup
  const seatIndex = PRACTICE_PLAYER_SEAT
  // Holds the move count at which the bot found no turn, so it stops applying by itself once
  // another move is made.
  const [failure, setFailure] = useState<RamiTurnFailure | null>(null)
  // The key of the table at which the player chose to go on despite the warning, not a plain flag,
  // so that a changed table warns again.
  const [acceptedTable, acceptTable] = useState<string | null>(null)
  const stuck = match && stuckRamiRound({ acceptedTable, difficulty, failure, match, moveCount })
  // The match is a parameter, so a step builds on the one that take passes in and not on the one
  // last rendered. The time is read anew for each step.
  const step = (match: RamiMatch) => ({ match, seatIndex, random: Math.random, now: now() })

  // The draft's actions go to the controller below, and the rest of what it returns goes into the
  // view.
  const { actions: drafting, ...turn } = useRamiTurnDraft({
    match,
    seatIndex,
    onAccepted: table.dismissError,
    onNotice: table.showNotice,
    onPlan: plan =>
      take('player', match => {
        const played = commitRamiTurn({ ...step(match), plan })
        // A notice means that the card taken from the discard pile found no use and was replaced
        // by a stock card. The turn goes on, so this is tested before the feedback for laid cards.
        if (played.ok && played.notice) {
          haptic('warning')
          table.showNotice(ramiReplacedDiscardNotice)
        } else if (played.ok && laysCards(plan) && !plan.finish) {
          haptic('medium')
        }
        return played
      }),
    // Refusals raised by the draft are put into the player's words here, as refusalText does for
    // the table.
    onRefusal: message => {
      haptic('error')
      table.showError(ramiRefusal(message))
    },
  })

  /** A bot plays the turn that is on: its own, or the player's whose time is up. */
  const playAsBot = (source: StepSource) =>
    take(source, match => {
      const { turnSeat } = match
      // Nobody is on turn between rounds. A timer may act only for the player, so one that fires
      // after the turn has passed on does not play a bot's turn early.
      if (turnSeat === null || (source === 'timer' && turnSeat !== seatIndex)) return null
      const played = applyRamiBotTurn({ ...step(match), seatIndex: turnSeat, difficulty })
      if (played.ok) return played
      // Without this record the bot would leave the round standing with no word to the player. It
      // makes stuckRamiRound report the round as stuck at this move count.
      setFailure({ moveCount, seat: turnSeat })
      return null
    })

  // Null outside a running round, so that no seat counts as a bot on turn.
  const turnSeat = match?.status === 'playing' ? match.turnSeat : null
  // The key is built from the move count and the seat, so a bot seat that comes on turn again gets
  // a new key. A stuck round counts as no bot turn, which keeps the bots still until the player
  // decides.
  usePracticeBotTurns({
    turn: practiceBotTurnKey({
      isBotTurn: !stuck && room.seats.some(seat => seat.seatIndex === turnSeat && seat.controlMode === 'bot'),
      moveCount,
      turnSeat,
    }),
    play: () => playAsBot('bot'),
  })

  const view =
    match &&
    buildRamiTableView({
      ...turn,
      localUserId: player.id,
      match,
      notice: table.notice,
      pending: false,
      room,
      stuck,
      subtitle: practiceSubtitle(difficulty),
      winnerSeat: match.winnerSeat,
    })
  useRamiFeedback(match, view)

  const controller: RamiTableController = {
    view,
    pending: !table.ready,
    error: table.error,
    actions: {
      ...drafting,
      draw: source => take('player', match => drawRamiCard({ ...step(match), source })),
      nextRound: () =>
        take('player', match =>
          match.status === 'round_complete' ? createNextRamiRound(match, room, Math.random, now()) : null,
        ),
      dealAgain: () => {
        // A failure kept from the old deal could still match the move count and report the new one
        // as stuck.
        setFailure(null)
        take('player', match => redealRamiRound(match, room, Math.random, now()))
      },
      // After a failed turn the record is dropped, so the turn can be tried again. Otherwise the
      // present table is accepted by its key, and the warning stays away until a meld, an opened
      // seat or the round number changes it.
      keepPlaying: () => {
        if (failure) setFailure(null)
        else if (match) acceptTable(ramiTableKey(match))
      },
      expireTurn: () => playAsBot('timer'),
      dismissError: table.dismissError,
      restart: () => {
        // Both answers belong to the match that ends here and must not carry over into the new
        // one.
        setFailure(null)
        acceptTable(null)
        table.restart()
      },
    },
  }
  return { controller, kept: table.kept }
}
