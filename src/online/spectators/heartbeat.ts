const SPECTATOR_HEARTBEAT_MS = 20_000

type Watch = {
  /** Sends one heartbeat; answers false when the watch is over. */
  beat: () => Promise<boolean>
  onEnded: () => void
  /** Calls back whenever the application returns to the front. */
  onForeground: (returned: () => void) => () => void
}

/** Keeps a watch alive until the returned function is called. A failed heartbeat does not end it. */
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
