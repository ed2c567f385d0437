/*
 * Builds the result panel for a finished round, a finished match or a round shown again. The two
 * exported builders choose the case, and settledRound writes the text whenever a round result
 * exists; recoveredEnd serves a finished match without one. All of them go through buildPanels,
 * which puts the viewer's team first, so titles and order depend on who is looking.
 */
import { t } from '@/messages'
import { otherTeam, type Team, teamLabel } from '@/model/teams'
import type { ResultPanelView } from '@/table/results/ResultPanel'
import type { BeloteSuit } from '../cards'
import type { BeloteMatch } from '../match'
import type { BeloteRoundResult } from '../matchSchema'
import type { BeloteSeatView } from './seatView'
import { bidName, copy, formatCall } from './texts'

/** How a round or the match came out. */
export type BeloteResultView = {
  eyebrow: string
  title: string
  description: string
  /** The viewer's side first. */
  panels: ResultPanelView[]
  nextLabel: string
  /** The match is over. */
  finished: boolean
}

type Scored = { match: BeloteMatch; ownTeam: Team; seats: BeloteSeatView[] }

export function buildBeloteResult(scored: Scored): BeloteResultView | null {
  const { contract, phase, roundNumber, roundResult, winnerTeam } = scored.match
  // A finished match with no winner passes this branch and gives null at the next check.
  if (phase === 'finished' && winnerTeam) {
    return roundResult
      ? settledRound({ ...scored, result: roundResult, round: roundNumber, suit: contract?.suit, winnerTeam })
      : recoveredEnd(scored, winnerTeam)
  }
  if (phase !== 'round_complete' || !roundResult) return null
  // Leaving out winnerTeam is what marks the match as still going on.
  return settledRound({ ...scored, result: roundResult, round: roundNumber, suit: contract?.suit })
}

/** The round before this one again, for a player who has had no time to read its result. */
export function buildBeloteRecap(scored: Scored, round: number): BeloteResultView | null {
  // The next round keeps this result but not the contract it came from. No suit is passed, so the
  // call reads "120" and not "120 hearts"; taking the suit from the current match could name the
  // wrong trump. The later nextLabel replaces the one from settledRound.
  const { roundResult } = scored.match
  return (
    roundResult && {
      ...settledRound({ ...scored, result: roundResult, round }),
      nextLabel: t('common.continue'),
    }
  )
}

/** The results of finished matches keep no account of their last round. */
function recoveredEnd(scored: Scored, winnerTeam: Team): BeloteResultView {
  // The totals still come from the match scores, while the fields about the round stay empty.
  return {
    eyebrow: copy.winner,
    title: teamLabel(winnerTeam, scored.ownTeam),
    description: playersOf(winnerTeam, scored),
    panels: buildPanels(scored, () => ({ points: '', pointsLabel: '', details: '' })),
    nextLabel: copy.next,
    finished: true,
  }
}

/**
 * Both optional fields change the text: without a suit the call stands alone, and a winner turns
 * the round's heading into the match's.
 */
type SettledRound = Scored & {
  result: BeloteRoundResult
  round: number
  suit?: BeloteSuit
  /** Given when the round ended the match. */
  winnerTeam?: Team
}

function settledRound({ result, round, suit, winnerTeam, ...scored }: SettledRound): BeloteResultView {
  const { attackTeam, call, contractMade, earlyEndReason, multiplier } = result
  const { ownTeam } = scored
  // Reads like "A7na: 120 hearts · ×1 · Made". The team is named from the viewer's side, so the
  // same contract opens with "Houma" for the opponents.
  const contract = [
    `${teamLabel(attackTeam, ownTeam)}: ${suit ? bidName({ value: call, suit }) : formatCall(call)}`,
    `×${multiplier}`,
    contractMade ? copy.made : copy.down,
  ].join(' · ')
  // Entries that do not apply are undefined or false and are filtered out before joining, which
  // avoids blank lines.
  const lines = [
    winnerTeam && playersOf(winnerTeam, scored),
    contract,
    earlyEndReason === 'capot_failed' && copy.capotFailed,
    earlyEndReason === 'contract_unreachable' && copy.contractUnreachable,
  ]
  // The panels show what the round added, for instance "+130" next to "132 exact", while the total
  // beneath is the match score.
  return {
    eyebrow: winnerTeam ? copy.winner : `${copy.round} ${round}`,
    title: winnerTeam ? teamLabel(winnerTeam, ownTeam) : copy.points,
    description: lines.filter(Boolean).join('\n'),
    panels: buildPanels(scored, team => ({
      points: `+${result.ledgerDelta[team]}`,
      pointsLabel: copy.points,
      details: `${result.exactPoints[team]} ${copy.exact}${result.capotTeam === team ? ` · ${copy.capot}` : ''}`,
    })),
    nextLabel: copy.next,
    finished: winnerTeam !== undefined,
  }
}

type RoundAccount = Pick<ResultPanelView, 'points' | 'pointsLabel' | 'details'>

/**
 * accountFor supplies the fields about the round for each team, and the rest is shared by settled
 * and recovered results. Seats are filtered by team, so partners appear together wherever they
 * sit.
 */
const buildPanels = (
  { match, ownTeam, seats }: Scored,
  accountFor: (team: Team) => RoundAccount,
): ResultPanelView[] =>
  [ownTeam, otherTeam(ownTeam)].map(team => ({
    ...accountFor(team),
    key: team,
    title: teamLabel(team, ownTeam),
    seats: seats.filter(seat => seat.team === team),
    total: `${match.scores[team]} ${copy.total}`,
    highlight: team === ownTeam,
  }))

const playersOf = (team: Team, { seats }: Scored) =>
  seats
    .filter(seat => seat.team === team)
    .map(({ name }) => name)
    .join(' & ')
