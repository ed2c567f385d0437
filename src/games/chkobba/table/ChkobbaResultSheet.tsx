/*
 * Hands the texts and panels of a result to the shared sheet, and lets `resultActions` build its
 * actions from the chrome, the controller and `finished`. An empty eyebrow is turned into
 * undefined, so that it counts as absent and not as an empty text.
 */
import { t } from '@/messages'
import { resultActions } from '@/table/results/tableActions'
import { TableResultSheet } from '@/table/results/TableResultSheet'
import type { TableChrome } from '@/table/tableController'
import type { ChkobbaResultView } from './resultView'
import type { ChkobbaTableController } from './tableActions'

type Props = { chrome: TableChrome; controller: ChkobbaTableController; result: ChkobbaResultView }

/** Closes a round or the match, and leads on. */
export function ChkobbaResultSheet({ chrome, controller, result }: Props) {
  const { eyebrow, title, description, panels, finished } = result
  const labels = { nextLabel: 'Next round', waitingLabel: t('chkobba.waitingForPlayer') }
  return (
    <TableResultSheet
      eyebrow={eyebrow || undefined}
      title={title}
      description={description}
      panels={panels}
      actions={resultActions({ chrome, controller, finished, ...labels })}
    />
  )
}
