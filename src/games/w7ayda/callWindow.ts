import { cloneUnoMatch, finishUnoMove, recordW7aydaAction, type UnoMatch } from './match'
import type { UnoWindow } from './matchSchema'
import { drawUnoCards } from './piles'
import { UnoRuleError } from './ruleError'

export const W7AYDA_WINDOW_SECONDS = 3
/** How long after the window's end a catch still counts, for those whose phone heard of it late. */
export const W7AYDA_CATCH_GRACE_MS = 1000
const CAUGHT_CARDS = 2

/** Holds up the turn so that the others can catch the seat, which is down to one card without a call. */
export function openUnoWindow(match: UnoMatch, playerSeat: number, now: string) {
  const expiresAt = new Date(Date.parse(now) + W7AYDA_WINDOW_SECONDS * 1000).toISOString()
  const nextStep = match.pendingDrawFour ? 'draw4_response' : 'act'
  match.unoWindow = { playerSeat, nextSeat: match.turnSeat, nextStep, expiresAt }
  match.turnStep = 'w7ayda_window'
  match.turnExpiresAt = expiresAt
}

export function catchUnoCall(match: UnoMatch, catcher: number, random: () => number, now: string): UnoMatch {
  const window = openWindow(match)
  if (!window || catcher === window.playerSeat || !match.seats.includes(catcher)) {
    throw new UnoRuleError('That W7ayda call cannot be caught.', 'invalid_action')
  }
  if (Date.parse(now) > Date.parse(window.expiresAt) + W7AYDA_CATCH_GRACE_MS) {
    throw new UnoRuleError('The W7ayda catch window has closed.', 'invalid_action')
  }
  const next = resumePlay(match, window)
  drawUnoCards(next, window.playerSeat, CAUGHT_CARDS, random)
  recordW7aydaAction(
    next,
    {
      kind: 'catch',
      actorSeat: catcher,
      targetSeat: window.playerSeat,
      drawCount: CAUGHT_CARDS,
      effects: ['w7ayda_caught', 'penalty'],
    },
    now,
  )
  return finishUnoMove(next, now)
}

/** Lets play go on after a window in which nobody was caught. */
export function resolveUnoWindow(match: UnoMatch, now: string): UnoMatch {
  const window = openWindow(match)
  if (!window) throw new UnoRuleError('There is no W7ayda call to resolve.', 'invalid_action')
  if (Date.parse(window.expiresAt) > Date.parse(now)) {
    throw new UnoRuleError('The W7ayda catch window is still open.', 'invalid_action')
  }
  return finishUnoMove(resumePlay(match, window), now)
}

const openWindow = ({ turnStep, unoWindow }: UnoMatch) => (turnStep === 'w7ayda_window' ? unoWindow : null)

function resumePlay(match: UnoMatch, { nextSeat, nextStep }: UnoWindow): UnoMatch {
  const next = cloneUnoMatch(match)
  next.turnSeat = nextSeat
  next.turnStep = nextStep
  next.unoWindow = null
  return next
}
