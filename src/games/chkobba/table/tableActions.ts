import type { TableController } from '@/table/tableController'
import type { ChkobbaOpeningDecision } from '../opening'
import type { ChkobbaTableView } from './tableView'

export type ChkobbaTableActions = {
  selectHandCard: (cardId: string) => void
  toggleTableCard: (cardId: string) => void
  decideOpening: (decision: ChkobbaOpeningDecision) => void
  nextRound: () => void
  dismissError: () => void
  /** Plays the viewer's turn when its time is up; at online tables the server does. */
  expireTurn?: () => void
  restart?: () => void
}

export type ChkobbaTableController = TableController<ChkobbaTableView, ChkobbaTableActions>
