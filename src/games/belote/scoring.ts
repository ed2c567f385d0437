import { otherTeam, teams, type Team } from '@/model/teams'
import { roundBelotePoints } from './cards'
import type { BeloteContract, BeloteRoundResult, BeloteScores } from './matchSchema'

export const BELOTE_TRICKS = 8
export const LAST_TRICK_POINTS = 10
/** The whole deck and the last trick. */
export const BELOTE_ROUND_POINTS = 162

/** The trump queen and king in one hand. */
export const BELOTE_PAIR_POINTS = 20

type PlayedRound = {
  contract: BeloteContract
  /** Card points taken, the last trick's ten among them. */
  exactPoints: BeloteScores
  tricksWon: BeloteScores
  scoringMode: BeloteRoundResult['scoringMode']
  /** The seat that was dealt the trump queen and king, and its team. */
  beloteOwnerSeat: number | null
  beloteTeam: Team | null
  earlyEndReason?: BeloteRoundResult['earlyEndReason']
}

export function scoreBeloteRound(round: PlayedRound): BeloteRoundResult {
  const { beloteTeam, contract, earlyEndReason = null, exactPoints, scoringMode, tricksWon } = round
  const attackTeam = contract.team
  const defendingTeam = otherTeam(attackTeam)
  const roundedPoints = {
    houma: roundBelotePoints(exactPoints.houma),
    nous: roundBelotePoints(exactPoints.nous),
  }
  const capotTeam = teams.find(team => tricksWon[team] === BELOTE_TRICKS) ?? null

  // The pair helps to make the contract only in the bidder's own hand, not in the partner's.
  const help = round.beloteOwnerSeat === contract.seatIndex ? BELOTE_PAIR_POINTS : 0
  const contractMade =
    contract.value === 'capot' ? capotTeam === attackTeam : roundedPoints[attackTeam] + help >= contract.value

  const result = {
    attackTeam,
    defendingTeam,
    call: contract.value,
    multiplier: contract.multiplier,
    contractMade,
    capotTeam,
    beloteTeam,
    earlyEndReason,
    exactPoints,
    roundedPoints,
    scoringMode,
  }
  return { ...result, ledgerDelta: writeLedger(result) }
}

function writeLedger(result: Omit<BeloteRoundResult, 'ledgerDelta'>): BeloteScores {
  const { attackTeam, beloteTeam, capotTeam, contractMade, defendingTeam, multiplier, roundedPoints } = result
  const winner = capotTeam ?? (contractMade ? attackTeam : defendingTeam)
  const ledger = { houma: 0, nous: 0 }
  ledger[winner] = winnerPoints(result) * multiplier
  // Against a contract made undoubled, the defence keeps what it took.
  if (contractMade && !capotTeam && multiplier === 1) ledger[defendingTeam] = roundedPoints[defendingTeam]
  // The pair is never doubled, and an attack that fails hands it over.
  if (beloteTeam) ledger[contractMade ? beloteTeam : defendingTeam] += BELOTE_PAIR_POINTS
  return ledger
}

/** What the round is worth to the team that wins it, before doubling. */
function winnerPoints(result: Omit<BeloteRoundResult, 'ledgerDelta'>): number {
  const { attackTeam, call, capotTeam, contractMade, multiplier, roundedPoints, scoringMode } = result
  if (call === 'capot') return contractMade || scoringMode === 'simple' ? 500 : 410
  const promised = scoringMode === 'contre' ? call : 0
  if (capotTeam) return promised + 250
  if (!contractMade) return promised + 160
  const doubledSimple = scoringMode === 'simple' && multiplier > 1
  return promised + (doubledSimple ? 160 : roundedPoints[attackTeam])
}
