/*
 * Draws a table behind ordinary content and lets that content decide its size. The outer view is
 * laid out first and reports its size, and only then are wood, mat and lamp drawn to fit. The
 * content comes last and so lies on top.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import type { GameKey } from '@/model/games'
import { useTheme } from '@/ui/theme/theme'
import { TableMat } from './mat/TableMat'
import { layoutRect } from './sceneFrames'
import { insetRect } from './sceneGeometry'
import { tableDesign } from './tableDesigns'
import { TableLamp } from './TableLamp'
import { TableWood } from './TableWood'

/**
 * Shared by the outer view and the wood, so that the corners don't change when the wood appears.
 */
const RADIUS = 24

type Props = {
  game: GameKey
  children?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** A table that stands in an ordinary screen, with content on its felt. */
export function TableTop({ game, children, contentStyle, style }: Props) {
  // A width of 0 means not measured yet. Until then the outer view shows the plain wood colour.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const dark = useTheme().name === 'dark'
  // Goes by the window, not the table: a small table in a window 640 wide still gets 14.
  const matInset = useWindowDimensions().width >= 640 ? 14 : 10
  const { top, mat } = tableDesign(game)
  return (
    <View
      style={[{ backgroundColor: top.wood, borderRadius: RADIUS }, style]}
      onLayout={event => setSize(layoutRect(event))}
    >
      {width > 0 && (
        <TableWood
          design={top}
          dark={dark}
          width={width}
          height={height}
          radius={RADIUS}
          style={{ position: 'absolute', left: 0, top: 0 }}
        >
          <TableMat design={mat} dark={dark} frame={insetRect({ x: 0, y: 0, width, height }, matInset)} />
          <TableLamp width={width} height={height} />
        </TableWood>
      )}
      <View style={contentStyle}>{children}</View>
    </View>
  )
}
