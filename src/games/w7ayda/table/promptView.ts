/*
 * Builds the prompt laid before one seat, or null when there is nothing to answer. A Draw Four
 * response goes to the challenger alone, while an open call window reaches every seat: a warning
 * for the one who missed the call, a catch button for the others.
 */
import { W7AYDA_WINDOW_SECONDS } from '../callWindow'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { w7aydaCopy as copy } from './copy/unoCopy'
import { playerName, type SeatedPlayers } from './seatView'

type CallWindow = { title: string; durationSeconds: number; expiresAt: string }

/** What the player must answer before play goes on, or is told while others may. */
export type W7aydaPromptView =
  | {
      kind: 'draw_four'
      title: string
      description: string
      challengeLabel: string
      declineLabel: string
      enabled: boolean
    }
  | ({ kind: 'catch'; actionLabel: string; enabled: boolean } & CallWindow)
  | ({ kind: 'exposed'; detail: string } & CallWindow)

type Table = { busy: boolean; players: SeatedPlayers; seat: number; snapshot: UnoPlayerSnapshot }

export function buildW7aydaPrompt({ busy, players, seat, snapshot }: Table): W7aydaPromptView | null {
  const { pendingDrawFour, status, turnSeat, turnStep, unoWindow } = snapshot
  if (status !== 'playing') return null
  // The turn and the pending challenge must both name this seat. Other seats fall through to the
  // window check and get null there. While busy the prompt stays up with its buttons disabled.
  if (turnStep === 'draw4_response' && turnSeat === seat && pendingDrawFour?.challengerSeat === seat) {
    return {
      kind: 'draw_four',
      title: 'Wild +4',
      description: copy.challengeHelp,
      challengeLabel: copy.challenge,
      declineLabel: copy.decline,
      enabled: !busy,
    }
  }
  if (turnStep !== 'w7ayda_window' || !unoWindow) return null
  // Both window prompts count down to the same expiry.
  const window = { durationSeconds: W7AYDA_WINDOW_SECONDS, expiresAt: unoWindow.expiresAt }
  return unoWindow.playerSeat === seat
    ? {
        kind: 'exposed',
        title: 'You did not call W7ayda',
        detail: 'Anyone at the table can catch you for +2 cards.',
        ...window,
      }
    : {
        kind: 'catch',
        title: copy.coachCatch(playerName(players, unoWindow.playerSeat)),
        actionLabel: copy.catch,
        enabled: !busy,
        ...window,
      }
}
