import { createContext, use } from 'react'
import { EXPRESS_GAP } from './expressGeometry'

export type ExpressAlign = 'center' | 'end'

export type ExpressPlacement = {
  align: ExpressAlign
  /** From the scene's bottom up to the button's. */
  bottom: number
  /** How far content at the stage's end must rise to stay clear of the button. */
  stageInset: number
}

const LEAST_BOTTOM_INSET = 10

/** Where the button stands when nothing is in its way: over the home bar of the phone. */
export const restingBottom = (safeAreaBottom: number) =>
  Math.max(safeAreaBottom, LEAST_BOTTOM_INSET) + EXPRESS_GAP

const PlacementContext = createContext<ExpressPlacement>({
  align: 'center',
  bottom: restingBottom(0),
  stageInset: 0,
})

export const ExpressPlacementProvider = PlacementContext.Provider

export const useExpressPlacement = () => use(PlacementContext)
