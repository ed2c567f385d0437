const CHECK_EVERY_MS = 1_000
const AUTO_DEAL_RETRY_MS = 5_000
const MATCHMADE_DEAL_RETRY_MS = 4_000

const MATCHMADE_DEAL_ATTEMPTS = 3

type Dealer = { start: () => void; stop: () => void }

/** Deals a few times in all, then leaves it to the player, who has a button. */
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

/** Deals again and again until it is stopped, also across stops never sooner than after a pause. */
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
