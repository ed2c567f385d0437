const listeners = new Set<() => void>()
let required = false

/** The web site has refused this build as too old. It stays refused until the application is started anew. */
export function markUpdateRequired() {
  if (required) return
  required = true
  // A copy: a listener may unsubscribe others, which must still be called.
  const told = [...listeners]
  for (const listener of told) listener()
}

export const isUpdateRequired = () => required

export function subscribeUpdateRequired(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
