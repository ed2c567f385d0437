import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { RestingPlace } from './listTouch'

type List = { getScrollableNode?: () => unknown }
type Handlers = { onTaken: () => void; onRest: (place: RestingPlace) => void }

/** In a browser the list has no drag events, and would dismiss the keyboard whenever a search scrolls it. */
export function useListTouch(list: RefObject<List | null>, handlers: Handlers) {
  const taken = useEffectEvent(handlers.onTaken)
  const rest = useEffectEvent(handlers.onRest)

  useEffect(() => {
    const node = list.current?.getScrollableNode?.() as HTMLElement | undefined
    if (!node) return
    const listening = new AbortController()
    const options = { passive: true, signal: listening.signal }

    const dragged = () => {
      taken()
      if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur()
    }
    // Fires once for each touch, not at every move.
    const touched = () => node.addEventListener('touchmove', dragged, { ...options, once: true })
    node.addEventListener('touchstart', touched, options)
    node.addEventListener('wheel', () => taken(), options)
    node.addEventListener(
      'scrollend',
      () =>
        rest({ offset: node.scrollTop, viewportHeight: node.clientHeight, contentHeight: node.scrollHeight }),
      options,
    )
    return () => listening.abort()
  }, [list])

  return {}
}
