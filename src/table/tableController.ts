import type { ReactNode } from 'react'
import type { ExitConfirm } from './LeaveQuestion'

/** What a game's table shows and what can be done at it, whoever runs the match: a server or this phone. */
export type TableController<View, Actions> = {
  /** Null while there is no match to draw. */
  view: View | null
  /** The match is loading, or a move is on its way. */
  pending: boolean
  error: string | null
  actions: Actions
}

/** Joining the queue for another table of the same kind. */
export type PlayAgain = { error: string | null; pending: boolean; start: () => void }

/** Taking one's seat back from the bot that holds it. */
export type TakeControl = { pending: boolean; take: () => void }

/** What surrounds the game. */
export type TableChrome = {
  title: string
  /** Stands in the top bar, after what the game says there. */
  status?: ReactNode
  onExit: () => void
  /** Absent, leaving asks nothing. */
  exitConfirm?: ExitConfirm
  /** What a screen reader says of the exit. */
  exitLabel?: string
  onRules: () => void
  /** Null or absent where no queue leads to another such table. */
  playAgain?: PlayAgain | null
  /** Stands on the felt while there is no match and none is coming. */
  unavailable: ReactNode
  /** The player may deal the next round. */
  canAdvanceRound?: boolean
  /** Given while a bot holds the player's seat. */
  takeControl?: TakeControl
  /** The player may give the match up for a new one. */
  canRestart?: boolean
}
