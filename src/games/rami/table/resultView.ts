/*
 * Builds what is shown between rounds and after the match, as texts ready to display.
 * `buildRamiResultView` settles the winner, the title and the order of the rows, and `buildRow`
 * fills each row from one player's result. Two winners run through the code: the one in
 * `roundResult` closed the round, the one in the input takes the match. They can differ, since the
 * lowest total wins whoever closed.
 */
import { t } from '@/messages'
import type { RamiMatch } from '../match'
import type { RamiPlayerResult } from '../matchSchema'
import { type RamiCardView, ramiCardView } from './cardView'
import { ramiSeatName, type RamiSeatView } from './seatView'
import { ramiTafdhilBadge, ramiTafdhilLine, type RamiTafdhilLineView } from './tafdhilView'
import { ramiTableCopy } from './texts'

export type RamiResultRowView = {
  seat: RamiSeatView
  closed: boolean
  /** What was left in the hand. */
  cards: RamiCardView[]
  /** What the cards cost, and why. */
  detail: string
  penalty: string
  zal3a: string | null
  tafdhil: RamiTafdhilLineView | null
  total: string
  /** Only at the end of the match: "#1". */
  placement: string | null
}

export type RamiResultView = {
  finished: boolean
  /** The viewer has won the match or, while that goes on, the round. */
  won: boolean
  eyebrow: string
  title: string
  subtitle: string | null
  /** How the match is decided. */
  description: string
  rows: RamiResultRowView[]
  /**
   * For the round as a whole, and null when it fell to no seat; a row carries the amount that its
   * own player was charged.
   */
  zal3a: string | null
  tafdhil: string | null
}

type Ended = {
  localSeatIndex: number | null
  match: RamiMatch
  seats: readonly RamiSeatView[]
  /** Of the match. It differs from the match's own when the others have left. */
  winnerSeat: number | null
}

export function buildRamiResultView(ended: Ended): RamiResultView | null {
  const { localSeatIndex, match, seats, winnerSeat } = ended
  const { roundNumber, roundResult, rules, status } = match
  // Nothing is shown while a round is being played, even if the match still holds a result.
  if (!roundResult || status === 'playing') return null
  const finished = status === 'finished'
  const { players } = roundResult
  // `toSorted` copies, so the match keeps its own order, and players who share a place stay in
  // that order because the sort is stable.
  const ranked = finished
    ? players.toSorted((a, b) => placeOf(a, players, winnerSeat) - placeOf(b, players, winnerSeat))
    : players
  const closer = ramiTableCopy.finishes(ramiSeatName(seats, roundResult.winnerSeat))
  // Without the null check a viewer who has no seat would equal a `winnerSeat` of null and be told
  // that they won.
  const won = localSeatIndex !== null && localSeatIndex === (finished ? winnerSeat : roundResult.winnerSeat)
  // Reaches the subtitle only when the winner given is not the match's own; otherwise a finished
  // match names who closed.
  const forfeit = won ? ramiTableCopy.forfeitWin : ramiTableCopy.forfeit

  return {
    finished,
    won,
    eyebrow: finished ? ramiTableCopy.matchComplete : ramiTableCopy.round(roundNumber),
    title: finished
      ? ramiTableCopy.winsMatch(ramiSeatName(seats, winnerSeat ?? roundResult.winnerSeat))
      : closer,
    subtitle: !finished ? null : winnerSeat === match.winnerSeat ? closer : forfeit,
    description: howItIsDecided(rules.target, finished),
    rows: ranked.map(player => buildRow(player, ended)),
    zal3a: roundResult.zal3aSeat === null ? null : `${ramiTableCopy.zal3a} +50`,
    tafdhil: ramiTafdhilBadge(roundResult),
  }
}

/** The winner is first whatever the totals, and all who are level share a place. */
function placeOf(
  { seatIndex, totalScore }: RamiPlayerResult,
  players: RamiPlayerResult[],
  winnerSeat: number | null,
) {
  if (seatIndex === winnerSeat) return 1
  // With totals 120, 505, 40 and 120 and seat 2 as winner, seats 0 and 3 each have one player
  // ahead and share place 2, while seat 1 has three ahead and is 4th. The winner is counted
  // whatever their total, or a player with a lower one could be first as well.
  return 1 + players.filter(other => other.seatIndex === winnerSeat || other.totalScore < totalScore).length
}

function howItIsDecided(target: RamiMatch['rules']['target'], finished: boolean): string {
  if (!finished) {
    return `Penalty points add up every round. Once someone reaches ${target}, the lowest total wins.`
  }
  return target === 'round'
    ? 'Quick game: whoever closes the hand takes the match.'
    : `Someone reached ${target}, so the lowest total takes the match.`
}

function buildRow(
  player: RamiPlayerResult,
  { localSeatIndex, match, seats, winnerSeat: matchWinner }: Ended,
): RamiResultRowView {
  const { basePenalty, opened, roundPenalty, seatIndex, totalScore, zal3aPenalty } = player
  // The assertion holds because `buildRamiResultView` returns before it builds rows when there is
  // no round result. This `winnerSeat` closed the round; the match's winner is `matchWinner`.
  const { players, winnerSeat } = match.roundResult!
  const closed = seatIndex === winnerSeat
  // A player whose seat is not in the list still gets a row, with a plain seat made up here.
  return {
    seat: seats.find(seat => seat.seatIndex === seatIndex) ?? {
      seatIndex,
      name: 'Player',
      avatarColor: 'bg-red',
      avatarUrl: null,
      cardCount: null,
      isActive: false,
      isBot: false,
      isLocal: seatIndex === localSeatIndex,
      position: 'top',
      score: totalScore,
    },
    closed,
    cards: player.cards.map(({ card }) => ramiCardView(card)),
    detail: closed ? ramiTableCopy.noCards : ramiTableCopy[opened ? 'restTotal' : 'neverOpened'](basePenalty),
    penalty: `+${roundPenalty}`,
    zal3a: zal3aPenalty > 0 ? `${ramiTableCopy.zal3a} +${zal3aPenalty}` : null,
    tafdhil: ramiTafdhilLine(player, closed),
    total: t('chkobba.totalScore', { score: totalScore }),
    placement: match.status === 'finished' ? `#${placeOf(player, players, matchWinner)}` : null,
  }
}
