/*
 * Looks for a turn that closes the round. Candidate discards are tried in order of preference
 * until one gives a plan that the engine accepts, and under the tafdhil rule the Jokers left over
 * are then given away. The trade variant first previews a swap for a Joker on the table, then runs
 * the same search on the hand that results. Null means that no closing was found.
 */
import { isNaturalCard, type RamiCard } from '@/games/rami/cards'
import { ramiPlanUsesPickedDiscard } from '@/games/rami/commit'
import type { RamiTurnPlan } from '@/games/rami/matchSchema'
import { ramiMeldTargetKind } from '@/games/rami/tableMelds'
import { chooseRamiTafdhilGifts } from '@/games/rami/tafdhil'
import { evaluateRamiTurnPlan } from '@/games/rami/turnPlan'
import type { BotDifficulty } from '../difficulty'
import { arrangeRamiBotHand, layDownRamiBotHand } from './arrangement'
import { cardsAt, hasSeveral, readBotHand, type BotHand, type Places } from './botHand'
import { ramiJokerDiscards, rankRamiDiscards } from './discards'

/** A plan that closes the round, or null. `left` are the cards that fit nowhere. */
export function planRamiBotClose(
  hand: BotHand,
  left: Places,
  difficulty: BotDifficulty,
): RamiTurnPlan | null {
  const { tafdhil } = hand.match.rules
  const discards = closingDiscards(hand, left, difficulty)
  // The first discard that works wins, so the order of `discards` decides which card is thrown.
  const attempt = (keepJokers: boolean) => {
    for (const discard of discards) {
      const plan = layDownRamiBotHand(hand, { discard, goingOut: true, keepJokers })
      if (plan) return plan
    }
    return null
  }
  // Worth trying only when every card fits somewhere, as a card left over would have to be thrown.
  const withoutDiscard = () => (left === 0 ? layDownRamiBotHand(hand, { discard: 0, goingOut: true }) : null)
  if (!tafdhil) return attempt(false) ?? withoutDiscard()

  // Jokers given away cost the others more than they are worth on the table.
  let closes = false
  // Plans that keep the Jokers in hand come first. The second pass may lay them on the table.
  for (const keepJokers of [true, false]) {
    const plan = attempt(keepJokers)
    const given = plan && giveJokers(hand, plan)
    if (given) return given
    // Remembers that a closing existed but was turned down because its gifts would lose the match.
    // In that case the closing without a discard isn't tried either.
    closes ||= plan !== null
  }
  return closes ? null : withoutDiscard()
}

/** The plan with its Jokers given away; null when somebody else would win the match by it. */
function giveJokers({ match, seatIndex }: BotHand, plan: RamiTurnPlan): RamiTurnPlan | null {
  // Evaluated again because the leftover Jokers are known only from the result. A plan that leaves
  // none passes unchanged.
  const evaluation = evaluateRamiTurnPlan({ match, plan, seatIndex })
  if (!evaluation.ok || evaluation.leftoverJokers.length === 0) return plan
  const { gifts, outcome } = chooseRamiTafdhilGifts({ jokers: evaluation.leftoverJokers, match, seatIndex })
  return outcome === 'lose' ? null : { ...plan, jokerGifts: gifts }
}

/** Each card once, in the order in which the bot would rather throw them to close. */
function closingDiscards(hand: BotHand, left: Places, difficulty: BotDifficulty): Places[] {
  const { cards, jokers, match, picked } = hand
  const keepsJokers = match.rules.tafdhil
  const order: RamiCard[] = [
    ...cardsAt(hand, keepsJokers ? left & ~jokers : left),
    ...rankRamiDiscards(hand, hand.all, difficulty),
    ...(keepsJokers ? cardsAt(hand, left & jokers) : []),
    ...ramiJokerDiscards(hand),
  ]
  // The Set keeps the first mention of a card, so a leftover card holds its early place when the
  // ranking names it again. The card at place 3 becomes 1 << 3 = 8 and drops out if `picked` is 8.
  // Without a picked card `picked` is 0, which matches no place.
  return [...new Set(order)].map(card => 1 << cards.indexOf(card)).filter(place => place !== picked)
}

/** A closing that begins by taking a Joker from the table. */
export function planRamiBotTradeClose(hand: BotHand, difficulty: BotDifficulty): RamiTurnPlan | null {
  const { hasOpened, match, seatIndex } = hand
  if (!hasOpened) return null
  for (const trade of jokerTrades(hand)) {
    const alone: RamiTurnPlan = { replacements: [trade], newMelds: [], extensions: [], finish: false }
    const preview = evaluateRamiTurnPlan({ match, plan: alone, seatIndex, phase: 'preview' })
    if (!preview.ok) continue
    // The arrangement has to see the hand and the melds as they are after the swap, so both are
    // read anew from the preview.
    const traded = readBotHand(
      { ...match, hands: { ...match.hands, [seatIndex]: preview.hand }, melds: preview.melds },
      seatIndex,
    )
    const { left } = arrangeRamiBotHand(traded)
    // Only one card can be thrown, so two natural cards that fit nowhere rule this trade out.
    // Jokers don't count, since a closing with a discard may leave them in the hand.
    if (hasSeveral(left & ~traded.jokers)) continue
    const close = planRamiBotClose(traded, left, difficulty)
    if (!close) continue
    const plan = { ...close, replacements: [trade, ...close.replacements] }
    // The close was checked against the table after the swap. The joined plan starts from the real
    // match, so it is evaluated once more as a whole.
    if (ramiPlanUsesPickedDiscard(match, plan) && evaluateRamiTurnPlan({ match, plan, seatIndex }).ok) {
      return plan
    }
  }
  return null
}

const jokerTrades = ({ cards, match }: BotHand): RamiTurnPlan['replacements'] =>
  match.melds.flatMap(meld => {
    // Just the first Joker of a meld is considered, with one trade for each card in the hand that
    // can take its place.
    const joker = meld.cards.find(card => !isNaturalCard(card))
    if (!joker) return []
    return cards
      .filter(card => ramiMeldTargetKind(meld, [card]) === 'joker')
      .map(({ id }) => ({ jokerCardId: joker.id, meldId: meld.id, naturalCardId: id }))
  })
