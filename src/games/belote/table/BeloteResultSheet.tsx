/*
 * Chooses between two uses of the same sheet. A result comes first, with its buttons built by the
 * shared `resultActions`; without one, an open recap is shown, and its button and its dismissal
 * both call `closeRecap`.
 */
import { t } from '@/messages'
import { resultActions } from '@/table/results/tableActions'
import { TableResultSheet } from '@/table/results/TableResultSheet'
import type { TableChrome } from '@/table/tableController'
import type { BeloteTableController } from './tableActions'
import type { BeloteTableView } from './tableView'

type Props = { chrome: TableChrome; controller: BeloteTableController; view: BeloteTableView }

/** Closes a round or the match and leads on; or shows the last round's result once more. */
export function BeloteResultSheet({ chrome, controller, view }: Props) {
  const { closeRecap } = controller.actions
  const { recap, result } = view

  if (result) {
    // `finished` and `nextLabel` steer the buttons, so they are taken out here and the spread
    // hands on only the rest.
    const { finished, nextLabel, ...texts } = result
    const waitingLabel = t('chkobba.waitingForPlayer')
    return (
      <TableResultSheet
        {...texts}
        actions={resultActions({ chrome, controller, finished, nextLabel, waitingLabel })}
      />
    )
  }
  // Without `closeRecap` the player would have no way out of the sheet, so a recap alone isn't
  // enough to show it.
  if (!recap || !closeRecap) return null
  return (
    <TableResultSheet
      eyebrow={recap.eyebrow}
      title={recap.title}
      description={recap.description}
      panels={recap.panels}
      actions={{ primary: { icon: 'check', label: recap.nextLabel, onPress: closeRecap } }}
      onDismiss={closeRecap}
    />
  )
}
