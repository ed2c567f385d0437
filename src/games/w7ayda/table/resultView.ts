/*
 * Turns the round result in the snapshot into the texts and the ranking shown once play stops. The
 * same view serves a finished round and a finished match; the status decides between their
 * wordings.
 */
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { w7aydaCopy as copy } from './copy/unoCopy'
import type { W7aydaSeatView } from './seatView'

export type W7aydaResultView = {
  finished: boolean
  eyebrow: string
  winner: W7aydaSeatView | null
  label: string
  title: string
  description: string
  detail: string
  /** Every seat, the highest score first. */
  standings: { seat: W7aydaSeatView; score: string; winner: boolean }[]
  /** The viewer has won the match. */
  won: boolean
}

type Table = { seats: readonly W7aydaSeatView[]; snapshot: UnoPlayerSnapshot }

/** How the round or the match ended; null while one is being played. */
export function buildW7aydaResult({ seats, snapshot }: Table): W7aydaResultView | null {
  const { roundNumber, roundResult, rules, scores, status } = snapshot
  // A status of playing wins even if the snapshot still carries a round result.
  if (status === 'playing' || !roundResult) return null
  const finished = status === 'finished'
  const { points, winnerSeat } = roundResult
  const winner = seats.find(({ seatIndex }) => seatIndex === winnerSeat) ?? null
  const title = winner?.name ?? 'Player'
  // A seat without a score counts as 0, which also keeps the sort below from comparing undefined
  // values.
  const scoreOf = ({ seatIndex }: W7aydaSeatView) => scores[seatIndex] ?? 0

  // Equal scores are ranked by seat: with 40, 40 and 90 for seats 0, 1 and 2 the order is 2, 0, 1.
  // Sorting makes a copy, as the seats belong to the caller. Winning a round alone does not set
  // the won flag.
  return {
    finished,
    eyebrow: `${copy.round} ${roundNumber}`,
    winner,
    label: finished ? 'Match winner' : copy.roundWinner,
    title,
    description: copy.winnerScore(points),
    detail: resultDetail(rules.target, finished, title),
    standings: seats
      .toSorted((a, b) => scoreOf(b) - scoreOf(a) || a.seatIndex - b.seatIndex)
      .map(seat => ({
        seat,
        score: rules.target === 'round' ? `${scoreOf(seat)}` : `${scoreOf(seat)}/${rules.target}`,
        winner: seat.seatIndex === winnerSeat,
      })),
    won: finished && winner !== null && winner.isLocal,
  }
}

function resultDetail(target: number | 'round', finished: boolean, winner: string): string {
  if (!finished) return `The first player to ${target} points wins the match.`
  return target === 'round' ? 'A quick game ends with the first hand.' : `${winner} reached ${target} points.`
}
