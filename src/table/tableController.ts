import type { ReactNode } from 'react'
import type { ExitConfirm } from './LeaveQuestion'

/** What a game's table shows and what can be done at it, whoever runs the match: a server or this phone. */
export type TableController<View, Actions> = {
  /** Null while there is no match to draw. */
  view: View | null
  /** The match is loading, or the request for a move is in flight. */
  pending: boolean
  error: string | null
  actions: Actions
}

/** Joining the queue for another table of the same kind. */
export type PlayAgain = { error: string | null; pending: boolean; start: () => void }

/** Taking one's seat back from the bot that holds it. */
export type TakeControl = { pending: boolean; take: () => void }

/** What the online or practice screen gives a game's table: its top bar, and what the player may do from a result. */
export type TableChrome = {
  title: string
  /** Stands in the top bar, after what the game says there. */
  status?: ReactNode
  onExit: () => void
  /** Without it, leaving needs no confirmation. */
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
