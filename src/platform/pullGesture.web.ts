/** Within this distance a press is still a tap, and has no direction yet. */
export const SLOP = 10

type Point = { clientX: number; clientY: number }
type Listeners = { onPull: (distance: number) => void; onRelease: (distance: number) => void }

/** Reports drags downwards that begin in `frame` while it is scrolled to its top, until the returned function is called. */
export function watchPulls(frame: HTMLElement, { onPull, onRelease }: Listeners): () => void {
  let start: Point | null = null
  /** Null until the press has become a pull. */
  let distance: number | null = null

  const press = (point: Point, target: EventTarget | null) => {
    start = isScrolled(target as Element, frame) ? null : point
  }

  const move = ({ clientX, clientY }: Point) => {
    if (!start) return
    const down = clientY - start.clientY
    const aside = Math.abs(clientX - start.clientX)
    if (distance === null && Math.hypot(down, aside) < SLOP) return
    if (distance === null && down < aside) {
      start = null
      return
    }
    distance = Math.max(0, down)
    // A mouse selects the text that it passes over.
    getSelection()?.removeAllRanges()
    onPull(distance)
  }

  const end = ({ type }: Event) => {
    if (distance !== null) {
      if (type === 'mouseup') swallowClick()
      onRelease(type === 'touchcancel' ? 0 : distance)
    }
    start = null
    distance = null
  }

  // No pointer events: a browser ends those as soon as a finger moves in a scroller.
  const watching = new AbortController()
  const options = { capture: true, passive: true, signal: watching.signal }
  frame.addEventListener('touchstart', ({ touches, target }) => press(touches[0], target), options)
  frame.addEventListener('touchmove', ({ touches }) => move(touches[0]), options)
  frame.addEventListener('touchend', end, options)
  frame.addEventListener('touchcancel', end, options)
  frame.addEventListener('mousedown', event => event.button === 0 && press(event, event.target), options)
  window.addEventListener('mousemove', move, options)
  window.addEventListener('mouseup', end, options)
  // A mouse that pulls at a picture would carry the picture off instead.
  frame.addEventListener('dragstart', event => event.preventDefault(), { signal: watching.signal })
  return () => watching.abort()
}

function isScrolled(element: Element | null, frame: Element): boolean {
  if (!element || element === frame) return false
  return element.scrollTop > 0 || isScrolled(element.parentElement, frame)
}

/** A mouse that is let go over the button where it was pressed clicks it, however far it has moved. */
export function swallowClick() {
  window.addEventListener('click', stop, { capture: true })
  setTimeout(() => window.removeEventListener('click', stop, { capture: true }))
}

const stop = (event: Event) => event.stopPropagation()
