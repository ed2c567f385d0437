/*
 * Runs a belote practice match on the device and presents it as the controller that the table
 * expects. The shared practice hook holds the match, and bot turns, player actions and timer
 * expiry all go through its take function, each with a callback that computes the next step from
 * the match it is given. The rest is derived on each render: the held trick, the auction
 * selection, the key of the current bot turn and the table view.
 */
import { applyBeloteAuctionAction, type BeloteAuctionAction } from '@/games/belote/auction'
import { type BeloteMatch, isBeloteTurnPhase } from '@/games/belote/match'
import { createBeloteMatch, createNextBeloteRound } from '@/games/belote/rounds'
import { beloteRefusal } from '@/games/belote/table/refusals'
import type { BeloteTableController } from '@/games/belote/table/tableActions'
import { buildBeloteTableView } from '@/games/belote/table/tableView'
import { useBeloteAuctionSelection } from '@/games/belote/table/useBeloteAuctionSelection'
import { useBeloteFeedback } from '@/games/belote/table/useBeloteFeedback'
import { useBeloteTrickHold } from '@/games/belote/table/useBeloteTrickHold'
import { applyBeloteCardPlay } from '@/games/belote/tricks'
import { t } from '@/messages'
import { practiceBotTurnKey } from '../botTurns'
import { PRACTICE_PLAYER_SEAT, type PracticePlayer } from '../practiceRoom'
import { practiceFallbackSetup } from '../practiceSetup'
import { practiceSubtitle } from '../practiceTexts'
import { usePracticeBotTurns } from '../usePracticeBotTurns'
import { type PracticeGame, usePracticeTable } from '../usePracticeTable'
import { playBeloteBotTurn, playBeloteTimedOutTurn, refreshBeloteClock } from './beloteTurns'
import { beloteStoredMatchSchema } from './storedMatch'

const now = () => new Date().toISOString()

/**
 * What the shared practice hook needs to know about belote: how to deal, read back, resume and
 * explain a match. It sits outside the hook, so every render passes the same object.
 */
const belotePractice: PracticeGame<BeloteMatch> = {
  key: 'belote',
  fallbackSetup: practiceFallbackSetup('belote'),
  deal: room => createBeloteMatch(room, Math.random, now()),
  storedMatch: beloteStoredMatchSchema,
  refreshClock: refreshBeloteClock,
  refusalText: beloteRefusal,
  // Reads the last action to tell the two timeouts apart: a played card gets one notice, an
  // auction call the other.
  timeoutNotice: ({ lastAction }) =>
    lastAction?.kind === 'play' ? t('chkobba.timerAutoPlayed') : 'Time expired, so a call was made for you.',
}

/** Belote on this phone: the player and a partner against two bots. */
export function useBelotePracticeController(player: PracticePlayer) {
  const { match, room, take, ...table } = usePracticeTable(belotePractice, player)
  const { difficulty } = table.setup
  const seatIndex = PRACTICE_PLAYER_SEAT
  // Built inside each take callback, so the time is read when the move is made and the match is
  // the one handed to that callback, not the one from the render.
  const turn = (match: BeloteMatch) => ({ match, difficulty, random: Math.random, now: now() })

  const heldTrick = useBeloteTrickHold(match)
  useBeloteFeedback({ localSeatIndex: seatIndex, match, room })

  // Null between rounds and after the game. No seat has a null index, so isBotTurn is then false
  // and the bot key is null.
  const turnSeat = match && isBeloteTurnPhase(match.phase) ? match.turnSeat : null
  // The key joins the move count and the seat, as in 12:3. A seat that acts twice in a row
  // therefore still gets a new key for its second turn.
  usePracticeBotTurns({
    turn: practiceBotTurnKey({
      isBotTurn: room.seats.some(seat => seat.seatIndex === turnSeat && seat.controlMode === 'bot'),
      moveCount: table.moveCount,
      turnSeat,
    }),
    play: () => take('bot', match => playBeloteBotTurn(turn(match))),
  })

  // The seat is fixed to the local player, so a call made out of turn is left for the auction
  // rules to judge.
  const say = (action: BeloteAuctionAction) =>
    take('player', match => applyBeloteAuctionAction({ ...turn(match), seatIndex, action }))
  const auction = useBeloteAuctionSelection({ match, seatIndex, say })

  // The view stays null until there is a match, and pending lasts until the practice table is
  // ready.
  const controller: BeloteTableController = {
    view:
      match &&
      buildBeloteTableView({
        auction: auction.selection,
        heldTrick,
        localUserId: player.id,
        match,
        notice: table.notice,
        pending: false,
        room,
        subtitle: practiceSubtitle(difficulty),
      }),
    pending: !table.ready,
    error: table.error,
    actions: {
      ...auction.actions,
      playCard: cardId =>
        take('player', match => applyBeloteCardPlay({ match, seatIndex, cardId, now: now() })),
      // The phase is checked on the match at that moment: once the next round is dealt, a repeated
      // tap finds another phase and gives null instead of dealing again.
      nextRound: () =>
        take('player', match =>
          match.phase === 'round_complete' ? createNextBeloteRound(match, Math.random, now()) : null,
        ),
      // Gives null unless the turn is still the local player's, so a late expiry cannot play for a
      // bot.
      expireTurn: () => take('timer', match => playBeloteTimedOutTurn(turn(match), seatIndex)),
      dismissError: table.dismissError,
      restart: table.restart,
    },
  }
  return { controller, kept: table.kept }
}
