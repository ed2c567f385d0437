/*
 * Collects the chkobba tables, the deal card, the gates and the notice for an unsupported game
 * into titled groups for one preview page. The screens are made when the module loads, and the
 * page only hands them on.
 */
import { chkobbaOnlineAdapter } from '@/games/chkobba/online/chkobbaOnlineAdapter'
import { ReadyChkobbaTable } from '@/games/chkobba/online/ChkobbaOnlineTable'
import { gateScreens } from '../gateScreens'
import { OnlinePreview } from '../OnlinePreview'
import { OnlineTablePending } from '../OnlineTablePending'
import { tableScreens } from '../tableScreens'
import { chkobbaScenes, dealCardScenes } from './scenes'

/**
 * Shared by the first two groups. The second replaces just the scenes, so the deal card is drawn
 * with the same room, adapter and table.
 */
const chkobba = { ...chkobbaScenes, adapter: chkobbaOnlineAdapter, Table: ReadyChkobbaTable }

const comingSoon = {
  id: 'coming-soon',
  label: 'Belote placeholder',
  content: <OnlineTablePending code="BELOT" game="belote" />,
}

/**
 * All four groups are addressed by the same `variant`, so a new screen's id must not repeat one
 * from another group.
 */
const groups = [
  { title: 'Tables', screens: tableScreens(chkobba) },
  { title: 'Before the deal', screens: tableScreens({ ...chkobba, scenes: dealCardScenes }) },
  { title: 'Instead of the felt', screens: gateScreens },
  { title: 'Other games', screens: [comingSoon] },
]

/** The online chkobba table, and what all online tables show around their game: `?page=chkobba&variant=turn`. */
export default function OnlineDevPreview() {
  return (
    <OnlinePreview
      title="Online table preview"
      note="Each screen draws the real online chkobba chrome from a fixture snapshot. Start and card moves send a real request without a token, so the server can never run them."
      groups={groups}
    />
  )
}
