/*
 * Picks the next request for the player in turn, as the name of an action and its body, from the
 * match as that seat sees it. The step or phase of the match decides the action first; then the
 * practice bots choose the details, except in w7ayda, where simple rules do. Nothing is kept
 * between calls, so each choice needs a fresh view.
 */
import type { BeloteAuctionAction } from '@/games/belote/auction'
import type { BeloteMatch } from '@/games/belote/match'
import { type ChkobbaMatch, isAwaitingOpeningDecision } from '@/games/chkobba/match'
import type { RamiMatch } from '@/games/rami/match'
import { isUnoCardPlayable } from '@/games/w7ayda/legalCards'
import type { UnoMatch } from '@/games/w7ayda/match'
import type { GameKey } from '@/model/games'
import { chooseBeloteBotAuction, chooseBeloteBotCardId } from '@/practice/belote/beloteBot'
import { chooseChkobbaBotMove } from '@/practice/chkobba/chkobbaBot'
import { chooseRamiBotPlan } from '@/practice/rami/ramiBot'

type Request = [action: string, body: object]

/** What a sensible player does in their turn, knowing no more than their phone shows. */
export const chooseAction: Record<GameKey, (view: never, seat: number) => Request> = {
  chkobba(view: ChkobbaMatch) {
    // The opening decision has to be answered before the bot can be asked for a move.
    if (isAwaitingOpeningDecision(view)) return ['opening', { decision: 'keep' }]
    return ['move', chooseChkobbaBotMove(view, 'hard', Math.random)!]
  },

  belote(view: BeloteMatch, seat) {
    if (view.phase === 'playing') {
      return ['play', { cardId: chooseBeloteBotCardId(view, seat, 'hard', Math.random) }]
    }
    return ['auction', describeCall(chooseBeloteBotAuction(view, seat, 'hard', Math.random))]
  },

  rami(view: RamiMatch, seat) {
    // Drawing comes first; the plan is made on the next call, when the view holds the new card.
    if (view.turnStep === 'draw') return ['draw', { source: 'stock' }]
    return ['commit', { plan: chooseRamiBotPlan(view, seat, 'hard', Math.random) }]
  },

  w7ayda(view: UnoMatch, seat) {
    if (view.turnStep === 'draw4_response') return ['respond-draw-four', { payload: { challenge: false } }]
    // Takes the first playable card in hand order, not the best one.
    const card = view.hands[seat].find(held => isUnoCardPlayable(view, held, seat))
    // Without a playable card the player draws in the 'act' step and passes in any later one, so a
    // useless draw does not lead to another.
    if (!card) return [view.turnStep === 'act' ? 'draw' : 'pass', {}]
    // A condition that fails spreads false, which adds no field. For seat 0 among seats 0, 1 and
    // 2, a 'baddel' card gets target seat 1.
    const choices = {
      ...(card.color === null && { chosenColor: 'red' }),
      ...(card.kind === 'baddel' && { targetSeat: view.seats.find(other => other !== seat) }),
    }
    return ['play', { payload: { cardId: card.id, declaredUno: true, ...choices } }]
  },
}

/**
 * The bot's value is sent as bid: a bid of 90 in 'h' becomes { action: 'bid', bid: 90, suit: 'h'
 * }. Other calls send their kind alone.
 */
const describeCall = (call: BeloteAuctionAction) =>
  call.kind === 'bid' ? { action: 'bid', bid: call.value, suit: call.suit } : { action: call.kind }
