import { SLOP, swallowClick } from './pullGesture.web'

// A finger scrolls a row sideways. The wheel of a mouse does not, so the mouse may drag the row.
window.addEventListener('mousedown', press => {
  const row = rowAround(press.target as Element)
  if (row && press.button === 0) dragRow(row, press)
})

/** The innermost scroller around the element, if that is one to be scrolled sideways. */
function rowAround(element: Element | null): Element | null {
  if (!element) return null
  const { overflowX, overflowY } = getComputedStyle(element)
  if (overflowX !== 'auto' && overflowY !== 'auto') return rowAround(element.parentElement)
  return overflowX === 'auto' && element.scrollWidth > element.clientWidth ? element : null
}

const mouse = { bubbles: true, pointerId: 1, pointerType: 'mouse' }

function dragRow(row: Element, press: MouseEvent) {
  const start = row.scrollLeft
  const isPaged = getComputedStyle(row).scrollSnapType !== 'none'
  const watching = new AbortController()
  const options = { capture: true, signal: watching.signal }
  let dragged = false

  const move = ({ clientX, clientY }: MouseEvent) => {
    const aside = clientX - press.clientX
    const down = clientY - press.clientY
    if (!dragged && Math.hypot(aside, down) < SLOP) return
    if (!dragged && Math.abs(aside) < Math.abs(down)) return watching.abort()
    // As when a browser scrolls under a finger: whatever else follows the pointer lets go.
    if (!dragged) press.target!.dispatchEvent(new PointerEvent('pointercancel', mouse))
    if (!isPaged) row.scrollLeft = start - aside
    // A page would snap back under the mouse, so it turns as soon as it is pulled at.
    else if (!dragged) row.scrollBy({ left: -Math.sign(aside) * row.clientWidth, behavior: 'smooth' })
    dragged = true
  }
  const release = () => {
    watching.abort()
    if (dragged) swallowClick()
  }

  window.addEventListener('mousemove', move, options)
  window.addEventListener('mouseup', release, options)
  // The mouse would also select text, or carry a picture off.
  window.addEventListener('selectstart', event => event.preventDefault(), options)
  window.addEventListener('dragstart', event => event.preventDefault(), options)
}
