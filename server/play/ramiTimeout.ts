import { isNaturalCard, type RamiCard } from '@/games/rami/cards'
import { commitRamiTurn } from '@/games/rami/commit'
import { canDrawRamiStock, drawRamiCard } from '@/games/rami/draw'
import type { RamiMatch, RamiStepResult } from '@/games/rami/match'
import { ramiPenaltyValue } from '@/games/rami/scoring'
import { refused } from '@/games/stepResult'
import type { SeatTurn } from './onlineGame'

/** Draws for a player whose time is up, and throws a card. Laying others on the table is left to the player. */
export function playExpiredRamiTurn(turn: SeatTurn<RamiMatch>): RamiStepResult {
  if (turn.match.turnStep === 'arrange') return throwCard(turn)
  const drawn = drawRamiCard({ ...turn, source: canDrawRamiStock(turn.match) ? 'stock' : 'discard' })
  return drawn.ok ? throwCard({ ...turn, match: drawn.match }) : drawn
}

function throwCard(turn: SeatTurn<RamiMatch>): RamiStepResult {
  const discard = chooseDiscard(turn)
  if (!discard) return refused('The timed turn has no legal discard.')
  const thrown = commitRamiTurn({
    ...turn,
    plan: { replacements: [], newMelds: [], extensions: [], discardCardId: discard.id, finish: false },
    allowExhaustedStockDiscardSwap: true,
  })
  // A card from the discard pile that was not laid goes back. The stock card in its place may be thrown.
  return thrown.ok && thrown.notice ? throwCard({ ...turn, match: thrown.match }) : thrown
}

/** The card that would cost the most at the round's end, and a Joker only when nothing else is left. */
function chooseDiscard({ match, seatIndex }: SeatTurn<RamiMatch>): RamiCard | undefined {
  const { rules, turnDraw } = match
  const weight = (card: RamiCard) => (isNaturalCard(card) ? ramiPenaltyValue(card, rules) : -1)
  return match.hands[seatIndex]
    .filter(({ id }) => turnDraw?.source !== 'discard' || id !== turnDraw.cardId)
    .toSorted((a, b) => weight(b) - weight(a) || (a.id < b.id ? -1 : 1))[0]
}
