import { type ComponentType, lazy, type LazyExoticComponent } from 'react'
import type { GameKey } from '@/model/games'
import type { OnlineTableProps } from '../onlineTable'

/** The games that can be played online. The code of each table loads when it is first shown. */
export const onlineTables: Partial<Record<GameKey, LazyExoticComponent<ComponentType<OnlineTableProps>>>> = {
  belote: lazy(async () => ({
    default: (await import('@/games/belote/online/BeloteOnlineTable')).BeloteOnlineTable,
  })),
  chkobba: lazy(async () => ({
    default: (await import('@/games/chkobba/online/ChkobbaOnlineTable')).ChkobbaOnlineTable,
  })),
  w7ayda: lazy(async () => ({
    default: (await import('@/games/w7ayda/online/W7aydaOnlineTable')).W7aydaOnlineTable,
  })),
}
