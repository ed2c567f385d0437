/*
 * The rami gallery page, which joins the rami scenes to the live game's adapter and table
 * component and shows one screen per scene.
 */
import { ramiOnlineAdapter } from '@/games/rami/online/ramiOnlineAdapter'
import { ReadyRamiTable } from '@/games/rami/online/RamiOnlineTable'
import { OnlinePreview } from '../OnlinePreview'
import { tableScreens } from '../tableScreens'
import { ramiScenes } from './scenes'

/**
 * Built once as the module loads, so each render hands over the same array and elements; nothing
 * in a screen runs until it is mounted.
 */
const screens = tableScreens({ ...ramiScenes, adapter: ramiOnlineAdapter, Table: ReadyRamiTable })

/** The online rami table: `?page=rami&variant=draw`. */
export default function RamiOnlineDevPreview() {
  return (
    <OnlinePreview
      title="Online rami preview"
      note="Each screen draws the real online rami table from a fixture snapshot. Draw, commit and Start send a real request without a token, so the server can never run them."
      groups={[{ screens }]}
    />
  )
}
