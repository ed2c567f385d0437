/*
 * Maps each game to a lazily loaded React component. Because lazy expects a module with a default
 * export, each loader wraps the named export of its table in one, and the Record type makes a game
 * without a table a compile error.
 */
import { type ComponentType, lazy, type LazyExoticComponent } from 'react'
import type { GameKey } from '@/model/games'
import type { PracticePlayer } from './practiceRoom'

type PracticeTable = ComponentType<{ player: PracticePlayer }>

/** The practice table of each game. Its code loads when it is first shown. */
export const practiceTables: Record<GameKey, LazyExoticComponent<PracticeTable>> = {
  belote: lazy(async () => ({
    default: (await import('./belote/BelotePracticeTable')).BelotePracticeTable,
  })),
  chkobba: lazy(async () => ({
    default: (await import('./chkobba/ChkobbaPracticeTable')).ChkobbaPracticeTable,
  })),
  rami: lazy(async () => ({
    default: (await import('./rami/RamiPracticeTable')).RamiPracticeTable,
  })),
  w7ayda: lazy(async () => ({
    default: (await import('./w7ayda/W7aydaPracticeTable')).W7aydaPracticeTable,
  })),
}
