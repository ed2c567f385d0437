import { t } from '@/messages'
import type { TableChrome } from '@/online/tableController'
import { backAction, finishedActions, type TableActionButton } from '@/table/results/tableActions'
import { TableResultSheet } from '@/table/results/TableResultSheet'
import type { BeloteTableController } from './tableActions'
import type { BeloteTableView } from './tableView'

type Props = { chrome: TableChrome; controller: BeloteTableController; view: BeloteTableView }

/** Closes a round or the match and leads on; or shows the last round's result once more. */
export function BeloteResultSheet({ chrome, controller, view }: Props) {
  const { closeRecap, nextRound, restart } = controller.actions
  const { recap, result } = view

  if (result) {
    const { finished, nextLabel, ...texts } = result
    const deal: TableActionButton = { icon: 'refresh', label: nextLabel, onPress: nextRound }
    const roundActions = {
      primary: chrome.canAdvanceRound ? deal : undefined,
      secondary: restart && backAction(chrome.onExit),
    }
    return (
      <TableResultSheet
        visible
        {...texts}
        pending={controller.pending}
        waitingLabel={t('chkobba.waitingForPlayer')}
        {...(finished
          ? finishedActions({ onExit: chrome.onExit, playAgain: chrome.playAgain, restart })
          : roundActions)}
      />
    )
  }
  if (!recap || !closeRecap) return null
  return (
    <TableResultSheet
      visible
      eyebrow={recap.eyebrow}
      title={recap.title}
      description={recap.description}
      panels={recap.panels}
      primary={{ icon: 'check', label: recap.nextLabel, onPress: closeRecap }}
      onDismiss={closeRecap}
    />
  )
}
