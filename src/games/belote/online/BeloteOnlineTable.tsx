/*
 * Connects Belote to the shared online table: the adapter feeds useOnlineTable, the frame decides
 * when the table is ready, and only then does the Belote controller run and supply the game table.
 */
import { OnlineTableFrame } from '@/online/frame/OnlineTableFrame'
import { onlineChrome } from '@/online/onlineChrome'
import type { OnlineTableProps, ReadyTable } from '@/online/onlineTable'
import { useOnlineTable } from '@/online/useOnlineTable'
import { BeloteTable } from '../table/BeloteTable'
import { beloteOnlineAdapter } from './beloteOnlineAdapter'
import type { BeloteOnlineMatch } from './liveMatch'
import { useBeloteOnlineController } from './useBeloteOnlineController'

const dealCopy = {
  title: 'Belote',
  description: 'The first seated table to open deals the cards.',
  start: 'Deal the cards',
}

export function BeloteOnlineTable(props: OnlineTableProps) {
  const table = useOnlineTable({ ...props, adapter: beloteOnlineAdapter })
  return <OnlineTableFrame table={table}>{ready => <ReadyBeloteTable table={ready} />}</OnlineTableFrame>
}

/**
 * Kept as its own component because its controller hook needs a ready table, and hooks can't be
 * called conditionally inside the frame's render callback.
 */
export function ReadyBeloteTable({ table }: { table: ReadyTable<BeloteOnlineMatch> }) {
  const controller = useBeloteOnlineController(table)
  const finished = controller.view?.phase === 'finished'
  return <BeloteTable chrome={onlineChrome(table, { copy: dealCopy, finished })} controller={controller} />
}
