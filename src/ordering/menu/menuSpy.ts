export type MenuSpy = ReturnType<typeof createMenuSpy>

/**
 * Tracks which section is at the top of a menu. It is kept outside React state, so that during a fling only the
 * category bar renders. A jump holds its section until the guest scrolls again, so that the bar neither flickers
 * on the way nor falls back when the list is too short to bring that section to the top.
 */
export function createMenuSpy(first: string | null) {
  let active = first
  let lastSeen = first
  let held: string | null = null
  const listeners = new Set<() => void>()

  const publish = (key: string) => {
    if (key === active) return
    active = key
    for (const listener of listeners) listener()
  }

  return {
    getActive: () => active,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    /** The list reports the section at its top. */
    seen: (key: string | null) => {
      if (key === null) return
      lastSeen = key
      if (held === null) publish(key)
    },
    jump: (key: string) => {
      held = key
      publish(key)
    },
    /** The guest scrolls again, which ends a jump's hold. */
    release: () => {
      if (held === null) return
      held = null
      if (lastSeen !== null) publish(lastSeen)
    },
    /** The list came to rest at its end, where the last sections may be too short to reach the top. */
    reachEnd: (lastKey: string | null) => {
      if (held === null && lastKey !== null) publish(lastKey)
    },
  }
}
