/*
 * Builds the texts that a player reads about gifts: a message for a gift that did not go out, and
 * two captions that name the seats involved. Names are looked up by seat index when the caption is
 * made, so a seat that has since emptied gives an empty name and not an error.
 */
import { t } from '@/messages'
import type { GiftOutcome, ReactionSeat, TableGiftEvent } from './tableReactions'

const NO_ANSWER = 'No answer from Tarvelo. Try the same gift again: it is never paid twice.'

/** What the player is told about a gift that did not go out. */
export function giftFailureMessage(outcome: GiftOutcome): string | null {
  switch (outcome.kind) {
    case 'refused':
      if (outcome.reason === 'insufficient') return t('reactions.giftShort')
      return t(outcome.reason === 'throttled' ? 'reactions.giftThrottled' : 'reactions.giftFailed')
    case 'failed':
      // The server may still have taken a gift whose outcome is unknown, so that case gets its own
      // text.
      return outcome.unknown ? NO_ANSWER : t('reactions.giftFailed')
    // A sent or skipped gift needs no message.
    default:
      return null
  }
}

type Seats = readonly Pick<ReactionSeat, 'seatIndex' | 'displayName'>[]

/** Empty for a seat that nobody holds any more. */
const seatName = (seats: Seats, index: number) =>
  seats.find(({ seatIndex }) => seatIndex === index)?.displayName ?? ''

export const giftCaption = (seats: Seats, { gift, fromSeat }: TableGiftEvent) =>
  t('reactions.giftFrom', { gift: t(`reactions.gift.${gift}`), from: seatName(seats, fromSeat) })

export const sceneCaption = (seats: Seats, { fromSeat, toSeat }: TableGiftEvent) =>
  t('reactions.scene', { from: seatName(seats, fromSeat), to: seatName(seats, toSeat) })
