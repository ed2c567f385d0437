import { StyleSheet, View } from 'react-native'
import type { TableChrome } from '@/online/tableController'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { GameTopBar } from '../../GameTopBar'
import type { RamiTableController } from './tableActions'
import type { RamiTableView } from './tableView'
import { ramiTableCopy } from './texts'
import { useWindowShape } from './windowShape'

type Props = {
  chrome: TableChrome
  controller: RamiTableController
  landscape: { active: boolean; toggle: () => void }
  view: RamiTableView | null
}

export function RamiTopBar({ chrome, controller, landscape, view }: Props) {
  const { short, wide } = useWindowShape()
  return (
    <GameTopBar
      chrome={chrome}
      subtitle={view ? subtitleOf(view, { short, wide }) : undefined}
      onRestart={controller.actions.restart}
      actions={
        view && (
          <Button
            icon="phone"
            variant="felt"
            haptics="selection"
            accessibilityLabel={landscape.active ? ramiTableCopy.exitLandscape : ramiTableCopy.enterLandscape}
            accessibilityState={{ selected: landscape.active }}
            onPress={landscape.toggle}
          />
        )
      }
      info={view && !wide && (short ? <Turn view={view} /> : <Badges view={view} />)}
    />
  )
}

function Badges({ view }: { view: RamiTableView }) {
  return (
    <View style={styles.badges}>
      <Badge tone="table" label={view.roundLabel} />
      <Badge tone="gold" icon="cards" label={view.presetLabel} style={styles.preset} />
      <Badge tone="table" icon="trophy" label={view.targetLabel} />
    </View>
  )
}

/** A short table has no line of its own for whose turn it is. */
function Turn({ view }: { view: RamiTableView }) {
  return <Badge tone={view.isMyTurn ? 'gold' : 'table'} label={view.heading} style={styles.turn} />
}

/** Where there is no room for badges, what they say stands in this line. */
function subtitleOf(
  { roundLabel, subtitle, targetLabel }: RamiTableView,
  { short, wide }: Record<'short' | 'wide', boolean>,
) {
  if (!short && !wide) return subtitle
  return [wide && subtitle, roundLabel, targetLabel].filter(Boolean).join(' · ')
}

const styles = StyleSheet.create({
  badges: { width: '100%', flexDirection: 'row', gap: 6 },
  // Gives way to the figures, so that the bar keeps its height and the table its place.
  preset: { flexShrink: 1 },
  turn: { maxWidth: '100%' },
})
