import type { GameKey } from '@/model/games'

export type OnlineGamePolicy = {
  /**
   * Who deals at a table without a match: every phone by itself ("open"), any player by a button ("seat"), or only
   * the host ("host").
   */
  initialize: 'open' | 'seat' | 'host'
  /** Who deals the later rounds. */
  nextRound: 'seat' | 'host'
  /** Friends may watch. */
  spectate: boolean
}

export const onlineGamePolicies: Record<GameKey, OnlineGamePolicy> = {
  belote: { initialize: 'open', nextRound: 'seat', spectate: false },
  chkobba: { initialize: 'seat', nextRound: 'seat', spectate: true },
  rami: { initialize: 'seat', nextRound: 'seat', spectate: false },
  w7ayda: { initialize: 'host', nextRound: 'host', spectate: false },
}
