/*
 * Draws the unmoving backdrop of a game from rectangles measured elsewhere. The room comes first,
 * then the wood, and on the wood the mat, the lamp's light and the prop, each over the one before.
 * The whole takes no touches, so the game in front of it keeps them.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import type { GameKey } from '@/model/games'
import { ownLayer } from '@/platform/ownLayer'
import type { Rect } from '@/ui/rect'
import { useTheme } from '@/ui/theme/theme'
import { TableMat } from './mat/TableMat'
import { TableProp } from './props/TableProp'
import type { SceneFrames } from './sceneFrames'
import { playsAtWoodenTable, tableDesign, tableRadius } from './tableDesigns'
import { TableLamp } from './TableLamp'
import { type PropPlacement, tableProp } from './tableProp'
import { TableRoom } from './TableRoom'
import { TableWood } from './TableWood'

type Props = { frames: SceneFrames | null; game: GameKey; mat: Rect | null; players: number }

/** All that stands still behind a game: the room and, but for w7ayda, the table with what lies on it. */
export function TableScene({ frames, game, mat, players }: Props) {
  // Until the frames are known there is nothing to place, not even the room.
  if (!frames) return null
  const { scene, stage, wood } = frames
  // The prop is chosen by the stage's width, though it is later placed within the wood.
  const prop = tableProp(game, players, stage.width)
  return (
    // On its own layer, so that no move has its gradients and textures painted again.
    <View renderToHardwareTextureAndroid style={[styles.scene, ownLayer]}>
      <TableRoom game={game} width={scene.width} height={scene.height} />
      {playsAtWoodenTable(game) && <LaidTable game={game} mat={mat} prop={prop} wood={wood} />}
    </View>
  )
}

type LaidProps = Pick<Props, 'game' | 'mat'> & { prop: PropPlacement | null; wood: Rect }

/**
 * A component of its own, so that its hooks run only for games that have a wooden table.
 */
function LaidTable({ game, mat, prop, wood }: LaidProps) {
  const dark = useTheme().name === 'dark'
  const windowWidth = useWindowDimensions().width
  const design = tableDesign(game)
  // Wood and mat are given in the same coordinates, but the mat is drawn inside the wood, so the
  // wood's corner is subtracted. With wood at 4, 4 a mat at 88, 188 is drawn at 84, 184.
  const { x, y, width, height } = wood
  return (
    <TableWood
      design={design.top}
      dark={dark}
      width={width}
      height={height}
      radius={tableRadius(windowWidth)}
      style={{ position: 'absolute', left: x, top: y }}
    >
      {mat && <TableMat design={design.mat} dark={dark} frame={{ ...mat, x: mat.x - x, y: mat.y - y }} />}
      <TableLamp width={width} height={height} />
      {prop && <TableProp prop={prop} table={{ x: 0, y: 0, width, height }} />}
    </TableWood>
  )
}

const styles = StyleSheet.create({ scene: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
