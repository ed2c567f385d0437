/*
 * Carries a card from the hand to the trick and follows what that sets off. A play is first
 * checked, then laid; the fourth card closes the trick, and a last trick or a lost contract closes
 * the round and adds up the match score. Each step returns a new match and leaves the one it was
 * given unchanged. The events of a move gather in `lastAction` along the way, so one card can
 * report a rebelote, the end of the trick and the end of the round together.
 */
import { otherTeam, teamForSeat } from '@/model/teams'
import { accepted, refused } from '../stepResult'
import { getTargetWinner } from '../targetWinner'
import {
  getBeloteCardPoints,
  getWinningBelotePlay,
  hasBelotePair,
  nextBeloteSeat,
  roundBelotePoints,
  type BelotePlay,
} from './cards'
import { getLegalBeloteCardIds } from './legalCards'
import { emptyTrick, stampBeloteTurnExpiry, type BeloteMatch, type BeloteStepResult } from './match'
import type { BeloteContract, BeloteLastAction, BeloteRoundResult, BeloteScores } from './matchSchema'
import {
  BELOTE_PAIR_POINTS,
  BELOTE_ROUND_POINTS,
  BELOTE_TRICKS,
  LAST_TRICK_POINTS,
  scoreBeloteRound,
} from './scoring'

type CardPlay = { match: BeloteMatch; seatIndex: number; cardId: string; now: string }

/** Plays one card, and with it ends the trick and the round when it is their last. */
export function applyBeloteCardPlay({ match, seatIndex, cardId, now }: CardPlay): BeloteStepResult {
  const { contract } = match
  // Narrows the contract as well, so the steps below can rely on its trump suit.
  if (match.phase !== 'playing' || !contract) return refused('This Belote round is not accepting cards.')
  if (match.turnSeat !== seatIndex) return refused('Wait for your card turn.')
  const card = match.hands[seatIndex]?.find(({ id }) => id === cardId)
  if (!card) return refused('That card is not in your hand.')
  // Comes after the check of the hand, so a card the seat doesn't hold gets the more fitting
  // message.
  if (!getLegalBeloteCardIds(match, seatIndex).includes(cardId)) {
    return refused('That card is not legal for this trick.')
  }
  const played = layCard({ ...match, contract }, { card, seatIndex, team: teamForSeat(seatIndex) }, now)
  // The expiry is stamped last, when it is settled who is on turn next, or that nobody is.
  return accepted(stampBeloteTurnExpiry(played.currentTrick.plays.length === 4 ? closeTrick(played) : played))
}

type RoundInPlay = BeloteMatch & { contract: BeloteContract }
type PlayedMatch = RoundInPlay & { lastAction: BeloteLastAction }

function layCard(match: RoundInPlay, play: BelotePlay, now: string): PlayedMatch {
  const { card, seatIndex } = play
  // Must see the hands before the card leaves them, since a pair is recognised by both cards being
  // held.
  const { belote, events } = announceBelote(match, play)
  return {
    ...match,
    hands: { ...match.hands, [seatIndex]: match.hands[seatIndex].filter(held => held !== card) },
    currentTrick: { ...match.currentTrick, plays: [...match.currentTrick.plays, play] },
    belote,
    lastAction: { kind: 'play', cardId: card.id, events, seatIndex, timestamp: now },
    turnSeat: nextBeloteSeat(seatIndex),
    updatedAt: now,
  }
}

/** The first of the trump queen and king is the belote, the second the rebelote. */
function announceBelote({ belote, contract, hands }: RoundInPlay, { card, seatIndex, team }: BelotePlay) {
  const { rank, suit } = card
  // Once the first of the pair is laid the hand no longer shows both, so the recorded owner seat
  // vouches for the second.
  const owned = belote.ownerSeat === seatIndex || hasBelotePair(hands[seatIndex], contract.suit)
  if (!owned || suit !== contract.suit || (rank !== 'D' && rank !== 'R')) return { belote, events: [] }
  // Either card may come first: a king alone gives one rank and 'belote', the queen after it gives
  // two and 'rebelote'.
  const announcedRanks = [...belote.announcedRanks, rank]
  const event = announcedRanks.length === 1 ? ('belote' as const) : ('rebelote' as const)
  return { belote: { announcedRanks, ownerSeat: seatIndex, team }, events: [event] }
}

function closeTrick(played: PlayedMatch): BeloteMatch {
  const { completedTricks, contract, currentTrick, roundPoints, tricksWon } = played
  const { plays } = currentTrick
  const { seatIndex, team } = getWinningBelotePlay(plays, contract.suit)
  // Read before the new trick is added: with eight tricks in a round, seven complete ones mean
  // that this is the eighth.
  const isLast = completedTricks.length === BELOTE_TRICKS - 1
  // The sum starts from the bonus on the last trick and from 0 on the others.
  const points = plays.reduce(
    (total, { card }) => total + getBeloteCardPoints(card, contract.suit),
    isLast ? LAST_TRICK_POINTS : 0,
  )
  const match = {
    ...played,
    completedTricks: [
      ...completedTricks,
      { ...currentTrick, points, winnerSeat: seatIndex, winnerTeam: team },
    ],
    currentTrick: emptyTrick(seatIndex),
    roundPoints: { ...roundPoints, [team]: roundPoints[team] + points },
    tricksWon: { ...tricksWon, [team]: tricksWon[team] + 1 },
    lastAction: withEvents(played.lastAction, 'trick_end'),
    turnSeat: seatIndex,
  }
  // Has to look at the updated points and tricks. On the last trick the round ends in the ordinary
  // way, so no early reason is given.
  const earlyEndReason = isLast ? null : getBeloteEarlyEndReason(match)
  return isLast || earlyEndReason ? closeRound(match, earlyEndReason) : match
}

/** Why the contract can't be made any more, whatever the cards that are left. */
export function getBeloteEarlyEndReason({
  belote,
  contract,
  roundPoints,
  tricksWon,
}: BeloteMatch): BeloteRoundResult['earlyEndReason'] {
  if (!contract) return null
  const defence = otherTeam(contract.team)
  // A capot needs every trick, so one for the defence decides it, whatever the points.
  if (contract.value === 'capot') return tricksWon[defence] > 0 ? 'capot_failed' : null
  // Only a pair in the bidder's own hand counts; one held by the partner doesn't help the
  // contract.
  const pair = belote.ownerSeat === contract.seatIndex ? BELOTE_PAIR_POINTS : 0
  // Assumes that the attack takes all points the defence doesn't have yet. With 11 lost, 162 - 11
  // = 151 rounds to 150: too little for 160, but enough with the pair's 20. Reaching the value
  // exactly is enough.
  const best = roundBelotePoints(BELOTE_ROUND_POINTS - roundPoints[defence]) + pair
  return best < contract.value ? 'contract_unreachable' : null
}

/**
 * Also used for rounds cut short; the scoring gets the reason along with the points taken so far.
 */
function closeRound(match: PlayedMatch, earlyEndReason: BeloteRoundResult['earlyEndReason']): BeloteMatch {
  const roundResult = scoreBeloteRound({
    contract: match.contract,
    exactPoints: match.roundPoints,
    tricksWon: match.tricksWon,
    scoringMode: match.scoringMode,
    beloteOwnerSeat: match.belote.ownerSeat,
    beloteTeam: match.belote.team,
    earlyEndReason,
  })
  const scores = addScores(match.scores, roundResult.ledgerDelta)
  // Judged on the new totals. Without a winner, as in a tie at 1020, the round is complete but the
  // match goes on.
  const winnerTeam = getTargetWinner(scores, match.targetScore)
  return {
    ...match,
    phase: winnerTeam ? 'finished' : 'round_complete',
    roundResult,
    scores,
    lastAction: withEvents(
      match.lastAction,
      ...(roundResult.capotTeam ? ['capot' as const] : []),
      'round_end',
    ),
    turnSeat: null,
    winnerTeam,
  }
}

const addScores = (scores: BeloteScores, won: BeloteScores): BeloteScores => ({
  houma: scores.houma + won.houma,
  nous: scores.nous + won.nous,
})

/**
 * Builds a new action with a new list, so the events of the earlier action aren't changed.
 */
const withEvents = (action: BeloteLastAction, ...events: BeloteLastAction['events']): BeloteLastAction => ({
  ...action,
  events: [...action.events, ...events],
})
