/*
 * Joins belote's scenes to the real adapter and table, and offers the resulting screens as one
 * untitled group.
 */
import { beloteOnlineAdapter } from '@/games/belote/online/beloteOnlineAdapter'
import { ReadyBeloteTable } from '@/games/belote/online/BeloteOnlineTable'
import { OnlinePreview } from '../OnlinePreview'
import { tableScreens } from '../tableScreens'
import { beloteScenes } from './scenes'

/**
 * Built once when the module loads, so a render of the page neither rebuilds the list nor changes
 * the elements in it.
 */
const screens = tableScreens({ ...beloteScenes, adapter: beloteOnlineAdapter, Table: ReadyBeloteTable })

/** The online belote table: `?page=belote&variant=bid`. */
export default function BeloteOnlineDevPreview() {
  return (
    <OnlinePreview
      title="Online belote preview"
      note="Each screen draws the real online belote chrome and controller from a fixture snapshot. Calls and cards send a real request without a token, so the server can never run them."
      groups={[{ screens }]}
    />
  )
}
