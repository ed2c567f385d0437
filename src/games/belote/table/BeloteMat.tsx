import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { beloteMatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { BeloteAuctionPanel } from './BeloteAuctionPanel'
import { BeloteTrickArea } from './BeloteTrickArea'
import { BeloteTrumpMark } from './BeloteTrumpMark'
import type { BeloteTableController } from './tableActions'
import type { BeloteTableView } from './tableView'

type Props = {
  controller: BeloteTableController
  view: Pick<BeloteTableView, 'auction' | 'contract' | 'trick'>
}

/** Below these heights the auction panel leaves its title out, and then has to scroll. */
const COMPACT_BELOW = 300
const SCROLLED_BELOW = 212

/** The middle of the table: the player's own bidding, then the tricks. */
export function BeloteMat({ controller: { actions, pending }, view: { auction, contract, trick } }: Props) {
  const [height, setHeight] = useState(0)
  const panel = auction && height > 0 && (
    <BeloteAuctionPanel
      actions={actions}
      auction={auction}
      compact={height < COMPACT_BELOW}
      pending={pending}
    />
  )
  return (
    <TableMatAnchor
      frame={beloteMatFrame}
      style={styles.mat}
      onLayout={({ nativeEvent: { layout } }) => {
        if (Math.abs(layout.height - height) >= 1) setHeight(layout.height)
      }}
    >
      {!auction && contract && height > 0 && (
        <BeloteTrumpMark contract={contract} standing={trick === null} size={Math.min(150, height * 0.5)} />
      )}
      {!auction && trick && <BeloteTrickArea trick={trick} />}
      {panel && height >= SCROLLED_BELOW && <View style={styles.panel}>{panel}</View>}
      {panel && height < SCROLLED_BELOW && (
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.scrolledPanel}
        >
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
