import { refused, type Refusal } from '../stepResult'
import type { RamiCard } from './cards'
import { ramiSeats, type RamiMatch } from './match'
import type { RamiJokerGifts, RamiTurnPlan } from './matchSchema'
import { matchWinner, ramiZal3aSeat, scoreRamiRound } from './scoring'

/** Who may receive a Joker: everyone else, the next player first. */
export function ramiTafdhilOpponents(match: Pick<RamiMatch, 'hands'>, seatIndex: number): number[] {
  const seats = ramiSeats(match)
  return [...seats.filter(seat => seat > seatIndex), ...seats.filter(seat => seat < seatIndex)]
}

export const hasRamiJokerGifts = ({ jokerGifts }: Pick<RamiTurnPlan, 'jokerGifts'>): boolean =>
  Object.keys(jokerGifts ?? {}).length > 0

type GivenJokers = {
  keptJokers: readonly RamiCard[]
  match: RamiMatch
  plan: RamiTurnPlan
  seatIndex: number
}

export function readRamiJokerGifts({
  keptJokers,
  match,
  plan,
  seatIndex,
}: GivenJokers): { ok: true; jokerGifts: RamiJokerGifts } | Refusal {
  const jokerGifts = plan.jokerGifts ?? {}
  if (!hasRamiJokerGifts(plan)) return { ok: true, jokerGifts }
  if (!match.rules.tafdhil) return refused('Bel tafdhil is off at this table.')
  const opponents = ramiTafdhilOpponents(match, seatIndex)
  for (const [jokerId, recipient] of Object.entries(jokerGifts)) {
    if (!keptJokers.some(({ id }) => id === jokerId)) {
      return refused('You can only give a Joker you are keeping.')
    }
    if (!opponents.includes(recipient)) return refused('Give each Joker to an opponent at this table.')
  }
  return { ok: true, jokerGifts }
}

/** What a closing would make of the match for the closer; the better outcome has the higher rank. */
export type RamiTafdhilOutcome = keyof typeof outcomeRanks
const outcomeRanks = { lose: 0, open: 1, win: 2 }

type KeptJokers = { jokers: readonly RamiCard[]; match: RamiMatch; seatIndex: number }

/**
 * The gifts that serve the closer best. What the others hold is hidden, so only what everybody can see is
 * counted: the totals, who has not opened, the zal3a and the Jokers themselves.
 */
export function chooseRamiTafdhilGifts({ jokers, match, seatIndex }: KeptJokers) {
  const opponents = ramiTafdhilOpponents(match, seatIndex)
  const hiddenHands = Object.fromEntries(ramiSeats(match).map(seat => [seat, []]))
  let best: Split | null = null
  for (const counts of splits(jokers.length, opponents.length)) {
    const gifts = jokerGiftsFromCounts({
      counts: Object.fromEntries(opponents.map((seat, place) => [seat, counts[place]])),
      jokers,
      opponents,
    })
    const { scores } = scoreRamiRound({
      match: { ...match, hands: hiddenHands },
      closerSeat: seatIndex,
      zal3aSeat: ramiZal3aSeat(match),
      finishedAt: match.updatedAt,
      jokerGifts: gifts,
      leftoverJokers: [...jokers],
    })
    const winner = matchWinner(scores, match.rules.target, seatIndex)
    const split: Split = {
      gifts,
      outcome: winner === null ? 'open' : winner === seatIndex ? 'win' : 'lose',
      totals: opponents.map(seat => scores[seat]).toSorted((a, b) => a - b),
    }
    if (!best || isBetterSplit(split, best)) best = split
  }
  return { gifts: best?.gifts ?? {}, outcome: best?.outcome ?? ('open' as const) }
}

type Split = { gifts: RamiJokerGifts; outcome: RamiTafdhilOutcome; totals: number[] }

function isBetterSplit(split: Split, best: Split): boolean {
  const gain = outcomeRanks[split.outcome] - outcomeRanks[best.outcome]
  if (gain !== 0) return gain > 0
  const differing = split.totals.findIndex((total, place) => total !== best.totals[place])
  return differing >= 0 && split.totals[differing] > best.totals[differing]
}

/** Every way to share out the Jokers, those first that load the next player the most. */
function splits(jokers: number, opponents: number): number[][] {
  if (opponents === 0) return []
  if (opponents === 1) return [[jokers]]
  return Array.from({ length: jokers + 1 }, (_, kept) => jokers - kept).flatMap(given =>
    splits(jokers - given, opponents - 1).map(others => [given, ...others]),
  )
}

/** How many Jokers each seat receives. */
export function jokerGiftCounts(gifts: RamiJokerGifts): Record<string, number> {
  const counts: Record<string, number> = {}
  for (const seat of Object.values(gifts)) counts[seat] = (counts[seat] ?? 0) + 1
  return counts
}

type Shares = {
  counts: Readonly<Record<string, number>>
  jokers: readonly RamiCard[]
  opponents: readonly number[]
}

/** Hands the Jokers out in their order, so many to each opponent. */
export function jokerGiftsFromCounts({ counts, jokers, opponents }: Shares): RamiJokerGifts {
  const recipients = opponents.flatMap(seat => Array.from({ length: counts[seat] ?? 0 }, () => seat))
  return Object.fromEntries(
    jokers.slice(0, recipients.length).map(({ id }, place) => [id, recipients[place]]),
  )
}
