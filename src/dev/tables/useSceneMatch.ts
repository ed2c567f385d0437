import { useEffect, useState } from 'react'
import { useNow } from '@/core/hooks/useNow'
import type { RoomSummary } from '@/model/roomSummary'
import type { TableScene } from './scenes'

/** The scene's clock, which moves on once a tick, and its match at that time. */
export function useSceneMatch<Snapshot>(
  { match, prelude }: TableScene<Snapshot>,
  room: RoomSummary,
  tickMs: number,
) {
  const now = useNow(tickMs)

  const [playing, setPlaying] = useState(prelude)
  useEffect(() => {
    if (!playing) return
    const timer = setTimeout(() => setPlaying(undefined), playing.lastsMs)
    return () => clearTimeout(timer)
  }, [playing])

  const build = playing?.match ?? match
  return { now, snapshot: build && build(room, now) }
}
