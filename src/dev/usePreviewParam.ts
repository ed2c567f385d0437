import { useSyncExternalStore } from 'react'

function subscribe(onChange: () => void) {
  window.addEventListener('popstate', onChange)
  return () => window.removeEventListener('popstate', onChange)
}

/** A parameter in the gallery's address, so that each scene of a preview has a link and "back" leaves it. */
export function usePreviewParam(name: string) {
  const value = useSyncExternalStore(subscribe, () => new URLSearchParams(window.location.search).get(name))

  function setValue(next: string | null) {
    const address = new URL(window.location.href)
    if (next === null) address.searchParams.delete(name)
    else address.searchParams.set(name, next)
    window.history.pushState(null, '', address)
    window.dispatchEvent(new PopStateEvent('popstate'))
  }

  return [value, setValue] as const
}
