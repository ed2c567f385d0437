/*
 * The w7ayda gallery page, which gives the game's scenes, live adapter and table component to the
 * shared screen builder and lists the screens in one group.
 */
import { w7aydaOnlineAdapter } from '@/games/w7ayda/online/w7aydaOnlineAdapter'
import { ReadyW7aydaTable } from '@/games/w7ayda/online/W7aydaOnlineTable'
import { OnlinePreview } from '../OnlinePreview'
import { tableScreens } from '../tableScreens'
import { w7aydaScenes } from './scenes'

/**
 * Stays outside the component so that a new render does not make new screens.
 */
const screens = tableScreens({ ...w7aydaScenes, adapter: w7aydaOnlineAdapter, Table: ReadyW7aydaTable })

/** The online w7ayda table: `?page=w7ayda&variant=turn`. */
export default function W7aydaOnlineDevPreview() {
  return (
    <OnlinePreview
      title="W7ayda online preview"
      note="Each screen draws the real online W7ayda chrome and controller from a fixture snapshot. A move sends a real request without a token, so the server can never run it."
      groups={[{ screens }]}
    />
  )
}
