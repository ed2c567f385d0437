/*
 * Types what the table's controls can ask for, and ties those actions to the table view through
 * TableController. The auction actions form a type of their own, so that bidding controls can
 * depend on them alone. Optional actions may be absent, so callers must check for them.
 */
import type { TableController } from '@/table/tableController'
import type { BeloteSuit } from '../cards'
import type { BeloteTableView } from './tableView'

export type BeloteAuctionActions = {
  selectTrump: (suit: BeloteSuit) => void
  lowerCall: () => void
  raiseCall: () => void
  bid: () => void
  pass: () => void
  contre: () => void
  surcontre: () => void
  acceptContre: () => void
  announceCapot: (suit: BeloteSuit) => void
}

export type BeloteTableActions = BeloteAuctionActions & {
  playCard: (cardId: string) => void
  nextRound: () => void
  dismissError: () => void
  closeRecap?: () => void
  /** Plays the viewer's turn when its time is up; at online tables the server does. */
  expireTurn?: () => void
  restart?: () => void
}

export type BeloteTableController = TableController<BeloteTableView, BeloteTableActions>
