export type MenuSpy = ReturnType<typeof createMenuSpy>

/**
 * Knows which section stands at the top of a menu. It lives outside the screen's state: during a fling only
 * the category bar, which listens, is drawn again. A jump holds its section until the guest takes the list
 * back, so that the bar neither flickers on the way nor falls back where the list ends too early.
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
    /** The guest has taken the list back. */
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
