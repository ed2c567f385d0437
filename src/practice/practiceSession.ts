import { createStore } from 'zustand/vanilla'
import type { GameKey } from '@/model/games'
import type { PracticeSetup } from './practiceSetup'
import type { PracticeStorage } from './practiceStorage'

/** All that the session needs to know of a match. */
export type TimedMatch = { turnExpiresAt: string | null }

export type PracticeSessionState<Match> = {
  /** Null until the game is there, and when none could be dealt. */
  match: Match | null
  /** Counts deals and moves, and so tells one position from the next. */
  moveCount: number
  ready: boolean
  /** What the game on screen was dealt from. */
  setup: PracticeSetup
  /** Whether the game as it stands is saved on the device, so that leaving loses nothing. */
  kept: boolean
}

/** What a game does for its session. Any of these may fail; the session then goes on without. */
export type PracticeGameFactories<Match> = {
  /** Null when the engine refuses the table. */
  create: (setup: PracticeSetup) => Match | null
  /** Null for a stored match that can't be played on. */
  parse: (stored: unknown, setup: PracticeSetup) => Match | null
  /** The match with a full turn from this time on, in milliseconds. */
  refreshClock: (match: Match, time: number) => Match
}

type Options<Match> = PracticeGameFactories<Match> & {
  game: GameKey
  fallbackSetup: PracticeSetup
  storage: PracticeStorage
  /** Called for every new deal, but not for a resumed game. */
  onDeal: (setup: PracticeSetup) => void
}

/** One game against bots, from its deal or its resumption until its table is left. */
export function createPracticeSession<Match extends TimedMatch>({
  game,
  fallbackSetup,
  storage,
  onDeal,
  ...firstFactories
}: Options<Match>) {
  const { getState, setState, subscribe } = createStore<PracticeSessionState<Match>>()(() => ({
    match: null,
    moveCount: 0,
    ready: false,
    setup: fallbackSetup,
    kept: true,
  }))
  let factories: PracticeGameFactories<Match> = firstFactories
  let hydration = 0
  let paused = false
  // The count of changes when this table last read or wrote the record; null if it could not be read.
  // A saved game that this table does not know must not be written over.
  let known: number | null = null
  let lastWrite: Promise<void> = Promise.resolve()

  /** While the table is out of sight no turn runs out. The device always gets the match as it was played. */
  const onScreen = (match: Match): Match =>
    paused && match.turnExpiresAt !== null ? { ...match, turnExpiresAt: null } : match

  const withFreshClock = (match: Match): Match =>
    attempt(() => factories.refreshClock(match, Date.now())) ?? match

  const knowsRecord = () => storage.changes(game) === known

  async function follow(write: Promise<boolean>) {
    known = storage.changes(game)
    const kept = await write
    if (kept !== getState().kept) setState({ kept })
  }

  function save(match: Match) {
    if (knowsRecord()) lastWrite = follow(storage.saveGame(game, getState().setup, match))
  }

  function start(setup: PracticeSetup) {
    const match = attempt(() => factories.create(setup))
    setState({ match: match && onScreen(match), moveCount: getState().moveCount + 1, setup })
    if (match) {
      save(match)
      attempt(() => onDeal(setup))
    } else if (knowsRecord()) {
      lastWrite = follow(storage.clearGame(game))
    }
  }

  return {
    getState,
    subscribe,
    start,

    /** Resumes the saved game, or deals from the player's last setup. */
    async hydrate() {
      const mine = ++hydration
      known = storage.changes(game)
      const [stored, lastSetup] = await Promise.all([storage.loadGame(game), storage.loadSetup(game)])
      if (mine !== hydration) return

      if (stored.kind === 'unreachable') known = null
      const saved = stored.kind === 'saved' ? stored.game : null
      const match = saved && attempt(() => factories.parse(saved.match, saved.setup))
      if (match) {
        setState({ match: onScreen(withFreshClock(match)), ready: true, setup: saved.setup })
        return
      }
      setState({ kept: known !== null })
      start(lastSetup ?? fallbackSetup)
      setState({ ready: true })
    },

    restart() {
      // A device that can't save the new game must not keep the old one either.
      if (knowsRecord()) void follow(storage.clearGame(game))
      start(getState().setup)
    },

    /** Takes the position after a move that the engine accepted. */
    apply(match: Match) {
      setState({ match: onScreen(match), moveCount: getState().moveCount + 1 })
      save(match)
    },

    setFactories(next: PracticeGameFactories<Match>) {
      factories = next
    },

    pauseClock() {
      paused = true
      const { match } = getState()
      if (match && match.turnExpiresAt !== null) setState({ match: onScreen(match) })
    },

    /** Another table has played on or dealt anew since. A game that only this table holds stays as it is. */
    isOutdated: () => getState().kept && !knowsRecord(),

    resumeClock() {
      if (!paused) return
      paused = false
      const { match } = getState()
      if (match) setState({ match: withFreshClock(match) })
    },

    /** A hydration still under way then changes nothing. */
    dispose() {
      hydration++
    },

    /** Settles when all that was written so far has reached the device, or failed to. */
    flush: () => lastWrite,
  }
}

function attempt<Result>(step: () => Result): Result | null {
  try {
    return step()
  } catch {
    return null
  }
}
