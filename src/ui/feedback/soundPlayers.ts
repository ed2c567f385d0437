/** What is asked of the platform's audio player. */
export type SoundPlayer = {
  currentTime: number
  volume: number
  play: () => void
  pause: () => void
  seekTo: (seconds: number) => Promise<void>
  remove: () => void
  release: () => void
}

type Sources = {
  createPlayer: (source: number) => SoundPlayer
  /** Asked for once, before the first player is made. */
  prepareAudio: () => Promise<void>
}

/** One player per sound, kept while any screen holds the sounds, so that an effect starts at once. */
export function createSoundPlayers({ createPlayer, prepareAudio }: Sources) {
  const players = new Map<number, SoundPlayer>()
  let prepared = false
  let holders = 0

  const releaseAll = () => {
    for (const player of players.values()) {
      attempt(() => player.remove())
      attempt(() => player.release())
    }
    players.clear()
  }

  return {
    loaded: (source: number) => players.get(source),

    /** `configure` is given the player when this call makes it. */
    player: (source: number, configure?: (player: SoundPlayer) => void) => {
      const known = players.get(source)
      if (known) return known
      if (!prepared) {
        prepared = true
        prepareAudio().catch(() => {})
      }
      const player = createPlayer(source)
      configure?.(player)
      players.set(source, player)
      return player
    },

    /** Keeps the players until the release is called; the last release frees them all. */
    hold: () => {
      let held = true
      holders += 1
      return () => {
        if (!held) return
        held = false
        holders -= 1
        if (holders === 0) releaseAll()
      }
    },
  }
}

export function replay(player: SoundPlayer) {
  if (player.currentTime > 0) player.seekTo(0).catch(() => {})
  player.play()
}

/** A sound that can't be played is simply not heard. */
export function attempt(step: () => void) {
  try {
    step()
  } catch {}
}
