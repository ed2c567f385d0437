/*
 * Runs a table of finished rounds through scoreBeloteRound, once in each scoring mode, and
 * compares what both teams are credited with. Seat 0 of nous is the bidder in every row, so attack
 * means nous and defence houma.
 */
import { expect, test } from 'vitest'
import type { BeloteContract, BeloteRoundResult } from './matchSchema'
import { scoreBeloteRound } from './scoring'

type Row = {
  call: BeloteContract['value']
  /** Exact card points of the attack; the defence has the rest of 162. */
  attack: number
  /**
   * Left out, the contract is undoubled.
   */
  multiplier?: BeloteContract['multiplier']
  /**
   * The team that took all eight tricks; without it both teams are given 0 tricks, which no capot
   * rule matches.
   */
  capot?: 'attack' | 'defence'
  /** The seat that held the trump queen and king; seat 0 bid. */
  pair?: number
  /**
   * Points credited, the attack first. For a number made or failed, 'contre' adds the call to the
   * winner's share before multiplying.
   */
  simple: [attack: number, defence: number]
  contre: [attack: number, defence: number]
}

// 84 rounds to 80 and fails a call of 90, while 85 rounds to 90 and makes it. With the pair in
// seat 0, 80 + 20 makes 100; in the partner's seat 2 it doesn't, and the defence gets 160 + 20.
// Surcontre on a failed 100 gives 160 × 4 = 640, or (100 + 160) × 4 = 1040 in 'contre'.
test.each<Row>([
  { call: 120, attack: 130, simple: [130, 30], contre: [250, 30] },
  { call: 90, attack: 84, simple: [0, 160], contre: [0, 250] },
  { call: 90, attack: 85, simple: [90, 80], contre: [180, 80] },
  { call: 100, attack: 84, pair: 0, simple: [100, 80], contre: [200, 80] },
  { call: 100, attack: 84, pair: 2, simple: [0, 180], contre: [0, 280] },
  { call: 120, attack: 130, pair: 3, simple: [130, 50], contre: [250, 50] },
  { call: 120, attack: 162, capot: 'attack', simple: [250, 0], contre: [370, 0] },
  { call: 100, attack: 0, capot: 'defence', simple: [0, 250], contre: [0, 350] },
  { call: 'capot', attack: 162, capot: 'attack', simple: [500, 0], contre: [500, 0] },
  { call: 'capot', attack: 151, simple: [0, 500], contre: [0, 410] },
  { call: 'capot', attack: 151, multiplier: 2, simple: [0, 1000], contre: [0, 820] },
  { call: 120, attack: 130, multiplier: 2, simple: [320, 0], contre: [500, 0] },
  { call: 120, attack: 130, multiplier: 2, pair: 1, simple: [320, 20], contre: [500, 20] },
  { call: 100, attack: 60, multiplier: 4, simple: [0, 640], contre: [0, 1040] },
])('$call ×$multiplier with $attack points, pair $pair, capot $capot', row => {
  const { attack, call, capot, multiplier = 1, pair = null } = row
  const score = (scoringMode: BeloteRoundResult['scoringMode']) => {
    // Only the ledger is compared; the other fields of the result are not looked at.
    const { ledgerDelta } = scoreBeloteRound({
      contract: { seatIndex: 0, suit: 'h', team: 'nous', value: call, multiplier },
      exactPoints: { nous: attack, houma: 162 - attack },
      tricksWon: { nous: capot === 'attack' ? 8 : 0, houma: capot === 'defence' ? 8 : 0 },
      scoringMode,
      beloteOwnerSeat: pair,
      beloteTeam: pair === null ? null : pair % 2 === 0 ? 'nous' : 'houma',
    })
    return [ledgerDelta.nous, ledgerDelta.houma]
  }
  expect([score('simple'), score('contre')]).toEqual([row.simple, row.contre])
})
