/*
 * Picks the one piece of advice a seat gets from the current snapshot, then words it. The checks
 * run in order of precedence and the first that holds wins, so moving one changes what players are
 * told. The result carries only a kind with a seat or a count; names and sentences are added in
 * the second step.
 */
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { classifyW7aydaCard, visibleW7aydaHand } from './cardState'
import { w7aydaCopy as copy } from './copy/unoCopy'
import { playerName, type SeatedPlayers } from './seatView'

/** What the player should look at or do now. */
export type W7aydaGuidance =
  | { kind: 'catch' | 'waiting'; playerSeat: number }
  | { kind: 'penalty'; count: number }
  | { kind: 'call' | 'jump' | 'challenge' | 'drawn_required' | 'drawn_optional' | 'choose' | 'draw' }

export function getW7aydaGuidance(snapshot: UnoPlayerSnapshot, seat: number, busy: boolean): W7aydaGuidance {
  const { pendingDraw, turnSeat, turnStep, unoWindow } = snapshot
  const hand = visibleW7aydaHand(snapshot, seat)
  const states = hand.map(card => classifyW7aydaCard(snapshot, card, seat))
  const lastButOne = hand.length === 2

  // The seat that missed its call skips this branch and gets the ordinary advice below.
  if (turnStep === 'w7ayda_window' && unoWindow?.playerSeat !== seat) {
    return { kind: 'catch', playerSeat: unoWindow?.playerSeat ?? 0 }
  }
  // Comes before the turn check, since a jump is made out of turn and would otherwise end as
  // waiting.
  if (states.includes('jump') && !busy) return { kind: lastButOne ? 'call' : 'jump' }
  if (seat !== turnSeat || busy) return { kind: 'waiting', playerSeat: turnSeat }
  if (turnStep === 'draw4_response') return { kind: 'challenge' }
  if (turnStep === 'play_drawn_required') return { kind: 'drawn_required' }
  if (turnStep === 'play_drawn_optional') return { kind: 'drawn_optional' }
  // Comes before the look at the hand, so a player who could stack still reads how many cards are
  // owed.
  if (pendingDraw > 0) return { kind: 'penalty', count: pendingDraw }
  if (states.some(state => state !== 'unavailable')) return { kind: lastButOne ? 'call' : 'choose' }
  return { kind: 'draw' }
}

export function w7aydaGuidanceText(guidance: W7aydaGuidance, players: SeatedPlayers): string {
  switch (guidance.kind) {
    case 'catch':
      return copy.coachCatch(playerName(players, guidance.playerSeat))
    case 'waiting':
      return copy.coachWaiting(playerName(players, guidance.playerSeat))
    case 'penalty':
      return copy.coachPenalty(guidance.count)
    case 'call':
      return copy.coachCall
    case 'jump':
      return copy.coachJump
    case 'challenge':
      return copy.coachChallenge
    case 'drawn_required':
      return copy.coachDrawnRequired
    case 'drawn_optional':
      return copy.coachDrawnOptional
    case 'choose':
      return copy.coachChoose
    case 'draw':
      return copy.coachDraw
  }
}
