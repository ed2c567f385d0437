/** How long a bot takes over its move. */
export const PRACTICE_BOT_DELAY_MS = 2000

type BotTurn = { isBotTurn: boolean; moveCount: number; turnSeat: number | null }

/** A key for the turn that a bot is to play now; null while there is none. */
export const practiceBotTurnKey = ({ isBotTurn, moveCount, turnSeat }: BotTurn): string | null =>
  isBotTurn && turnSeat !== null ? `${moveCount}:${turnSeat}` : null

/** Plays each bot turn `delayMs` after it began, and retries at that interval while the turn is unplayed. */
export function createBotTurnScheduler(delayMs = PRACTICE_BOT_DELAY_MS) {
  let running: { turn: string; stopBeat: () => void } | null = null
  let playLatest: (() => void) | undefined

  function stop() {
    running?.stopBeat()
    running = null
  }

  return {
    stop,
    update(turn: string | null, play: () => void) {
      playLatest = play
      if (running?.turn === turn) return
      stop()
      if (turn !== null) running = { turn, stopBeat: startBotBeat(() => playLatest?.(), delayMs) }
    },
  }
}

export function startBotBeat(play: () => void, delayMs = PRACTICE_BOT_DELAY_MS): () => void {
  const beat = setInterval(play, delayMs)
  return () => clearInterval(beat)
}
