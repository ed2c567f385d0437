/*
 * Lays equal copies of a picture in rows and columns over its parent and cuts off what sticks out.
 * The box fills the parent, while `width` and `height` only decide where copies go, so they should
 * match the parent's size.
 */
import { type ImageSource } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/ui/images/Image'
import { tileOffsets } from './sceneGeometry'

type Props = {
  source: ImageSource | number
  width: number
  height: number
  tile: number
  tileHeight?: number
  align: 'centerTop' | 'start'
}

/** Covers a box with copies of a picture. */
export function TextureTiles({ source, width, height, tile, tileHeight = tile, align }: Props) {
  // Only the columns can be centred. Rows start at the top with either alignment.
  const columns = tileOffsets(width, tile, align === 'centerTop' ? 'center' : 'start')
  const rows = tileOffsets(height, tileHeight, 'start')
  return (
    <View style={styles.box}>
      {rows.flatMap(top =>
        columns.map(left => (
          <Image
            key={`${left} ${top}`}
            source={source}
            contentFit="fill"
            transition={null}
            style={{ position: 'absolute', left, top, width: tile, height: tileHeight }}
          />
        )),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
})
