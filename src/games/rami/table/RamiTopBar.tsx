import type { TableChrome } from '@/online/tableController'
import { TableTopBar } from '@/table/TableTopBar'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import type { RamiTableController } from './tableActions'
import type { RamiTableView } from './tableView'
import { copy } from './texts'
import { useWideWindow } from './useWideWindow'

type Props = {
  chrome: TableChrome
  controller: RamiTableController
  landscape: { active: boolean; toggle: () => void }
  view: RamiTableView | null
}

export function RamiTopBar({ chrome, controller, landscape, view }: Props) {
  const wide = useWideWindow()
  return (
    <TableTopBar
      title={chrome.title}
      subtitle={view ? subtitleOf(view, wide) : undefined}
      onExit={chrome.onExit}
      exitLabel={chrome.exitLabel}
      exitConfirm={chrome.exitConfirm}
      onRules={chrome.onRules}
      onRestart={chrome.canRestart ? controller.actions.restart : undefined}
      actions={
        <Button
          icon="phone"
          variant="felt"
          haptics="selection"
          accessibilityLabel={landscape.active ? copy.exitLandscape : copy.enterLandscape}
          accessibilityState={{ selected: landscape.active }}
          onPress={landscape.toggle}
        />
      }
      info={
        view &&
        !wide && (
          <>
            <Badge tone="table" label={view.roundLabel} />
            <Badge tone="gold" icon="cards" label={view.presetLabel} />
            <Badge tone="table" icon="trophy" label={view.targetLabel} />
          </>
        )
      }
    />
  )
}

/** A wide window has no room for badges, but a long line. */
const subtitleOf = ({ roundLabel, subtitle, targetLabel }: RamiTableView, wide: boolean) =>
  wide ? [subtitle, roundLabel, targetLabel].filter(Boolean).join(' · ') : subtitle
