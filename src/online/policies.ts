import type { GameKey } from '@/model/games'

export type OnlineGamePolicy = {
  /**
   * Who deals at a table without a match: every phone by itself ("open"), any player by a button ("seat"), or only
   * the host ("host").
   */
  initialize: 'open' | 'seat' | 'host'
  /** Friends may watch. */
  spectate: boolean
}

export const onlineGamePolicies: Record<GameKey, OnlineGamePolicy> = {
  belote: { initialize: 'open', spectate: false },
  chkobba: { initialize: 'seat', spectate: true },
  rami: { initialize: 'seat', spectate: false },
  w7ayda: { initialize: 'host', spectate: false },
}
