import { View } from 'react-native'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { EXPRESS_BUTTON } from '@/reactions/expressGeometry'
import { useExpressPlacement } from '@/reactions/expressPlacement'
import { TableLayout } from '@/table/TableLayout'
import { Text } from '@/ui/controls/Text'
import { SampleExpress } from '../tables/SampleExpress'

/**
 * With the default the block reaches from 560 to 700, as it is 140 high; `hand=400` moves it to
 * 400 to 540.
 */
const hand = { left: 100, top: Number(new URLSearchParams(window.location.search).get('hand') ?? 560) }

/** The express button over a hand that begins at `hand=560`. */
export default function Express() {
  return (
    <TableLayout game="chkobba" express={<SampleExpress />} dock={<View style={{ height: 84 }} />}>
      <ExpressAvoid
        style={{ position: 'absolute', ...hand, width: 200, height: 140, backgroundColor: '#f0e5c7' }}
      >
        <Text align="center">the hand, from {hand.top} on</Text>
      </ExpressAvoid>
      <Numbers />
    </TableLayout>
  )
}

/**
 * A component of its own, so that its hook runs below TableLayout. Called in Express, it would run
 * above the table.
 */
function Numbers() {
  const { bottom, stageInset } = useExpressPlacement()
  return (
    <Text tone="table" style={{ padding: 24 }}>
      The button of {EXPRESS_BUTTON} stands {bottom} above the foot of the scene; the end of the stage rises
      by {stageInset}.
    </Text>
  )
}
