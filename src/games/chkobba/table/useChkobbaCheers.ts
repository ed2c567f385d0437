import { useEffect, useEffectEvent, useState } from 'react'
import { useAppActive } from '@/core/foreground'
import { haptic } from '@/ui/feedback/haptic'
import { playSound, useSoundHold } from '@/ui/feedback/sound'
import type { ChkobbaPointEvent } from '../matchSchema'
import { type CheerQueue, cheerSound, queueCheers } from './cheers'

const CHEER_MS = 2200

type Options = {
  /** The player wants to see the table cheer; without it points are only heard. */
  emotes: boolean
  matchId: string | null
  pointEvents: readonly ChkobbaPointEvent[]
  /** Points made earlier are not cheered. In milliseconds, by this phone's clock. */
  since?: number
}

/** Cheers the points of a match as they are made, one after the other, while the player is there. */
export function useChkobbaCheers({ emotes, matchId, pointEvents, since = 0 }: Options) {
  useSoundHold()
  const [held, setQueue] = useState<CheerQueue>({ matchId: null, seen: new Set(), waiting: [] })
  const queue = queueCheers(held, matchId, pointEvents, { away: !useAppActive(), since })
  if (queue !== held) setQueue(queue)

  const [next = null] = queue.waiting
  const drop = (count: number) => setQueue(before => ({ ...before, waiting: before.waiting.slice(count) }))

  const cheer = useEffectEvent(() => {
    const heard = emotes ? queue.waiting.slice(0, 1) : queue.waiting
    for (const { kind } of heard) {
      haptic(kind === 'chkobba' ? 'success' : 'light')
      playSound(cheerSound(kind))
    }
    const timer = setTimeout(drop, emotes ? CHEER_MS : 0, heard.length)
    return () => clearTimeout(timer)
  })
  useEffect(() => (next ? cheer() : undefined), [next])

  return {
    active: emotes ? next : null,
    celebrating: emotes && next !== null,
    cancel: () => drop(queue.waiting.length),
  }
}
