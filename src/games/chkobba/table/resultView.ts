/*
 * Turns a scored round or a finished match into the texts of the result panel. The heading part
 * depends on whether the match is finished, and each side then gets a panel of its own, the
 * viewer's first. A round's points are not read from the match but counted again from its stats,
 * one for each bonus and one for each sweep.
 */
import { t } from '@/messages'
import type { RoomSummary } from '@/model/roomSummary'
import type { Team } from '@/model/teams'
import type { ResultPanelView } from '@/table/results/ResultPanel'
import type { ChkobbaMatch } from '../match'
import type { ChkobbaStats } from '../matchSchema'
import { isQuickChkobbaMatch } from '../rules'
import { sideName, sidesSeenBy } from './sides'
import type { ChkobbaSeatView } from './tableView'

export type ChkobbaResultView = {
  eyebrow: string
  title: string
  description: string
  finished: boolean
  /**
   * Stays false after a mere round, even one that the viewer's side won.
   */
  won: boolean
  panels: ResultPanelView[]
}

/**
 * What both the heading and the panels are built from; the viewer's team decides order, names and
 * highlight.
 */
type ScoredMatch = {
  match: ChkobbaMatch
  room: RoomSummary
  seats: ChkobbaSeatView[]
  viewerTeam: Team
  /** The match was found among the results, which keep no account of its rounds. */
  totalsOnly: boolean
}

/** What a round brought, or how the match ended. */
export function buildChkobbaResult(scored: ScoredMatch): ChkobbaResultView {
  const { match, room, totalsOnly, viewerTeam } = scored
  const finished = match.status === 'finished'
  // Between rounds there is no winner yet, and the empty name is not shown.
  const winner = match.winnerTeam ? sideName(match.winnerTeam, room, viewerTeam) : ''
  return {
    eyebrow: totalsOnly ? '' : t('chkobba.round', { round: match.roundNumber }),
    title: finished ? t('chkobba.matchWinner', { name: winner }) : t('chkobba.roundScored'),
    description: finished ? finishedText(match) : t('chkobba.roundPanelBody'),
    finished,
    won: finished && match.winnerTeam === viewerTeam,
    panels: sidesSeenBy(viewerTeam).map(team => buildPanel(team, scored)),
  }
}

function finishedText({ roundNumber, targetScore }: ChkobbaMatch) {
  if (!isQuickChkobbaMatch(targetScore)) return t('chkobba.matchFinishedBody', { target: targetScore })
  // A tie goes on with another round.
  return roundNumber > 1
    ? t('chkobba.quickMatchTiedBody', { round: roundNumber })
    : t('chkobba.quickMatchBody')
}

function buildPanel(
  team: Team,
  { match, room, seats, totalsOnly, viewerTeam }: ScoredMatch,
): ResultPanelView {
  // With totals only, the stats are not read at all, and the empty texts leave just the total.
  const round = totalsOnly
    ? { details: '', points: '', pointsLabel: '' }
    : { ...describeRound(match.stats, team), pointsLabel: t('chkobba.roundPoints') }
  return {
    ...round,
    key: team,
    title: sideName(team, room, viewerTeam),
    seats: seats.filter(seat => seat.team === team),
    total: t('chkobba.totalScore', { score: match.scores[team] }),
    highlight: team === viewerTeam,
  }
}

function describeRound(stats: ChkobbaStats, team: Team) {
  // A bonus that neither side won equals no team, so it drops out of both panels.
  const bonuses = [
    stats.karta === team && t('chkobba.stats.cards'),
    stats.dinari === team && t('chkobba.stats.dinari'),
    stats.el7aya === team && t('rules.chkobba.chipEl7aya'),
    stats.bermila === team && t('chkobba.stats.sevens'),
  ].filter(bonus => bonus !== false)
  const sweeps = stats.chkobba[team]
  const won = sweeps > 0 ? [...bonuses, `${t('chkobba.stats.chkobba')} ×${sweeps}`] : bonuses
  // Cards and two sweeps give "Cards · Chkobba ×2" and 1 + 2 = "+3". A side with nothing gets the
  // text for no bonuses and "+0".
  return { details: won.join(' · ') || t('chkobba.noBonuses'), points: `+${bonuses.length + sweeps}` }
}
