/*
 * Puts two things in a portrait's box: an invisible anchor that is registered as the seat's
 * position, and the bubble of the seat's current reaction. They are independent, so gifts can find
 * the seat while it shows no reaction.
 */
import { type HostInstance, StyleSheet, View } from 'react-native'
import { type BubblePlacement, drawsBubble, seatBubbleSpot } from './bubblePlacement'
import { isPremiumReaction } from './catalogue'
import { ReactionBubble } from './ReactionBubble'
import { useSeatReaction, useTableReactions } from './useTableReactions'

type Props = {
  seatIndex: number
  /** Side of the portrait, in whose box it stands. */
  size: number
  placement?: BubblePlacement
  announced?: boolean
}

/** A seat's reaction at its portrait, and the place from which gifts to and from the seat fly. */
export function SeatReaction({ seatIndex, size, placement = 'over', announced = true }: Props) {
  const { registerSeat, viewerSeat } = useTableReactions()
  // Hooks can't be skipped, so a seat whose bubble isn't drawn here asks with null instead of its
  // number.
  const reaction = useSeatReaction(drawsBubble({ seatIndex, viewerSeat }) ? seatIndex : null)
  const register = (view: HostInstance | null) => registerSeat(seatIndex, view)
  const spot = reaction && seatBubbleSpot(size, isPremiumReaction(reaction.emoji), placement)

  // The anchor has nothing to draw, and collapsable={false} keeps the platform from flattening it
  // away, which would leave no native view to measure.
  return (
    <>
      <View
        ref={register}
        collapsable={false}
        aria-hidden
        style={[styles.anchor, { width: size, height: size }]}
      />
      {spot && (
        <ReactionBubble
          key={reaction.id}
          reaction={reaction}
          disc={spot.disc}
          announced={announced}
          style={{ position: 'absolute', left: spot.left, top: spot.top }}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({ anchor: { position: 'absolute', left: 0, top: 0, pointerEvents: 'none' } })
