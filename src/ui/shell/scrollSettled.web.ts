import { type RefObject, useEffect, useEffectEvent } from 'react'
import type { Pages } from './scrollSettled'

type Scroller = RefObject<{ getScrollableNode?: () => unknown } | null>

/** react-native-web reports no momentum, but the browser itself tells when scrolling has ended. */
export function useScrollSettled(scroller: Scroller, pages: Pages, onSettled: (offset: number) => void) {
  const settle = useEffectEvent(onSettled)
  const goal = pages.selected * pages.width

  useEffect(() => {
    const node = scroller.current?.getScrollableNode?.() as HTMLElement | undefined
    if (!node) return
    const listening = new AbortController()
    const options = { passive: true, signal: listening.signal }
    let byPlayer = false
    for (const input of ['touchmove', 'wheel', 'keydown']) {
      node.addEventListener(input, () => (byPlayer = true), options)
    }
    const ended = () => {
      if (byPlayer) settle(node.scrollLeft)
      // A browser may break a slide off and snap back, which must not undo the player's choice of page.
      else if (Math.abs(node.scrollLeft - goal) > 1) node.scrollLeft = goal
    }
    node.addEventListener('scrollend', ended, options)
    return () => listening.abort()
  }, [scroller, goal])
  return {}
}
