import { type RefObject, useEffect, useEffectEvent } from 'react'

type Scroller = RefObject<{ getScrollableNode?: () => unknown } | null>

/** The browser's toolkit reports no momentum, but the browser itself tells when scrolling has ended. */
export function useScrollSettled(scroller: Scroller, _width: number, onSettled: (offset: number) => void) {
  const settle = useEffectEvent((node: HTMLElement) => onSettled(node.scrollLeft))
  useEffect(() => {
    const node = scroller.current?.getScrollableNode?.() as HTMLElement | undefined
    const ended = () => node && settle(node)
    node?.addEventListener('scrollend', ended)
    return () => node?.removeEventListener('scrollend', ended)
  }, [scroller])
  return {}
}
