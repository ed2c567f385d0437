/** Every time here is in milliseconds. */
const SAMPLE_LIFE = 300_000
const STAMP_LIFE = 120_000
const MAX_SAMPLES = 5

type RoundTrip = { sentAt: number; receivedAt: number; serverNow: number }

/**
 * Estimates the server's clock on a phone whose own may be wrong. The quickest of the recent round trips tells it
 * best; and a match can't have been changed later than now. What is older serves until something newer comes.
 */
export function createServerClock(deviceNow: () => number = Date.now) {
  let samples: { at: number; offset: number; rtt: number }[] = []
  let stamp: { at: number; offset: number } | null = null

  return {
    recordRoundTrip: ({ sentAt, receivedAt, serverNow }: RoundTrip) => {
      const rtt = receivedAt - sentAt
      const offset = serverNow - (sentAt + receivedAt) / 2
      if (!Number.isFinite(rtt) || !Number.isFinite(offset) || rtt < 0) return
      samples = [...samples, { at: receivedAt, offset, rtt }].slice(-MAX_SAMPLES)
    },

    /** Records the `updatedAt` of a snapshot that has just arrived: the server's time is at least that. */
    recordStamp: (changedAt: string, at = deviceNow()) => {
      const offset = Date.parse(changedAt) - at
      if (Number.isNaN(offset)) return
      if (!stamp || offset > stamp.offset || at - stamp.at > STAMP_LIFE) stamp = { at, offset }
    },

    serverNow: (now = deviceNow()): number => {
      const last = samples.at(-1)
      const [quickest = last] = samples
        .filter(sample => now - sample.at <= SAMPLE_LIFE)
        .toSorted((a, b) => a.rtt - b.rtt)
      const base = quickest?.offset ?? 0
      const raises = ({ at }: { at: number }) => now - at <= STAMP_LIFE || at > (last?.at ?? 0)
      return now + (stamp && raises(stamp) ? Math.max(base, stamp.offset) : base)
    },
  }
}

const clock = createServerClock()

export const recordServerRoundTrip = clock.recordRoundTrip
export const recordServerStamp = clock.recordStamp
/** The estimated server time, by which turns run out. One stable function, as `TableClockProvider` needs. */
export const serverNow = () => clock.serverNow()
