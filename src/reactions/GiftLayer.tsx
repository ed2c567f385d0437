import { StyleSheet, View } from 'react-native'
import { SCENE_GIFT } from './catalogue'
import { FlowersScene } from './FlowersScene'
import { GiftFlight } from './GiftFlight'
import { useTableGifts } from './useTableReactions'

/** Over the whole table: the gifts that are on their way or have just arrived. */
export function GiftLayer() {
  const { shown } = useTableGifts()
  if (shown.length === 0) return null
  return (
    <View style={styles.layer}>
      {shown.map(gift =>
        gift.gift === SCENE_GIFT ? (
          <FlowersScene key={gift.id} gift={gift} />
        ) : (
          <GiftFlight key={gift.id} gift={gift} />
        ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 70, overflow: 'hidden', pointerEvents: 'none' },
})
