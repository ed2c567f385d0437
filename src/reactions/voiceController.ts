const VOICE_GAP_MS = 800

type Sources<Key> = {
  now: () => number
  /** Whether the voice is heard. */
  start: (key: Key) => boolean
  stop: (key: Key) => void
}

/** When half a table reacts at once, one voice speaks; a later one cuts it short. */
export function createVoiceController<Key extends string>({ now, start, stop }: Sources<Key>) {
  let lastAttempt = -Infinity
  let speaking: Key | null = null

  return {
    play(key: Key): boolean {
      const time = now()
      if (time - lastAttempt < VOICE_GAP_MS) return false
      lastAttempt = time
      if (!start(key)) return false
      if (speaking && speaking !== key) stop(speaking)
      speaking = key
      return true
    },
  }
}
