/*
 * Runs a chkobba table on the device: taps, bot turns and the timer become engine calls, and the
 * resulting match becomes what the table draws. Moves and timeouts go through take, whose callback
 * gets a match and returns the next one, or null when the action does not apply. The move count
 * tells positions apart, for the card selection as well as for the bots. The view is put together
 * from match, room, selection and cheers.
 */
import { useSettings } from '@/core/settings'
import { isAwaitingOpeningDecision, type ChkobbaMatch } from '@/games/chkobba/match'
import { applyChkobbaMove } from '@/games/chkobba/moves'
import { applyChkobbaOpeningDecision } from '@/games/chkobba/opening'
import { createChkobbaMatch, createNextChkobbaRound } from '@/games/chkobba/rounds'
import { chkobbaCheer } from '@/games/chkobba/table/cheers'
import { chkobbaRefusal } from '@/games/chkobba/table/refusals'
import type { ChkobbaTableController } from '@/games/chkobba/table/tableActions'
import { buildChkobbaTableView } from '@/games/chkobba/table/tableView'
import { useChkobbaCheers } from '@/games/chkobba/table/useChkobbaCheers'
import { useChkobbaFeedback } from '@/games/chkobba/table/useChkobbaFeedback'
import { useChkobbaSelection } from '@/games/chkobba/table/useChkobbaSelection'
import { t } from '@/messages'
import { practiceBotTurnKey } from '../botTurns'
import { PRACTICE_PLAYER_SEAT, type PracticePlayer } from '../practiceRoom'
import { practiceFallbackSetup } from '../practiceSetup'
import { practiceSubtitle } from '../practiceTexts'
import { usePracticeBotTurns } from '../usePracticeBotTurns'
import { type PracticeGame, usePracticeTable } from '../usePracticeTable'
import { applyChkobbaTimeout, playChkobbaBotTurn, refreshChkobbaClock } from './chkobbaTurns'
import { chkobbaStoredMatchSchema } from './storedMatch'

const now = () => new Date().toISOString()

const chkobbaPractice: PracticeGame<ChkobbaMatch> = {
  key: 'chkobba',
  fallbackSetup: practiceFallbackSetup('chkobba'),
  deal: room => createChkobbaMatch(room, Math.random, now()),
  storedMatch: chkobbaStoredMatchSchema,
  refreshClock: refreshChkobbaClock,
  refusalText: chkobbaRefusal,
  // An opening_keep as last move means that the timeout settled the opening choice. Any other
  // kind, or no last move, gets the general text.
  timeoutNotice: ({ lastMove }) =>
    lastMove?.kind === 'opening_keep'
      ? 'Time expired, so you kept your first card.'
      : t('chkobba.timerAutoPlayed'),
}

/** Chkobba on this phone: the player against one bot, or with a partner against two. */
export function useChkobbaPracticeController(player: PracticePlayer) {
  const { match, room, take, ...table } = usePracticeTable(chkobbaPractice, player)
  const emotes = useSettings(settings => settings.emotes)
  const seatIndex = PRACTICE_PLAYER_SEAT
  const playing = match?.status === 'playing'
  // Also false without a match, since playing is false then.
  const isMyTurn = playing && match.turnSeat === seatIndex
  // Takes the match as a parameter, because the one on screen may lag behind the one that take
  // passes in. The time is read on each call and so belongs to the move, not to the render.
  const atTable = (match: ChkobbaMatch) => ({ match, room, random: Math.random, now: now() })

  // While the opening decision is awaited no card may be played, though it is the player's turn.
  const selection = useChkobbaSelection({
    canPlay: isMyTurn && !isAwaitingOpeningDecision(match),
    match,
    seatIndex,
    resetKey: table.moveCount,
    onPlay: play => take('player', match => applyChkobbaMove({ ...atTable(match), ...play, seatIndex })),
  })
  const cheers = useChkobbaCheers({
    emotes,
    matchId: match?.id ?? null,
    pointEvents: match?.pointEvents ?? [],
  })
  useChkobbaFeedback({ isMyTurn, localSeatIndex: seatIndex, match, room })

  // Null between rounds and after the end. No seat has that index, so isBotTurn is false and no
  // bot is asked to play.
  const turnSeat = playing ? match.turnSeat : null
  usePracticeBotTurns({
    turn: practiceBotTurnKey({
      isBotTurn: room.seats.some(seat => seat.seatIndex === turnSeat && seat.controlMode === 'bot'),
      moveCount: table.moveCount,
      turnSeat,
    }),
    play: () => take('bot', match => playChkobbaBotTurn(atTable(match), table.setup.difficulty)),
  })

  // The view is null without a match. Pending tells the two cases apart: true while the table is
  // still getting ready, false when it is ready but has no game to show.
  const controller: ChkobbaTableController = {
    view:
      match &&
      buildChkobbaTableView({
        ...selection,
        match,
        room,
        localUserId: player.id,
        pending: false,
        notice: table.notice,
        cheer: cheers.active && chkobbaCheer(cheers.active, room, room.seats[seatIndex].team),
        celebrating: cheers.celebrating,
        subtitle: practiceSubtitle(table.setup.difficulty),
      }),
    pending: !table.ready,
    error: table.error,
    actions: {
      selectHandCard: selection.selectHandCard,
      toggleTableCard: selection.toggleTableCard,
      // A move is rendered a moment after it is made. Until then the old buttons must do nothing.
      decideOpening: decision =>
        take('player', match =>
          isAwaitingOpeningDecision(match)
            ? applyChkobbaOpeningDecision({ ...atTable(match), seatIndex, decision })
            : null,
        ),
      // Once the status has moved on from round_complete, a second tap deals nothing.
      nextRound: () =>
        take('player', match =>
          match.status === 'round_complete' ? createNextChkobbaRound(match, room, Math.random, now()) : null,
        ),
      expireTurn: () => take('timer', match => applyChkobbaTimeout(atTable(match), seatIndex)),
      dismissError: table.dismissError,
      // Selected cards and running cheers belong to the old match, so they go before the new deal
      // comes.
      restart: () => {
        selection.clear()
        cheers.cancel()
        table.restart()
      },
    },
  }
  return { controller, kept: table.kept }
}
