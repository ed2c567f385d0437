/*
 * Turns a game's scenes into gallery screens. Each screen mounts a component that builds a table
 * from its scene and passes it through the live frame to the game's own table.
 */
import type { ComponentType } from 'react'
import type { MatchSnapshot, OnlineAdapter } from '@/online/adapter'
import { OnlineTableFrame } from '@/online/frame/OnlineTableFrame'
import type { ReadyTable } from '@/online/onlineTable'
import type { PreviewScreen } from './OnlinePreview'
import type { GameScenes, TableScene } from './scenes'
import { usePreviewTable } from './usePreviewTable'

/**
 * One `Snapshot` type ties scenes, adapter and table together, so one game's scenes cannot be
 * given to another's table.
 */
type Game<Snapshot extends MatchSnapshot> = GameScenes<Snapshot> & {
  adapter: OnlineAdapter<Snapshot>
  Table: ComponentType<{ table: ReadyTable<Snapshot> }>
}

/** A screen for each of the game's scenes: its real table, in the real frame. */
export const tableScreens = <Snapshot extends MatchSnapshot>(game: Game<Snapshot>): PreviewScreen[] =>
  game.scenes.map(scene => ({
    id: scene.id,
    label: scene.label,
    content: <PreviewTable game={game} scene={scene} />,
  }))

type Props<Snapshot extends MatchSnapshot> = { game: Game<Snapshot>; scene: TableScene<Snapshot> }

/**
 * A component of its own because hooks cannot be called in the `map` above; each mounted screen so
 * keeps its own state.
 */
function PreviewTable<Snapshot extends MatchSnapshot>({ game, scene }: Props<Snapshot>) {
  const table = usePreviewTable(game.adapter, game, scene)
  return <OnlineTableFrame table={table}>{ready => <game.Table table={ready} />}</OnlineTableFrame>
}
