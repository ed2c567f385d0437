const CHECK_EVERY_MS = 1_000
const AUTO_DEAL_RETRY_MS = 5_000
const MATCHMADE_DEAL_RETRY_MS = 4_000

const MATCHMADE_DEAL_ATTEMPTS = 3

type Dealer = { start: () => void; stop: () => void }

/** Sends the deal request a few times in all, then leaves it to the player's button. */
export function createAutoDeal(deal: () => void): Dealer {
  let attempts = 0
  let timer: ReturnType<typeof setInterval> | undefined
  const stop = () => {
    clearInterval(timer)
    timer = undefined
  }
  const attempt = () => {
    attempts++
    if (attempts >= MATCHMADE_DEAL_ATTEMPTS) stop()
    deal()
  }
  return {
    start: () => {
      if (timer !== undefined || attempts >= MATCHMADE_DEAL_ATTEMPTS) return
      timer = setInterval(attempt, MATCHMADE_DEAL_RETRY_MS)
      attempt()
    },
    stop,
  }
}

/** Retries the deal request until it is stopped. The pause between two requests also holds across a restart. */
export function createSteadyDeal(deal: () => void): Dealer {
  let lastDeal = 0
  let timer: ReturnType<typeof setInterval> | undefined
  const attempt = () => {
    if (Date.now() - lastDeal < AUTO_DEAL_RETRY_MS) return
    lastDeal = Date.now()
    deal()
  }
  return {
    start: () => {
      clearInterval(timer)
      timer = setInterval(attempt, CHECK_EVERY_MS)
      attempt()
    },
    stop: () => clearInterval(timer),
  }
}
