import { createContext, use } from 'react'
import type { HostInstance } from 'react-native'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** What lies under a dragged card: a meld, or with null the bare felt. */
export type RamiDropTarget = { meldId: string | null }

/** Knows where a card can be let go on one table, and what the dragged one is over. */
export function createDropZones() {
  const melds = new Map<string, HostInstance>()
  const frames = { felt: null as HostInstance | null, melds: null as HostInstance | null }
  const hover = createStore<{ target: RamiDropTarget | null }>()(() => ({ target: null }))

  return {
    hover,
    aimAt: (target: RamiDropTarget | null) => hover.setState({ target }),
    feltRef: (view: HostInstance | null) => {
      frames.felt = view
    },
    /** The melds scroll inside this frame: what has left it can't be aimed at. */
    meldFrameRef: (view: HostInstance | null) => {
      frames.melds = view
    },
    meldRef: (meldId: string) => (view: HostInstance | null) => {
      if (view) melds.set(meldId, view)
      else melds.delete(meldId)
    },
    /** For a point of the window. */
    targetAt(x: number, y: number): RamiDropTarget | null {
      const over = (view: HostInstance | null) => contains(view, x, y)
      const meld = over(frames.melds) && [...melds].find(([, view]) => over(view))
      if (meld) return { meldId: meld[0] }
      return over(frames.felt) ? { meldId: null } : null
    },
  }
}

function contains(view: HostInstance | null, x: number, y: number): boolean {
  if (!view) return false
  const box = view.getBoundingClientRect()
  return x >= box.left && x <= box.right && y >= box.top && y <= box.bottom
}

const DropZonesContext = createContext(createDropZones())

export const RamiDropZonesProvider = DropZonesContext.Provider

export const useRamiDropZones = () => use(DropZonesContext)

/** Whether the dragged card is over this meld, or with null over the bare felt. */
export const useAimedAt = (meldId: string | null): boolean =>
  useStore(useRamiDropZones().hover, ({ target }) => target !== null && target.meldId === meldId)
