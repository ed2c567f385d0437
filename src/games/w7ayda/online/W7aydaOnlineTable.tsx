/*
 * Puts W7ayda on the shared online frame. The table state comes from useOnlineTable with the
 * W7ayda adapter, and once the frame hands over a ready table, the controller and chrome for
 * W7aydaTable are built from it.
 */
import { OnlineTableFrame } from '@/online/frame/OnlineTableFrame'
import { onlineChrome } from '@/online/onlineChrome'
import type { OnlineTableProps, ReadyTable } from '@/online/onlineTable'
import { useOnlineTable } from '@/online/useOnlineTable'
import { w7aydaCopy } from '../table/copy/unoCopy'
import { W7aydaTable } from '../table/W7aydaTable'
import type { UnoOnlineMatch } from './liveMatch'
import { useW7aydaOnlineController } from './useW7aydaOnlineController'
import { w7aydaOnlineAdapter } from './w7aydaOnlineAdapter'

const dealCopy = {
  title: 'Ready to deal?',
  description: 'Seven cards each. Match color, number, or action, and remember to call W7ayda.',
  start: w7aydaCopy.start,
}

export function W7aydaOnlineTable(props: OnlineTableProps) {
  const table = useOnlineTable({ ...props, adapter: w7aydaOnlineAdapter })
  // The ready table goes to a component of its own because the controller is a hook, which can't
  // be called inside this render callback.
  return <OnlineTableFrame table={table}>{ready => <ReadyW7aydaTable table={ready} />}</OnlineTableFrame>
}

export function ReadyW7aydaTable({ table }: { table: ReadyTable<UnoOnlineMatch> }) {
  const controller = useW7aydaOnlineController(table)
  const finished = controller.view?.status === 'finished'
  return <W7aydaTable chrome={onlineChrome(table, { copy: dealCopy, finished })} controller={controller} />
}
