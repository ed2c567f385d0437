/*
 * Fills the common game bar for rami and picks its contents by the shape of the window. Without a
 * view it passes no subtitle, landscape button or info row. With one, the round and target labels
 * stand as badges or are folded into the subtitle, so `Badges` and `subtitleOf` must be changed
 * together.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GameTopBar } from '@/table/GameTopBar'
import type { TableChrome } from '@/table/tableController'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'
import { RamiTurnBadge, RamiWideGuidance } from './RamiGuidance'
import type { RamiTableView } from './tableView'
import { ramiTableCopy } from './texts'
import { useWindowShape } from './windowShape'

type Props = {
  chrome: TableChrome
  landscape: { active: boolean; toggle: () => void }
  /**
   * Used only in a wide, flat window; in other shapes this bar leaves it out.
   */
  notice: ReactNode
  view: RamiTableView | null
  onRestart?: () => void
}

export function RamiTopBar({ chrome, landscape, notice, view, onRestart }: Props) {
  // The info row has three outcomes: guidance if the window is wide and flat, nothing if it is
  // wide but not flat, and badges if it isn't wide.
  const shape = useWindowShape()
  return (
    <GameTopBar
      chrome={chrome}
      subtitle={view ? subtitleOf(view, shape) : undefined}
      onRestart={onRestart}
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
      info={
        view &&
        (shape.wide ? shape.flat && <RamiWideGuidance view={view} notice={notice} /> : <Badges view={view} />)
      }
    />
  )
}

/**
 * A short row gives up the round badge, because the subtitle carries the round there. On a narrow
 * phone the target goes too.
 */
function Badges({ view }: { view: RamiTableView }) {
  const { short } = useWindowShape()
  const narrow = useNarrowPhone()
  // A short table has no line of its own for whose turn it is.
  return short ? (
    <View style={styles.badges}>
      <RamiTurnBadge view={view} />
      {!narrow && <Badge tone="table" label={view.targetLabel} />}
    </View>
  ) : (
    <View style={styles.badges}>
      <Badge tone="table" label={view.roundLabel} />
      <Badge tone="gold" icon="cards" label={view.presetLabel} style={styles.preset} />
      <Badge tone="table" icon="trophy" label={view.targetLabel} />
    </View>
  )
}

/** Where there is no room for badges, what they say stands in this line. */
function subtitleOf(
  { roundLabel, subtitle, targetLabel }: RamiTableView,
  { cramped, flat, short, wide }: ReturnType<typeof useWindowShape>,
) {
  // Tested first, so a short window shows just the round even when it is wide.
  if (short || (flat && cramped)) return roundLabel
  // Wide windows have no badges, so round and target must stand here. If flat, the leading `false`
  // is filtered out and two labels are joined; otherwise all three are.
  return wide ? [!flat && subtitle, roundLabel, targetLabel].filter(Boolean).join(' · ') : subtitle
}

const styles = StyleSheet.create({
  badges: { width: '100%', flexDirection: 'row', gap: 6 },
  // Gives way to the figures, so that the bar keeps its height and the table its place.
  preset: { flexShrink: 1 },
})
