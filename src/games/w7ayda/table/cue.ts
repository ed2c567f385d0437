/*
 * Picks the short text and tone called over the table after an action. The action's effects are
 * tried first, against a list ordered by importance, and the first match wins. If none matches,
 * the words come from the drawn count, the kind of action or the card played. The cue keeps the
 * action's id, so a new action with the same words still gives a different cue.
 */
import type { UnoCard } from '../cards'
import type { W7aydaEffect, W7aydaLastAction } from '../matchSchema'
import { W7AYDA_COLOR_NAMES } from './art/cardNames'
import { w7aydaCopy as copy } from './copy/unoCopy'
import { playerName, type SeatedPlayers } from './seatView'

type CueTone = 'success' | 'alert' | 'info'

/** A word on what has just happened, called over the table. */
export type W7aydaCueView = { id: string; text: string; tone: CueTone }

type CueWords = { text: string; tone: CueTone }

/**
 * The second source runs only when the first gives undefined, and it has words for whatever is
 * left, so there is always a text.
 */
export const w7aydaCue = (
  action: W7aydaLastAction,
  discardPile: readonly UnoCard[],
  players: SeatedPlayers,
): W7aydaCueView => ({
  id: action.id,
  ...(effectCue(action, players) ?? plainCue(action, discardPile)),
})

/** In the order of what matters most: a reverse that won the round is a win. */
const effectCues: [W7aydaEffect, (action: W7aydaLastAction, players: SeatedPlayers) => CueWords][] = [
  [
    'round_won',
    ({ actorSeat }, players) => ({
      text: copy.announceWinner(playerName(players, actorSeat)),
      tone: 'success',
    }),
  ],
  ['w7ayda_called', () => ({ text: 'W7ayda!', tone: 'success' })],
  ['w7ayda_missed', () => ({ text: 'W7ayda?', tone: 'alert' })],
  ['w7ayda_caught', () => ({ text: 'W7ayda +2', tone: 'alert' })],
  ['challenge_success', ({ drawCount = 4 }) => ({ text: `Challenge won +${drawCount}`, tone: 'success' })],
  ['challenge_failed', ({ drawCount = 6 }) => ({ text: `Challenge failed +${drawCount}`, tone: 'alert' })],
  ['auto_pass', () => ({ text: copy.pass, tone: 'info' })],
  ['reverse', () => ({ text: 'Reverse!', tone: 'info' })],
  ['skip', () => ({ text: 'Skip!', tone: 'info' })],
  ['swap', () => ({ text: 'Baddel!', tone: 'info' })],
  ['rotate', () => ({ text: 'Doura!', tone: 'info' })],
  ['everyone_draws', () => ({ text: 'Lamma! +1', tone: 'info' })],
  ['extra_turn', () => ({ text: '9ahwa!', tone: 'info' })],
]

/**
 * The search follows the list, not the order of the action's own effects. For 'w7ayda_caught' with
 * 'penalty' it finds "W7ayda +2"; 'penalty' alone has no entry and gives undefined.
 */
const effectCue = (action: W7aydaLastAction, players: SeatedPlayers) =>
  effectCues.find(([effect]) => action.effects.includes(effect))?.[1](action, players)

function plainCue(action: W7aydaLastAction, discardPile: readonly UnoCard[]): CueWords {
  const { cardId, chosenColor, drawCount, effects, kind } = action
  // The count comes before the kind, so a penalty draw of 4 shows "+4" as an alert. A missing or
  // zero count goes on to the checks below.
  if (drawCount) return { text: `+${drawCount}`, tone: effects.includes('penalty') ? 'alert' : 'info' }
  if (kind === 'deal') return { text: copy.dealt, tone: 'info' }
  if (kind === 'pass') return { text: copy.pass, tone: 'info' }
  // Won and lost challenges have already been caught by their effects, so what remains is a
  // challenge that was declined.
  if (kind === 'challenge') return { text: copy.decline, tone: 'info' }

  // The card may be absent from the pile, or the action may have no card; both end in the general
  // text at the bottom.
  const card = discardPile.find(({ id }) => id === cardId)
  const color = chosenColor && W7AYDA_COLOR_NAMES[chosenColor]
  if (card?.kind === 'draw2') return { text: '+2', tone: 'alert' }
  // Wild +4 with blue chosen gives "+4 · Blue". Without a chosen colour it names the active colour
  // in general.
  if (card?.kind === 'wild4') return { text: `+4 · ${color ?? copy.activeColor}`, tone: 'alert' }
  return { text: color ?? copy.played, tone: 'info' }
}
