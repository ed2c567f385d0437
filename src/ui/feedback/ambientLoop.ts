type Actions = { start: () => void; stop: () => void }

/** Runs a looping animation exactly while somebody shows it and it isn't suspended. */
export function createSharedLoop({ start, stop }: Actions) {
  let users = 0
  let suspended = false
  let running = false

  const settle = () => {
    const wanted = users > 0 && !suspended
    if (wanted === running) return
    running = wanted
    if (wanted) start()
    else stop()
  }

  return {
    get running() {
      return running
    },
    get users() {
      return users
    },
    /** Keeps the loop running until the returned function is called. */
    acquire() {
      let held = true
      users += 1
      settle()
      return () => {
        if (!held) return
        held = false
        users -= 1
        settle()
      }
    },
    setSuspended(flag: boolean) {
      suspended = flag
      settle()
    },
  }
}

/** Goes from 0 to 1 in a half period and back in the next, for drawings that follow a clock. */
export function backAndForth(time: number, halfPeriod: number): number {
  'worklet'
  const period = 2 * halfPeriod
  const phase = (((time % period) + period) % period) / halfPeriod
  return phase <= 1 ? phase : 2 - phase
}

/** The time after which loops of these periods are all back at their start. */
export const loopLength = (...periods: number[]) =>
  periods.reduce((length, period) => (length * period) / commonDivisor(length, period), 1)

const commonDivisor = (a: number, b: number): number => (b === 0 ? a : commonDivisor(b, a % b))
