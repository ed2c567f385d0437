import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { TurnHeading } from '@/table/notices/TurnHeading'
import { feltAccents } from '@/table/scene/feltAccents'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import type { RamiTableView } from './tableView'
import { useWindowShape } from './windowShape'

type Props = { view: RamiTableView }

/** Whose turn it is, on the felt. */
export const RamiTurnHeading = ({ view }: Props) => (
  <TurnHeading text={view.heading} style={[styles.longPill, view.isMyTurn && styles.ownTurn]} />
)

/** Whose turn it is, in the top bar of a table that has no line to spare. */
export const RamiTurnBadge = ({ view }: Props) => (
  <Badge tone={view.isMyTurn ? 'gold' : 'table'} label={view.heading} style={styles.badge} />
)

/** In a wide window: whose turn it is and what to do, or a notice in the place of both. */
export function RamiWideGuidance({ view, notice }: Props & { notice: ReactNode }) {
  const { cramped, flat } = useWindowShape()
  const Turn = flat ? RamiTurnBadge : RamiTurnHeading
  return (
    <View style={flat ? styles.inBar : styles.onFelt}>
      {notice || (
        <>
          {!(cramped && view.instruction) && <Turn view={view} />}
          <Text
            variant="caption"
            tone={view.instruction ? 'table' : 'tableMuted'}
            numberOfLines={flat && !(cramped && view.instruction) ? 1 : 2}
            accessibilityLiveRegion="polite"
            style={flat ? styles.longPill : styles.beside}
          >
            {view.instruction || view.recentMove || '\u00a0'}
          </Text>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Who must begin, and how, is a long sentence.
  longPill: { maxWidth: '100%' },
  badge: { maxWidth: '100%', flexShrink: 1 },
  ownTurn: { borderColor: feltAccents.gold },
  onFelt: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: 10 },
  inBar: { flex: 1, alignItems: 'flex-start', gap: 2 },
  beside: { flex: 1 },
})
