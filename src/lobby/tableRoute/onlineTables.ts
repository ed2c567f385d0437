import { type ComponentType, lazy, type LazyExoticComponent } from 'react'
import type { GameKey } from '@/model/games'
import type { OnlineTableProps } from '@/online/onlineTable'

/** The online table of each game. Its code loads when it is first shown. */
export const onlineTables: Record<GameKey, LazyExoticComponent<ComponentType<OnlineTableProps>>> = {
  belote: lazy(async () => ({
    default: (await import('@/games/belote/online/BeloteOnlineTable')).BeloteOnlineTable,
  })),
  chkobba: lazy(async () => ({
    default: (await import('@/games/chkobba/online/ChkobbaOnlineTable')).ChkobbaOnlineTable,
  })),
  rami: lazy(async () => ({
    default: (await import('@/games/rami/online/RamiOnlineTable')).RamiOnlineTable,
  })),
  w7ayda: lazy(async () => ({
    default: (await import('@/games/w7ayda/online/W7aydaOnlineTable')).W7aydaOnlineTable,
  })),
}
