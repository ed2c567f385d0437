/*
 * Judges a planned turn against the match and changes neither: the answer is either the first
 * broken rule or the hand and table the plan would leave. Hand and melds pass from step to step,
 * through Joker trades, new melds, extensions and the discard, and a refusal at one step ends the
 * whole evaluation. The order matters, because each step sees only what the earlier ones left: a
 * Joker won in a trade can go into a new meld, and a meld just laid can be extended. A closing is
 * read last, from the hand that remains.
 */
import { refused, type Refusal } from '../stepResult'
import { isNaturalCard, type RamiCard } from './cards'
import { readRamiClosing } from './closing'
import { isRamiOpeningDiscardTurn, isRamiTurn, type RamiMatch } from './match'
import type { RamiMeld, RamiTurnPlan } from './matchSchema'
import { analyzeRamiMeld } from './melds'
import { ramiOpeningFloor } from './opening'
import type { RamiClosing } from './scoring'
import { takesJokerFromOpenSet } from './tableMelds'
import { hasRamiJokerGifts } from './tafdhil'

/**
 * The three fields picked from the match hold their values after the plan, not before it. The
 * closing fields stay empty unless the plan finishes the round.
 */
export type RamiTurnEvaluation = Pick<RamiMatch, 'openedSeats' | 'openingValues' | 'cleanTierceSeats'> &
  RamiClosing & {
    ok: true
    /** What is left of the turn seat's hand. */
    hand: RamiCard[]
    /** The whole table after the plan. */
    melds: RamiMeld[]
    discardedCard: RamiCard | null
    /** A preview's first melds are short of the opening floor. */
    validationMessage: string | null
  }

type PlannedTurn = {
  match: RamiMatch
  plan: RamiTurnPlan
  seatIndex: number
  /** A preview judges a turn that is still being laid out: it may lack its discard and points to open. */
  phase?: 'commit' | 'preview'
}

/** The rulebook of a turn after its draw: what the plan makes of hand and table, or the first rule it breaks. */
export function evaluateRamiTurnPlan(turn: PlannedTurn): RamiTurnEvaluation | Refusal {
  const { match, phase = 'commit', plan, seatIndex } = turn
  if (!isRamiTurn(match, seatIndex, 'arrange')) {
    return refused('Draw a card before arranging your hand.')
  }
  const laysMelds = plan.newMelds.length > 0
  const changesMelds = plan.extensions.length > 0 || plan.replacements.length > 0
  if (isRamiOpeningDiscardTurn(match) && (plan.finish || laysMelds || changesMelds)) {
    return refused('Discard one card to start the round.')
  }
  const hadOpened = match.openedSeats.includes(seatIndex)
  // A seat that has not opened may still touch the table in the same plan that lays its own melds.
  if (!hadOpened && !laysMelds && changesMelds) {
    return refused('Open with your own melds before changing the table.')
  }

  // Trades look only at melds already on the table, since new ones are not laid yet. The freed
  // Joker is in the hand before those are built.
  const traded = tradeJokers({ hand: match.hands[seatIndex], melds: match.melds }, plan)
  if (!traded.ok) return traded
  const laid = layNewMelds(traded, plan, match.roundNumber, seatIndex)
  if (!laid.ok) return laid

  const floor = ramiOpeningFloor(match)
  const opensNow = !hadOpened && laysMelds
  // All new melds of the plan count together, while extensions add nothing. With a floor of, say,
  // 71, melds worth 30 and 36 make 66: a commit is refused, a preview goes on and carries the
  // message.
  const shortfall = opensNow && laid.openingValue < floor ? `Your first meld needs ${floor} points.` : null
  if (shortfall && phase === 'commit') return refused(shortfall)

  const extended = extendMelds(laid, plan)
  if (!extended.ok) return extended
  const { melds } = extended
  // Judged on the table after the extensions, so a suit added by this same plan counts towards the
  // full set.
  if (takesJokerFromOpenSet(melds, plan)) return refused('Lay all four suits of a set to take its Joker.')

  const thrown = throwCard(extended.hand, match, plan)
  if (!thrown.ok) return thrown
  const { discardedCard, hand } = thrown

  const cleanTierceSeats = laid.cleanTierce
    ? withSeat(match.cleanTierceSeats, seatIndex)
    : match.cleanTierceSeats
  // The opening value is written once, on the turn that opens; later melds leave it alone. A
  // preview short of the floor also lists the seat as opened, so validationMessage has to be read
  // along with it.
  const evaluation: RamiTurnEvaluation = {
    ok: true,
    hand,
    melds,
    discardedCard,
    openedSeats: opensNow ? withSeat(match.openedSeats, seatIndex) : match.openedSeats,
    openingValues: opensNow
      ? { ...match.openingValues, [seatIndex]: laid.openingValue }
      : match.openingValues,
    cleanTierceSeats,
    jokerGifts: {},
    leftoverJokers: [],
    validationMessage: shortfall,
  }
  // A finishing plan returns here in either phase, so the discard and empty-hand checks below
  // never apply to it. The closing is spread last to replace the empty gifts and leftover Jokers.
  if (plan.finish) {
    const closing = readRamiClosing({
      cleanTierceSeats,
      discarded: discardedCard !== null,
      hand,
      match,
      openedNow: hadOpened || opensNow,
      plan,
      seatIndex,
    })
    return closing.ok ? { ...evaluation, ...closing } : closing
  }
  if (hasRamiJokerGifts(plan)) return refused('Jokers can only be given when you close.')
  if (phase === 'commit' && !discardedCard) return refused('Choose one card to discard.')
  // Without finish, a committed turn must leave at least one card in the hand. A preview may pass
  // through an empty hand while the turn is being laid out.
  if (phase === 'commit' && hand.length === 0) {
    return refused('Use your final card as the closing discard instead.')
  }
  return evaluation
}

const withSeat = (seats: number[], seat: number) => (seats.includes(seat) ? seats : [...seats, seat])

type Arrangement = { hand: RamiCard[]; melds: RamiMeld[] }
type Arranged = ({ ok: true } & Arrangement) | Refusal

function tradeJokers({ hand, melds }: Arrangement, plan: RamiTurnPlan): Arranged {
  for (const { jokerCardId, meldId, naturalCardId } of plan.replacements) {
    const meld = melds.find(({ id }) => id === meldId)
    const joker = meld?.cards.find(card => card.id === jokerCardId && !isNaturalCard(card))
    // Splits off what the traded Joker stood for and keeps the assignments of the other Jokers,
    // which the changed meld is analysed with.
    const { [jokerCardId]: value, ...jokerAssignments } = meld?.jokerAssignments ?? {}
    const natural = hand.find(({ id }) => id === naturalCardId)
    if (!meld || !joker || !value || !natural || !isNaturalCard(natural)) {
      return refused('Choose a valid Joker replacement.')
    }
    // In a set the rank is enough: a Joker standing for the seven of hearts may give way to the
    // seven of clubs, if the analysis then accepts the set. In other melds the suit must match
    // too.
    const fits = natural.rank === value.rank && (meld.kind === 'set' || natural.suit === value.suit)
    if (!fits) return refused('That natural card does not match the Joker.')

    const cards = meld.cards.map(card => (card === joker ? natural : card))
    const analysis = analyzeRamiMeld(cards, jokerAssignments)
    if (!analysis.ok || analysis.kind !== meld.kind) return refused('The replacement would break its meld.')
    melds = replaceMeld(melds, { ...meld, cards: analysis.orderedCards, jokerAssignments })
    // The natural card leaves the hand as the Joker enters it, so a later replacement in the plan
    // cannot use that card again.
    hand = [...hand.filter(card => card !== natural), joker]
  }
  return { ok: true, hand, melds }
}

function layNewMelds(
  { hand, melds }: Arrangement,
  plan: RamiTurnPlan,
  roundNumber: number,
  ownerSeat: number,
) {
  let openingValue = 0
  let cleanTierce = false
  for (const { cardIds, jokerAssignments } of plan.newMelds) {
    const taken = takeCards(hand, cardIds)
    if (!taken) return refused('A selected meld card is unavailable.')
    const analysis = analyzeRamiMeld(taken.cards, jokerAssignments)
    if (!analysis.ok) return refused(analysis.message)
    openingValue += analysis.openingValue
    cleanTierce ||= analysis.cleanTierce
    hand = taken.left
    // The id comes from the table's length, which grows by one with each new meld. In round 2,
    // seat 1 facing five melds lays r2-s1-m5 and then r2-s1-m6, so a plan can name a meld it is
    // about to lay in its extensions.
    const meld: RamiMeld = {
      id: `r${roundNumber}-s${ownerSeat}-m${melds.length}`,
      kind: analysis.kind,
      ownerSeat,
      cards: analysis.orderedCards,
      jokerAssignments: analysis.jokerAssignments,
    }
    melds = [...melds, meld]
  }
  return { ok: true, hand, melds, openingValue, cleanTierce } as const
}

function extendMelds({ hand, melds }: Arrangement, plan: RamiTurnPlan): Arranged {
  for (const { cardIds, jokerAssignments, meldId } of plan.extensions) {
    const meld = melds.find(({ id }) => id === meldId)
    if (!meld) return refused('Choose an existing meld to extend.')
    const taken = takeCards(hand, cardIds)
    if (!taken) return refused('An extension card is unavailable.')
    const cards = [...meld.cards, ...taken.cards]
    // The plan's assignments come second and win, so a Joker already in the meld may stand for
    // another card once the meld grows, provided the analysis accepts it.
    const analysis = analyzeRamiMeld(cards, { ...meld.jokerAssignments, ...jokerAssignments })
    if (!analysis.ok || analysis.kind !== meld.kind) return refused('Those cards do not extend that meld.')
    // A plan may name Jokers that lie elsewhere; the meld keeps only its own.
    const own = Object.entries(analysis.jokerAssignments).filter(([id]) => cards.some(card => card.id === id))
    melds = replaceMeld(melds, {
      ...meld,
      cards: analysis.orderedCards,
      jokerAssignments: Object.fromEntries(own),
    })
    hand = taken.left
  }
  return { ok: true, hand, melds }
}

function throwCard(hand: RamiCard[], { turnDraw }: RamiMatch, { discardCardId }: RamiTurnPlan) {
  // A missing discard is no refusal here; the caller decides by phase and finish whether one is
  // needed.
  if (discardCardId === undefined) return { ok: true, hand, discardedCard: null } as const
  if (turnDraw?.source === 'discard' && turnDraw.cardId === discardCardId) {
    return refused('You cannot return the discard you just picked up.')
  }
  const discardedCard = hand.find(({ id }) => id === discardCardId)
  if (!discardedCard) return refused('That discard is not in your hand.')
  // A Joker may go only when no natural card is left in the hand, as when it is the last card.
  if (!isNaturalCard(discardedCard) && hand.some(isNaturalCard)) {
    return refused('A Joker cannot be discarded.')
  }
  return { ok: true, hand: hand.filter(card => card !== discardedCard), discardedCard } as const
}

const replaceMeld = (melds: RamiMeld[], changed: RamiMeld) =>
  melds.map(meld => (meld.id === changed.id ? changed : meld))

/** The named cards in that order and what they leave; null when one is not there, or is named twice. */
function takeCards(hand: readonly RamiCard[], cardIds: readonly string[]) {
  const cards: RamiCard[] = []
  const left = [...hand]
  for (const cardId of cardIds) {
    const place = left.findIndex(({ id }) => id === cardId)
    if (place < 0) return null
    // Taking the card out of the copy makes a repeated id fail on its second lookup, and leaves
    // the caller's hand whole if the plan is refused.
    cards.push(...left.splice(place, 1))
  }
  return { cards, left }
}
