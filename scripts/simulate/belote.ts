/*
 * Fits belote to the simulation: it draws house rules, deals, lets bots choose and applies their
 * moves. A move from chooseMove goes to play, which returns the next match, and findFault then
 * holds that match against the one before. Chance and time come in as random and now instead of
 * being read here. The checks count cards, points and clock anew from the match, so that a mistake
 * in the rules shows as a sentence that names it.
 */
import { applyBeloteAuctionAction, type BeloteAuctionAction } from '@/games/belote/auction'
import { beloteDeck, beloteSuits, plainStrength, trumpStrength, type BeloteCard } from '@/games/belote/cards'
import type { BeloteMatch } from '@/games/belote/match'
import { beloteNumericCalls, type BeloteTrick } from '@/games/belote/matchSchema'
import { createBeloteMatch, createNextBeloteRound } from '@/games/belote/rounds'
import { applyBeloteTimeout } from '@/games/belote/timeout'
import { applyBeloteCardPlay } from '@/games/belote/tricks'
import { getTargetWinner } from '@/games/targetWinner'
import { teamForSeat, teams } from '@/model/teams'
import { chooseBeloteBotAuction, chooseBeloteBotCardId } from '@/practice/belote/beloteBot'
import { beloteStoredMatchSchema } from '@/practice/belote/storedMatch'
import { findLostCard, mustAccept, pick, type SimulatedGame } from './simulatedGame'

/** One turn in so many runs out, and the table acts for the seat. */
const TIMED_OUT_EVERY = 50

/** In place of one call in so many any seat may call anything, as people do. */
const OUTBURST_EVERY = 500

/**
 * A string is the id of a card to lay, an object is a call in the auction. The method play tells
 * them apart by that.
 */
type Move = BeloteAuctionAction | string

const belote: SimulatedGame<BeloteMatch, Move> = {
  houseRules: (_players, random) => ({
    scoring: pick(['simple', 'contre'], random),
    target: pick(['round', 1000, 2000], random),
    turnSeconds: pick([0, 10, 30, 90], random),
  }),

  deal(room, { random, now }) {
    // The room's seats carry no team that is used here, so each gets the one that belongs to its
    // index.
    const seats = room.seats.map(({ seatIndex }) => ({ seatIndex, team: teamForSeat(seatIndex) }))
    return mustAccept(createBeloteMatch({ ...room, seats }, random, now))
  },
  nextRound: (match, _room, { random, now }) => mustAccept(createNextBeloteRound(match, random, now)),
  seatToAct: match => match.turnSeat,

  chooseMove({ match, seat, difficulty, random }) {
    if (match.phase !== 'playing') return chooseBeloteBotAuction(match, seat, difficulty, random)
    const cardId = chooseBeloteBotCardId(match, seat, difficulty, random)
    if (!cardId) throw new Error('The bot has no card to play.')
    return cardId
  },

  play(match, { move, seat: seatIndex, random, now }) {
    const turn = { match, seatIndex, random, now }
    // True for a random number below 0.02. The chosen move is then dropped, whether it was a card
    // or a call.
    if (random() * TIMED_OUT_EVERY < 1) return mustAccept(applyBeloteTimeout(turn))
    if (typeof move === 'string') return mustAccept(applyBeloteCardPlay({ ...turn, cardId: move }))
    // Cards have returned above, so this concerns the auction alone. It is true for a random
    // number below 0.002.
    if (random() * OUTBURST_EVERY < 1) {
      // Spread after the turn, these two replace its seat and add the action, so a seat may call
      // when it is not its turn.
      const loud = { seatIndex: pick([0, 1, 2, 3], random), action: anyCall(random) }
      const outburst = applyBeloteAuctionAction({ ...turn, ...loud })
      // A refusal is a fair answer to a random call and no fault. The bot's own call then follows
      // on the unchanged turn.
      if (outburst.ok) return outburst.match
    }
    return mustAccept(applyBeloteAuctionAction({ ...turn, action: move }))
  },

  isFinished: match => match.phase === 'finished',
  winners: match => [0, 1, 2, 3].filter(seat => teamForSeat(seat) === match.winnerTeam),
  restore: stored => beloteStoredMatchSchema.safeParse(stored).data ?? null,

  // The first check that returns a sentence decides, and null passes on to the next. The last one
  // needs the match before and is left out where there is none.
  findFault: (match, before) =>
    findLostCard(allCards(match), beloteDeck) ??
    findWrongHands(match) ??
    findWrongCount(match) ??
    findWrongScore(match, before) ??
    findWrongClock(match) ??
    (before && findWrongCard(match, before)),
}
export default belote

function anyCall(random: () => number): BeloteAuctionAction {
  const kind = pick(['bid', 'contre', 'accept', 'surcontre'] as const, random)
  if (kind !== 'bid') return { kind }
  return { kind, suit: pick(beloteSuits, random), value: pick([...beloteNumericCalls, 'capot'], random) }
}

/**
 * A card is in a hand, in a completed trick or in the current one. Together these must make up the
 * deck.
 */
const allCards = ({ completedTricks, currentTrick, hands }: BeloteMatch) => [
  ...Object.values(hands).flat(),
  ...[...completedTricks, currentTrick].flatMap(({ plays }) => plays.map(({ card }) => card)),
]

function findWrongHands({ completedTricks, currentTrick, hands }: BeloteMatch) {
  for (const seat of [0, 1, 2, 3]) {
    const laid = currentTrick.plays.filter(({ seatIndex }) => seatIndex === seat).length
    // Each seat starts with eight cards and lays one to a trick. After three tricks, a seat that
    // has laid its fourth card holds four: 4 + 1 + 3 = 8.
    if (hands[seat].length + laid + completedTricks.length !== 8) return `Seat ${seat} played out of turn.`
  }
  return null
}

/** Points and tricks of the round add up from its tricks; a whole round is worth 162. */
function findWrongCount({ completedTricks, roundPoints, tricksWon }: BeloteMatch) {
  for (const team of teams) {
    const won = completedTricks.filter(({ winnerTeam }) => winnerTeam === team)
    if (won.length !== tricksWon[team]) return `${team} has other tricks than it won.`
    if (sum(won.map(({ points }) => points)) !== roundPoints[team])
      return `${team} has other points than it won.`
  }
  // The total can be judged only when all eight tricks are in. Until then each team's sum is
  // compared with its own tricks.
  const isWhole = completedTricks.length === 8
  return isWhole && roundPoints.nous + roundPoints.houma !== 162 ? 'The round is not worth 162.' : null
}

/**
 * Scores may change only in the step that leaves the playing phase, and then by exactly what the
 * round's result says.
 */
function findWrongScore(match: BeloteMatch, before: BeloteMatch | null) {
  const { phase, roundResult, scores, targetScore, winnerTeam } = match
  const isScored = before?.phase === 'playing' && phase !== 'playing'
  for (const team of teams) {
    // Without a match before, the scores count from 0, so a new match must start there. A team
    // that goes from 300 to 420 in a scoring step needs a ledgerDelta of 120.
    const gained = scores[team] - (before?.scores[team] ?? 0)
    if (gained !== (isScored ? roundResult!.ledgerDelta[team] : 0)) return `${team} has a score from nowhere.`
  }
  if (isScored && roundResult!.ledgerDelta.nous + roundResult!.ledgerDelta.houma === 0) {
    return 'A round brought nobody anything.'
  }
  // A winner can appear only in a scoring step. After any other step both the winner and the
  // finished phase must be absent.
  const winner = isScored ? getTargetWinner(scores, targetScore) : null
  return winner === winnerTeam && (phase === 'finished') === (winner !== null)
    ? null
    : 'The winner does not follow from the scores.'
}

function findWrongClock({ phase, turnDurationSeconds, turnExpiresAt, turnSeat, updatedAt }: BeloteMatch) {
  const isOver = phase === 'round_complete' || phase === 'finished'
  // The seat to act must be null exactly when the round is over.
  if (isOver !== (turnSeat === null)) return 'Nobody is to act, or somebody after the round.'
  // The time is measured from the last update, so a turn of 30 seconds must leave 30000
  // milliseconds. Without a limit the duration is 0, which agrees with a missing expiry.
  const left = turnExpiresAt === null ? 0 : Date.parse(turnExpiresAt) - Date.parse(updatedAt)
  return left === (isOver ? 0 : turnDurationSeconds * 1000) ? null : 'The turn has the wrong time.'
}

/** Judges the card anew by what the player could have laid instead. */
function findWrongCard({ lastAction }: BeloteMatch, before: BeloteMatch) {
  // Hand and trick are taken from before the move, when the card was still held. The first card of
  // a trick is free, so it is not judged.
  const { currentTrick, hands } = before
  if (lastAction?.kind !== 'play' || currentTrick.plays.length === 0) return null
  const { seatIndex } = lastAction
  const trump = before.contract!.suit
  const card = hands[seatIndex].find(({ id }) => id === lastAction.cardId)!
  const led = currentTrick.plays[0].card.suit
  // Following suit comes first. The checks below concern a player who followed or had nothing to
  // follow with.
  if (card.suit !== led && hands[seatIndex].some(({ suit }) => suit === led))
    return 'A suit was not followed.'

  const best = strongest(currentTrick, trump)
  const strength = (held: BeloteCard) => cardStrength(held, led, trump)
  const trumps = hands[seatIndex].filter(({ suit }) => suit === trump)
  // If the best card is a trump of strength 105, a player with 103 and 107 must not lay 103. With
  // 103 alone it is allowed.
  const couldOvertrump = trumps.some(held => strength(held) > best.strength)
  const partnerWins = best.team === teamForSeat(seatIndex)
  // A trump must go over the best one if it can, even when the partner is winning.
  if (card.suit === trump) {
    return couldOvertrump && strength(card) < best.strength ? 'A trump was laid under another.' : null
  }
  // Without the led suit a player has to trump, unless no trump is held or the partner's card is
  // the best so far.
  return card.suit !== led && trumps.length > 0 && !partnerWins ? 'A trick was not trumped.' : null
}

/**
 * The trick must not be empty. On equal strength the earlier play stays, so a discard at 0 never
 * displaces the card that was led.
 */
const strongest = ({ plays }: BeloteTrick, trump: string) =>
  plays
    .map(({ card, team }) => ({ team, strength: cardStrength(card, plays[0].card.suit, trump) }))
    .reduce((best, play) => (play.strength > best.strength ? play : best))

/** One scale for a whole trick: trumps above the led suit, and that above discards. */
function cardStrength({ rank, suit }: BeloteCard, led: string, trump: string) {
  // The 100 lifts the weakest trump above the led suit, as long as plain strengths stay below it.
  if (suit === trump) return 100 + trumpStrength[rank]
  return suit === led ? plainStrength[rank] : 0
}

/**
 * Starts from 0, so a team without a trick has 0 points.
 */
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)
