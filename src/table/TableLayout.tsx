import { StatusBar } from 'expo-status-bar'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { GameKey } from '@/model/games'
import { ExpressAvoidProvider } from '@/reactions/ExpressAvoid'
import { type ExpressAlign, ExpressPlacementProvider } from '@/reactions/expressPlacement'
import { type CatchUp, CatchUpContext } from '@/ui/controls/TimelyPressable'
import type { Rect } from '@/ui/rect'
import { placeExpress } from './expressPlace'
import { TABLE_ROOM } from './scene/sceneBackgrounds'
import { TableSceneProvider, useSceneContext } from './scene/sceneContext'
import { layoutRect, sceneFrames } from './scene/sceneFrames'
import { playsAtWoodenTable } from './scene/tableDesigns'
import { TableScene } from './scene/TableScene'
import { type AvoidBoxes, settleAvoidBox, settleBox } from './tableBoxes'
import { useTableShape } from './useTableShape'

type Props = {
  game: GameKey
  players?: number
  topBar?: ReactNode
  /** What lies on the table: seats, cards, notices. */
  children?: ReactNode
  /** The player's own hand and controls: under the stage, or beside it in a low window. */
  dock?: ReactNode
  /** The game lays itself out for a low window, with the dock under the stage. */
  ownLandscape?: boolean
  /** The button for reactions and gifts. */
  express?: ReactNode
  expressAlign?: ExpressAlign
  /** Over everything: results, choices. */
  overlay?: ReactNode
  /** Of a table that is drawn a moment behind its match. */
  catchUp?: CatchUp
}

/**
 * The frame of every table: it draws the room and the table behind what a game lays on it. A game keeps one mounted
 * from loading to play, or a sheet that is open would close when the cards arrive.
 */
export function TableLayout({
  game,
  players = 2,
  topBar,
  children,
  dock,
  ownLandscape = false,
  express,
  expressAlign = 'center',
  overlay,
  catchUp,
}: Props) {
  const insets = useSafeAreaInsets()
  const { low, dockWidth } = useTableShape()
  const aside = low && !ownLandscape && Boolean(dock)
  const [scene, setScene] = useState<Rect | null>(null)
  const [stage, setStage] = useState<Rect | null>(null)
  const [dockBox, setDockBox] = useState<Rect | null>(null)
  const [mat, setMat] = useState<Rect | null>(null)
  const [avoid, setAvoid] = useState<AvoidBoxes>(new Map())

  const frames = sceneFrames(scene, stage)
  const { context, sceneNode, sceneRef } = useSceneContext(frames, next => setMat(settleBox(next)))
  const { align, bottom, stageInset } = placeExpress({
    align: expressAlign,
    shown: Boolean(express),
    avoid: avoid.values(),
    scene,
    stage,
    dock: dock ? dockBox : null,
    safeAreaBottom: insets.bottom,
  })

  const table = (
    <View style={[styles.root, { backgroundColor: playsAtWoodenTable(game) ? TABLE_ROOM.color : '#101713' }]}>
      <StatusBar style="light" />
      {topBar}
      <TableSceneProvider value={context}>
        <ExpressAvoidProvider
          value={{
            layout: frames && { dock: dockBox, frames },
            report: (id, box) => setAvoid(settleAvoidBox(id, box)),
            sceneNode,
          }}
        >
          <ExpressPlacementProvider value={{ align, bottom, stageInset }}>
            <View
              ref={sceneRef}
              collapsable={false}
              onLayout={event => setScene(settleBox({ ...layoutRect(event), x: 0, y: 0 }))}
              style={[styles.scene, aside && styles.sideBySide]}
            >
              <TableScene frames={frames} game={game} mat={mat} players={players} />
              <View
                collapsable={false}
                onLayout={event => setStage(settleBox(layoutRect(event)))}
                style={[styles.stage, { paddingLeft: insets.left, paddingRight: aside ? 0 : insets.right }]}
              >
                {children}
              </View>
              {dock && (
                <View
                  collapsable={false}
                  onLayout={event => setDockBox(settleBox(layoutRect(event)))}
                  style={[
                    styles.dock,
                    {
                      paddingBottom: Math.max(insets.bottom, 10),
                      paddingLeft: (aside ? 0 : insets.left) + 10,
                      paddingRight: insets.right + 10,
                    },
                    aside && { alignSelf: 'flex-end', width: dockWidth + insets.right },
                  ]}
                >
                  {dock}
                </View>
              )}
              {express && <View style={[styles.express, { left: aside ? stage?.width : 0 }]}>{express}</View>}
            </View>
          </ExpressPlacementProvider>
        </ExpressAvoidProvider>
      </TableSceneProvider>
      {overlay}
    </View>
  )
  return <CatchUpContext value={catchUp}>{table}</CatchUpContext>
}

const styles = StyleSheet.create({
  // A card that flies in past the edge would make the whole page longer in a browser, frame by frame.
  root: { flex: 1, overflow: 'hidden' },
  scene: { flex: 1 },
  sideBySide: { flexDirection: 'row' },
  stage: { flex: 1 },
  dock: { gap: 8, paddingTop: 6 },
  express: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
