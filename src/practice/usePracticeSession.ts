import { createContext, use, useEffect, useState, useSyncExternalStore } from 'react'
import type { GameKey } from '@/model/games'
import { useTablePaused } from '@/table/tableCover'
import { practiceStorage } from './devicePractice'
import { recordPracticeSession } from './practiceRecord'
import { createPracticeSession, type PracticeGameFactories, type TimedMatch } from './practiceSession'
import type { PracticeSetup } from './practiceSetup'

type Options<Match> = PracticeGameFactories<Match> & {
  game: GameKey
  /** For a device on which this game was never set up. */
  setup: PracticeSetup
}

/** Opens the table around the caller anew. */
export const ReopenTableContext = createContext(() => {})

/** Binds one practice session to a table screen, for as long as the screen is there. */
export function usePracticeSession<Match extends TimedMatch>({ game, setup, ...factories }: Options<Match>) {
  const [session] = useState(() =>
    createPracticeSession({
      ...factories,
      game,
      fallbackSetup: setup,
      storage: practiceStorage,
      onDeal: dealt => void recordPracticeSession(game, dealt),
    }),
  )
  const state = useSyncExternalStore(session.subscribe, session.getState, session.getState)
  const paused = useTablePaused()
  const reopen = use(ReopenTableContext)

  // In this order, so that a table that opens covered resumes its game with the clock already stopped.
  useEffect(() => session.setFactories(factories))
  useEffect(() => {
    void session.hydrate()
    return session.dispose
  }, [session])
  useEffect(() => {
    if (paused) session.pauseClock()
    else if (session.isOutdated()) reopen()
    else session.resumeClock()
  }, [session, paused, reopen])

  return {
    ...state,
    paused,
    apply: session.apply,
    restart: session.restart,
    /** The current match, for a second tap that comes before the next render. */
    latestMatch: () => session.getState().match,
  }
}
