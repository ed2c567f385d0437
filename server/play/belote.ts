/*
 * Plugs the belote rules into the shape that the online turns work with. Requests are parsed into
 * the game's own actions, and each move gets the running turn spread together with them. Dealing,
 * bot turns and expired turns are passed on to the game's functions. What a player gets to see
 * goes through one view, which hides the other hands and the unannounced belote, and the wire form
 * is made from that same view.
 */
import { z } from 'zod'
import { applyBeloteAuctionAction, type BeloteAuctionAction } from '@/games/belote/auction'
import { beloteSuits } from '@/games/belote/cards'
import type { BeloteMatch } from '@/games/belote/match'
import { beloteCallSchema } from '@/games/belote/matchSchema'
import { createBeloteMatch, createNextBeloteRound } from '@/games/belote/rounds'
import { applyBeloteTimeout } from '@/games/belote/timeout'
import { applyBeloteCardPlay } from '@/games/belote/tricks'
import { playBeloteBotTurn } from '@/practice/belote/beloteTurns'
import { defaultBotDifficulty } from '@/practice/difficulty'
import { move, type OnlineGame } from './onlineGame'
import { teamOutcome } from './outcomes'
import { countCards, ownHand, snakeCase } from './views'

/**
 * Renames the fields of a request to those of the rules: action "bid" with bid 90 and suit "s"
 * becomes kind "bid" with value 90 and the same suit. The other four calls carry no value, so only
 * their kind is kept.
 */
const auctionRequest: z.ZodType<BeloteAuctionAction> = z.union([
  z
    .object({ action: z.literal('bid'), bid: beloteCallSchema, suit: z.enum(beloteSuits) })
    .transform(({ action, bid, suit }) => ({ kind: action, value: bid, suit })),
  z
    .object({ action: z.enum(['pass', 'contre', 'accept', 'surcontre']) })
    .transform(({ action }) => ({ kind: action })),
])

export const belote: OnlineGame<BeloteMatch> = {
  refusesOutdatedMoves: true,
  // Both auction phases count as play, since a seat has to act in them; other phases go by their
  // own name.
  stage: ({ phase }) => (phase === 'bidding' || phase === 'contre_response' ? 'playing' : phase),
  actingSeat: match => match.turnSeat,
  turnSeconds: match => match.turnDurationSeconds,

  deal: ({ room, random, now }) => createBeloteMatch(room, random, now),
  dealNextRound: ({ match, random, now }) => createNextBeloteRound(match, random, now),
  moves: {
    auction: move(auctionRequest, (turn, action) => applyBeloteAuctionAction({ ...turn, action })),
    play: move(z.object({ cardId: z.string() }), (turn, { cardId }) =>
      applyBeloteCardPlay({ ...turn, cardId }),
    ),
  },
  playBotTurn: turn => playBeloteBotTurn({ ...turn, difficulty: defaultBotDifficulty }),
  playExpiredTurn: applyBeloteTimeout,

  view,
  // Built from view and not from the match, so that a secret hidden there is hidden in this form
  // too.
  wireView: (match, seatIndex) => snakeCase(view(match, seatIndex)),
  outcome: teamOutcome,
}

/**
 * The order matters: the whole match is spread first, and the fields after it replace the secret
 * ones. The counts are taken from the full hands, so they stay true for hidden cards.
 */
function view(match: BeloteMatch, seatIndex: number) {
  return {
    ...match,
    // Who holds the trump queen and king stays a secret until the first of them is on the table.
    belote: match.belote.announcedRanks.length > 0 ? match.belote : noBelote,
    hands: ownHand(match.hands, seatIndex),
    handCounts: countCards(match.hands),
  }
}

/**
 * Looks the same whoever holds the pair, so it doesn't even tell that somebody does.
 */
const noBelote: BeloteMatch['belote'] = { announcedRanks: [], ownerSeat: null, team: null }
