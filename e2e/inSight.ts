import type { Locator } from 'playwright-core'

/** What a screen has to show at one time. A locator may match many elements, and must match one. */
export type Sights = {
  /** Must take a tap at their middle and near each edge. */
  controls: Locator[]
  /** Only to be looked at: plates, piles, labels. */
  shown?: Locator[]
  /** Cards that may overlap each other, as a trick does. */
  stacked?: Locator[]
  /** Cards that overlap each other, and take a tap on the strip that shows. */
  hand?: Locator[]
}

type Kind = keyof Sights
type Box = { left: number; top: number; right: number; bottom: number }

/** Rounded corners and tilted cards make boxes meet by this much where the things in them do not. */
const SLACK = 4

/** Where each kind is tapped, as shares of its width and height. */
const tapPoints: Record<Kind, number[][]> = {
  controls: [
    [0.5, 0.5],
    [0.5, 0.1],
    [0.5, 0.9],
    [0.1, 0.5],
    [0.9, 0.5],
  ],
  hand: [[0.2, 0.5]],
  shown: [],
  stacked: [],
}

/** Names all that is missing, cut off, out of a tap's reach or lying on something else. Nothing is scrolled. */
export async function layoutFaults(sights: Sights): Promise<string[]> {
  const faults: string[] = []
  const things: { kind: Kind; name: string; box: Box }[] = []
  for (const [kind, locators] of Object.entries(sights) as [Kind, Locator[]][]) {
    for (const locator of locators) {
      const found = await locator.evaluateAll(measure, tapPoints[kind])
      if (found.length === 0) faults.push(`${locator.toString()} is missing`)
      for (const { name, box, clips, reached, shortened } of found) {
        if (shortened || !clips.every(clip => holds(clip, box))) faults.push(`${name} is cut off`)
        else if (!reached) faults.push(`${name} takes no tap`)
        things.push({ kind, name, box })
      }
    }
  }
  for (const [index, one] of things.entries()) {
    for (const other of things.slice(index + 1)) {
      const mayOverlap = one.kind === other.kind && (one.kind === 'hand' || one.kind === 'stacked')
      if (!mayOverlap && overlap(one.box, other.box)) faults.push(`${one.name} and ${other.name} overlap`)
    }
  }
  return faults
}

/** Runs in the page. `clips` are the window and each box around the element that hides what reaches out of it. */
function measure(elements: Element[], points: number[][]) {
  return elements.map(element => {
    const { left, top, width, height } = element.getBoundingClientRect()
    const clips: Box[] = [{ left: 0, top: 0, right: innerWidth, bottom: innerHeight }]
    for (let outer = element.parentElement; outer; outer = outer.parentElement) {
      if (getComputedStyle(outer).overflow !== 'visible') clips.push(outer.getBoundingClientRect().toJSON())
    }
    return {
      name: element.getAttribute('aria-label') ?? element.textContent,
      box: { left, top, right: left + width, bottom: top + height },
      clips,
      reached: points.every(([x, y]) =>
        element.contains(document.elementFromPoint(left + x * width, top + y * height)),
      ),
      shortened:
        getComputedStyle(element).textOverflow === 'ellipsis' && element.scrollWidth > element.clientWidth,
    }
  })
}

const holds = (outer: Box, inner: Box) =>
  Math.max(
    outer.left - inner.left,
    outer.top - inner.top,
    inner.right - outer.right,
    inner.bottom - outer.bottom,
  ) <= 1

const overlap = (one: Box, other: Box) =>
  Math.min(one.right, other.right) - Math.max(one.left, other.left) > SLACK &&
  Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > SLACK
