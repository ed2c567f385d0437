/*
 * Renders the panel for a stuck round: an icon, a title and a description above one or two
 * buttons. The texts and the leave to go on come from `stuck`; the panel keeps no state and
 * answers through its two callbacks. `canKeepPlaying` governs both the second button and
 * dismissal, so the two come and go together.
 */
import { StyleSheet, View } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { RamiOverlayPanel } from './RamiOverlayPanel'
import { type RamiPanelAction, RamiPanelActions } from './RamiPanelActions'
import type { RamiStuckView } from './tableView'

type Props = { stuck: RamiStuckView; onDealAgain: () => void; onKeepPlaying: () => void }

/** Tells that the round leads nowhere, and how to go on. */
export function RamiStuckPanel({ stuck, onDealAgain, onKeepPlaying }: Props) {
  const { table } = useTheme()
  const { canKeepPlaying, description, title } = stuck
  const actions: RamiPanelAction[] = [
    { label: 'Deal again', icon: 'rotate', haptics: 'medium', onPress: onDealAgain },
  ]
  // With `canKeepPlaying` false the list stays at one entry and `onDismiss` below is undefined,
  // which leaves dealing again as the one way on. Change the two places together.
  if (canKeepPlaying) actions.push({ label: 'Keep playing', variant: 'felt', onPress: onKeepPlaying })

  return (
    <RamiOverlayPanel
      label={title}
      onDismiss={canKeepPlaying ? onKeepPlaying : undefined}
      footer={<RamiPanelActions actions={actions} />}
    >
      <View style={styles.content}>
        <View style={[styles.tile, { backgroundColor: table.chip }]}>
          <Icon name="alertCircle" size={24} color={feltAccents.gold} />
        </View>
        <Text variant="title" tone="table" align="center" accessibilityRole="header">
          {title}
        </Text>
        <Text variant="small" tone="tableMuted" align="center">
          {description}
        </Text>
      </View>
    </RamiOverlayPanel>
  )
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 6 },
  tile: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
})
