/*
 * Settles a finished round and supplies the empty scores, piles and stats that a new one starts
 * from. The cards left on the table first join the pile of the last team to capture, then the
 * piles are compared for each point that the house rules allow, and only then is a winner looked
 * for. Points for sweeps are not added here. The caller gets new objects, and the round passed in
 * is left unchanged.
 */
import type { ChkobbaRules } from '@/model/roomRules'
import type { Team } from '@/model/teams'
import { getTargetWinner } from '../targetWinner'
import { EL7AYA_CARD_ID, type ChkobbaCard } from './cards'
import type { ChkobbaCaptured, ChkobbaPointEvent, ChkobbaScores, ChkobbaStats } from './matchSchema'
import { assignRemainingCardsToLastCapture, createChkobbaPresentation } from './tableSlots'

/**
 * This object and emptyCaptured are shared by the matches that start from them, so copy them
 * before changing a count or a pile.
 */
export const emptyScores: ChkobbaScores = { houma: 0, nous: 0 }
export const emptyCaptured: ChkobbaCaptured = { houma: [], nous: [] }

export const emptyStats = (tableCards: readonly ChkobbaCard[] = []): ChkobbaStats => ({
  karta: null,
  dinari: null,
  bermila: null,
  el7aya: null,
  chkobba: emptyScores,
  el7ayaScorerSeat: null,
  lastCaptureTeam: null,
  presentation: createChkobbaPresentation(tableCards),
})

/**
 * The id and timestamp are left out because finishRound knows neither; they have to be added
 * before an award becomes an event.
 */
export type ChkobbaPointAward = Omit<ChkobbaPointEvent, 'id' | 'timestamp'>

type PlayedRound = {
  bonuses: ChkobbaRules
  captured: ChkobbaCaptured
  lastCaptureTeam: Team | null
  scores: ChkobbaScores
  stats: ChkobbaStats
  /** What nobody took. */
  tableCards: readonly ChkobbaCard[]
  targetScore: number
}

/** Counts the four points that a round is worth besides its sweeps, and looks for a winner. */
export function finishRound(round: PlayedRound) {
  const { bonuses, lastCaptureTeam, stats, tableCards, targetScore } = round
  // The leftovers must be added before counting, since they can decide a point. With 19 cards for
  // nous, 18 for houma and 3 on the table, a last capture by houma makes it 21 to 19. If nobody
  // captured, the leftovers count for neither team.
  const captured = lastCaptureTeam
    ? { ...round.captured, [lastCaptureTeam]: [...round.captured[lastCaptureTeam], ...tableCards] }
    : round.captured

  // Null means that no point is given, whether the rule is switched off or the teams are level.
  const points = {
    karta: bonuses.karta ? teamWithMore(captured, () => true) : null,
    dinari: bonuses.dinari ? teamWithMore(captured, card => card.suit === 'd') : null,
    bermila: bonuses.bermila ? teamWithMore(captured, card => card.rank === '7') : null,
    el7aya: bonuses.el7aya ? teamWithMore(captured, card => card.id === EL7AYA_CARD_ID) : null,
  }

  // Copied because the loop below counts up in place, which would otherwise change the caller's
  // scores.
  const scores = { ...round.scores }
  const pointAwards: ChkobbaPointAward[] = []
  for (const kind of ['karta', 'dinari', 'bermila', 'el7aya'] as const) {
    const team = points[kind]
    if (!team) continue
    scores[team]++
    // Only el7aya is credited to a seat, the one noted in the stats during play; the other three
    // points belong to a team as a whole.
    pointAwards.push({
      kind,
      team,
      cardIds: [],
      scorerSeat: kind === 'el7aya' ? stats.el7ayaScorerSeat : null,
    })
  }

  // The winner is judged on the complete scores, so the order in which the points were added gives
  // no team an advantage. In the stats, points is spread after the old values and replaces all
  // four of them.
  return {
    captured,
    scores,
    pointAwards,
    stats: {
      ...stats,
      ...points,
      presentation: assignRemainingCardsToLastCapture(stats.presentation, tableCards),
    },
    winnerTeam: getTargetWinner(scores, targetScore),
  }
}

/** The team with more of these cards in its pile; nobody's point when they have as many. */
function teamWithMore(captured: ChkobbaCaptured, counts: (card: ChkobbaCard) => boolean): Team | null {
  const nous = captured.nous.filter(counts).length
  const houma = captured.houma.filter(counts).length
  // For bermila, three sevens to one give the point, and two each give none. El7aya is a single
  // card, so the teams are level only when neither pile holds it.
  if (nous === houma) return null
  return nous > houma ? 'nous' : 'houma'
}
