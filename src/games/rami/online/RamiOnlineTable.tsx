/*
 * Connects the shared online table to the Rami screen. The outer component opens the table with
 * the Rami adapter and leaves it to the frame to hand over a ready table; the inner one turns that
 * into a controller and draws the game.
 */
import { OnlineTableFrame } from '@/online/frame/OnlineTableFrame'
import { onlineChrome } from '@/online/onlineChrome'
import type { OnlineTableProps, ReadyTable } from '@/online/onlineTable'
import { useOnlineTable } from '@/online/useOnlineTable'
import type { RamiMatch } from '../match'
import { RamiTable } from '../table/RamiTable'
import { ramiTableCopy } from '../table/texts'
import { ramiOnlineAdapter } from './ramiOnlineAdapter'
import { useRamiOnlineController } from './useRamiOnlineController'

const dealCopy = {
  title: ramiTableCopy.deal,
  description: ramiTableCopy.dealDescription,
  start: ramiTableCopy.start,
}

export function RamiOnlineTable(props: OnlineTableProps) {
  const table = useOnlineTable({ ...props, adapter: ramiOnlineAdapter })
  // The controller hook needs a ready table, so it lives in a component of its own that mounts
  // only from this callback.
  return <OnlineTableFrame table={table}>{ready => <ReadyRamiTable table={ready} />}</OnlineTableFrame>
}

export function ReadyRamiTable({ table }: { table: ReadyTable<RamiMatch> }) {
  const controller = useRamiOnlineController(table)
  // Stays false while the controller has no view yet.
  const finished = controller.view?.status === 'finished'
  return <RamiTable chrome={onlineChrome(table, { copy: dealCopy, finished })} controller={controller} />
}
