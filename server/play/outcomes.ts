/*
 * Works out what a match meant for one seat, either through its team's score or through its own
 * place among single seats. Neither function changes the match.
 */
import { otherTeam, type Team, teamForSeat } from '@/model/teams'
import type { Outcome } from '../progress/gameResults'

type TeamMatch = { scores: Record<Team, number>; winnerTeam: Team | null }

export function teamOutcome({ scores, winnerTeam }: TeamMatch, seatIndex: number): Outcome {
  const team = teamForSeat(seatIndex)
  return {
    won: winnerTeam === team,
    team,
    team_score: scores[team],
    opponent_score: scores[otherTeam(team)],
  }
}

type SeatMatch = {
  id: string
  roundNumber: number
  roundResult: object | null
  scores: Record<string, number>
  updatedAt: string
  winnerSeat: number | null
}

/** Among players without teams the winner comes first, and the others follow by their scores. */
export function seatOutcome(
  match: SeatMatch,
  seatIndex: number,
  isBetter: (score: number, other: number) => boolean,
): Outcome {
  const { id: matchId, roundNumber, roundResult: result, scores, updatedAt: finishedAt, winnerSeat } = match
  const won = winnerSeat === seatIndex
  // isBetter must be strict, or the seat would count itself. With lower scores better, seat 0
  // winning and scores of 10, 40 and 25, seat 2 finds only seat 0 ahead and comes second. Equal
  // scores share a place, unless one of them won.
  const ahead = Object.entries(scores).filter(
    ([seat, score]) => Number(seat) === winnerSeat || isBetter(score, scores[seatIndex]),
  )
  return {
    won,
    placement: won ? 1 : ahead.length + 1,
    player_score: scores[seatIndex],
    winner_score: scores[winnerSeat!],
    result_snapshot: { finishedAt, matchId, result, roundNumber, scores, winnerSeat },
  }
}
