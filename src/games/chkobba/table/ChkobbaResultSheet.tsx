import { t } from '@/messages'
import type { TableChrome } from '@/online/tableController'
import { backAction, finishedActions } from '@/table/results/tableActions'
import { TableResultSheet } from '@/table/results/TableResultSheet'
import type { ChkobbaResultView } from './resultView'
import type { ChkobbaTableController } from './tableActions'

type Props = { chrome: TableChrome; controller: ChkobbaTableController; result: ChkobbaResultView }

/** Closes a round or the match, and leads on. */
export function ChkobbaResultSheet({ chrome, controller, result }: Props) {
  const { nextRound, restart } = controller.actions
  const { eyebrow, title, description, panels, finished } = result
  const roundActions = {
    primary:
      chrome.canAdvanceRound === false
        ? undefined
        : { icon: 'refresh' as const, label: 'Next round', onPress: nextRound },
    secondary: restart && backAction(chrome.onExit),
  }
  return (
    <TableResultSheet
      visible
      eyebrow={eyebrow || undefined}
      title={title}
      description={description}
      panels={panels}
      pending={controller.pending}
      waitingLabel={t('chkobba.waitingForPlayer')}
      {...(finished
        ? finishedActions({ onExit: chrome.onExit, playAgain: chrome.playAgain, restart })
        : roundActions)}
    />
  )
}
