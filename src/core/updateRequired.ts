const listeners = new Set<() => void>()
let required = false

/** The web site has refused this build as too old. It stays refused until the application is started anew. */
export function markUpdateRequired() {
  if (required) return
  required = true
  // A listener may take others away, which still hear of it.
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
