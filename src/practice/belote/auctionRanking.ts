/*
 * Ranks what a bot says in the Belote auction. Answers to a contre are settled first; in the
 * bidding proper an easy bot just passes. The others weigh a contre against bids, which come from
 * simulated rounds or, failing that, from an estimate of the hand. Pass closes every list made in
 * the bidding.
 */
import type { BeloteAuctionAction, BeloteBidAction } from '@/games/belote/auction'
import { getAvailableBeloteNumericCalls } from '@/games/belote/calls'
import { beloteSuits, hasBelotePair, roundBelotePoints, type BeloteCard } from '@/games/belote/cards'
import type { BeloteMatch } from '@/games/belote/match'
import { beloteNumericCalls, type BeloteBid, type BeloteNumericCall } from '@/games/belote/matchSchema'
import { BELOTE_PAIR_POINTS, BELOTE_ROUND_POINTS } from '@/games/belote/scoring'
import { teamForSeat } from '@/model/teams'
import { usesDeepBotHeuristics, type BotDifficulty } from '../difficulty'
import { defenceExpectedPoints, expectedPoints } from './handEstimate'
import { canSimulateBeloteRound, maxMakeableBeloteCall } from './simulatedRound'

/** How far beyond its estimate a bot bids, trusting its partner for the rest. */
const ESTIMATE_MARGIN = 25
/** What a simulated round must bring before a hard bot opens the auction. */
const OPENING_FLOOR = 130
/**
 * Expected points in the contract's suit from which a surcontre is preferred to accepting.
 */
const SURCONTRE_ESTIMATE = 130
/**
 * Used for bots without deep heuristics; the others go by `expectsToFail`.
 */
const CONTRE_ESTIMATE = 90

/** What the seat may say, the best first. */
export function rankBeloteBotAuction(
  match: BeloteMatch,
  seat: number,
  difficulty: BotDifficulty,
): BeloteAuctionAction[] {
  if (match.phase === 'contre_response') return rankAnswers(match, seat, difficulty)
  if (difficulty === 'easy') return [{ kind: 'pass' }]

  const contre: BeloteAuctionAction[] = wantsContre(match, seat, difficulty) ? [{ kind: 'contre' }] : []
  const isDeep = usesDeepBotHeuristics(difficulty)
  const simulates = isDeep && canSimulateBeloteRound(match)
  const calls = simulates ? simulatedCalls(match, seat) : estimatedCalls(match, seat, isDeep)
  // A deep bot would rather punish a bid than top it; the others bid first.
  return isDeep ? [...contre, ...calls, { kind: 'pass' }] : [...calls, ...contre, { kind: 'pass' }]
}

function rankAnswers(match: BeloteMatch, seat: number, difficulty: BotDifficulty): BeloteAuctionAction[] {
  const { contract, hands } = match
  if (difficulty === 'easy' || !contract) return [{ kind: 'accept' }]
  // Both answers are returned either way; the estimate decides only their order.
  return expectedPoints(hands[seat], contract.suit) >= SURCONTRE_ESTIMATE
    ? [{ kind: 'surcontre' }, { kind: 'accept' }]
    : [{ kind: 'accept' }, { kind: 'surcontre' }]
}

function wantsContre(match: BeloteMatch, seat: number, difficulty: BotDifficulty): boolean {
  const { consecutivePasses, highestBid } = match.auction
  if (!highestBid || highestBid.team === teamForSeat(seat)) return false
  const hand = match.hands[seat]
  if (!usesDeepBotHeuristics(difficulty)) {
    return match.scoringMode === 'contre' && expectedPoints(hand, highestBid.suit) >= CONTRE_ESTIMATE
  }
  // Zero passes means that the bid has only just been made, and the bot holds its contre back.
  return consecutivePasses > 0 && expectsToFail(highestBid, hand)
}

/** Whether the bid falls short although it gets every point that this hand doesn't take. */
function expectsToFail({ suit, value }: BeloteBid, hand: readonly BeloteCard[]): boolean {
  // A capot needs every trick, so one likely winner in this hand is enough to doubt it.
  if (value === 'capot') {
    return hand.some(({ rank, suit: own }) => (own === suit ? rank === 'V' || rank === '9' : rank === 'A'))
  }
  // Unless this hand holds the pair, the bidders are credited with its points, which keeps the
  // estimate in their favour.
  const pair = hasBelotePair(hand, suit) ? 0 : BELOTE_PAIR_POINTS
  return roundBelotePoints(BELOTE_ROUND_POINTS - defenceExpectedPoints(hand, suit) + pair) < value
}

/** One step above the standing bid, in the suit that brings most in a simulated round. */
function simulatedCalls(match: BeloteMatch, seat: number): BeloteBidAction[] {
  const { highestBid } = match.auction
  if (highestBid?.seatIndex === seat) return []
  if (highestBid?.team === teamForSeat(seat) && match.scoringMode === 'simple') return []
  const [value] = getAvailableBeloteNumericCalls(highestBid?.value ?? null, true)
  if (!value) return []

  // The opening must promise 130, though the bot then says only the lowest call, such as 90. Over
  // a standing 130 the next call, 140, is both what it says and what the round must bring.
  let needed: BeloteNumericCall | undefined = highestBid ? value : OPENING_FLOOR
  let best: BeloteBidAction[] = []
  for (const suit of beloteSuits) {
    const makes: number | null = needed ? maxMakeableBeloteCall(match, seat, suit, needed) : null
    if (!makes) continue
    best = [{ kind: 'bid', suit, value }]
    // A later suit must beat the best so far, so a tie keeps the earlier one: after a suit that
    // makes 140, the next needs 150. With no higher call left, the remaining suits are skipped.
    needed = beloteNumericCalls.find(call => call > makes)
  }
  return best
}

/** What the hand alone promises, and with deep heuristics a raise of the partner's bid; the highest first. */
function estimatedCalls(match: BeloteMatch, seat: number, supportsPartner: boolean): BeloteBidAction[] {
  const hand = match.hands[seat]
  const own = ownCall(hand, match.auction.highestBid)
  const support = supportsPartner ? supportingCall(hand, match.auction.highestBid, seat) : []
  // The sort is stable, so at equal values the bot's own suit stays ahead of the partner's.
  return [...own, ...support].toSorted((a, b) => Number(b.value) - Number(a.value))
}

function ownCall(hand: readonly BeloteCard[], standing: BeloteBid | null): BeloteBidAction[] {
  // Equal suits are ordered by their letter, which makes the choice repeatable.
  const [best] = beloteSuits
    .map(suit => ({ suit, points: expectedPoints(hand, suit) }))
    .toSorted((a, b) => b.points - a.points || (a.suit < b.suit ? -1 : 1))
  // Takes the highest call within reach: 76 expected points and the margin make 101, so 100 is
  // said. Over a standing 100 nothing is left, and the list is empty.
  const value = getAvailableBeloteNumericCalls(standing?.value ?? null, hasBelotePair(hand, best.suit))
    .filter(call => call <= best.points + ESTIMATE_MARGIN)
    .at(-1)
  return value ? [{ kind: 'bid', suit: best.suit, value }] : []
}

function supportingCall(
  hand: readonly BeloteCard[],
  standing: BeloteBid | null,
  seat: number,
): BeloteBidAction[] {
  if (!standing || standing.value === 'capot') return []
  if (standing.team !== teamForSeat(seat) || standing.seatIndex === seat) return []
  const { suit } = standing
  const trumps = hand.filter(card => card.suit === suit)
  const reasons = [trumps.some(({ rank }) => rank === 'V' || rank === '9'), trumps.length >= 3]
  // Each reason is worth 10. Over a partner's 100, three trumps with the V among them give 120.
  // Without a reason the sum stays at 100, which is no raise, so nothing is said.
  const raised = standing.value + 10 * reasons.filter(Boolean).length
  // Only the exact sum will do: if that call isn't available, no lower one takes its place.
  const value = getAvailableBeloteNumericCalls(standing.value, hasBelotePair(hand, suit)).find(
    call => call === raised,
  )
  return value ? [{ kind: 'bid', suit, value }] : []
}
