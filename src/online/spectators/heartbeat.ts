const SPECTATOR_HEARTBEAT_MS = 20_000

type Watch = {
  /** Keeps the watch; answers false when it is over. */
  beat: () => Promise<boolean>
  onEnded: () => void
  /** Calls back whenever the application returns to the front. */
  onForeground: (returned: () => void) => () => void
}

/** Keeps a watch alive until the returned function is called. A beat that fails ends nothing. */
export function keepWatching({ beat, onEnded, onForeground }: Watch): () => void {
  let stopped = false
  const pulse = async () => {
    const alive = await beat().catch(() => true)
    if (!alive && !stopped) onEnded()
  }
  void pulse()
  const timer = setInterval(pulse, SPECTATOR_HEARTBEAT_MS)
  const stopListening = onForeground(pulse)
  return () => {
    stopped = true
    clearInterval(timer)
    stopListening()
  }
}
