/*
 * Draws a still copy of the express button, with the player's own reaction beside it, at the place
 * the placement hook gives. Both take the same `bottom` and, at the end side, the same edge
 * distance, so they move together when the placement changes.
 */
import { StyleSheet, Text, View } from 'react-native'
import { reactionEmoji } from '@/reactions/catalogue'
import { EXPRESS_BUTTON, EXPRESS_EDGE } from '@/reactions/expressGeometry'
import { useExpressPlacement } from '@/reactions/expressPlacement'
import { OwnReaction } from '@/reactions/OwnReaction'

/** Marks the place of the express button. */
export function SampleExpress() {
  const { align, bottom } = useExpressPlacement()
  // At the end the button is pinned to the right edge. Otherwise no horizontal offset is set, and
  // `alignSelf` centres the absolutely placed button.
  const side = align === 'end' ? { right: EXPRESS_EDGE } : { alignSelf: 'center' as const }
  return (
    <>
      <OwnReaction dockBottom={bottom} endRight={align === 'end' ? EXPRESS_EDGE : undefined} />
      <View testID="express" style={[styles.button, { bottom }, side]}>
        <Text style={styles.face}>{reactionEmoji('laugh')}</Text>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: EXPRESS_BUTTON,
    height: EXPRESS_BUTTON,
    borderRadius: EXPRESS_BUTTON / 2,
    backgroundColor: '#fbf3e4',
    borderWidth: 2,
    borderColor: 'rgba(192, 138, 45, 0.7)',
    boxShadow: '0px 8px 18px rgba(20, 10, 4, 0.4)',
  },
  face: { fontSize: 28 },
})
