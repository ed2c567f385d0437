/*
 * Chooses the sound, the screen reader's sentence and the haptic for the last action at the table.
 * The viewer's own gain in cards is worked out first from two hand counts, and the result is then
 * passed to the sentence and the haptic. An action can carry several effects, so the checks run in
 * order of weight and the first match decides; a won round comes before the rest.
 */
import type { HapticKind } from '@/ui/feedback/haptic'
import type { SoundKey } from '@/ui/feedback/sound'
import type { UnoCard } from '../cards'
import type { W7aydaLastAction } from '../matchSchema'
import { W7AYDA_COLOR_NAMES, w7aydaCardName } from './art/cardNames'
import { w7aydaCopy as copy } from './copy/unoCopy'
import { playerName, type SeatedPlayers } from './seatView'

export function w7aydaActionSound({ effects, kind }: W7aydaLastAction): SoundKey {
  if (effects.includes('round_won')) return 'w7ayda-round-won'
  return kind === 'draw' ? 'w7ayda-draw' : 'w7ayda-play'
}

/**
 * Both counts are of the viewer's hand, around the action. Null stands for an unknown count or for
 * a viewer without a seat, and then nothing counts as drawn.
 */
type Drawn = {
  action: W7aydaLastAction
  before: number | null
  now: number | null
  viewerSeat: number | null
}

/** How many cards somebody else's action has put into the viewer's hand. */
export function w7aydaViewerDrew({ action, before, now, viewerSeat }: Drawn): number {
  const { actorSeat, effects, kind } = action
  if (viewerSeat === null || before === null || now === null || now <= before) return 0
  // A deal fills every hand, and the viewer's own draw is already told as their action; counting
  // either would announce the cards twice.
  if (kind === 'deal' || (kind === 'draw' && actorSeat === viewerSeat)) return 0
  // The hands went to other players, or were laid down.
  if (effects.some(effect => effect === 'swap' || effect === 'rotate' || effect === 'round_won')) return 0
  // A hand that goes from 4 to 5 gives 1. A hand that shrank or stayed equal has already returned
  // 0.
  return now - before
}

type Spoken = {
  action: W7aydaLastAction
  discardPile: readonly UnoCard[]
  drew: number
  players: SeatedPlayers
}

/** What a screen reader says of an action. */
export function w7aydaAnnouncement({ action, discardPile, drew, players }: Spoken): string {
  const card = discardPile.find(({ id }) => id === action.cardId)
  // The longer text needs the card itself. A play whose card is not in the pile is told as "played
  // a card", and a winning play is told only as the win.
  const text =
    action.kind === 'play' && card && !action.effects.includes('round_won')
      ? playText(action, card, players)
      : w7aydaActionText(action, players)
  // The viewer's cards are added as a second sentence, as in "Sami played a card. You drew 1
  // card."
  return drew > 0 ? `${text} You drew ${drew} ${drew === 1 ? 'card' : copy.cards}.` : text
}

function playText(action: W7aydaLastAction, card: UnoCard, players: SeatedPlayers): string {
  const { actorSeat, chosenColor, effects, targetSeat } = action
  const actor = playerName(players, actorSeat)
  const choice = chosenColor ? ` and chose ${W7AYDA_COLOR_NAMES[chosenColor]}` : ''
  // Effects that do not apply leave false in the list, which the filter drops before the sentences
  // are joined.
  return [
    `${actor} played ${w7aydaCardName(card)}${choice}.`,
    effects.includes('swap') &&
      targetSeat !== undefined &&
      `${actor} swapped hands with ${playerName(players, targetSeat)}.`,
    effects.includes('reverse') && copy.announceReverse,
    effects.includes('w7ayda_called') && copy.announceW7ayda(actor),
  ]
    .filter(Boolean)
    .join(' ')
}

/**
 * Names one thing only, unlike the text for a known card, which can join several. The outcomes of
 * catches and challenges are tested before the kind, since they say more than it does.
 */
function w7aydaActionText(action: W7aydaLastAction, players: SeatedPlayers): string {
  const { actorSeat, drawCount = 1, effects, kind, targetSeat } = action
  const actor = playerName(players, actorSeat)
  if (effects.includes('round_won')) return copy.announceWinner(actor)
  if (effects.includes('w7ayda_caught')) return copy.announceCatch(actor, playerName(players, targetSeat))
  if (effects.includes('challenge_success')) return copy.announceChallengeWon(actor)
  // Reads the count from the action again, because the variable above already falls back to 1 and
  // would hide a missing count, which means 6 here.
  if (effects.includes('challenge_failed')) return copy.announceChallengeFailed(actor, action.drawCount ?? 6)
  if (effects.includes('w7ayda_called')) return copy.announceW7ayda(actor)
  if (effects.includes('reverse')) return copy.announceReverse
  if (kind === 'deal') return copy.announceDeal
  if (kind === 'draw') {
    return effects.includes('auto_pass')
      ? copy.announceDrawPass(actor, drawCount)
      : copy.announceDraw(actor, drawCount)
  }
  return kind === 'pass' ? copy.announcePass(actor) : copy.announcePlay(actor)
}

/** The haptic for an action; null when it does not concern the viewer. */
export function w7aydaOutcomeHaptic(
  { actorSeat, effects, kind, targetSeat }: W7aydaLastAction,
  viewerSeat: number | null,
  drew: number,
): HapticKind | null {
  if (viewerSeat === null) return null
  const acted = viewerSeat === actorSeat
  // An action without a target has undefined here, which equals no seat, so nobody is taken for
  // its victim.
  const suffered = viewerSeat === targetSeat
  // Everyone but the winner feels the warning, whether or not the action was aimed at them.
  if (effects.includes('round_won')) return acted ? 'success' : 'warning'
  if (effects.includes('w7ayda_caught')) return suffered ? 'error' : acted ? 'success' : null
  if (effects.includes('challenge_success')) return acted ? 'success' : suffered ? 'error' : null
  if (effects.includes('challenge_failed')) return acted ? 'error' : null
  if (acted && effects.includes('w7ayda_called')) return 'success'
  if (acted && effects.includes('w7ayda_missed')) return 'warning'
  // The viewer's own draw counts as 0 in "drew", so a penalty they take themselves has to be felt
  // here, before the check on that number.
  if (acted && kind === 'draw' && effects.includes('penalty')) return 'medium'
  // These cards came from somebody else's action. A card that everyone draws is a milder signal
  // than a penalty for the viewer alone.
  if (drew > 0) return effects.includes('everyone_draws') ? 'warning' : 'error'
  return null
}
