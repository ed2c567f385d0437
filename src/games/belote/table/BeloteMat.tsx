/*
 * Fills the middle of the table with the bidding panel during an auction, and otherwise with the
 * trump mark and the trick. It measures its own area, and the panel's size, its scrolling and the
 * size of the mark all follow from that height and width.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { beloteMatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { type AuctionPanelSize, BeloteAuctionPanel } from './BeloteAuctionPanel'
import { BeloteTrickArea } from './BeloteTrickArea'
import { BeloteTrumpMark } from './BeloteTrumpMark'
import type { Area } from './cardPlaces'
import type { BeloteTableController } from './tableActions'
import type { BeloteTableView } from './tableView'

type Props = {
  controller: BeloteTableController
  view: Pick<BeloteTableView, 'auction' | 'contract' | 'trick'>
}

/** The tight panel may reach over the mat's rim. Only in a window smaller than any phone must it scroll. */
const SCROLLED_BELOW = 128

/**
 * Either side can make the panel tight, but between compact and full only the height decides. An
 * area of 220 × 400 is tight by its width; 240 × 250 is compact.
 */
function panelSize({ width, height }: Area): AuctionPanelSize {
  if (width < 228 || height < 212) return 'tight'
  return height < 300 ? 'compact' : 'full'
}

/** The middle of the table: the player's own bidding, then the tricks. */
export function BeloteMat({ controller: { actions, pending }, view: { auction, contract, trick } }: Props) {
  // Zero stands for not yet measured. The panel and the trump mark wait for a height above it, so
  // they aren't first drawn at a wrong size.
  const [area, setArea] = useState<Area>({ width: 0, height: 0 })
  const { width, height } = area
  // Built once and placed in one of two hosts below. Crossing `SCROLLED_BELOW` changes the host,
  // so React mounts the panel anew and any state inside it is lost.
  const panel = auction && height > 0 && (
    <BeloteAuctionPanel actions={actions} auction={auction} size={panelSize(area)} pending={pending} />
  )
  return (
    <TableMatAnchor
      frame={beloteMatFrame}
      style={styles.mat}
      onLayout={({ nativeEvent: { layout } }) => {
        // The larger of the two changes counts, and less than one unit is ignored: 180.4 to 180.9
        // sets no state. This keeps fractional layout changes from causing further renders.
        const moved = Math.max(Math.abs(layout.width - width), Math.abs(layout.height - height))
        if (moved >= 1) setArea({ width: layout.width, height: layout.height })
      }}
    >
      {!auction && contract && height > 0 && (
        <BeloteTrumpMark contract={contract} standing={trick === null} size={Math.min(150, height * 0.5)} />
      )}
      {!auction && trick && <BeloteTrickArea trick={trick} />}
      {panel && height >= SCROLLED_BELOW && <View style={styles.panel}>{panel}</View>}
      {panel && height < SCROLLED_BELOW && (
        <ScrollView bounces={false} persistentScrollbar contentContainerStyle={styles.scrolledPanel}>
          {panel}
        </ScrollView>
      )}
    </TableMatAnchor>
  )
}

const styles = StyleSheet.create({
  mat: { flex: 1 },
  panel: { flex: 1, justifyContent: 'center' },
  scrolledPanel: { flexGrow: 1, justifyContent: 'center' },
})
