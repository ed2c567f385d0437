import type { TableController } from '@/table/tableController'
import type { RamiTurnDraftActions } from '../draft/useRamiTurnDraft'
import type { RamiDrawSource } from '../matchSchema'
import type { RamiTableView } from './tableView'

export type RamiTableActions = RamiTurnDraftActions & {
  draw: (source: RamiDrawSource) => void
  nextRound: () => void
  dismissError: () => void
  /** Plays the viewer's turn when its time is up; at online tables the server does. */
  expireTurn?: () => void
  restart?: () => void
  /** For a round that is stuck. */
  dealAgain?: () => void
  keepPlaying?: () => void
}

export type RamiTableController = TableController<RamiTableView, RamiTableActions>
