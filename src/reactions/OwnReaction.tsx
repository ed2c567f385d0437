import { StyleSheet, View } from 'react-native'
import { ownBubbleSpot } from './bubblePlacement'
import { isPremiumReaction } from './catalogue'
import { EXPRESS_BUTTON } from './expressGeometry'
import { ReactionBubble } from './ReactionBubble'
import { useSeatReaction, useTableReactions } from './useTableReactions'

type Props = {
  dockBottom: number
  /** Distance of the dock's button from the right edge, when it stands there. */
  endRight?: number
}

/** The viewer's own reaction, over the button that sent it. */
export function OwnReaction({ dockBottom, endRight }: Props) {
  const reaction = useSeatReaction(useTableReactions().viewerSeat)
  if (!reaction) return null
  const { bottom, size } = ownBubbleSpot({ dockBottom, premium: isPremiumReaction(reaction.emoji) })
  const atEnd = endRight !== undefined && {
    alignItems: 'flex-end' as const,
    paddingRight: endRight + (EXPRESS_BUTTON - size) / 2,
  }
  return (
    <View style={[styles.row, { bottom }, atEnd]}>
      <ReactionBubble key={reaction.id} reaction={reaction} disc={size} announced />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, zIndex: 30, pointerEvents: 'none', alignItems: 'center' },
})
