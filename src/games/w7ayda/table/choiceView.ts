/*
 * Turns a half-made move into all that a dialog needs to show: texts, colour options, possible
 * targets and whether the move can be confirmed. The choice holds only a card id and what was
 * picked so far; the card itself is looked up in the viewer's hand on each call. What the card
 * needs is worked out once and then decides both which parts are shown and when the choice is
 * ready.
 */
import { t } from '@/messages'
import { UNO_COLORS, type UnoCard, type UnoColor } from '../cards'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { W7AYDA_COLOR_NAMES, w7aydaCardName } from './art/cardNames'
import { visibleW7aydaHand, w7aydaChoiceNeeds } from './cardState'
import { w7aydaCopy as copy } from './copy/unoCopy'
import type { W7aydaSeatView } from './seatView'

/** A card that waits for its colour or its target. */
export type W7aydaChoice = { cardId: string; color: UnoColor | null; targetSeat: number | null }

export type W7aydaChoiceView = {
  title: string
  description: string
  card: UnoCard
  cardLabel: string
  needsColor: boolean
  colorHeading: string
  colors: { color: UnoColor; label: string; selected: boolean }[]
  randomLabel: string
  needsTarget: boolean
  targetHeading: string
  targets: (W7aydaSeatView & { selected: boolean })[]
  /** All that the card needs is chosen. */
  ready: boolean
  confirmLabel: string
  cancelLabel: string
}

type Table = {
  choice: W7aydaChoice | null
  opponents: readonly W7aydaSeatView[]
  seat: number | null
  snapshot: UnoPlayerSnapshot
}

export function buildW7aydaChoice({ choice, opponents, seat, snapshot }: Table): W7aydaChoiceView | null {
  // Without a choice the id is undefined and matches no card. A card that has left the hand is not
  // found either, so an outdated choice yields null instead of a dialog for a card the player no
  // longer holds.
  const card = visibleW7aydaHand(snapshot, seat).find(({ id }) => id === choice?.cardId)
  if (!choice || !card || snapshot.status !== 'playing') return null
  // The needs depend on the room's rules as well as the card, since the rules have a say in
  // whether its effect is a swap.
  const needs = w7aydaChoiceNeeds(card, snapshot.rules)
  return {
    title: copy.completeMove,
    description: copy.moveHelp,
    card,
    cardLabel: w7aydaCardName(card),
    needsColor: needs.color,
    colorHeading: copy.chooseColor,
    colors: UNO_COLORS.map(color => ({
      color,
      label: W7AYDA_COLOR_NAMES[color],
      selected: color === choice.color,
    })),
    randomLabel: copy.randomColor,
    needsTarget: needs.target,
    targetHeading: copy.choosePlayer,
    targets: needs.target
      ? opponents.map(seat => ({ ...seat, selected: seat.seatIndex === choice.targetSeat }))
      : [],
    ready: isChoiceComplete(choice, needs),
    confirmLabel: copy.confirmMove,
    cancelLabel: t('common.cancel'),
  }
}

/**
 * Only what the card needs is checked. If both are needed, gold with a null target is not
 * complete, while gold with seat 0 is: the comparison is with null because seat 0 is a valid
 * target.
 */
export const isChoiceComplete = (
  { color, targetSeat }: W7aydaChoice,
  needs: ReturnType<typeof w7aydaChoiceNeeds>,
): boolean => !(needs.color && color === null) && !(needs.target && targetSeat === null)
