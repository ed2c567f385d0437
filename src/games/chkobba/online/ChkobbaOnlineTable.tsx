/*
 * Connects the shared online table to the Chkobba board. The frame decides when to call its child
 * function, which then gets a ready table; the controller hook lives in a component of its own,
 * since hooks can't be called inside that function.
 */
import { t } from '@/messages'
import { OnlineTableFrame } from '@/online/frame/OnlineTableFrame'
import { onlineChrome } from '@/online/onlineChrome'
import type { OnlineTableProps, ReadyTable } from '@/online/onlineTable'
import { useOnlineTable } from '@/online/useOnlineTable'
import { ChkobbaTable } from '../table/ChkobbaTable'
import { chkobbaOnlineAdapter } from './chkobbaOnlineAdapter'
import type { ChkobbaOnlineMatch } from './liveMatch'
import { useChkobbaOnlineController } from './useChkobbaOnlineController'

/**
 * Looked up once, when the module loads, not at each render.
 */
const dealCopy = {
  title: t('chkobba.deal'),
  description: t('chkobba.dealDescription'),
  start: t('chkobba.start'),
}

export function ChkobbaOnlineTable(props: OnlineTableProps) {
  const table = useOnlineTable({ ...props, adapter: chkobbaOnlineAdapter })
  return <OnlineTableFrame table={table}>{ready => <ReadyChkobbaTable table={ready} />}</OnlineTableFrame>
}

export function ReadyChkobbaTable({ table }: { table: ReadyTable<ChkobbaOnlineMatch> }) {
  const controller = useChkobbaOnlineController(table)
  // Without a view this is false, so the chrome is told that the match isn't finished.
  const finished = controller.view?.status === 'finished'
  return <ChkobbaTable chrome={onlineChrome(table, { copy: dealCopy, finished })} controller={controller} />
}
