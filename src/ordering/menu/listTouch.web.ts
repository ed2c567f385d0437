import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { RestingPlace } from './listTouch'

type List = { getScrollableNode?: () => unknown }
type Handlers = { onTaken: () => void; onRest: (place: RestingPlace) => void }

/** The browser's toolkit reports no drags, and it would put the keyboard away whenever a search scrolls. */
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
    // Heard once for each touch, not at every frame of it.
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
