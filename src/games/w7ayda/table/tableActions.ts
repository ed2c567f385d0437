import type { TableController } from '@/table/tableController'
import type { UnoColor } from '../cards'
import type { W7aydaTableView } from './tableView'

export type W7aydaTableActions = {
  playCard: (cardId: string) => void
  /** Takes back or makes the call that goes with the next card. */
  toggleCall: () => void
  chooseColor: (color: UnoColor) => void
  chooseRandomColor: () => void
  chooseTarget: (seatIndex: number) => void
  confirmChoice: () => void
  cancelChoice: () => void
  draw: () => void
  pass: () => void
  respondDrawFour: (challenge: boolean) => void
  catchCall: () => void
  nextRound: () => void
  dismissError: () => void
  /** Plays the viewer's turn when its time is up; at online tables the server does. */
  expireTurn?: () => void
  restart?: () => void
}

export type W7aydaTableController = TableController<W7aydaTableView, W7aydaTableActions>
