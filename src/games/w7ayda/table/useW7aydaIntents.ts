import { useState } from 'react'
import { UNO_COLORS } from '../cards'
import type { UnoPlayInput } from '../play'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { classifyW7aydaCard, visibleW7aydaHand, w7aydaCanCall, w7aydaChoiceNeeds } from './cardState'
import { isChoiceComplete, type W7aydaChoice } from './choiceView'
import { w7aydaTapRefusal } from './refusals'

/** A card with all that was chosen for it. */
export type W7aydaPlay = Pick<UnoPlayInput, 'cardId' | 'chosenColor' | 'targetSeat' | 'declaredUno'>

type Options = {
  /** The player can't move now. */
  busy: boolean
  onPlay: (play: W7aydaPlay) => void
  /** Called with the reason why a tapped card can't be played. */
  onRefuse: (text: string) => void
  seat: number | null
  snapshot: UnoPlayerSnapshot | null
}

/**
 * What the player has in mind for a card: the call, and the colour or target it needs. Both last until the card has
 * left the hand, so that a move whose request was lost can be made again as it was meant.
 */
export function useW7aydaIntents({ busy, onPlay, onRefuse, seat, snapshot }: Options) {
  const [armed, setArmed] = useState(false)
  const [choice, setChoice] = useState<W7aydaChoice | null>(null)
  const [choosing, setChoosing] = useState(false)
  const [sentCardId, setSentCardId] = useState<string | null>(null)

  const hand = snapshot ? visibleW7aydaHand(snapshot, seat) : []
  const cardInHand = (cardId: string | undefined) => hand.find(({ id }) => id === cardId)
  const canPlay = (cardId: string) => {
    const card = cardInHand(cardId)
    return snapshot && card && seat !== null && classifyW7aydaCard(snapshot, card, seat) !== 'unavailable'
  }

  function clear() {
    setChoice(null)
    setArmed(false)
    setSentCardId(null)
  }

  // A choice or a call that no longer applies is dropped, so that it does not come back later.
  if (choice && !canPlay(choice.cardId)) setChoice(null)
  if (armed && hand.length !== 2) setArmed(false)
  // The count alone would not tell: a swap can bring two other cards.
  if (sentCardId !== null && !cardInHand(sentCardId)) clear()

  function send(card: Omit<W7aydaPlay, 'declaredUno'>) {
    setChoosing(false)
    setSentCardId(card.cardId)
    // With more cards there is no button to call with, but a swap can leave a single one.
    onPlay({ ...card, declaredUno: armed || hand.length > 2 })
  }

  const choose = (chosen: Partial<W7aydaChoice>) => setChoice(open => open && { ...open, ...chosen })

  const actions = {
    playCard(cardId: string) {
      const card = cardInHand(cardId)
      if (!snapshot || seat === null || snapshot.status !== 'playing' || !card) return
      if (busy || !canPlay(cardId)) {
        onRefuse(w7aydaTapRefusal(snapshot, seat, busy))
        return
      }
      const needs = w7aydaChoiceNeeds(card, snapshot.rules)
      if (!needs.color && !needs.target) {
        send({ cardId })
        return
      }
      if (choice?.cardId !== cardId) setChoice({ cardId, color: null, targetSeat: null })
      setChoosing(true)
    },

    toggleCall() {
      if (snapshot && w7aydaCanCall({ busy, seat, snapshot })) setArmed(!armed)
    },

    chooseColor: (color: W7aydaChoice['color']) => choose({ color }),
    chooseRandomColor: () => choose({ color: UNO_COLORS[Math.floor(Math.random() * UNO_COLORS.length)] }),
    chooseTarget: (targetSeat: number) => choose({ targetSeat }),
    cancelChoice: () => setChoice(null),

    confirmChoice() {
      const card = cardInHand(choice?.cardId)
      if (!snapshot || !choice || !card) return
      const needs = w7aydaChoiceNeeds(card, snapshot.rules)
      if (!isChoiceComplete(choice, needs)) return
      const { cardId, color, targetSeat } = choice
      send({
        cardId,
        ...(color && { chosenColor: color }),
        ...(needs.target && targetSeat !== null && { targetSeat }),
      })
    },
  }
  return { armed, choice: choosing ? choice : null, clear, actions }
}
