import { useEffect, useState } from 'react'
import { useTablePaused } from '@/table/tableCover'
import { createBotTurnScheduler } from './botTurns'

type BotTurns = {
  /** The bot turn that is on, or null. */
  turn: string | null
  play: () => void
}

/** Lets the bots play while the table is in view. */
export function usePracticeBotTurns({ turn, play }: BotTurns) {
  const [scheduler] = useState(() => createBotTurnScheduler())
  const paused = useTablePaused()
  useEffect(() => scheduler.update(paused ? null : turn, play))
  useEffect(() => scheduler.stop, [scheduler])
}
