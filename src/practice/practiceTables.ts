import type { ComponentType, LazyExoticComponent } from 'react'
import type { GameKey } from '@/model/games'
import type { PracticePlayer } from './practiceRoom'

type PracticeTable = ComponentType<{ player: PracticePlayer }>

/** The games that can be practised. The code of each table loads when it is first shown. */
export const practiceTables: Partial<Record<GameKey, LazyExoticComponent<PracticeTable>>> = {}
